namespace Lanternfall;

// A boss makes an entrance and has to fall in time; whoever ends the fight, there is one result.
public abstract partial class G_FieldModeBaseCtrl
{
    /// <summary>From the start of the boss's entrance to the end of the result.</summary>
    public bool m_bBossFight;

    /// <summary>Set when the boss's entrance has been shown.</summary>
    public bool a_bBossSpawnAnimationComplete { get; set; }

    /// <summary>The boss makes its entrance: units hold still.</summary>
    public bool a_bProcessingBossSpawn { get; protected set; }

    /// <summary>Set once the boss's entrance is over.</summary>
    public G_UnitBase? m_vBossUnit { get; private set; }

    /// <summary>The entrance. It runs on the game manager, so that no screen that closes can cut it short.</summary>
    public Routine? m_enumeratorStartBossFight;

    bool m_bCameraAtBoss;

    /// <summary>Seconds left; below 0 the fight is lost.</summary>
    protected float m_fBossTimer;

    /// <summary>The screen with the boss's bars; null where no boss ever comes.</summary>
    protected virtual G_UIFieldBossCtrl? a_vBossUI => null;

    void ResetBossFight()
    {
        StopEntrance();
        m_vBossUnit = null;
        m_bBossFight = false;
        a_vBossUI?.ResetCtrl();
    }

    void StopEntrance()
    {
        m_enumeratorStartBossFight?.Stop();
        m_enumeratorStartBossFight = null;
        a_bProcessingBossSpawn = m_bCameraAtBoss = false;
    }

    public void CallBoss()
    {
        if (!m_bBossFight)
            m_enumeratorStartBossFight = G_GameMGR.a_instance.StartRoutine(StartBossFight());
    }

    public IEnumerator StartBossFight()
    {
        a_bProcessingBossSpawn = a_bBossSpawnAnimationComplete = false;
        if (m_vFieldCtrl == null || m_bBossFight || a_bStageEnd || m_vCurrentStageData is not { } vStage || G_GameFieldMGR.a_vCharUnit is not { } vCharacter)
            yield break;
        m_fSpawnTimer = 0;
        m_bBossFight = a_bProcessingBossSpawn = true;
        m_fBossTimer = vStage.a_fTimeLimit;
        vCharacter.m_vSkillUseList.Clear();
        if (G_GameMGR.a_vGameSceneCtrl is { } vScene)
        {
            vScene.m_vSubMenuSystemUI.HideDashButton();
            vScene.m_vSubMenuSystemUI.StopUpdatePetHoldingTime();
            vScene.m_vSkillSystemUI.UpdateUserSkills(false);
        }
        if (Row<G_MonsterData>(vStage.a_iBossID) is not { } vBossData)
        {
            EditorLog("Boss Data Is NULL ... !");
            OnBossMissing();
            yield break;
        }
        ClearAllMonster();
        yield return Wait.Seconds(0.5f);

        float fDistance = GetBossDistance(vCharacter);
        vCharacter.StartBossFight(fDistance > 0 ? GT_Direction.Right : GT_Direction.Left);
        a_vBossUI?.PlayBossSpawnVFX();
        yield return Wait.Until(() => a_bBossSpawnAnimationComplete);

        vCharacter.SetState(GT_STATE.IDLE, true);
        if (SpawnMonster(vBossData, vCharacter.Object.Position + new Vector3(fDistance, 0, 0), OnBossDie, 0, false) is not { } vBoss)
            yield break;
        vBoss.BossSetActive(false);
        vBoss.BossSetProductionState(true);
        vBoss.SetUnitDirection(fDistance > 0 ? GT_Direction.Left : GT_Direction.Right);
        yield return Wait.Seconds(0.2f);
        yield return ShowLanding(vBoss, vCharacter.m_vCameraProduction!, vStage.a_fTimeLimit);

        a_bProcessingBossSpawn = false;
        G_GameMGR.a_vGameSceneCtrl?.m_vSubMenuSystemUI.StartUpdatePetHolingTime();
        vBoss.BossSetProductionState(false);
        m_vBossUnit = vBoss;
        OnBossReady();
    }

    IEnumerator ShowLanding(G_MonsterUnit vBoss, G_MainCameraProduction vCamera, float fTimeLimit)
    {
        m_bCameraAtBoss = true;
        yield return MoveCameraToBoss(vCamera, vBoss.Object.Position);
        G_SoundManager.a_instance.PlayOnGame("boss_summon_start", false);
        var vEffect = LoadResource<Template>(G_Constant.m_strBossSummonFX)?.Create(Object);
        if (vEffect != null)
        {
            vEffect.Position = vBoss.Object.Position;
            vEffect.GetComponent<G_PlayParticle>()!.PlayParticle();
        }
        yield return Wait.Seconds(1.3f);

        G_GameMGR.a_vGameSceneCtrl?.OnCameraShakeY(3, 0.3f, 0);
        a_vBossUI?.ChangeInfoState(true);
        a_vBossUI?.UpdateBossHp(100);
        a_vBossUI?.UpdateBossRemainTime((int)fTimeLimit, fTimeLimit);
        yield return Wait.Seconds(0.2f);

        vBoss.SetState(GT_STATE.IDLE);
        vBoss.BossSetActive(true);
        yield return Wait.Seconds(1);

        ReleaseCamera(vCamera);
        m_bCameraAtBoss = false;
        yield return Wait.Seconds(0.3f);
    }

    /// <summary>World units from the hero to the place where the boss appears; negative on his left.</summary>
    protected virtual float GetBossDistance(G_CharacterUnit vCharacter) => 0;

    protected virtual IEnumerator MoveCameraToBoss(G_MainCameraProduction vCamera, Vector3 vPosition)
    {
        yield break;
    }

    protected virtual void ReleaseCamera(G_MainCameraProduction vCamera) { }

    /// <summary>The boss could not be made. Unless the mode does something here, the fight runs out of time.</summary>
    protected virtual void OnBossMissing() { }

    /// <summary>The entrance is over.</summary>
    protected virtual void OnBossReady() { }

    void OnBossDie(bool bForce)
    {
        if (bForce)
            return;
        a_vBossUI?.UpdateBossHp(0);
        StartRoutine(PlayStageResult(true, false));
    }

    /// <param name="iPercent">What a boss, or what counts like one, has left.</param>
    public void ShowBossHp(int iPercent) => a_vBossUI?.UpdateBossHp(iPercent);

    protected void UpdateBossTime(G_StageData vStage)
    {
        if (m_fBossTimer < 0)
        {
            StartRoutine(PlayStageResult(false, true));
            return;
        }
        m_fBossTimer -= Time.FixedStep;
        a_vBossUI?.UpdateBossRemainTime((int)m_fBossTimer, vStage.a_fTimeLimit);
    }

    /// <summary>The result that follows when the character falls; null where the clock alone decides.</summary>
    public virtual IEnumerator? EndByDeath() => PlayStageResult(false, false);

    /// <summary>The timer, a death and the player who gives up may all ask for it; the first decides.</summary>
    /// <param name="bTimeOver">Everybody stops where he is.</param>
    public IEnumerator PlayStageResult(bool bClear, bool bTimeOver)
    {
        if (a_bStageEnd || m_vCurrentStageData is not { } vStage)
            yield break;
        a_bStageEnd = true;
        int iVisit = a_iVisit;
        if (a_bProcessingBossSpawn)
            BreakOffEntrance();
        if (bClear)
        {
            GiveReward(vStage);
            ClearAllMonster();
        }
        if (bTimeOver)
        {
            G_GameFieldMGR.a_vCharUnit?.SetAIUpdateState(false);
            UpdateStopAllMonster();
        }
        G_GameMGR.a_vGameSceneCtrl?.m_vSubMenuSystemUI.StopUpdatePetHoldingTime();
        yield return WaitClearSlowMotion();
        yield return EndStage(vStage, bClear, () => a_iVisit == iVisit);
    }

    /// <summary>The player has given up before the boss was there.</summary>
    void BreakOffEntrance()
    {
        if (m_bCameraAtBoss && G_GameFieldMGR.a_vCharUnit is { m_vCameraProduction: { } vCamera })
            ReleaseCamera(vCamera);
        StopEntrance();
        a_vBossUI?.StopBossSpawnVFX();
    }

    /// <summary>At the very moment of a clear.</summary>
    protected virtual void GiveReward(G_StageData vStage) { }

    /// <summary>After the last blow has been seen.</summary>
    /// <param name="vStaying">Whether the player is still there: he may go elsewhere during any wait, and must not be called back.</param>
    protected virtual IEnumerator EndStage(G_StageData vStage, bool bClear, Func<bool> vStaying)
    {
        yield break;
    }

    protected static void LogResult(G_StageData vStage) => G_ServerLogger.InsertBalances("END_STAGE_ID", $"{vStage.a_iID}");
}
