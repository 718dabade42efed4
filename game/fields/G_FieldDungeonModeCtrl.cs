namespace Lanternfall;

/// <summary>
/// Places full of monsters, none of whom comes back. Enough of them end the dungeon; in the temple they call its boss.
/// What was found on the way belongs to the player only once he is out. A clear costs a ticket, a failure nothing.
/// </summary>
public partial class G_FieldDungeonModeCtrl : G_FieldModeBaseCtrl
{
    const float m_fCountInterval = 0.5f, m_fBossDistance = 10;

    /// <summary>What the run has yielded, each kind once.</summary>
    readonly List<G_UILootInfoClass> m_vTotalLootItemList = [];
    float m_fTimer, m_fTickTimer;
    int m_iKillCount;

    /// <summary>The boss of the temple has made its entrance, and isn't angry yet.</summary>
    bool m_bDungeonFlag;

    static G_UIFieldDungeonModeCtrl? a_vUICtrl => G_GameMGR.a_vGameSceneCtrl?.m_vDungeonModeUI;
    protected override G_UIFieldBossCtrl? a_vBossUI => a_vUICtrl;

    /// <summary>Where heroes can fall, time matters less.</summary>
    static bool a_bKorea => Player.a_eServerIndex == GT_ServerIndex.KR;

    public override void InitMode() => ResetMode();

    public override void ResetMode()
    {
        base.ResetMode();
        m_iKillCount = 0;
        m_bDungeonFlag = false;
        m_vTotalLootItemList.Clear();
    }

    public void StartMode(int iStageID)
    {
        ResetMode();
        if (Row<G_StageData>(iStageID) is { } vStage)
        {
            a_vUICtrl?.ResetDungeonContents(vStage.a_eSubType, GetTimeLimit(vStage));
            // It shows through the curtain, and named the dungeon before.
            a_vUICtrl?.UpdateDungeonInfo(vStage);
        }
        GoTo(iStageID);
    }

    /// <summary>Seconds; 0 without a limit.</summary>
    static float GetTimeLimit(G_StageData vStage) => !a_bKorea ? vStage.a_fTimeLimit : vStage.a_eSubType switch
    {
        GT_FieldSubType.Dungeon_FallenAngelsCemetery => Variable(GT_GlobalVariable.DUNGEON_CEMETERY_STAGE_TIME_LIMIT_S),
        GT_FieldSubType.Dungeon_TempleDestiny => Variable(GT_GlobalVariable.DUNGEON_TEMPLE_BOSS_CRAZY_TIME_S),
        _ => 0,
    };

    protected override IEnumerator ChangeFieldStage(int iStageID)
    {
        yield return base.ChangeFieldStage(iStageID);
        if (m_vCurrentStageData is not { } vStage)
            yield break;
        m_fTimer = GetTimeLimit(vStage);
        m_fTickTimer = 0;
        a_vUICtrl?.UpdateDungeonInfo(vStage);
        ShowProgress(vStage);
        if (vStage.a_eSubType == GT_FieldSubType.Dungeon_TempleDestiny && a_bKorea)
            yield return Wait.Seconds(1);
        InitSpawnMonster(vStage);
        AnnounceStage(vStage, $"{G_Text.Get(vStage.a_strNameKey)} - {vStage.a_iStageNumber}");
    }

    /// <summary>All at once, in every corner.</summary>
    void InitSpawnMonster(G_StageData vStage)
    {
        if (m_vFieldCtrl == null || m_vSpawnMonsterList.Count == 0 || a_bStageEnd)
            return;
        foreach (var vArea in m_vFieldCtrl.a_arraySpawnPoints)
            for (int i = 0; i < vStage.a_iSpawnCount; i++)
                SpawnMonster(m_vSpawnMonsterList[Chance.Range(0, m_vSpawnMonsterList.Count)], GetSpawnPosition(vArea), null, 0, false);
    }

    public override void UpdateMode()
    {
        var vStage = m_vCurrentStageData!;
        if (GetTimeLimit(vStage) <= 0 || a_bKorea && vStage.a_eSubType == GT_FieldSubType.Dungeon_TempleDestiny && !m_bDungeonFlag)
            return;
        m_fTimer = MathF.Max(0, m_fTimer - Time.FixedStep);
        m_fTickTimer += Time.FixedStep;
        if (vStage.a_eSubType != GT_FieldSubType.Dungeon_FallenAngelsCemetery)
        {
            a_vUICtrl?.UpdateRemainTime(m_fTimer);
        }
        else if (m_fTickTimer >= m_fCountInterval || m_fTimer == 0)
        {
            m_fTickTimer = 0;
            ShowProgress(vStage);
        }
        if (m_fTimer == 0)
            OnTimeOver(vStage);
    }

    void OnTimeOver(G_StageData vStage)
    {
        if (a_bKorea && vStage.a_eSubType == GT_FieldSubType.Dungeon_TempleDestiny)
        {
            m_bDungeonFlag = false;
            if (m_vBossUnit is G_MonsterUnit { Alive: true } vBoss)
                vBoss.NotifyMonsterAngryState(true);
            G_SoundManager.a_instance.PlayOnGame("temple_angry_start", false);
            return;
        }
        bool bClear = vStage.a_eSubType == GT_FieldSubType.Dungeon_FallenAngelsCemetery && m_iKillCount >= vStage.a_iGoalPoint;
        StartRoutine(ProcessDungeonResult(bClear, !bClear));
    }

    protected override void OnMonsterDie(G_MonsterUnit vMonster, G_MonsterData vData, bool bForce)
    {
        base.OnMonsterDie(vMonster, vData, bForce);
        if (bForce || a_bStageEnd || m_vCurrentStageData is not { } vStage)
            return;
        m_iKillCount++;
        bool bReached = AddKillPoint(vStage);
        if (vData.a_eType == GT_MonsterType.Normal)
            Collect(vStage, vMonster);
        ShowProgress(vStage);
        if (!bReached)
            return;
        if (vStage.a_eSubType == GT_FieldSubType.Dungeon_TempleDestiny)
            CallBoss();
        else
            StartRoutine(ProcessDungeonResult(true, false));
    }

    void Collect(G_StageData vStage, G_MonsterUnit vMonster)
    {
        var vLoots = G_Calculator.CollectLoot(vStage.a_iNormalReward);
        G_Calculator.MergeLoot(vLoots, m_vTotalLootItemList);
        foreach (var vLoot in vLoots)
            G_GameMGR.a_vGameSceneCtrl?.m_vFieldPublicUI.ShowDropInfo(vLoot, vMonster);
    }

    void ShowProgress(G_StageData vStage)
    {
        if (vStage.a_eSubType == GT_FieldSubType.Dungeon_FallenAngelsCemetery)
            a_vUICtrl?.UpdateSlimeTypeDungeonInfo(m_fTimer, m_iKillCount, vStage.a_iGoalPoint);
        else
            a_vUICtrl?.UpdateKillCount(vStage.a_iGoalPoint, m_iStageKillPoint);
    }

    // The boss of the temple.

    protected override float GetBossDistance(G_CharacterUnit vCharacter) => m_fBossDistance;

    protected override IEnumerator MoveCameraToBoss(G_MainCameraProduction vCamera, Vector3 vPosition)
    {
        vCamera.StartBossCam(vPosition);
        yield return Wait.Until(() => vCamera.a_bBossCamMoveComplete);
    }

    protected override void ReleaseCamera(G_MainCameraProduction vCamera)
    {
        vCamera.ReleaseBossCam();
        G_SoundManager.a_instance.PlayOnGame("boss_summon_end", false);
    }

    protected override void OnBossMissing() => StartRoutine(ProcessDungeonResult(true, false));

    protected override void OnBossReady() => m_bDungeonFlag = true;
}
