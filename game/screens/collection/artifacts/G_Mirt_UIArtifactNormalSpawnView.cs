/*
 * Offers two summons of normal artifacts for rubies and a toggle that takes each of them ten
 * times. The base class prices, pays and draws; this one supplies the offers, the currency, the
 * pool and the multiplier through its overrides. The multiplier is read when prices are worked
 * out, so a change of m_bCount_10times counts only after UpdateCountAndCost.
 */
namespace Lanternfall;

/// <summary>The common summons of artifacts, for rubies, and on request ten times as many.</summary>
public class G_Mirt_UIArtifactNormalSpawnView : G_UIArtifactSpawnView
{
    bool m_bCount_10times;

    protected G_UIToggleButtonCtrl m_vButton_buy_x10;
    protected Label m_vLabel_spawn_type_1_title, m_vLabel_spawn_type_1_cost;
    protected Label m_vLabel_spawn_type_2_title, m_vLabel_spawn_type_2_cost;
    protected G_UIButtonDisableCtrl m_vButton_spawn_1, m_vButton_spawn_2;

    protected override Offer[] a_arrayOffers =>
    [
        new(m_vLabel_spawn_type_1_title, m_vLabel_spawn_type_1_cost, m_vButton_spawn_1, GT_GlobalVariable.SUMMON_RUBY_ARTIFACT_1_COUNT, GT_GlobalVariable.SUMMON_RUBY_ARTIFACT_1_COST),
        new(m_vLabel_spawn_type_2_title, m_vLabel_spawn_type_2_cost, m_vButton_spawn_2, GT_GlobalVariable.SUMMON_RUBY_ARTIFACT_2_COUNT, GT_GlobalVariable.SUMMON_RUBY_ARTIFACT_2_COST),
    ];

    protected override GT_CurrencyType a_eCurrency => GT_CurrencyType.Ruby;
    protected override GT_SpawnTabType a_ePool => GT_SpawnTabType.Artifact_Normal;
    protected override GT_ArtifactType a_eArtifactType => GT_ArtifactType.Normal;
    protected override string a_strHelpKey => "text_key_help_summon_artifact_normal";
    /// <summary>
    /// Multiplies count and cost alike: 10 artifacts for 300 become 100 for 3000.
    /// </summary>
    protected override int a_iTimes => m_bCount_10times ? 10 : 1;

    public override void ResetCtrl()
    {
        m_vButton_buy_x10.ResetCtrl(OnTouchedCount10Times);
        // Cleared before base.ResetCtrl, which works out the prices. Afterwards would be too late:
        // they would be tenfold with the toggle off.
        m_bCount_10times = false;
        m_vButton_buy_x10.UpdateState(false);
        base.ResetCtrl();
    }

    public void OnTouchedCount10Times()
    {
        m_bCount_10times = !m_bCount_10times;
        // Prices come first, because the button state is judged by them.
        UpdateCountAndCost();
        UpdateSpawnButtonState();
    }

    /// <summary>
    /// The argument is the place in a_arrayOffers, from 0. The 10 in the second name is no count;
    /// that comes from SUMMON_RUBY_ARTIFACT_2_COUNT.
    /// </summary>
    public void OnTouchedSummon_1() => Summon(0);
    public void OnTouchedSummon_10() => Summon(1);
}
