namespace Lanternfall;

public partial class G_UINoticePopup : G_UIBase
{
    /// <param name="bLoading">Opened on the title, when the game can't be entered.</param>
    public void ResetPopup(Action vOnClose, bool bLoading) { }
}
