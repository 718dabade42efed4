namespace Lanternfall;

public class G_Mirt_UIPopupADBuff : G_PopupBase
{
    public void UpdatePopup() { }
    public void UpdateAdBuffTime() { }
    public void UpdateAdExp() { }
    public void UpdateLevelupState(int iBuffID) { }
}
