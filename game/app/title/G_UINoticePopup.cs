/*
 * Fetches the notices from the server and lists them, with the text of the selected one beside the
 * list. ResetPopup comes first: it stores the close callback and the mode, then starts
 * LoadNotices, which turns each usable row into a cell. Each cell gets ShowDetail as its callback,
 * so a touch on it fills the detail label. The mode also decides whether OnBtnClose quits the game
 * or calls back.
 */
using System.Text.Json.Nodes;

namespace Lanternfall;

/// <summary>The board with notices, also on the title when the game can't be entered: closing it there ends the game.</summary>
public class G_UINoticePopup : G_UIBase
{
    /// <summary>Above everything of the title.</summary>
    const int m_iLoadingDepth = 1010;
    const int m_iNewDays = 1;

    Action? m_vOnClose;
    bool m_bLoading;

    protected Panel m_vPanel;
    protected ScrollView m_vScrollView;
    protected Grid m_vUIGrid;
    protected SceneObject m_vEmptyObj;
    protected ScrollView m_vDeatilScrollView;
    protected Label m_vDetailLabel;

    /// <summary>The row that is copied.</summary>
    protected G_UINoticeCellItemCtrl m_vRow;

    public void ResetPopup(Action? vOnClose, bool bLoading)
    {
        (m_vOnClose, m_bLoading) = (vOnClose, bLoading);
        if (bLoading)
        {
            m_vPanel.Depth = m_iLoadingDepth;
            foreach (var vScroll in new[] { m_vScrollView, m_vDeatilScrollView })
                if (vScroll.GetComponent<Panel>() is { } vPanel)
                    vPanel.Depth = m_iLoadingDepth + 1;
        }
        // Runs on the game manager and not on this popup, so the wait for the server can outlast
        // the window. LoadNotices therefore checks that the popup still exists before it touches
        // the grid.
        G_GameMGR.a_instance.StartRoutine(LoadNotices());
    }

    IEnumerator LoadNotices()
    {
        JsonArray? vRows = null;
        // An answer that is not a JSON array leaves vRows null, which ends as an empty list with
        // m_vEmptyObj shown.
        yield return Server.StartRoutine(Server.GetNotices((_, vAnswer) => vRows = vAnswer as JsonArray));
        // Closed meanwhile.
        if (this == null)
            yield break;
        DeleteAllChildInGrid(m_vUIGrid);
        foreach (var vRow in vRows ?? [])
            AddRow(vRow);
        m_vEmptyObj.SetActive(m_vUIGrid.Object.ChildCount == 0);
        yield return ResetScroll(m_vScrollView, vGrid: m_vUIGrid);
    }

    void AddRow(JsonNode? vRow)
    {
        // The three fields are read before the row is copied, so a notice that lacks one leaves no
        // cell behind and does not count as a child.
        if (vRow.Text(G_Constant.m_strColumn_Title) is not { } strTitle || vRow.Text(G_Constant.m_strColumn_Content) is not { } strContent
            || !G_ServerText.TryLong(vRow.Text(G_Constant.m_strColumn_PublishedAt), out long iTime)
            || CreateUI(m_vRow.Object, m_vUIGrid.Object) is not { } vObject || vObject.GetComponent<G_UINoticeCellItemCtrl>() is not { } vCell)
            return;
        var vPublished = G_ServerText.ToTime(iTime);
        vObject.SetActive(true);
        // Days drops the fraction: a notice 47 hours old gives 1 and is still new, one 48 hours
        // old gives 2 and is not.
        vCell.ResetCtrl((Time.UtcNow - vPublished).Days <= m_iNewDays, strTitle, strContent, vPublished.ToLocalTime().ToString("d", Host.DeviceCulture), ShowDetail);
        // The newest comes first, and says what it says.
        if (m_vUIGrid.Object.ChildCount == 1)
            vCell.OnBtnSelect();
    }

    void ShowDetail(string strContent)
    {
        m_vDetailLabel.Text = strContent;
        m_vDeatilScrollView.ResetPosition();
    }

    public void OnBtnClose()
    {
        if (m_bLoading)
            Host.Current.Quit();
        else
            m_vOnClose?.Invoke();
    }
}
