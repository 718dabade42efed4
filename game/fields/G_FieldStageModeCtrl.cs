namespace Lanternfall;

/// <summary>What normal and conquest stages share: waves of monsters come until enough have fallen to call the boss.</summary>
public abstract class G_FieldStageModeCtrl : G_FieldModeBaseCtrl
{
    const float m_fBossDistance = 7;

    protected abstract GT_FieldSubType a_eStages { get; }

    /// <summary>Whether monsters appear in a puff.</summary>
    protected abstract bool a_bSpawnFX { get; }

    public override void InitMode() => ResetMode();

    public override void ResetMode()
    {
        base.ResetMode();
        G_GameFieldMGR.a_vCharUnit?.ClearBossChallengePoint();
    }

    /// <param name="iStage">As players count, from 1.</param>
    public void StartMode(int iWorld, int iStage)
    {
        ResetMode();
        ShowStageLevel("", 0, 0);
        GoTo(G_StageData.GetStageID(a_eStages, iWorld, iStage - 1));
    }

    protected abstract void ShowStageLevel(string strNameKey, int iWorld, int iStage);

    protected override IEnumerator ChangeFieldStage(int iStageID)
    {
        yield return base.ChangeFieldStage(iStageID);
        if (m_vCurrentStageData is not { } vStage)
            yield break;
        G_GameFieldMGR.a_vCharUnit?.SetBossChallengePointValue(vStage.a_iBossSummonGaugeMaxValue, vStage.a_iBossSummonGaugeGetValue);
        // The first wave comes half a second from now.
        m_fSpawnTimer = vStage.a_fSpawnDelay - 0.5f;
        OnLanguageChange();
        OnArrive(vStage);
    }

    /// <summary>The hero stands on the stage.</summary>
    protected abstract void OnArrive(G_StageData vStage);

    public void OnLanguageChange()
    {
        if (m_vCurrentStageData is not { } vStage)
            return;
        ShowStageLevel(vStage.a_strNameKey, vStage.a_iGroup, vStage.a_iStageNumber);
        G_GameMGR.a_vGameSceneCtrl?.m_vBatterySaveModeSystem.UpdateStageInfo(vStage.a_iID);
    }

    public override void UpdateMode()
    {
        if (m_bBossFight)
            UpdateBossTime(m_vCurrentStageData!);
        else
            UpdateSpawnMonster(m_vCurrentStageData!);
    }

    void UpdateSpawnMonster(G_StageData vStage)
    {
        if (m_vFieldCtrl == null || m_vSpawnMonsterList.Count == 0)
            return;
        if (!Due(ref m_fSpawnTimer, vStage.a_fSpawnDelay))
            return;
        // Asked once a wave: the last one may bring more than fit.
        if (m_iCurSpawnCount >= vStage.a_iMaxSpawnCount)
            return;
        for (int i = 0; i < vStage.a_iSpawnCount && !a_bStageEnd; i++)
            SpawnMonster(m_vSpawnMonsterList[Chance.Range(0, m_vSpawnMonsterList.Count)], GetNormalSpawnPosition(), OnDie, 0, a_bSpawnFX);

        void OnDie(bool bForce)
        {
            if (!bForce && !m_bBossFight)
                AddKillPoint(vStage);
        }
    }

    protected override void OnMonsterDie(G_MonsterUnit vMonster, G_MonsterData vData, bool bForce)
    {
        base.OnMonsterDie(vMonster, vData, bForce);
        // Bosses drop nothing: their reward is the clear.
        if (bForce || vData.a_eType != GT_MonsterType.Normal || m_vCurrentStageData is not { } vStage)
            return;
        List<G_UILootInfoClass>? vLoots = null;
        GiveLoot(vStage, ref vLoots);
        foreach (var vLoot in vLoots ?? [])
            G_GameMGR.a_vGameSceneCtrl?.m_vFieldPublicUI.ShowDropInfo(vLoot, vMonster);
    }

    /// <summary>For each kill.</summary>
    protected virtual void GiveLoot(G_StageData vStage, ref List<G_UILootInfoClass>? vLoots) => ApplyReward(vStage.a_iNormalReward, ref vLoots, false);

    /// <summary>The boss comes from the wider side of the field.</summary>
    protected override float GetBossDistance(G_CharacterUnit vCharacter) =>
        vCharacter.Object.Position.X < m_vFieldCtrl!.a_vCharacterPoint.Position.X ? m_fBossDistance : -m_fBossDistance;

    protected override IEnumerator MoveCameraToBoss(G_MainCameraProduction vCamera, Vector3 vPosition)
    {
        vCamera.StartFieldBossCam(vPosition.X);
        yield return Wait.Until(() => vCamera.a_bBossCamMoveComplete);
    }

    protected override void ReleaseCamera(G_MainCameraProduction vCamera) => vCamera.ReleaseFieldBossCam();
}
