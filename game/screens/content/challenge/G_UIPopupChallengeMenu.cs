namespace Lanternfall;

/// <summary>Asks where to go next. The opener leads there.</summary>
public class G_UIPopupChallengeMenu : G_PopupBase
{
    public void OnBtnStage() => OnBtnCloseRedirect(GT_UIType.Stage);
    public void OnBtnDungeon() => OnBtnCloseRedirect(GT_UIType.Dungeon);
    public void OnBtnArena() => OnBtnCloseRedirect(GT_UIType.Arena);
}
