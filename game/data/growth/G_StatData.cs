namespace Lanternfall;

/// <summary>A stat that players level: the columns that the three stat tables share.</summary>
public abstract class G_StatData(TableRow vRow) : G_GlobalDataClass(vRow)
{
    public GT_BaseStatType a_eType { get; } = (GT_BaseStatType)vRow.GetINT("TYPE");
    public string a_strNameKey { get; } = vRow.Text("NAME_KEY");
    public string a_strSpriteKey { get; } = vRow.Text("SPRITE_KEY");
    public float a_fStatValue { get; } = vRow.GetFLOAT("STAT_VALUE");
    public float a_fStatGrowValue { get; } = vRow.GetFLOAT("STAT_GROW_VALUE");
    public GT_CurrencyType a_eCostType { get; } = (GT_CurrencyType)vRow.GetINT("COST_TYPE");
    public int a_iCostAmount { get; } = vRow.GetINT("COST_AMOUNT");
    public GT_CalcValueBasisType a_iCostGrowBasisType { get; } = (GT_CalcValueBasisType)vRow.GetINT("COST_GROW_BASIS_TYPE");
    public float a_fCostGrowValue { get; } = vRow.GetFLOAT("COST_GROW_VALUE");
    public int a_iMaxLevel { get; } = vRow.GetINT("MAX_LEVEL");
    public GT_BaseStatType a_iLockType { get; } = (GT_BaseStatType)vRow.GetINT("LOCK_TYPE");
    public int a_iLockValue { get; } = vRow.GetINT("LOCK_VALUE"); // level of that stat which opens this one
    public bool a_bUIOnoffType { get; } = vRow.GetBOOL("UI_ON_OFF_TYPE"); // shown and counted in the growth screens
    public float a_fPowerBasisValue { get; } = vRow.GetFLOAT("POWER_BASIS_VALUE"); // 0 adds no battle power
    public float a_fPowerScore { get; } = vRow.GetFLOAT("POWER_SCORE");
}
