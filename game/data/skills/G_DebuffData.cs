namespace Lanternfall;

/// <summary>What a skill takes from those it hits.</summary>
public sealed class G_DebuffData(TableRow vRow) : G_GlobalDataClass(vRow)
{
    public GT_DebuffType a_eType { get; } = (GT_DebuffType)vRow.GetINT("TYPE");
    public float a_fTime { get; } = vRow.GetFLOAT("TIME"); // seconds
    public float a_fValue { get; } = vRow.GetFLOAT("VALUE");
}
