namespace Lanternfall;

// The boss makes an entrance, and the fight ends in a result.
public partial class G_FieldNormalModeCtrl
{
    const float m_fBossDistance = 7;

    /// <summary>Runs on the game manager, see <see cref="m_enumeratorStartBossFight"/>.</summary>
    public IEnumerator StartBossFight()
    {
        a_bProcessingBossSpawn = false;
        a_bBossSpawnAnimationComplete = false;
        if (m_vFieldCtrl == null || m_bBossFight || a_bStageEnd || m_vCurrentStageData is not { } vStage || m_vFieldMGR is not { m_vCharUnit: { } vCharacter })
            yield break;
        m_fSpawnTimer = 0;
        a_bProcessingBossSpawn = true;
        var vSubMenu = m_vUISceneCtrl != null ? m_vUISceneCtrl.m_vSubMenuSystemUI : null;
        if (vSubMenu != null)
        {
            vSubMenu.HideDashButton();
            vSubMenu.StopUpdatePetHoldingTime();
        }
        vCharacter.m_vSkillUseList.Clear();
        if (m_vUISceneCtrl != null)
            m_vUISceneCtrl.m_vSkillSystemUI.UpdateUserSkills(false);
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
        bool bOnStage = m_vFieldMGR.a_eGameMode == GT_FieldType.Stage;
        var eSide = bOnStage && vCharacter.Object.Position.X < m_vFieldCtrl.a_vCharacterPoint.Position.X ? GT_Direction.Right : GT_Direction.Left;
        vCharacter.StartBossFight(eSide);
        if (m_vUICtrl != null)
            m_vUICtrl.PlayBossSpawnVFX();
        yield return Wait.Until(() => a_bBossSpawnAnimationComplete);

        vCharacter.SetState(GT_STATE.IDLE, true);
        var vPosition = vCharacter.Object.Position;
        vPosition.X += !bOnStage ? 10 : eSide == GT_Direction.Right ? m_fBossDistance : -m_fBossDistance;
        var vBoss = SpawnMonster(vBossData, vPosition, OnBossDie, 0, false);
        if (vBoss != null)
        {
            vBoss.BossSetActive(false);
            vBoss.SetUnitDirection(eSide == GT_Direction.Left ? GT_Direction.Right : GT_Direction.Left);
        }
        yield return Wait.Seconds(0.2f);

        var vCamera = vCharacter.m_vCameraProduction;
        if (vCamera != null)
        {
            vCamera.StartFieldBossCam(vPosition.X);
            yield return Wait.Until(() => vCamera.m_bBossCamMoveComplete);
        }

        G_SoundManager.a_instance.PlayOnGame("boss_summon_start", false);
        var vEffect = LoadResource<Template>(G_Constant.m_strBossSummonFX)?.Create(Object);
        if (vEffect != null)
        {
            vEffect.Position = vPosition;
            if (vEffect.GetComponent<G_PlayParticle>() is { } vParticle)
                vParticle.PlayParticle();
        }
        yield return Wait.Seconds(1.3f);

        if (m_vUISceneCtrl != null)
            m_vUISceneCtrl.OnCameraShakeY(3, 0.3f, 0);
        if (m_vUICtrl != null)
        {
            m_vUICtrl.ChangeInfoState(true);
            m_vUICtrl.UpdateBossHp(100);
            m_vUICtrl.UpdateBossRemainTime((int)vStage.a_fTimeLimit, vStage.a_fTimeLimit);
        }
        yield return Wait.Seconds(0.2f);

        if (vBoss != null)
        {
            vBoss.SetState(GT_STATE.IDLE);
            vBoss.BossSetActive(true);
        }
        yield return Wait.Seconds(1);

        if (vCamera != null)
            vCamera.ReleaseFieldBossCam();
        if (vBoss != null)
            vBoss.BossSetProductionState(true);
        yield return Wait.Seconds(0.3f);

        a_bProcessingBossSpawn = false;
        if (vSubMenu != null)
            vSubMenu.StartUpdatePetHolingTime();
        if (vBoss != null)
            vBoss.BossSetProductionState(false);
        m_vBossUnit = vBoss;
    }

    void OnBossDie(bool bForce)
    {
        if (bForce)
            return;
        if (m_vUICtrl != null)
            m_vUICtrl.UpdateBossHp(0);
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
            if (m_vFieldMGR!.m_vCharUnit != null)
                m_vFieldMGR.m_vCharUnit.SetAIUpdateState(false);
            UpdateStopAllMonster();
        }
        if (m_vUISceneCtrl != null)
            m_vUISceneCtrl.m_vSubMenuSystemUI.StopUpdatePetHoldingTime();
        yield return WaitClearSlowMotion();

        G_StageData? vNext = null, vCurrent = vStage;
        G_Calculator.GetNextNormalStageData(ref vCurrent, ref vNext);
        if (bClear)
            ClearStage(vStage, vNext);
        else
            FailStage(vStage);
        G_DuvoBackendMGR.a_instance.FLAG_UPDATE_USER_CURRENCY_DATA_DB = true;
        yield return Wait.Seconds(1.8f);

        if (m_vUICtrl != null)
            m_vUICtrl.HideResultView();
        // Unless the player has gone elsewhere meanwhile, which resets the mode.
        if (a_bStageEnd && !m_vFieldMGR!.a_bLoadFieldState && G_GameMGR.a_instance.a_eSubType == GT_FieldSubType.Stage_Normal)
        {
            if (!bClear)
            {
                vNext = vStage;
                G_Calculator.GetBeforeStageData(ref vCurrent, ref vNext);
            }
            StartRoutine(ChangeFieldStage((vNext ?? vStage).a_iID));
            if (!bClear && m_vUICtrl != null && G_Calculator.CheckShowChancePackage())
                m_vUICtrl.CheckChancePackage(true);
        }
        yield return Wait.Seconds(0.2f);
        G_ServerLogger.InsertBalances("END_STAGE_ID", $"{vStage.a_iID}");
        m_bBossFight = false;
    }

    void ClearStage(G_StageData vStage, G_StageData? vNext)
    {
        if (m_vUICtrl != null)
            m_vUICtrl.ShowResultView(true, vStage);
        if (m_vFieldMGR!.m_vCharUnit != null)
            m_vFieldMGR.m_vCharUnit.Cheer();
        var vUser = G_UserDataMGR.a_instance;
        var vMissions = vUser.a_vUserMissionData;
        vMissions.UpdateGuideQuest(GT_MissionType.Clear_FieldStage, 1, 0, true);
        vMissions.UpdateMission(GT_MissionType.Clear_FieldStage, 1, 0, true);
        vMissions.UpdateGuideQuest(GT_MissionType.Clear_FieldStage_First, 1, vStage.a_iID, false);
        vMissions.UpdateMission(GT_MissionType.Clear_FieldStage_First, 1, vStage.a_iID, false);
        G_ServerLogger.Insert_Mirt_StageClear(vStage.a_iID);
        if (vNext is null || !Beyond(vNext, vStage))
            return;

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
                if (m_vUICtrl != null)
                    m_vUICtrl.UpdateContentsLock();
            }
        }
        if (bNewWorld)
        {
            G_PluginMGR.a_instance.FirebaseWorldArchive(vNext.a_iGroup);
            G_PluginMGR.a_instance.AttributionStageArchiveEvent(vNext.a_iGroup);
        }

        if (Time.UtcNow - m_vLastStageRankUpdateTime < m_vStageRankingInterval)
            return;
        m_vLastStageRankUpdateTime = Time.UtcNow;
        var vRanking = vUser.a_vUserRankingData.a_vStageData;
        if (vRanking.m_iStageID >= vStage.a_iID)
            return;
        vRanking.m_iStageID = vStage.a_iID;
        vUser.SaveUserRankingData();
        G_DuvoBackendMGR.a_instance.UpdateUserRankingData(GT_RankingType.StageAllTime);
    }

    static bool Beyond(G_StageData vStage, G_StageData vOther) =>
        (vStage.a_iGroup, vStage.a_iStageNumber).CompareTo((vOther.a_iGroup, vOther.a_iStageNumber)) > 0;

    void FailStage(G_StageData vStage)
    {
        if (m_vUICtrl != null)
        {
            if (m_bBossFight)
                m_vUICtrl.UpdateBossSummonButton(false);
            m_vUICtrl.ShowResultView(false, vStage);
        }
        // Or the same boss would be called again and again.
        var vUser = G_UserDataMGR.a_instance;
        vUser.a_vUserLocalData.m_bAutoSummonBoss = false;
        vUser.SaveUserLocalData();
        if (m_vUICtrl != null)
            m_vUICtrl.UpdateAutoSummonState();
    }
}
