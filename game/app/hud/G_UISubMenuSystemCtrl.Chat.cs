/*
 * Fetches the region's chat lines, shows them in panel and strip, and sends what the player writes
 * or summons. The first opening of the panel connects: it registers the pool of lines and sets the
 * flags that let UpdateChat ask once a second. Successful answers, to a question or to a sent
 * line, go through TakeReply, which clears the panel the first time and then adds the rows it
 * lacks. TakeLine draws lines from the pool, GiveBack returns them, and m_vChatList holds those on
 * show. Closing the panel only hides it, so the strip still gets new lines.
 */
using System.Text.Json.Nodes;

namespace Lanternfall;

// The chat of the region: its newest line in the strip, the latest twenty in the panel that opens over the fight.
public partial class G_UISubMenuSystemCtrl
{
    /// <summary>
    /// Limits the lines on show, system messages included, and is also the count with which the
    /// pool is registered.
    /// </summary>
    const int m_iMaxChatCount = G_Constant.m_iUIChatPoolLimitCount;

    protected SceneObject? m_vChatGroupOpened, m_vChatGroupClosed;
    protected ScrollView? m_vChatScrollView;
    protected Table? m_vChatTable;
    protected SceneObject? m_vChatInputFieldObject;
    protected TextInput? m_vChatInputField;
    protected SceneObject? m_vButton_send, m_vButton_block;

    /// <summary>Holds the lines that show nothing.</summary>
    protected SceneObject? m_vChatMessgaePool;
    protected G_Mirt_UIChatItemCtrl? m_vChatClosedCtrl;

    /// <summary>The oldest first.</summary>
    readonly List<G_Mirt_UIChatItemCtrl> m_vChatList = [];

    /// <summary>The first answer begins the panel anew.</summary>
    bool m_bChatViewInit;

    /// <summary>False while a line is on its way: its answer brings the new lines along.</summary>
    bool m_bUpdateChat;

    /// <summary>
    /// Goes along with each question and each sent line. It moves on only when the newest row of an
    /// answer is one the panel doesn't hold yet.
    /// </summary>
    string m_strLastChatID = "";

    /// <summary>Of two questions at once the older answer could come last.</summary>
    Routine? m_vChatQuestion;

    /// <summary>On the Korean server players write; all others only read what has been summoned.</summary>
    static bool a_bMayWrite => Player.a_eServerIndex == GT_ServerIndex.KR;

    /// <summary>
    /// Off the Korean server "text_key_chat_warning_message" becomes
    /// "text_key_chat_warning_message_gb", so every key passed in needs both entries in the texts.
    /// </summary>
    static string RegionKey(string strKey) => a_bMayWrite ? strKey : strKey + "_gb";

    void InitChat()
    {
        // Makes the next opening of the panel connect again; until then UpdateChat does nothing.
        Server.a_bConnectedChat = false;
        Show(m_vChatGroupOpened, false);
        Show(m_vChatGroupClosed, true);
        OnLanguageChange();
        Show(m_vChatInputFieldObject, a_bMayWrite);
        Show(m_vButton_send, a_bMayWrite);
        Show(m_vButton_block, a_bMayWrite);
        // The lines take the room of the input, too.
        if (!a_bMayWrite && m_vChatScrollView != null && m_vChatScrollView.Object.Parent!.GetComponent<Anchor>() is { } vWell)
            vWell.Bottom = 14;
    }

    public void OnLanguageChange()
    {
        if (m_vChatClosedCtrl != null)
            m_vChatClosedCtrl.SettingSystemMessage(G_Text.Get(RegionKey("text_key_touch_to_connect_chat_server")));
        if (m_vChatInputField != null)
            m_vChatInputField.Placeholder = G_Text.Get("text_key_input_chat_info");
    }

    public void OnTouchedOpenChat()
    {
        Show(m_vChatGroupOpened, true);
        // Later openings only show the panel. If the server isn't ready yet, the panel opens
        // without connecting and the next touch tries again.
        if (Server.a_bConnectedChat || !Server.a_bInitComplete)
            return;
        Server.a_bConnectedChat = true;
        // Comes before the warning, because TakeLine draws that line from this pool. The warning
        // fills the panel until the first answer clears it and InitChatView writes it anew.
        G_GameMGR.a_instance.RegisterPool(GT_PoolType.UIChatMessgae, m_iMaxChatCount, m_vChatMessgaePool);
        CreateSystemMessage(G_Text.Get(RegionKey("text_key_chat_warning_message")));
        m_bChatViewInit = m_bUpdateChat = true;
    }

    public void OnTouchedCloseChat() => Show(m_vChatGroupOpened, false);

    /// <summary>Once a second.</summary>
    void UpdateChat()
    {
        if (!Server.a_bConnectedChat || !m_bUpdateChat || m_vChatQuestion is { Ended: false })
            return;
        // Who sleeps, perhaps for days, reads nothing; the first second after it brings the latest lines.
        if (G_GameMGR.a_vGameSceneCtrl is { a_bBatterySaveModeState: true })
            return;
        // A failed question changes nothing; as m_bUpdateChat stays true, the next second asks
        // again with the same id.
        m_vChatQuestion = G_GameMGR.a_instance.StartRoutine(Server.GetChatMessages(m_strLastChatID, (eCode, vReply) =>
        {
            if (eCode == G_DuvoBackendMGR.GT_DuvoServerResultCode.Success)
                TakeReply(vReply);
        }));
    }

    public void OnTouchedSendChat()
    {
        if (!a_bMayWrite || !Server.a_bConnectedChat || m_vChatInputField == null)
            return;
        string strText = m_vChatInputField.Value;
        // A refused text stays in the input, where the player can change it.
        if (strText.Length == 0 || G_Mirt_UIChatItemCtrl.HoldsMarks(strText))
            return;
        SendChat(G_Mirt_UIChatItemCtrl.Compose(Player.a_vUserGrowthData.GetSEID(GT_EquipmentType.Costume), Player.a_vUserRankingData.m_vStageData.m_iRank, strText), () =>
        {
            // In front of what was typed since.
            if (m_vChatInputField != null)
                m_vChatInputField.Value = strText + m_vChatInputField.Value;
        });
        G_SoundManager.a_instance.Play("chat_send");
        m_vChatInputField.Value = "";
    }

    /// <summary>Tells everybody about a summoning of the best grade.</summary>
    public void SendSummonResultChat(GT_SpawnTabType eType, int iID)
    {
        // There is no check of a_bMayWrite: these notices are sent from read-only servers, too.
        // They need a connected chat, and accounts on the white list send none.
        if (!Server.a_bConnectedChat || Server.IsWhiteList())
            return;
        string strTitleKey = eType switch
        {
            GT_SpawnTabType.Weapon => "text_key_chat_title_weapon",
            GT_SpawnTabType.Helmet => "text_key_chat_title_helmet",
            GT_SpawnTabType.Armor => "text_key_chat_title_armor",
            GT_SpawnTabType.Ring => "text_key_chat_title_ring",
            GT_SpawnTabType.Neckless => "text_key_title_neckless",
            GT_SpawnTabType.Skill => "text_key_chat_title_skill",
            GT_SpawnTabType.SupportUnit => "text_key_pet",
            _ => "",
        };
        // A kind without a title key leaves that place in the text blank. No failure handler is
        // passed, so a notice that can't be sent is dropped.
        SendChat(G_Calculator.Fill("text_key_summon_chat_notice", Player.a_vUserBaseData.m_strNickname,
            strTitleKey.Length == 0 ? "" : G_Text.Get(strTitleKey), G_Calculator.GetSpawnTargetItemName(eType, iID)));
    }

    void SendChat(string strContent, Action? vOnFail = null)
    {
        // Holds back new questions until the answer is there. A question already on its way isn't
        // stopped; IsDuplicateChat keeps out rows that both answers bring while their lines are
        // still in the panel.
        m_bUpdateChat = false;
        G_GameMGR.a_instance.StartRoutine(Server.SendChat(strContent, m_strLastChatID, (eCode, vReply) =>
        {
            if (eCode == G_DuvoBackendMGR.GT_DuvoServerResultCode.Success)
                TakeReply(vReply);
            else
                vOnFail?.Invoke();
            // Set after failure as well, or the chat would stop asking for good.
            m_bUpdateChat = true;
        }));
    }

    void TakeReply(JsonNode? vReply)
    {
        if (m_bChatViewInit)
            InitChatView();
        m_bChatViewInit = false;
        UpdateOpenChatView(vReply);
    }

    /// <param name="vReply">The newest line first.</param>
    void UpdateOpenChatView(JsonNode? vReply)
    {
        if (m_vChatScrollView == null || m_vChatTable == null || vReply is not JsonArray { Count: > 0 } vRows)
            return;
        bool bAdded = false;
        // Walks backwards so that the oldest row is added first: of three rows, 2, 1 and 0 are
        // taken in that order, and the newest ends up last in the list.
        for (int i = vRows.Count - 1; i >= 0; i--)
        {
            if (vRows[i] is not { } vRow || vRow.Text("_id") is not { } strID || IsDuplicateChat(strID))
                continue;
            CreateChatMessage(vRow);
            bAdded = true;
            // Only row 0, the newest, moves the id and fills the strip. It does so even if
            // CreateChatMessage found nothing to show in it, so the next question starts behind
            // it.
            if (i > 0)
                continue;
            m_strLastChatID = strID;
            if (m_vChatClosedCtrl != null)
                m_vChatClosedCtrl.ResetCtrl(vRow);
        }
        if (bAdded)
            ResetChatView();
    }

    bool IsDuplicateChat(string strID) => m_vChatList.Exists(v => v.a_strInDate == strID);

    void InitChatView()
    {
        if (m_vChatScrollView == null || m_vChatTable == null)
            return;
        // Taken from the end, so no remaining line has to move up in the list.
        while (m_vChatList.Count > 0)
            DropLine(m_vChatList.Count - 1);
        // Until somebody has said something, the strip tells what it is for.
        OnLanguageChange();
        AddChatWarningMessage();
        ResetChatView();
    }

    void CreateSystemMessage(string strText)
    {
        AddSystemMessage(strText);
        ResetChatView();
    }

    void AddChatWarningMessage() => AddSystemMessage(G_Text.Get(RegionKey("text_key_chat_warning_message")));

    void AddSystemMessage(string strText)
    {
        if (TakeLine() is not { } vLine)
            return;
        vLine.SettingSystemMessage(strText);
        m_vChatList.Add(vLine);
    }

    void CreateChatMessage(JsonNode vRow)
    {
        if (TakeLine() is not { } vLine)
            return;
        // A line that refuses its row goes straight back to the pool, since nothing in m_vChatList
        // would ever return it.
        if (vLine.ResetCtrl(vRow))
            m_vChatList.Add(vLine);
        else
            GiveBack(vLine);
    }

    G_Mirt_UIChatItemCtrl? TakeLine()
    {
        // The oldest line goes back before a new one is asked for, which keeps the list within its
        // limit.
        if (m_vChatList.Count >= m_iMaxChatCount)
            DropLine(0);
        // Without a table or a free object there is no line, and the callers leave the message
        // out.
        if (m_vChatTable == null || G_GameMGR.a_instance.GetPoolingObject(GT_PoolType.UIChatMessgae, m_vChatMessgaePool) is not { } vObject)
            return null;
        vObject.SetParent(m_vChatTable.Object);
        vObject.SetActive(true);
        return vObject.GetComponent<G_Mirt_UIChatItemCtrl>();
    }

    void DropLine(int iIndex)
    {
        GiveBack(m_vChatList[iIndex]);
        m_vChatList.RemoveAt(iIndex);
    }

    void GiveBack(G_Mirt_UIChatItemCtrl vLine)
    {
        // Emptied and moved under the pool's object first, so that it leaves the table before the
        // pool can hand it out again.
        vLine.Initialize();
        vLine.Object.SetParent(m_vChatMessgaePool);
        G_GameMGR.a_instance.ReturnPoolingObject(GT_PoolType.UIChatMessgae, vLine.Object);
    }

    /// <summary>The newest line stands at the end, and there the view starts.</summary>
    void ResetChatView()
    {
        G_GameMGR.a_instance.StartRoutine(Show());

        IEnumerator Show()
        {
            // The table is laid out first, and the scroll to the end waits a frame so that it goes
            // by the new height. The scroll view is checked only after the wait, as it may be gone
            // by then.
            if (m_vChatTable != null)
                m_vChatTable.LayOutNow();
            yield return null;
            if (m_vChatScrollView != null)
                m_vChatScrollView.ShowEnd();
        }
    }

    public void OnBtnShowBlackList()
    {
        var vPopup = CreateUI<G_Mirt_UIPopupChatBlockList>(G_Constant.m_strMirtChatBlockListPopup, Object);
        if (vPopup != null)
            vPopup.ResetPopup(() => vPopup.Object.Destroy());
    }

    /// <summary>What can be done about somebody who has said something.</summary>
    public void ShowChatProfileMenuPopup(string strTargetNick, string strTargetUserId, string strChatMessage, bool bIsSystemMessage)
    {
        // Where players can't write, touching a line opens no menu.
        if (!a_bMayWrite)
            return;
        var vPopup = CreateUI<G_Mirt_UIPopupChatProfileMenu>(G_Constant.m_strMirtChatProfileMenuPopup, Object);
        if (vPopup != null)
            vPopup.ResetPopup(() => { }, strTargetNick, strTargetUserId, strChatMessage, bIsSystemMessage);
    }
}
