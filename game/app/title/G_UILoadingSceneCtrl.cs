/*
 * Sets up the title's screen and holds the widgets and flags that the loading, region and sign-in
 * steps share. OnStarted listens for news, starts the music, asks for permissions and calls
 * ResetUI, which plays the figure's intro and the logo. An event in the intro then calls
 * StartGameLoading, from which the other steps follow. These steps come back here to switch
 * between sign-in, status and start, to refresh the labels and to fill the top ten.
 */
using System.Text.Json.Nodes;

namespace Lanternfall;

/// <summary>
/// The title, the first scene of all: it finds the server, signs the player in, reads the records and waits for the
/// touch that opens the game, which has been loading behind it meanwhile.
/// </summary>
public partial class G_UILoadingSceneCtrl : G_UISceneBase
{
    // Laid out in the scene.
    protected SceneObject m_vTitleObject;
    protected G_Mirt_UITitleSkeletonView m_vTitleSkeleton;
    protected Animator? m_vTitleAnimator;
    /// <summary>
    /// On a first start, StartConnectingServer waits until this animator has no current clip before
    /// it offers the regions.
    /// </summary>
    protected Animator m_vTitleLogoAnimator;
    protected G_Mirt_UITitleRankingView? m_vTitleRankingView;
    protected SceneObject m_vStatusGroup;
    protected Label m_vLoadingStatusLabel;
    protected Label m_vUserNameLabel;
    protected SceneObject m_vAccountExistGroup;
    /// <summary>
    /// Its own confirm button destroys it, so it must be tested for null before each use.
    /// </summary>
    protected G_UIAgreeofTermsPopup m_vAgreeOfTermsPopup;
    /// <summary>
    /// ShowServerList takes this one for players who aren't global users and the next for those who
    /// are; where the chosen one is null, no list opens.
    /// </summary>
    protected G_Mirt_UIServerList? m_vServerListPopup_KR;
    protected G_Mirt_UIServerList? m_vServerListPopup_GB;
    protected G_SoundPlayer m_vTitleBGM;
    protected SceneObject m_vObject_select_ui_group;
    protected SceneObject m_vObject_login_android_group;
    protected Label m_vStartLabel;
    protected Label m_vLabel_langugage;
    protected Label m_vLabel_server;
    protected Label m_vLabel_version;
    protected Label m_vLabel_server_title;
    protected Label m_vLabel_language_title;
    protected List<Label>? m_vLabel_rankings;
    protected SceneObject m_vTopRankingGroup;
    protected Table m_vRankingTable;
    protected Tween m_vTweenTopRanking;

    /// <summary>The touch area reacts.</summary>
    bool m_bTouchAvailable = true;

    /// <summary>The player's records are there: the game may begin.</summary>
    bool m_bLoadComplete;

    /// <summary>
    /// Filled by OnShowNotice and emptied by the popup's callback.
    /// </summary>
    G_UINoticePopup? m_vNoticePopup;

    protected override void OnCreated()
    {
        base.OnCreated();
        Host.Current.Device.KeepAwake = true;
        Host.Current.Device.FrameRate = 60;
    }

    protected override void OnStarted()
    {
        // Registered before ResetUI sets the loading in motion, so that news from the sign-in
        // finds a listener. RecordsAwaited passes true, which makes LoadUserDataProcess end in
        // SetLoginComplete and open the start area.
        G_News.Listen(this, new G_News
        {
            ServerAwaited = OnServerAwaited,
            LogoutAwaited = OnShowNetworkWait,
            RecordsAwaited = () => StartLoadUserDataProcess(true),
            Told = strKey => OnShowToastMessgae(G_Text.Get(strKey), 1.5f),
        });
        StartMusic();
        PermissionAuthorizer.RequestPermissions();
        ResetUI();
    }

    void StartMusic()
    {
        // OnStarted still has to reach ResetUI, without which no loading begins; a fault in the
        // options or the music is therefore logged and costs only the sound.
        try
        {
            var vOption = Player.LoadUserOptionData();
            (G_SoundManager.muteBGM, G_SoundManager.muteSFX) = (vOption.m_bBGMState, vOption.m_bSEState);
            if (vOption.m_bBGMState)
                m_vTitleBGM.Play();
        }
        catch (Exception vFault)
        {
            EditorLog($"Title music : {vFault.Message}", 2);
        }
    }

    void ResetUI()
    {
        m_vTitleObject.SetActive(true);
        m_vTopRankingGroup.SetActive(true);
        m_vTweenTopRanking.Stop();
        Show(m_vTitleRankingView, false);
        Show(m_vTitleAnimator, false);
        if (m_vTitleSkeleton.a_vSkeletonObj is { } vFigure)
        {
            // Attached before the intro is played, since its event is what starts the loading.
            vFigure.Happened += HandleTitleSkeletonEvent;
            vFigure.ClearTracks();
            vFigure.Play(0, "intro", false);
        }
        PlayLogo();
        m_vLabel_version.Text = $"v{Host.Current.Device.Version}";
        // With no target, OnBtnTouchToStart enters the game instead of changing the region.
        m_eTargetServerIndex = GT_ServerIndex.None;
        m_vAccountExistGroup.SetActive(false);
    }

    /// <summary>
    /// Also run by ChangeServerProcess, so the logo comes down again for each change of region.
    /// </summary>
    void PlayLogo()
    {
        m_vTitleLogoAnimator.Speed = 1;
        m_vTitleLogoAnimator.Play("TitleInit2");
    }

    void HandleTitleSkeletonEvent(FigureEntry vEntry, FigureEvent vEvent)
    {
        // Events of other motions, or other events of the intro, must not restart the idle motion.
        if (vEntry.Motion != "intro" || vEvent.Name != "change_motion_idle")
            return;
        m_vTitleSkeleton.a_vSkeletonObj!.Play(0, "idle", true);
        // Harmless if a clip has already called it through G_Mirt_TitleInitCallback:
        // StartGameLoading keeps the routine that is running.
        StartGameLoading();
    }

    /// <summary>Shows the ways to sign in, or else what the game is doing.</summary>
    public void SettingLoginScreen(bool bState)
    {
        m_vObject_login_android_group.SetActive(bState);
        m_vStatusGroup.SetActive(!bState);
    }

    /// <summary>The choice of language and server, and the area whose touch begins the game.</summary>
    void ShowStart(bool bState)
    {
        m_vObject_select_ui_group.SetActive(bState);
        m_vAccountExistGroup.SetActive(bState);
        // Only hidden here, never shown: after ShowStart(false) the status stays off until
        // SettingLoginScreen(false) brings it back, which is why the loading steps call both in
        // that order.
        if (bState)
            m_vStatusGroup.SetActive(false);
    }

    public void UpdateLanguageAndServer()
    {
        // A language without a case of its own is labelled English.
        m_vLabel_langugage.Text = Player.a_eSystemLanguage switch
        {
            SystemLanguage.Indonesian => "Indonesia",
            SystemLanguage.Japanese => "日本語",
            SystemLanguage.Korean => "한국어",
            SystemLanguage.ChineseSimplified => "中國語(简体)",
            SystemLanguage.ChineseTraditional => "中國語(繁体)",
            _ => "English",
        };
        m_vLabel_server.Text = Server.GetCurrentServerName();
        // This overwrites the status as well, so a step that still has something to wait for must
        // set its text afterwards, as LoadingProcess does with ResetWaitProcess.
        m_vLoadingStatusLabel.Text = m_vStartLabel.Text = G_Text.Get("text_key_loading_touch_to_start");
        m_vLabel_language_title.Text = G_Text.Get("text_key_select_language");
        m_vLabel_server_title.Text = G_Text.Get("text_key_select_server");
        // Without a list the comparison with null is false and the loop doesn't run. Index 0 is
        // labelled as place 1.
        for (int i = 0; i < m_vLabel_rankings?.Count; i++)
            ResetUILabelText(m_vLabel_rankings[i], "text_key_loading_ranking_title", i + 1);
    }

    /// <summary>
    /// Run before the request and again before the rows are added, so that old cells neither
    /// outlive a failed request nor stand beside new ones.
    /// </summary>
    void InitTopRanking10()
    {
        DeleteAllChildInTable(m_vRankingTable);
        m_vTweenTopRanking.ResetToStart();
        m_vTweenTopRanking.Stop();
    }

    void SetTopRanking10(JsonArray vRows)
    {
        InitTopRanking10();
        foreach (var vRow in vRows)
        {
            // A missing row leaves no gap in the numbers, because each cell shows the rank that
            // its row carries and not its position.
            if (vRow is null)
                continue;
            var vCell = CreateUI<G_Mirt_UITitleRankingCtrl>(G_Constant.m_strMirtTitleRankingCtrl, m_vRankingTable.Object);
            if (vCell != null)
                vCell.ResetCtrl(G_Calculator.GetRankingValue_Integer(vRow, G_Constant.m_strColumn_Ranking_Rank),
                    G_Calculator.GetRankingValue_String(vRow, G_Constant.m_strColumn_Ranking_UserName));
        }
        // The new cells get their places before the tween brings the group into view.
        m_vRankingTable.LayOutNow();
        m_vTweenTopRanking.PlayForward();
    }

    /// <summary>What players must know before the game can be entered; closing it ends the game.</summary>
    public void OnShowNotice()
    {
        m_vNoticePopup = CreateUI<G_UINoticePopup>(G_Constant.m_strUINoticePopup, a_vScreen);
        if (m_vNoticePopup == null)
            return;
        // The callback clears the field along with the popup, so that no destroyed popup is kept.
        m_vNoticePopup.ResetPopup(() =>
        {
            m_vNoticePopup.DestroySelf();
            m_vNoticePopup = null;
        }, true);
    }

    // Buttons of older layouts.
    public void OnBtnCustomLogin() { }
    /// <summary>
    /// Does nothing, like the button above; a layout that still calls it gets no reaction.
    /// </summary>
    public void OnShowAccountCreatePopup() { }
}
