namespace Lanternfall;

public partial class G_UIQuestViewCtrl : G_UIBase
{
    public void InitCtrl() { }
    public void ResetCtrl() { }
    public void UpdateQuestElement(int iMissionID) { }
    public void UpdateAllRewardButtonState() { }
    public void UpdateNotice() { }
}
