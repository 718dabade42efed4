namespace Lanternfall;

// The boss makes an entrance, and the fight ends in a result.
public partial class G_FieldNormalModeCtrl
{
    const float m_fBossDistance = 7;

    /// <summary>Runs on the game manager, see <see cref="m_enumeratorStartBossFight"/>.</summary>
    public IEnumerator StartBossFight()
    {
        a_bProcessingBossSpawn = a_bBossSpawnAnimationComplete = false;
        if (m_vFieldCtrl == null || m_bBossFight || a_bStageEnd || m_vCurrentStageData is not { } vStage || G_GameFieldMGR.a_vCharUnit is not { } vCharacter)
            yield break;
        m_fSpawnTimer = 0;
        a_bProcessingBossSpawn = true;
        vCharacter.m_vSkillUseList.Clear();
        if (G_GameMGR.a_vGameSceneCtrl is { } vScene)
        {
            vScene.m_vSubMenuSystemUI.HideDashButton();
            vScene.m_vSubMenuSystemUI.StopUpdatePetHoldingTime();
            vScene.m_vSkillSystemUI.UpdateUserSkills(false);
        }
        m_bBossFight = true;
        m_fBossTimer = vStage.a_fTimeLimit;
        if (Row<G_MonsterData>(GT_DataTable.Monster, vStage.a_iBossID) is not { } vBossData)
        {
            // The fight then runs out of time.
            EditorLog("Boss Data Is NULL ... !");
            yield break;
        }
        ClearAllMonster();
        yield return Wait.Seconds(0.5f);

        // The boss comes from the wider side of the field.
        bool bRight = vCharacter.Object.Position.X < m_vFieldCtrl.a_vCharacterPoint.Position.X;
        vCharacter.StartBossFight(bRight ? GT_Direction.Right : GT_Direction.Left);
        a_vUICtrl?.PlayBossSpawnVFX();
        yield return Wait.Until(() => a_bBossSpawnAnimationComplete);

        vCharacter.SetState(GT_STATE.IDLE, true);
        var vPosition = vCharacter.Object.Position + new Vector3(bRight ? m_fBossDistance : -m_fBossDistance, 0, 0);
        if (SpawnMonster(vBossData, vPosition, OnBossDie, 0, false) is not { } vBoss)
            yield break;
        vBoss.BossSetActive(false);
        vBoss.BossSetProductionState(true);
        vBoss.SetUnitDirection(bRight ? GT_Direction.Left : GT_Direction.Right);
        yield return Wait.Seconds(0.2f);
        yield return ShowLanding(vBoss, vCharacter.m_vCameraProduction!, vStage.a_fTimeLimit);

        a_bProcessingBossSpawn = false;
        G_GameMGR.a_vGameSceneCtrl?.m_vSubMenuSystemUI.StartUpdatePetHolingTime();
        vBoss.BossSetProductionState(false);
        m_vBossUnit = vBoss;
    }

    IEnumerator ShowLanding(G_MonsterUnit vBoss, G_MainCameraProduction vCamera, float fTimeLimit)
    {
        var vPosition = vBoss.Object.Position;
        vCamera.StartFieldBossCam(vPosition.X);
        yield return Wait.Until(() => vCamera.m_bBossCamMoveComplete);

        G_SoundManager.a_instance.PlayOnGame("boss_summon_start", false);
        var vEffect = LoadResource<Template>(G_Constant.m_strBossSummonFX)?.Create(Object);
        if (vEffect != null)
        {
            vEffect.Position = vPosition;
            vEffect.GetComponent<G_PlayParticle>()!.PlayParticle();
        }
        yield return Wait.Seconds(1.3f);

        G_GameMGR.a_vGameSceneCtrl?.OnCameraShakeY(3, 0.3f, 0);
        a_vUICtrl?.ChangeInfoState(true);
        a_vUICtrl?.UpdateBossHp(100);
        a_vUICtrl?.UpdateBossRemainTime((int)fTimeLimit, fTimeLimit);
        yield return Wait.Seconds(0.2f);

        vBoss.SetState(GT_STATE.IDLE);
        vBoss.BossSetActive(true);
        yield return Wait.Seconds(1);

        vCamera.ReleaseFieldBossCam();
        yield return Wait.Seconds(0.3f);
    }

    public override void ShowBossHp(int iPercent) => a_vUICtrl?.UpdateBossHp(iPercent);
    public override void ShowBossGauge(int iPoints, int iMax) => a_vUICtrl?.UpdateBossChallengePoint(iPoints, iMax);
    public override IEnumerator EndByDeath() => PlayStageResult(false, false);

    void OnBossDie(bool bForce)
    {
        if (bForce)
            return;
        a_vUICtrl?.UpdateBossHp(0);
        StartRoutine(PlayStageResult(true, false));
    }

    /// <summary>The timer, a death and the player who gives up may all ask for it; the first decides.</summary>
    public IEnumerator PlayStageResult(bool bClear, bool bTimeOver)
    {
        if (a_bStageEnd || m_vCurrentStageData is not { } vStage)
            yield break;
        a_bStageEnd = true;
        if (bClear)
            ClearAllMonster();
        if (bTimeOver)
        {
            G_GameFieldMGR.a_vCharUnit?.SetAIUpdateState(false);
            UpdateStopAllMonster();
        }
        G_GameMGR.a_vGameSceneCtrl?.m_vSubMenuSystemUI.StopUpdatePetHoldingTime();
        yield return WaitClearSlowMotion();

        G_StageData? vNext = null, vCurrent = vStage;
        G_Calculator.GetNextNormalStageData(ref vCurrent, ref vNext);
        if (bClear)
            ClearStage(vStage, vNext);
        else
            FailStage(vStage);
        G_DuvoBackendMGR.a_instance.FLAG_UPDATE_USER_CURRENCY_DATA_DB = true;
        yield return Wait.Seconds(1.8f);

        a_vUICtrl?.HideResultView();
        // Unless the player has gone elsewhere meanwhile, which resets the mode.
        if (a_bStageEnd && !a_vFieldMGR.a_bLoadFieldState && G_GameMGR.a_instance.a_eSubType == GT_FieldSubType.Stage_Normal)
        {
            if (!bClear)
            {
                vNext = vStage;
                G_Calculator.GetBeforeStageData(ref vCurrent, ref vNext);
            }
            StartRoutine(ChangeFieldStage((vNext ?? vStage).a_iID));
            if (!bClear && G_Calculator.CheckShowChancePackage())
                a_vUICtrl?.CheckChancePackage(true);
        }
        yield return Wait.Seconds(0.2f);
        G_ServerLogger.InsertBalances("END_STAGE_ID", $"{vStage.a_iID}");
        // Who went elsewhere may fight the next one already.
        if (a_bStageEnd)
            m_bBossFight = false;
    }

    /// <summary>Not to a player who has gone elsewhere during the slow motion, which resets the mode.</summary>
    void ShowResult(bool bClear, G_StageData vStage)
    {
        if (a_bStageEnd)
            a_vUICtrl?.ShowResultView(bClear, vStage);
    }

    void ClearStage(G_StageData vStage, G_StageData? vNext)
    {
        ShowResult(true, vStage);
        G_GameFieldMGR.a_vCharUnit?.Cheer();
        var vUser = G_UserDataMGR.a_instance;
        vUser.a_vUserMissionData.Report(GT_MissionType.Clear_FieldStage, 1);
        vUser.a_vUserMissionData.Report(GT_MissionType.Clear_FieldStage_First, 1, vStage.a_iID, bAdd: false);
        G_ServerLogger.Insert_Mirt_StageClear(vStage);
        if (vNext is null || !Beyond(vNext, vStage))
            return;
        OpenStage(vNext, vStage);
        UpdateStageRanking(vStage.a_iID);
    }

    void OpenStage(G_StageData vNext, G_StageData vStage)
    {
        var vUser = G_UserDataMGR.a_instance;
        var vBest = Row<G_StageData>(GT_DataTable.Stage, vUser.a_vUserContentsStageData.m_iNormalStageID);
        bool bNewWorld = vNext.a_iGroup > vStage.a_iGroup;
        if (vBest is not null)
        {
            bNewWorld = vNext.a_iGroup > vBest.a_iGroup;
            if (Beyond(vNext, vBest))
            {
                vUser.a_vUserContentsStageData.m_iNormalStageID = vNext.a_iID;
                vUser.SaveUserContentsStageData();
                G_DuvoBackendMGR.a_instance.FLAG_UPDATE_USER_CONTENTS_STAGE_DATA_DB = true;
                a_vUICtrl?.UpdateContentsLock();
            }
        }
        if (bNewWorld)
        {
            G_PluginMGR.a_instance.FirebaseWorldArchive(vNext.a_iGroup);
            G_PluginMGR.a_instance.AttributionStageArchiveEvent(vNext.a_iGroup);
        }
    }

    void UpdateStageRanking(int iStageID)
    {
        if (Time.UtcNow - m_vLastStageRankUpdateTime < m_vStageRankingInterval)
            return;
        m_vLastStageRankUpdateTime = Time.UtcNow;
        var vRanking = G_UserDataMGR.a_instance.a_vUserRankingData.a_vStageData;
        if (vRanking.m_iStageID >= iStageID)
            return;
        vRanking.m_iStageID = iStageID;
        G_UserDataMGR.a_instance.SaveUserRankingData();
        G_DuvoBackendMGR.a_instance.UpdateUserRankingData(GT_RankingType.StageAllTime);
    }

    static bool Beyond(G_StageData vStage, G_StageData vOther) =>
        (vStage.a_iGroup, vStage.a_iStageNumber).CompareTo((vOther.a_iGroup, vOther.a_iStageNumber)) > 0;

    void FailStage(G_StageData vStage)
    {
        if (m_bBossFight)
            a_vUICtrl?.UpdateBossSummonButton(false);
        ShowResult(false, vStage);
        // Or the same boss would be called again and again.
        var vUser = G_UserDataMGR.a_instance;
        vUser.a_vUserLocalData.m_bAutoSummonBoss = false;
        vUser.SaveUserLocalData();
        a_vUICtrl?.UpdateAutoSummonState();
    }
}
