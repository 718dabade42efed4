namespace Lanternfall;

/// <summary>What players own in copies and level up: items and skills.</summary>
public abstract class G_OwnedData(TableRow vRow) : G_GlobalDataClass(vRow)
{
    public GT_Grade a_eGrade { get; } = (GT_Grade)vRow.GetINT("GRADE");
    public GT_CurrencyType a_eLevelupCostType { get; } = (GT_CurrencyType)vRow.GetINT("LEVELUP_COST_TYPE");
    public int a_iLevelupCostValue { get; } = vRow.GetINT("LEVELUP_COST_VALUE");
    public GT_CalcValueBasisType a_eLevelupCostGrowBasisType { get; } = (GT_CalcValueBasisType)vRow.GetINT("LEVELUP_COST_GROW_BASIS_TYPE");
    public float a_fLevelupCostGrowValue { get; } = vRow.GetFLOAT("LEVELUP_COST_GROW_VALUE");

    /// <summary>How it goes beyond its highest level, see <see cref="G_OverLevelData"/>. Runes have numbers of their own.</summary>
    public virtual int a_iOverlevelGroupID => 0;
}
