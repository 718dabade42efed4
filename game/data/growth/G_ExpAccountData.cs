namespace Lanternfall;

/// <summary>One account level, by its number.</summary>
public sealed class G_ExpAccountData(TableRow vRow) : G_GlobalDataClass(vRow)
{
    public BigInteger a_iExp { get; } = vRow.GetBIGINTEGER("EXP"); // to the next level; 0 for the last
    public GT_BaseStatType a_eAccountLevelEffectStatType { get; } = (GT_BaseStatType)vRow.GetINT("ACCOUNT_LEVEL_EFFECT_STAT_TYPE");
    public float a_fAccountLevelEffectStatValue { get; } = vRow.GetFLOAT("ACCOUNT_LEVEL_EFFECT_STAT_VALUE");
}
