/*
 * Fills the mail box panel from the server and gives out the rewards of one letter or of all.
 * ResetCtrl and the touches start their steps through Run, which lets one routine go at a time:
 * Open has the gifts taken up first, then SetMailList asks for the letters and builds a row for
 * each. ReceiveMail and ReceiveAllMail share Receive, which applies a successful answer to
 * m_vRewardList, loads the letters again and then shows what came in.
 */
using System.Text.Json.Nodes;

namespace Lanternfall;

/// <summary>The mail box. It is asked for anew at each opening and after each receipt.</summary>
public class G_Mirt_UIMailViewCtrl : G_UIBase
{
    /// <summary>One question to the server at a time.</summary>
    Routine? m_vRunning;
    List<G_UIRewardInfoClass>? m_vRewardList = [];
    readonly G_UploadRequest m_vUpload = new();
    protected ScrollView m_vScrollView;
    protected Table m_vTable;
    protected G_UIButtonDisableCtrl m_vButton_receive_all;

    /// <summary>Shown while the box is empty.</summary>
    protected SceneObject? m_vObject_empty_list;

    static G_UserMailBoxData Box => Player.a_vUserMailBoxData;
    static G_UIGameSceneCtrl? a_vScene => G_GameMGR.a_vGameSceneCtrl;

    public void ResetCtrl()
    {
        m_vUpload.Reset();
        Run(Open());
    }

    /// <summary>On the manager: a receipt is applied also when the panel has closed meanwhile.</summary>
    void Run(IEnumerator vSteps)
    {
        // The pattern holds for null as well as for a routine that has ended, so both let a new
        // one start. While one still runs, vSteps is dropped before its first step, so a second
        // touch during a receipt does nothing.
        if (m_vRunning is not { Ended: false })
            m_vRunning = G_GameMGR.a_instance.StartRoutine(vSteps);
    }

    IEnumerator Open()
    {
        yield return Server.TakeUpGifts();
        yield return SetMailList();
    }

    IEnumerator SetMailList()
    {
        DeleteAllChildInTable(m_vTable);
        a_vScene?.OnShowNetworkWait(true);
        // After a failure Box keeps the letters it had, and the rows are built from those.
        yield return Server.GetMailList((eCode, vMails) =>
        {
            if (eCode == G_DuvoBackendMGR.GT_DuvoServerResultCode.Success)
                Box.SetMailList(vMails);
        });
        a_vScene?.OnShowNetworkWait(false);
        // The table can be gone by the time the answer is in; then there is nothing left to fill.
        if (m_vTable == null)
            yield break;
        foreach (var vMail in Box.m_vMailList)
        {
            var vRow = CreateUI<G_Mirt_UIMailItemCtrl>(G_Constant.m_strMirtMailItemCtrl, m_vTable.Object);
            if (vRow != null)
                vRow.ResetCtrl(m_vScrollView.Panel.Depth, vMail, OnTouchedReceive);
        }
        m_vButton_receive_all.SetDisable(Box.GetMailListCount() == 0 ? "text_key_no_reward_available" : null);
        Show(m_vObject_empty_list, Box.GetMailListCount() == 0);
        G_GameMGR.a_instance.StartRoutine(ResetScroll(m_vScrollView, vTable: m_vTable));
    }

    public void OnTouchedReceive(string strMailKey)
    {
        G_UserMailData? vMail = null;
        Box.GetMailData(strMailKey, ref vMail);
        // The row can be older than Box. A letter that isn't there any more is reported, and the
        // message's callback loads the list again.
        if (vMail is null)
            a_vScene?.CreateMessageBox(true, G_Text.Get("text_key_notice"), G_Text.Get("text_key_not_found_mail_data"), () => Run(SetMailList()), null);
        else
            Run(ReceiveMail(strMailKey));
    }

    public void OnTouchedReceiveAll() => Run(ReceiveAllMail());

    IEnumerator ReceiveMail(string strMailKey)
    {
        int iCode = G_Calculator.CheckMailAttachment(strMailKey);
        // Any code but 0 is shown as a result code and ends the steps before the server is asked,
        // so the letter isn't used up.
        if (iCode != 0)
        {
            a_vScene?.OnShowGlobalResultMessage((GT_GlobalResultCode)iCode);
            yield break;
        }
        yield return Receive(vOnResult => Server.ReceiveMail(strMailKey, vOnResult), ProcessReceive);
    }

    IEnumerator ReceiveAllMail()
    {
        string strExcept = G_Calculator.GetExceptMails();
        // The message doesn't stop the receipt: the letters named in strExcept are passed along,
        // and the request goes out all the same.
        if (strExcept.Length > 0)
            a_vScene?.OnShowGlobalResultMessage(GT_GlobalResultCode.ERROR_CANT_REWARD_FULL_EXTRAGEAR_INVEN);
        yield return Receive(vOnResult => Server.ReceiveAllMail(strExcept, vOnResult), ProcessAllReceive);
    }

    IEnumerator Receive(Func<Action<G_DuvoBackendMGR.GT_DuvoServerResultCode, JsonNode?>, IEnumerator> vAsk, Action<JsonNode?> vApply)
    {
        // Set inside the callback and read after the wait, as the routine has no other way to
        // learn how the request went.
        bool bPassed = false;
        a_vScene?.OnShowNetworkWait(true);
        yield return vAsk((eCode, vAnswer) =>
        {
            if (eCode != G_DuvoBackendMGR.GT_DuvoServerResultCode.Success)
                return;
            bPassed = true;
            // Cleared here and not in ProcessReceive, which runs once for each letter when all are
            // taken and must keep what earlier letters added.
            m_vRewardList!.Clear();
            vApply(vAnswer);
        });
        a_vScene?.OnShowNetworkWait(false);
        if (!bPassed)
            yield break;
        yield return SetMailList();
        if (m_vRewardList!.Count == 0)
            yield break;
        a_vScene?.ShowPublicRewardPopup(null, m_vRewardList, "");
        m_vUpload.Ask();
    }

    /// <summary>What can't be given is skipped: the letter is gone on the server already.</summary>
    void ProcessReceive(JsonNode? vAttachments)
    {
        // Null, or an answer that isn't an array, counts as an empty one.
        foreach (var vAttachment in vAttachments as JsonArray ?? [])
            G_Calculator.ApplyReceiveMail(vAttachment, ref m_vRewardList);
    }

    void ProcessAllReceive(JsonNode? vMails)
    {
        // An array of arrays: [[a, b], [c]] makes two calls and applies three attachments.
        foreach (var vMail in vMails as JsonArray ?? [])
            ProcessReceive(vMail);
    }
}
