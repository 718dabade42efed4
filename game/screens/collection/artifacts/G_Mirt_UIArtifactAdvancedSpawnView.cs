/*
 * Offers three summons of advanced artifacts for Talent currency, and the exchange of artifact
 * pieces. The overrides tell the base class which offers, currency, pool and artifact type to use,
 * and the touch handlers choose an offer by its place in a_arrayOffers. The exchange doesn't go
 * through Summon: its control calls OnTouchedExchangePiece, which draws from a pool of its own.
 */
namespace Lanternfall;

/// <summary>The better summons of artifacts, for medals. Pieces of artifacts are exchanged here, too.</summary>
public class G_Mirt_UIArtifactAdvancedSpawnView : G_UIArtifactSpawnView
{
    protected G_Mirt_UIExchangeArtifactPieceCtrl m_vExchangeCtrl;
    protected Label m_vLabel_spawn_type_1_title, m_vLabel_spawn_type_1_cost;
    protected Label m_vLabel_spawn_type_2_title, m_vLabel_spawn_type_2_cost;
    protected Label m_vLabel_spawn_type_3_title, m_vLabel_spawn_type_3_cost;
    protected G_UIButtonDisableCtrl m_vButton_spawn_1, m_vButton_spawn_2, m_vButton_spawn_3;

    /// <summary>
    /// The order is binding, as the OnTouchedSummon methods pass 0, 1 and 2 for these entries. An
    /// entry ties labels and button to the variables for its count and cost.
    /// </summary>
    protected override Offer[] a_arrayOffers =>
    [
        new(m_vLabel_spawn_type_1_title, m_vLabel_spawn_type_1_cost, m_vButton_spawn_1, GT_GlobalVariable.SUMMON_TALENT_ARTIFACT_1_COUNT, GT_GlobalVariable.SUMMON_TALENT_ARTIFACT_1_COST),
        new(m_vLabel_spawn_type_2_title, m_vLabel_spawn_type_2_cost, m_vButton_spawn_2, GT_GlobalVariable.SUMMON_TALENT_ARTIFACT_2_COUNT, GT_GlobalVariable.SUMMON_TALENT_ARTIFACT_2_COST),
        new(m_vLabel_spawn_type_3_title, m_vLabel_spawn_type_3_cost, m_vButton_spawn_3, GT_GlobalVariable.SUMMON_TALENT_ARTIFACT_3_COUNT, GT_GlobalVariable.SUMMON_TALENT_ARTIFACT_3_COST),
    ];

    protected override GT_CurrencyType a_eCurrency => GT_CurrencyType.Talent;
    protected override GT_SpawnTabType a_ePool => GT_SpawnTabType.Artifact_Advanced;
    protected override GT_ArtifactType a_eArtifactType => GT_ArtifactType.Advanced;

    /// <summary>The Korean help also tells the odds.</summary>
    protected override string a_strHelpKey =>
        Player.a_eServerIndex == GT_ServerIndex.KR ? "text_key_help_summon_artifact_high_kr" : "text_key_help_summon_artifact_high_gb";

    public override void ResetCtrl()
    {
        base.ResetCtrl();
        m_vExchangeCtrl.ResetCtrl(OnTouchedExchangePiece);
    }

    /// <summary>
    /// The number in the name doesn't set the amount; the count comes from the global variable of
    /// the offer.
    /// </summary>
    public void OnTouchedSummon_10() => Summon(0);
    public void OnTouchedSummon_30() => Summon(1);
    public void OnTouchedSummon_300() => Summon(2);

    public void UpdateExchangeInfo() => m_vExchangeCtrl.UpdateExchangeInfo(false);

    /// <summary>The pieces are paid.</summary>
    public void OnTouchedExchangePiece(int iCount)
    {
        if (FindPool(GT_SpawnTabType.Artifact_Exchange) is { } vPool)
            Draw(vPool, iCount);
        m_vExchangeCtrl.UpdateExchangeInfo(true);
        // Logs the shared reward list as it stands after the draw, so it has to stay below Draw.
        G_ServerLogger.InsertExchangeArtifact(iCount, G_GameMGR.a_instance.a_vCommonRewardInfoList);
    }
}
