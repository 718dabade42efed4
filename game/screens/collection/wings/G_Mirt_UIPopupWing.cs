namespace Lanternfall;

public partial class G_Mirt_UIPopupWing : G_PopupBase
{
    public void UpdateChallegeInfo() { }
    public void UpdateLockState() { }
    public void UpdateAccountLevel() { }
    public void UpdateMenuButtonHelper() { }
    public void HideGuideHelper() { }
}
