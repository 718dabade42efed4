using ResultCode = Lanternfall.G_DuvoBackendMGR.GT_DuvoServerResultCode;

namespace Lanternfall;

// Where the account lives, and the language that the game speaks.
public partial class G_UILoadingSceneCtrl
{
    /// <summary>The region that a pending change leads to, and the one it comes from.</summary>
    GT_ServerIndex m_eTargetServerIndex = GT_ServerIndex.None, m_eBeforeServerIndex = GT_ServerIndex.None;

    G_Mirt_UIServerList? ShowServerList(Action<GT_ServerIndex> vOnSelected, bool bFirst)
    {
        bool bGlobal = G_Calculator.IsGlobalUser();
        var vList = bGlobal ? m_vServerListPopup_GB : m_vServerListPopup_KR;
        if (vList == null)
            return null;
        vList.ResetCtrl(bGlobal, vOnSelected, bFirst);
        vList.Object.SetActive(true);
        return vList;
    }

    public void ShowServerList_SelectServer(Action<GT_ServerIndex> vResult) => ShowServerList(vResult, bFirst: true);

    void OnSelectFirstServer(GT_ServerIndex eRegion)
    {
        G_ServerDataClass? vData = null;
        Server.GetServerData(eRegion, ref vData);
        if (vData is null)
        {
            CreateMessageBox(true, G_Text.Get("text_key_server_error_title"), "Load server data failed...", Host.Current.Quit, null, bQuitByBack: false);
            return;
        }
        Player.SaveUserServerIndexData(eRegion);
        foreach (var vList in new[] { m_vServerListPopup_GB, m_vServerListPopup_KR })
            if (vList != null)
                vList.Close();
        StartRoutine(StartConnectingServer());
    }

    public void ShowServerList_ChangeServer()
    {
        G_Mirt_UIServerList? vList = null;
        vList = ShowServerList(eRegion =>
        {
            m_eTargetServerIndex = eRegion;
            StartRoutine(ChangeServerProcess());
            vList!.Close();
        }, bFirst: false);
    }

    /// <summary>Signs out, and in again on the other region. Until that has worked, the device keeps the old region.</summary>
    IEnumerator ChangeServerProcess()
    {
        if (m_eTargetServerIndex == GT_ServerIndex.None)
            yield break;
        PlayLogo();
        m_bTouchAvailable = m_bLoadComplete = false;
        Server.a_bFirstRankingDownload = false;
        ShowStart(false);
        SettingLoginScreen(false);
        yield return Wait.Seconds(0.1f);

        yield return BackUp();
        if (!m_bPassed)
        {
            GiveUpChange();
            yield break;
        }
        // What is under way would reach the account on the other region.
        yield return Wait.Until(() => !Server.a_bUnderWay);
        G_GlobalDataMGR.a_instance.ClearAllData();
        Server.a_strUserID = Server.a_strAuthToken = "";
        m_eBeforeServerIndex = Player.a_eServerIndex;
        Player.m_eServerIndex = m_eTargetServerIndex;
        Server.a_bInitComplete = Server.a_bSyncEnable = false;
        Server.Init();
        yield return CheckServer();
        if (!m_bPassed)
        {
            RevertChangeServerIndex();
            yield break;
        }
        ResetWaitProcess("text_key_loading_game_data");
        yield return LoadGlobalData();
        if (!m_bPassed)
            yield break;
        var vBefore = Player.LoadUserBaseData();
        Player.ClearAllData(true);
        KeepOnDevice(vBefore);
        Server.a_bLoginState = false;
        yield return LoadTopRanking10();
        Server.a_bInitComplete = Server.a_bSyncEnable = true;
        ResetWaitProcess("text_key_loading_try_login");
        Server.ServerChangeLogin(bNew =>
        {
            if (bNew)
            {
                KeepOnDevice(vBefore);
                OnShowNicknamePopup(Player.a_vUserBaseData.a_strPlatform);
            }
            else
                StartRoutine(FetchAccount(() => Server.a_bLoginState = true, TellDataFailure));
        }, () => CreateMessageBox(true, G_Text.Get("text_key_server_error_title"), "Login failed...", Host.Current.Quit, null, bQuitByBack: false));
    }

    /// <summary>Whose game ends before he has a name in the new region is signed in to the old one next time.</summary>
    static void KeepOnDevice(G_UserBaseData vBefore)
    {
        var vNew = Player.a_vUserBaseData;
        Player.a_vUserBaseData = vBefore;
        Player.SaveUserBaseData();
        Host.Current.Store.Flush();
        Player.a_vUserBaseData = vNew;
    }

    /// <summary>
    /// Offers to save before the device forgets this region's records. Passes unless the server can't tell whether
    /// it has the account, or doesn't take all of it: what isn't saved yet would be lost.
    /// </summary>
    IEnumerator BackUp()
    {
        ResetWaitProcess("text_key_loading_select_server");
        var eResult = ResultCode.Failed;
        bool bAnswered = false;
        Server.LoadUserTableData(G_Constant.m_strDuvoTable_UserAccountData, (eCode, _) => (eResult, bAnswered) = (eCode, true));
        yield return Wait.Until(() => bAnswered);
        m_bPassed = eResult is ResultCode.Success or ResultCode.Error404;
        if (eResult != ResultCode.Success)
            yield break;
        bool? bSave = null;
        var vBox = CreateMessageBox(false, G_Text.Get("text_key_popup_title_notice"), G_Calculator.Fill("text_key_server_change_backup_data", Player.a_eServerIndex),
            () => bSave = true, () => bSave = false, bQuitByBack: false);
        // Who reads "cancel" thinks that he stays.
        if (vBox != null)
            vBox.ResetButtonLabel(G_Text.Get("text_key_ok"), G_Text.Get("text_key_confirm"), G_Text.Get("text_key_server_change_no_backup"));
        yield return Wait.Until(() => bSave is not null);
        if (bSave == true)
            yield return Server.StartRoutine(Server.ForceSave(() => m_bPassed = !Server.a_bUnsaved));
    }

    /// <summary>Nothing has changed yet: the player stays signed in where he is.</summary>
    void GiveUpChange()
    {
        m_eTargetServerIndex = GT_ServerIndex.None;
        OnShowToastMessgae(G_Text.Get("text_key_loading_failed_connecting_server"), 2);
        SetLoginComplete();
    }

    public void RevertChangeServerIndex()
    {
        if (m_eBeforeServerIndex != GT_ServerIndex.None)
            Player.SaveUserServerIndexData(m_eBeforeServerIndex);
    }

    public void OnBtnLanaguage()
    {
        var vPopup = CreateUI<G_Mirt_UIPopupSelectLanguage>(G_Constant.m_strMirtSelectLanguage, a_vScreen);
        if (vPopup != null)
            vPopup.ResetPopup(() => vPopup.DestroySelf());
    }
}
