namespace Lanternfall;

/// <summary>Three ways out of the field. The opener follows the one that is chosen.</summary>
public class G_UIPopupChallengeMenu : G_PopupBase
{
    public void OnBtnStage() => OnBtnCloseRedirect(GT_UIType.Stage);
    public void OnBtnDungeon() => OnBtnCloseRedirect(GT_UIType.Dungeon);
    public void OnBtnArena() => OnBtnCloseRedirect(GT_UIType.Arena);
}
