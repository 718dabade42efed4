namespace Lanternfall;

/// <summary>The panel at the side with quests, mail and events.</summary>
public class G_UISideMenuSystemCtrl : G_UIBase
{
    public void InitCtrl() { }
    public void ResetCtrl() { }
    public void ShowMenu(GT_UIType eType) { }
    public void UpdateQuestUI(int iMissionID) { }
    public void UpdateQuestNotice() { }
}
