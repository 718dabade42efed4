namespace Lanternfall;

public partial class G_Mirt_UIPopupGrowth : G_PopupBase
{
    public void LevelupProcess() { }
    public void UpdateCharacterPreviewBattlePower() { }
    public void UpdateMenuButtonHelper() { }
    public void HideGuideHelper() { }
    public void UpdateContentsLock() { }
}
