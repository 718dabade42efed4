namespace Lanternfall;

/// <summary>How fast and how far a monster or a summoned unit walks and strikes.</summary>
public sealed class G_MonsterStatusData(TableRow vRow) : G_GlobalDataClass(vRow)
{
    public float a_fAttackCoolTime { get; } = vRow.GetFLOAT("ATTACK_COOL_TIME"); // seconds
    public float a_fAttackRange { get; } = vRow.GetFLOAT("ATTACK_RANGE");
    public float a_fAttackSpeed { get; } = vRow.GetFLOAT("ATTACK_SPEED");
    public float a_fMoveSpeed { get; } = vRow.GetFLOAT("MOVE_SPEED");
}
