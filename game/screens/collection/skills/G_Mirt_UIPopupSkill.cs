namespace Lanternfall;

public partial class G_Mirt_UIPopupSkill : G_PopupBase
{
    public void UpdateAccountLevel() { }
    public void UpdateMenuButtonHelper() { }
    public void HideGuideHelper() { }
}
