namespace Lanternfall;

/// <summary>
/// The road through the worlds, which goes on by itself: waves of monsters fill a gauge, a full gauge calls the
/// boss, and its fall opens the next stage. Who fails goes back by one.
/// </summary>
public partial class G_FieldNormalModeCtrl : G_FieldStageModeCtrl
{
    static readonly TimeSpan m_vRankingInterval = TimeSpan.FromSeconds(600);

    static G_UIFieldNormalModeCtrl? a_vUICtrl => Hud;
    DateTime m_vRankUpdatTimer; // UTC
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

    protected override GT_FieldSubType a_eStages => GT_FieldSubType.Stage_Normal;
    protected override bool a_bSpawnFX => true;
    protected override G_UIFieldBossCtrl? a_vBossUI => a_vUICtrl;

    public override void ResetMode()
    {
        base.ResetMode();
        if (G_GameMGR.a_instance.a_iHotTimeStartHour == 0)
            G_GameMGR.a_instance.a_iHotTimeStartHour = G_Constant.m_iHotTimeStartHour_Global;
    }

    protected override void ShowStageLevel(string strNameKey, int iWorld, int iStage) => a_vUICtrl?.UpdateStageLevel(strNameKey, iWorld, iStage);

    public override void ShowBossGauge(int iPoints, int iMax) => a_vUICtrl?.UpdateBossChallengePoint(iPoints, iMax);

    protected override void OnArrive(G_StageData vStage)
    {
        Player.a_vUserLocalData.m_iLastStageContentsID = vStage.a_iID;
        Player.SaveUserLocalData();
        AnnounceStage(vStage, $"{G_Text.Get("text_key_stage")} {vStage.a_iGroup} - {vStage.a_iStageNumber}");
        if ((Time.UtcNow - m_vRankUpdatTimer).Duration() < m_vRankingInterval)
            return;
        m_vRankUpdatTimer = Time.UtcNow;
        Server.UpdateUserRankingData(GT_RankingType.BattlePowerAllTime);
    }

    protected override void GiveLoot(G_StageData vStage, ref List<G_UILootInfoClass>? vLoots)
    {
        ApplyReward(vStage.a_iNormalReward, ref vLoots, m_bHotTimeState);
        DropEventCurrency(vLoots);
        a_vUICtrl?.CountKill(vLoots);
    }

    /// <summary>While an exchange event runs, one monster in fifty carries its currency.</summary>
    void DropEventCurrency(List<G_UILootInfoClass>? vLoots)
    {
        if (!G_GameMGR.a_instance.m_bRemainExchangeEventProduct || G_ProductData.a_vExchangeEventCurrencyData is not { } vProduct || Chance.Range(0f, 100f) > G_Constant.m_fEventCurrencyDropRatio)
            return;
        Player.a_vUserCurrencyData.UpdateCurrency(vProduct.a_eCostCurrencyType, vProduct.a_iCount, GT_UIContentsType.All, null, true);
        Player.a_vUserShopData.AddUserPurchaseData(vProduct.a_iID, vProduct.a_iCount);
        Player.SaveAndFlagShop();
        vLoots?.Add(new G_UILootInfoClass { a_eType = GT_FieldLootType.Currency, a_iSubType = (int)vProduct.a_eCostCurrencyType, a_iAmount = vProduct.a_iCount });
    }
}
