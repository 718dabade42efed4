namespace Lanternfall;

public partial class G_Mirt_UIPopupPetSetting : G_PopupBase
{
    public void UpdateGuideHelper() { }
    public void HideGuideHelper() { }
}
