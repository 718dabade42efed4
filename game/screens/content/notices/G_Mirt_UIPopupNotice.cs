/*
 * Loads the notices, lists their titles and shows the text of the chosen one. ResetPopup starts
 * SettingNotice, which clears the old state, waits for the server, lets SetNoticeData fill
 * m_dicNoticeList and then makes the lines from it. A touched line comes back to
 * OnTouchedTitleCell with its key, by which the notice and its line are found in the two
 * dictionaries; the newest notice is opened by the same path.
 */
using System.Text.Json.Nodes;
using ResultCode = Lanternfall.G_DuvoBackendMGR.GT_DuvoServerResultCode;

namespace Lanternfall;

/// <summary>The notice board. What hangs there is asked for anew each time that it opens.</summary>
public class G_Mirt_UIPopupNotice : G_PopupBase
{
    string m_strSelectedMailKey = "";
    readonly Dictionary<string, G_Mirt_UINoticeTitleItemCtrl> m_dicNoticeItems = [];
    readonly OrderedDictionary<string, G_IngameNoticeClass> m_dicNoticeList = [];
    protected ScrollView? m_vTitle_scrollview;
    protected Table? m_vTitle_table;
    protected ScrollView? m_vContent_scrollview;
    protected Table? m_vContent_table;
    protected Label? m_vLabel_content;
    Routine? m_vSetting;

    public override void ResetPopup(Action? vOnClose)
    {
        base.ResetPopup(vOnClose);
        // An earlier run may still be waiting for its answer; stopped, it can't fill the table a
        // second time.
        m_vSetting?.Stop();
        m_vSetting = G_GameMGR.a_instance.StartRoutine(SettingNotice());
    }

    IEnumerator SettingNotice()
    {
        if (m_vTitle_scrollview == null || m_vTitle_table == null)
            yield break;
        m_dicNoticeList.Clear();
        m_dicNoticeItems.Clear();
        m_strSelectedMailKey = "";
        DeleteAllChildInTable(m_vTitle_table);
        Write(m_vLabel_content, "");

        // Taken before the wait, so the scene that shows the waiting sign is the one that hides
        // it.
        var vScene = GetCurrentSceneCtrl<G_UISceneBase>();
        ShowWait(true);
        yield return Server.StartRoutine(Server.GetNotices((eCode, vAnswer) =>
        {
            // Failure, or an answer that isn't an array, leaves the list empty, and the board then
            // opens without lines.
            if (eCode == ResultCode.Success && vAnswer is JsonArray vRows)
                SetNoticeData(vRows);
        }));
        ShowWait(false);
        if (m_vTitle_table == null)
            yield break;
        foreach (var (strKey, vNotice) in m_dicNoticeList)
            if (CreateUI<G_Mirt_UINoticeTitleItemCtrl>(G_Constant.m_strMirtNoticeTitleItemCtrl, m_vTitle_table.Object) is { } vItem)
            {
                vItem.ResetCtrl(vNotice, OnTouchedTitleCell);
                m_dicNoticeItems[strKey] = vItem;
            }
        // The newest one, and of equals the first.
        if (m_dicNoticeList.Values.MaxBy(v => v.a_vPublishedTime) is { } vNewest && m_dicNoticeItems.TryGetValue(vNewest.a_strInDate, out var vCell))
            vCell.OnTouched();
        yield return ResetScroll(m_vTitle_scrollview, vTable: m_vTitle_table);

        void ShowWait(bool bState)
        {
            if (vScene != null)
                vScene.OnShowNetworkWait(bState);
        }
    }

    public void SetNoticeData(JsonArray vRows)
    {
        foreach (var vRow in vRows)
        {
            // A row without ID, title, content or a readable time is skipped, and the others are
            // still taken.
            if (vRow.Text(G_Constant.m_strColumn_ID) is not { } strID || vRow.Text(G_Constant.m_strColumn_Title) is not { } strTitle
                || vRow.Text(G_Constant.m_strColumn_Content) is not { } strContent || !G_ServerText.TryLong(vRow.Text(G_Constant.m_strColumn_PublishedAt), out long iTime))
                continue;
            // Days drops the fraction, so a notice counts as new for 48 hours: 47 hours give 1, 48
            // give 2. Where an ID comes twice, TryAdd keeps the first.
            var vPublished = G_ServerText.ToTime(iTime);
            m_dicNoticeList.TryAdd(strID, new G_IngameNoticeClass
            {
                a_strInDate = strID, a_strTitle = strTitle, a_strContent = strContent, a_vPublishedTime = vPublished,
                a_bIsNew = (Time.UtcNow - vPublished).Days <= 1,
            });
        }
    }

    public void OnTouchedTitleCell(string strNoticeID)
    {
        if (!m_dicNoticeList.TryGetValue(strNoticeID, out var vNotice))
            return;
        // The old line loses its focus before the new one gains it; the other way round, touching
        // the same line twice would leave it unmarked.
        if (m_dicNoticeItems.TryGetValue(m_strSelectedMailKey, out var vBefore))
            vBefore.SetFocus(false);
        m_strSelectedMailKey = strNoticeID;
        m_dicNoticeItems[strNoticeID].SetFocus(true);
        G_GameMGR.a_instance.StartRoutine(SetNoticeContent(vNotice.a_strContent));
    }

    IEnumerator SetNoticeContent(string strText)
    {
        if (m_vContent_scrollview == null || m_vContent_table == null || m_vLabel_content == null)
            yield break;
        m_vLabel_content.Text = strText;
        yield return ResetScroll(m_vContent_scrollview, vTable: m_vContent_table);
    }
}
