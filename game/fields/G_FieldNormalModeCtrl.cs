namespace Lanternfall;

/// <summary>
/// The road through the worlds, which goes on by itself: waves of monsters fill a gauge, a full gauge calls the
/// boss, and its fall opens the next stage. Who fails goes back by one.
/// </summary>
public partial class G_FieldNormalModeCtrl : G_FieldModeBaseCtrl
{
    static readonly TimeSpan m_vRankingInterval = TimeSpan.FromSeconds(600);
    static readonly TimeSpan m_vStageRankingInterval = TimeSpan.FromSeconds(30);

    /// <summary>Set once the boss's entrance is over.</summary>
    public G_UnitBase? m_vBossUnit { get; private set; }

    /// <summary>The entrance runs on the game manager, so that no screen that closes can cut it short; whoever starts it leaves it here.</summary>
    public Routine? m_enumeratorStartBossFight;

    float m_fBossTimer;
    static G_UIFieldNormalModeCtrl? a_vUICtrl => G_GameMGR.a_vGameSceneCtrl?.m_vNormalModeUI;
    DateTime m_vRankUpdatTimer; // local clock
    DateTime m_vLastStageRankUpdateTime; // UTC
    bool m_bHotTimeState;

    /// <summary>Doubled loot. Follows the server's clock, whatever stage is played.</summary>
    public bool a_bHotTimeState
    {
        get => m_bHotTimeState;
        set
        {
            m_bHotTimeState = value;
            a_vUICtrl?.UpdateHotTimeState();
        }
    }

    public override void InitMode() => ResetMode();

    public override void ResetMode()
    {
        base.ResetMode();
        m_vBossUnit = null;
        m_bBossFight = false;
        a_bProcessingBossSpawn = false;
        a_vUICtrl?.ResetCtrl();
        m_enumeratorStartBossFight?.Stop();
        m_enumeratorStartBossFight = null;
        G_GameFieldMGR.a_vCharUnit?.ClearBossChallengePoint();
        if (G_GameMGR.a_instance.a_iHotTimeStartHour == 0)
            G_GameMGR.a_instance.a_iHotTimeStartHour = G_Constant.m_iHotTimeStartHour_Global;
    }

    /// <param name="iStage">As players count, from 1.</param>
    public void StartMode(int iWorld, int iStage)
    {
        ResetMode();
        a_vUICtrl?.UpdateStageLevel("", 0, 0);
        StartRoutine(ChangeFieldStage(G_StageData.GetStageID(GT_FieldSubType.Stage_Normal, iWorld, iStage - 1)));
    }

    protected override IEnumerator ChangeFieldStage(int iStageID)
    {
        yield return base.ChangeFieldStage(iStageID);
        if (m_vCurrentStageData is not { } vStage)
            yield break;
        G_GameFieldMGR.a_vCharUnit?.SetBossChallengePointValue(vStage.a_iBossSummonGaugeMaxValue, vStage.a_iBossSummonGaugeGetValue);
        // The first wave comes half a second from now.
        m_fSpawnTimer = vStage.a_fSpawnDelay - 0.5f;
        OnLanguageChange();
        var vUser = G_UserDataMGR.a_instance;
        vUser.a_vUserLocalData.m_iLastStageContentsID = vStage.a_iID;
        vUser.SaveUserLocalData();
        if (G_GameMGR.a_vGameSceneCtrl is { } vScene)
        {
            vScene.m_vBatterySaveModeSystem.UpdateStageInfo(vStage.a_iID);
            vScene.m_vSubMenuSystemUI.ResetCtrl();
            vScene.m_vFieldPublicUI.OnShowStageBegin($"{G_Text.Get("text_key_stage")} {vStage.a_iGroup} - {vStage.a_iStageNumber}");
        }
        if (Time.LocalNow - m_vRankUpdatTimer >= m_vRankingInterval)
        {
            m_vRankUpdatTimer = Time.LocalNow;
            G_DuvoBackendMGR.a_instance.UpdateUserRankingData(GT_RankingType.BattlePowerAllTime);
        }
    }

    public void OnLanguageChange()
    {
        if (m_vCurrentStageData is { } vStage)
            a_vUICtrl?.UpdateStageLevel(vStage.a_strNameKey, vStage.a_iGroup, vStage.a_iStageNumber);
    }

    public override void UpdateMode()
    {
        if (a_bStageEnd || m_vCurrentStageData is not { } vStage)
            return;
        if (!m_bBossFight)
        {
            UpdateSpawnMonster(vStage);
            return;
        }
        if (m_fBossTimer < 0)
        {
            StartRoutine(PlayStageResult(false, true));
            return;
        }
        m_fBossTimer -= Time.FixedStep;
        a_vUICtrl?.UpdateBossRemainTime((int)m_fBossTimer, vStage.a_fTimeLimit);
    }

    void UpdateSpawnMonster(G_StageData vStage)
    {
        if (m_vFieldCtrl == null || m_vSpawnMonsterList.Count == 0)
            return;
        m_fSpawnTimer += Time.FixedStep;
        if (m_fSpawnTimer < vStage.a_fSpawnDelay)
            return;
        m_fSpawnTimer = 0;
        // Asked once a wave: the last one may bring more than fit.
        if (m_iCurSpawnCount >= vStage.a_iMaxSpawnCount)
            return;
        for (int i = 0; i < vStage.a_iSpawnCount && !a_bStageEnd; i++)
            SpawnMonster(m_vSpawnMonsterList[Chance.Range(0, m_vSpawnMonsterList.Count)], GetNormalSpawnPosition(), OnDie, 0, true);

        void OnDie(bool bForce)
        {
            if (!bForce && !m_bBossFight)
                m_iStageKillPoint = Math.Min(m_iStageKillPoint + vStage.a_iKillPoint, vStage.a_iGoalPoint);
        }
    }

    protected override void OnMonsterDie(G_MonsterUnit vMonster, G_MonsterData vData, bool bForce)
    {
        base.OnMonsterDie(vMonster, vData, bForce);
        // The boss gives the next stage.
        if (bForce || vData.a_eType != GT_MonsterType.Normal || m_vCurrentStageData is not { } vStage)
            return;
        List<G_UILootInfoClass>? vLoots = null;
        ApplyReward(vStage.a_iNormalReward, ref vLoots, m_bHotTimeState);
        DropEventCurrency(vLoots);
        a_vUICtrl?.CountKill(vLoots);
        foreach (var vLoot in vLoots ?? [])
            G_GameMGR.a_vGameSceneCtrl?.m_vFieldPublicUI.ShowDropInfo(vLoot, vMonster);
    }

    /// <summary>While an exchange event runs, one monster in fifty carries its currency.</summary>
    void DropEventCurrency(List<G_UILootInfoClass>? vLoots)
    {
        if (!G_GameMGR.a_instance.m_bRemainExchangeEventProduct || G_ProductData.a_vExchangeEventCurrencyData is not { } vProduct || Chance.Range(0f, 100f) > 2)
            return;
        var vUser = G_UserDataMGR.a_instance;
        vUser.a_vUserCurrencyData.UpdateCurrency(vProduct.a_eCostCurrencyType, vProduct.a_iCount, GT_UIContentsType.All, null, true);
        vUser.a_vUserShopData.AddUserPurchaseData(vProduct.a_iID, vProduct.a_iCount);
        vUser.SaveAndFlagShop();
        vLoots?.Add(new G_UILootInfoClass { a_eType = GT_FieldLootType.Currency, a_iSubType = (int)vProduct.a_eCostCurrencyType, a_iAmount = vProduct.a_iCount });
    }
}
