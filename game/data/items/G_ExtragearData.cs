/*
 * Reads the row of a rune: its weight, its effects, how its level limit can widen and what tearing
 * it down returns. It keeps no index and adds nothing to AddData.
 */
namespace Lanternfall;

/// <summary>A rune: a core, which carries, or a part, which weighs.</summary>
public sealed class G_ExtragearData(TableRow vRow) : G_ItemData(vRow)
{
    public GT_ExtragearType a_eExtragearType { get; } = (GT_ExtragearType)vRow.GetINT("EXTRA_GEAR_TYPE");
    public string a_strDescTextKey { get; } = vRow.Text("DESC_TEXT_ID");
    public float a_fWeightValue { get; } = vRow.GetFLOAT("WEIGHT_VALUE"); // at level 1
    public float a_fWeightGrowthValue { get; } = vRow.GetFLOAT("WEIGHT_GROW_VALUE");
    public List<G_EffectStatClass> a_vEquipEffects { get; } = EffectColumns.Equip.Read(vRow);
    /// <summary>
    /// Runes carry their overlevel numbers in their own row and leave a_iOverlevelGroupID at the
    /// inherited 0, so code that looks only at the group id learns nothing about them.
    /// </summary>
    public int a_iMaxOverlevelStep { get; } = vRow.GetINT("MAX_OVERLEVEL_STEP");
    public int a_iStartMaxlevel { get; } = vRow.GetINT("START_MAX_LEVEL"); // of a new rune
    /// <summary>
    /// The lower bound of a pair with a_iRandomExpandLevelMax; reading the row does not check their
    /// order.
    /// </summary>
    public int a_iRandomExpandLevelMin { get; } = vRow.GetINT("RANDOM_LEVEL_EXPAND_MIN");
    public int a_iRandomExpandLevelMax { get; } = vRow.GetINT("RANDOM_LEVEL_EXPAND_MAX");
    public int a_iOverlevelCostValue { get; } = vRow.GetINT("OVERLEVEL_COST_VALUE");
    public GT_CalcValueBasisType a_eOverlevelCostGrowBasisType { get; } = (GT_CalcValueBasisType)vRow.GetINT("OVERLEVEL_COST_GROW_BASIS_TYPE");
    public float a_fOverlevelCostGrowValue { get; } = vRow.GetFLOAT("OVERLEVEL_COST_GROW_VALUE");
    public GT_CurrencyType a_eTeardownGetCurrencyType { get; } = (GT_CurrencyType)vRow.GetINT("TEARDOWN_GET_CURRENCY_TYPE");
    public int a_iTeardownGetValue { get; } = vRow.GetINT("TEARDOWN_GET_VALUE");
    public int a_iPotentialID { get; } = vRow.GetINT("POTENTIAL_ID");
}
