namespace Lanternfall;

public partial class G_UIPopupDungeonMove : G_PopupBase
{
    public void UpdateContentsLock() { }
    public void UpdateMenuButtonHelper() { }
    public void HideGuideHelper() { }
}
