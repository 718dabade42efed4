namespace Lanternfall;

/// <summary>A bonus for watching an ad, which grows with every one.</summary>
public sealed class G_AdBuffData(TableRow vRow) : G_GlobalDataClass(vRow)
{
    public GT_BaseStatType a_eType { get; } = (GT_BaseStatType)vRow.GetINT("TYPE");
    public string a_strNameKey { get; } = vRow.Text("NAME_KEY");
    public int a_iTime { get; } = vRow.GetINT("TIME"); // seconds that one ad lasts
    public float a_fValue { get; } = vRow.GetFLOAT("VALUE");
    public float a_fLevelupGrowValue { get; } = vRow.GetFLOAT("LEVELUP_GROW_VALUE");
    public int a_iMaxLevel { get; } = vRow.GetINT("MAX_LEVEL");
    public float a_iExp { get; } = vRow.GetINT("EXP");
}
