using System.Text.Json.Nodes;

namespace Lanternfall;

// From the first picture to the touch that begins the game, one step after the other. Each step shows what is awaited
// and waits for its own answer; a request that ends without one has failed, so that no step waits for ever.
public partial class G_UILoadingSceneCtrl
{
    /// <summary>A step waits for its answer. The end of the logo releases the one for the top ten, without which the game can begin.</summary>
    bool m_bWait;

    /// <summary>How the last step ended.</summary>
    bool m_bPassed;

    SceneLoad? m_vSceneLoadSyncOper;
    Routine? m_vLoading;

    /// <summary>Called by the title's animations; the first call counts.</summary>
    public void StartGameLoading() => m_vLoading ??= StartRoutine(LoadingProcess());

    /// <summary>Called by the logo's animation when it has come to rest.</summary>
    public void StartTryLogin() => m_bWait = false;

    public void ResetWaitProcess(string strLoadingContentKey)
    {
        m_bWait = true;
        m_vLoadingStatusLabel.Text = strLoadingContentKey.Length == 0 ? "" : G_Text.Get(strLoadingContentKey);
    }

    IEnumerator Step(string strKey, Func<Action<bool>, IEnumerator> vRequest)
    {
        bool bAnswered = m_bPassed = false;
        ResetWaitProcess(strKey);
        var vRoutine = Server.StartRoutine(vRequest(bPassed => (m_bPassed, bAnswered) = (bPassed, true)));
        yield return Wait.Until(() => bAnswered || vRoutine.Ended);
        m_bWait = false;
    }

    IEnumerator LoadingProcess()
    {
        m_bTouchAvailable = m_bLoadComplete = false;
        ShowStart(false);
        SettingLoginScreen(false);
        yield return Wait.Seconds(0.1f);
        Player.LoadUserLanguageData();
        Player.LoadUserServerIndexData();
        m_vGlobalFont = m_vKorFont = null;
        ResetFont();
        yield return ClientInit();
        if (TellLoadFailure())
            yield break;
        OnLanguageChange();
        UpdateLanguageAndServer();
        m_vSceneLoadSyncOper ??= Scenes.LoadInBackground(G_Constant.m_strGameSceneName);
        ResetWaitProcess("text_key_loading_game_data");
        yield return LoadUserData();
        yield return Wait.Until(() => m_vSceneLoadSyncOper.Progress >= 0.9f);
        yield return StartConnectingServer();
    }

    static IEnumerator ClientInit()
    {
        var vTables = G_GlobalDataMGR.a_instance;
        vTables.Init();
        yield return Hurried(() => vTables.a_bLoadTextComplete);
    }

    /// <summary>Each frame reads one sheet: without waiting for the screen, this takes a second less.</summary>
    static IEnumerator Hurried(Func<bool> vLoaded)
    {
        Host.Current.Hurries = true;
        yield return Wait.Until(() => vLoaded() || G_GlobalDataMGR.a_instance.a_strLoadFailure is not null);
        Host.Current.Hurries = false;
    }

    static IEnumerator LoadUserData()
    {
        Player.Init();
        yield return null;
    }

    /// <summary>The rules of the player's region.</summary>
    IEnumerator LoadGlobalData()
    {
        var vTables = G_GlobalDataMGR.a_instance;
        vTables.LoadClientData();
        yield return Hurried(() => vTables.a_bLoadComplete);
        m_bPassed = !TellLoadFailure();
    }

    /// <summary>Nothing can be played without texts and rules.</summary>
    bool TellLoadFailure()
    {
        if (G_GlobalDataMGR.a_instance.a_strLoadFailure is not { } strFailure)
            return false;
        CreateMessageBox(true, "Data Error", strFailure, Host.Current.Quit, null, bQuitByBack: false);
        return true;
    }

    IEnumerator StartConnectingServer()
    {
        yield return Step("text_key_loading_get_server_list", Server.GetServerList);
        if (!m_bPassed)
        {
            CreateMessageBox(true, G_Text.Get("text_key_server_error_title"), "load server list failed...", Host.Current.Quit, null, bQuitByBack: false);
            yield break;
        }
        if (Player.a_eServerIndex == GT_ServerIndex.None)
        {
            ResetWaitProcess("text_key_loading_select_server");
            // Who opens the game for the first time shall see its name come down.
            yield return Wait.Until(() => m_vTitleLogoAnimator.Current is null);
            ShowServerList_SelectServer(OnSelectFirstServer);
            yield break;
        }
        Server.Init();
        yield return CheckServer();
        if (!m_bPassed)
            yield break;
        ResetWaitProcess("text_key_loading_game_data");
        yield return LoadGlobalData();
        if (!m_bPassed)
            yield break;
        yield return LoadTopRanking10();
        Server.a_bInitComplete = Server.a_bSyncEnable = true;
        yield return TrySilenceLogin();
    }

    /// <summary>Whether the server is open, what time it has, and whether it still knows this version of the game.</summary>
    IEnumerator CheckServer()
    {
        yield return Step("text_key_loading_get_server_status", Server.GetServerStatus);
        if (m_bPassed)
            yield return Step("text_key_loading_get_server_time", Server.GetServerTime);
        if (!m_bPassed)
        {
            m_vLoadingStatusLabel.Text = G_Text.Get("text_key_loading_failed_connecting_server");
            yield break;
        }
        bool bOld = false;
        yield return Step("text_key_loading_get_client_version", vAnswer => Server.GetClientVersion(bNeedUpdate => vAnswer(!(bOld = bNeedUpdate))));
        if (bOld)
            G_DuvoBackendMGR.AskForUpdate();
    }

    IEnumerator LoadTopRanking10()
    {
        ResetWaitProcess("");
        // Another region's stay otherwise, where nobody is ranked yet.
        InitTopRanking10();
        var vRoutine = Server.StartRoutine(Server.GetTop10Rankers(GT_RankingType.StageAllTime, (eCode, vAnswer) =>
        {
            if (eCode == G_DuvoBackendMGR.GT_DuvoServerResultCode.Success && vAnswer is JsonArray { Count: > 0 } vRows && this != null)
                SetTopRanking10(vRows);
            m_bWait = false;
        }));
        yield return Wait.Until(() => !m_bWait || vRoutine.Ended);
    }

    /// <summary>Called by the sign-in as soon as it knows the account: the records are on their way.</summary>
    public void StartLoadUserDataProcess(bool bCallLoginComplete) => StartRoutine(LoadUserDataProcess(bCallLoginComplete));

    IEnumerator LoadUserDataProcess(bool bCallLoginComplete)
    {
        Server.PushNotificationInit();
        while (Server.a_bWaitUserInfo)
        {
            if (Server.a_iLoginLoadStep == 0)
                ResetUILabelText(m_vLoadingStatusLabel, "text_key_load_user_info", Server.a_iLoadInfoProgress, Server.a_iLoadInfoCount);
            else if (Server.a_iLoginLoadStep == 1)
                ResetUILabelText(m_vLoadingStatusLabel, "text_key_load_ranking_info", Server.a_iLoadInfoProgress, 1);
            yield return null;
        }
        if (G_GameMGR.a_instance.a_bUpdateRuneInfo)
            G_Calculator.UpdateOldRuneDatas();
        ResetWaitProcess("text_key_loading_game_data");
        yield return PluginInit();
        if (bCallLoginComplete)
            SetLoginComplete();
        m_vLoadingStatusLabel.Text = G_Text.Get("text_key_loading_touch_to_start");
    }

    IEnumerator PluginInit()
    {
        m_bWait = true;
        G_PluginMGR.a_instance.InitPlugins();
        yield return null;
        G_PluginMGR.a_instance.InitIAP();
        yield return null;
        G_PluginMGR.a_instance.FirebaseRetention();
        m_bWait = false;
    }

    void SetLoginComplete()
    {
        m_bTouchAvailable = m_bLoadComplete = true;
        if (m_eTargetServerIndex != GT_ServerIndex.None)
        {
            Player.SaveUserServerIndexData(m_eTargetServerIndex);
            m_eTargetServerIndex = m_eBeforeServerIndex = GT_ServerIndex.None;
        }
        UpdateLanguageAndServer();
        m_vUserNameLabel.Text = $"\"{Player.a_vUserBaseData.a_strNickname}\"";
        ShowStart(true);
    }

    public void OnBtnTouchToStart()
    {
        if (!m_bTouchAvailable || !Server.a_bLoginState)
            return;
        if (m_eTargetServerIndex != GT_ServerIndex.None)
            StartRoutine(ChangeServerProcess());
        else if (m_bLoadComplete)
            StartRoutine(AccountSyncProcess(() => m_vSceneLoadSyncOper!.Activate = true));
        else
            m_vLoading = StartRoutine(LoadingProcess());
    }

    static IEnumerator AccountSyncProcess(Action vDone)
    {
        yield return null;
        vDone();
    }
}
