/*
 * Both quest calls have empty bodies, so making them changes nothing.
 */
namespace Lanternfall;

public partial class G_UISideMenuSystemCtrl : G_UIBase
{
    public void UpdateQuestUI(int iMissionID) { }
    public void UpdateQuestNotice() { }
}
