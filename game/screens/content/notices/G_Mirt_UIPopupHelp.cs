/*
 * Writes the opener's text into a scrolling label and, where the scroll view or table is missing,
 * closes again at once.
 */
namespace Lanternfall;

/// <summary>Shows what its opener has to explain.</summary>
public class G_Mirt_UIPopupHelp : G_PopupBase
{
    protected ScrollView? m_vScrollView;
    protected Table? m_vTable;
    protected Label m_vLabel_content;

    /// <param name="strText">In the player's language.</param>
    public void ResetPopup(Action? vOnClose, string strText)
    {
        base.ResetPopup(vOnClose);
        // Comes after base.ResetPopup, which has been given vOnClose by now, so closing here can
        // still tell the opener.
        if (m_vScrollView == null || m_vTable == null)
        {
            OnBtnClose();
            return;
        }
        m_vLabel_content.Text = strText;
        G_GameMGR.a_instance.StartRoutine(ResetScroll(m_vScrollView, vTable: m_vTable));
    }
}
