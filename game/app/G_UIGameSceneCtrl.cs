namespace Lanternfall;

/// <summary>
/// The scene in which the game is played: it starts the game, owns the parts of the screen and switches them
/// with the field, and lets the units reach the screen and the cameras.
/// </summary>
public partial class G_UIGameSceneCtrl : G_UISceneBase
{
    // Laid out in the scene.
    public Camera m_vMainCamera;
    public Camera m_vFieldCamera;
    protected Tween m_vFadeTween;
    protected SceneObject m_vUIObjectSpawnPool;
    protected SceneObject? m_vWaitAdLoading;
    protected SceneObject? m_vSaveWatingObj;
    protected G_UICurrencyTooltipCtrl? m_vUICurrencyTooltip;
    public SceneObject m_vMainMenuPanel;
    public G_UIAccountSystemCtrl m_vAccountSystemUI;
    public G_UISkillSystemCtrl m_vSkillSystemUI;
    public G_UISubMenuSystemCtrl m_vSubMenuSystemUI;
    public G_CharMessageSystemCtrl m_vCharMessgaeSystem;
    public G_UIBatterySaveSystemCtrl m_vBatterySaveModeSystem;
    public G_UIFieldPublicCtrl m_vFieldPublicUI;
    public G_UIFieldNormalModeCtrl m_vNormalModeUI;
    public G_UIFieldConquestModeCtrl? m_vConquestModeUI;
    public G_UIFieldDungeonModeCtrl? m_vDungeonModeUI;
    public G_UIFieldChallengeModeCtrl? m_vChallengeModeUI;
    public G_UIFieldArenaModeCtrl? m_vArenaModeUI;
    public G_UIFieldWingTrialModeCtrl? m_vWingTrialModeUI;
    public G_UISideMenuSystemCtrl? m_vSideMenuSystemUI;

    /// <summary>Called on each fixed step, also while their parts are hidden. None ever leaves.</summary>
    public readonly List<EventCall> m_vAlwaysUpdateList = [];

    /// <summary>How many wing stats are shown to players; 0 until counted.</summary>
    public int a_iWingStatCount { get; private set; }

    public bool a_bBatterySaveModeState => m_vBatterySaveModeSystem is { a_bBatterySaveModeState: true };

    protected override void OnCreated()
    {
        base.OnCreated();
        m_vCameraShake = m_vMainCamera.GetComponent<G_CameraShake>();
        m_vUICameraShake = m_vUICamera == null ? null : m_vUICamera.GetComponent<G_CameraShake>();
    }

    protected override void OnStarted()
    {
        ListenToNews();
        var vGameMGR = G_GameMGR.a_instance;
        if (vGameMGR.a_bInitComplete || !vGameMGR.Init())
            return;
        InitCtrl();
        var vOptions = Player.a_vUserOptionData;
        // The title sounded as the device was set; the sign-in may have put new settings in their place.
        (G_SoundManager.muteBGM, G_SoundManager.muteSFX) = (vOptions.a_bBGMState, vOptions.a_bSEState);
        StartLastStage();
        vGameMGR.StartRoutine(Server.CheckInitializeRefreshContents());
        G_Calculator.CheckRewardPlayPointProducts();
        Server.CheckOfflineReward(null);
        vGameMGR.StartRoutine(Server.TakeUpGifts());
        if (vOptions.a_iFirstAdBuffLog > 1)
            return;
        G_ServerLogger.InsertAdBuffLog();
        vOptions.a_iFirstAdBuffLog = 2;
        Player.SaveUserOptionData();
    }

    /// <summary>The player goes on where the last game ended, or at the very first stage.</summary>
    internal static void StartLastStage()
    {
        // A last stage that the tables don't have any more must not cost the player's progress.
        var vStage = Row<G_StageData>(Player.a_vUserLocalData.m_iLastStageContentsID) ?? G_Calculator.GetReachedStage(GT_FieldSubType.Stage_Normal, out _);
        if (vStage is null || Player.a_vUserContentsStageData.m_iNormalStageID == 0)
        {
            vStage ??= Row<G_StageData>(G_StageData.GetFirstStageID(GT_FieldSubType.Stage_Normal, 1));
            if (vStage is null)
                return;
            Player.a_vUserLocalData.m_iLastStageContentsID = Player.a_vUserContentsStageData.m_iNormalStageID = vStage.a_iID;
            Player.SaveUserLocalData();
            Player.SaveUserContentsStageData();
        }
        G_GameMGR.a_instance.StartGameMode(GT_FieldType.Stage, GT_FieldSubType.Stage_Normal, vStage.a_iGroup, vStage.a_iStageNumber);
    }

    public void InitCtrl()
    {
        m_vAccountSystemUI.InitCtrl();
        m_vSkillSystemUI.InitCtrl();
        m_vSubMenuSystemUI.InitCtrl();
        m_vBatterySaveModeSystem.initCtrl();
        if (m_vSideMenuSystemUI != null)
            m_vSideMenuSystemUI.InitCtrl();
        m_vFieldPublicUI.InitCtrl();
        G_GameMGR.a_instance.RegisterPool(GT_PoolType.UIDamage, G_Constant.m_iDamageLabelPoolInitionalCount, m_vUIObjectSpawnPool);
        G_GameMGR.a_instance.RegisterPool(GT_PoolType.HpBar, G_Constant.m_iHpBarPoolInitionalCount, m_vUIObjectSpawnPool);
        G_GameFieldMGR.a_vCharUnit?.ClearBossChallengePoint();
        if (a_iWingStatCount == 0)
            a_iWingStatCount = G_Calculator.GetWingStatCount();
        // Who closed the game while summons went on by themselves has no cards open now: the screen may sleep again.
        Player.a_vUserLocalData.m_bAutoSummonState = false;
    }

    /// <summary>A part of the screen enters its method, however often it is set up.</summary>
    public void UpdateAlways(G_UIBase vPart, string strMethod)
    {
        var vCall = CreateEventDelegate(vPart, strMethod);
        if (!m_vAlwaysUpdateList.Contains(vCall))
            m_vAlwaysUpdateList.Add(vCall);
    }

    public override void SelfUpdate()
    {
        for (int i = 0; i < m_vAlwaysUpdateList.Count; i++)
        {
            try
            {
                m_vAlwaysUpdateList[i].Run();
            }
            catch (Exception vFault)
            {
                EditorLog(vFault.ToString(), 2);
            }
        }
    }

    /// <summary>The screen that belongs to a content.</summary>
    G_UIBase? ModeUI(GT_FieldType eType, GT_FieldSubType eSubType) => eType == GT_FieldType.Wing_Trial ? m_vWingTrialModeUI : eSubType switch
    {
        GT_FieldSubType.Stage_Normal => m_vNormalModeUI,
        GT_FieldSubType.Stage_Conquest => m_vConquestModeUI,
        GT_FieldSubType.Dungeon_TreasureHouse or GT_FieldSubType.Dungeon_HallOfTrials => m_vChallengeModeUI,
        >= GT_FieldSubType.Dungeon_KingsArsenal and <= GT_FieldSubType.Dungeon_HallOfTrials => m_vDungeonModeUI,
        GT_FieldSubType.Arena_1 => m_vArenaModeUI,
        _ => null,
    };

    /// <summary>Clears what the last field has left on the screen.</summary>
    public void ResetCtrl()
    {
        m_vSkillSystemUI.ResetSlotState();
        m_vFieldPublicUI.ResetCtrl();
        m_vNormalModeUI.ResetCtrl();
        if (m_vDungeonModeUI != null)
            m_vDungeonModeUI.ResetCtrl();
        if (m_vArenaModeUI != null)
            m_vArenaModeUI.ResetCtrl();
        if (m_vSideMenuSystemUI != null)
            m_vSideMenuSystemUI.ResetCtrl();
        ShowOnly(false, null);
        HideTooltip();
    }

    /// <summary>What stays is left alone: switched off and on, the screens in it would lose what they are doing.</summary>
    void ShowOnly(bool bSystem, G_UIBase? vModeUI)
    {
        Show(m_vAccountSystemUI, bSystem);
        Show(m_vSubMenuSystemUI, bSystem);
        G_UIBase?[] arrayModes = [m_vNormalModeUI, m_vConquestModeUI, m_vDungeonModeUI, m_vChallengeModeUI, m_vArenaModeUI, m_vWingTrialModeUI];
        foreach (var vUI in arrayModes)
            Show(vUI, vUI == vModeUI);
    }

    /// <summary>Shows what belongs to the content that is played; also after a popup has covered the field.</summary>
    public void ResetGameSystemUIState()
    {
        m_vMainMenuPanel.SetActive(true);
        var (eType, eSubType) = (G_GameMGR.a_instance.a_eGameMode, G_GameMGR.a_instance.a_eSubType);
        bool bSystem = eType == GT_FieldType.Wing_Trial || eSubType is not (GT_FieldSubType.None or GT_FieldSubType.Arena_1);
        ShowOnly(bSystem, ModeUI(eType, eSubType));
    }

    public void StartGameModeUI(GT_FieldSubType eSubType)
    {
        ResetCtrl();
        ResetGameSystemUIState();
        if (eSubType != GT_FieldSubType.Arena_1)
        {
            m_vAccountSystemUI.ResetCtrl();
            m_vSubMenuSystemUI.ResetCtrl();
        }
        switch (eSubType)
        {
            case GT_FieldSubType.Stage_Normal when m_vNormalModeUI != null:
                m_vNormalModeUI.InitCtrl();
                break;
            case GT_FieldSubType.Stage_Conquest when m_vConquestModeUI != null:
                m_vConquestModeUI.UpdateCamState();
                m_vConquestModeUI.UpdateBossSummonButton(true);
                break;
            case GT_FieldSubType.Dungeon_TreasureHouse or GT_FieldSubType.Dungeon_HallOfTrials when m_vChallengeModeUI != null:
                m_vChallengeModeUI.InitCtrl();
                break;
            case GT_FieldSubType.Arena_1 when m_vArenaModeUI != null:
                m_vArenaModeUI.InitCtrl();
                break;
        }
    }

    /// <summary>The skill bar is filled a second after the character has entered a field.</summary>
    public IEnumerator ResetSkillSystemUI()
    {
        yield return Wait.Seconds(1);
        m_vSkillSystemUI.ResetCtrl();
    }

    /// <param name="bFadeIn">Into the dark.</param>
    public void OnStartFadeIO(bool bFadeIn)
    {
        m_vFadeTween.Alpha = bFadeIn ? (m_vFadeTween.Object.GetComponent<Widget>()!.Alpha, 1) : (1, 0);
        m_vFadeTween.Restart();
    }

    public void OnShowSaveWaiting(bool bState)
    {
        // Without a server no save would ever end the wait.
        Show(m_vSaveWatingObj, bState && Server.a_bSyncEnable);
        if (bState || !Server.a_bForceSaveEnable)
            return;
        Server.a_bForceSaveEnable = false;
        OnShowToastMessgae(G_Text.Get("text_key_save_data"), 1.5f);
    }

    public void OnShowAdWaiting(bool bState)
    {
        Show(m_vWaitAdLoading, bState);
    }

    public void ShowSideMenu(GT_UIType eType)
    {
        if (m_vSideMenuSystemUI != null)
            m_vSideMenuSystemUI.ShowMenu(eType);
    }

    public void OnShowCharMessage(string strText)
    {
        m_vCharMessgaeSystem.ResetCharMessage(strText);
    }

    public void OnClearCharMessage()
    {
        m_vCharMessgaeSystem.ClearMessage();
    }
}
