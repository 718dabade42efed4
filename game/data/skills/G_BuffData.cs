namespace Lanternfall;

/// <summary>What a skill gives to those who fight beside it.</summary>
public sealed class G_BuffData(TableRow vRow) : G_GlobalDataClass(vRow)
{
    public GT_BuffType a_eType { get; } = (GT_BuffType)vRow.GetINT("TYPE");
    public float a_fTime { get; } = vRow.GetFLOAT("TIME"); // seconds
    public float a_fValue { get; } = vRow.GetFLOAT("VALUE");
}
