namespace Lanternfall;

public partial class G_Mirt_UIPopupSkillSetting : G_PopupBase
{
    public void UpdateGuideHelper() { }
    public void HideGuideHelper() { }
}
