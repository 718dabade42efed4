namespace Lanternfall;

/// <summary>Stats that the training of wings raises.</summary>
public sealed class G_WingStatData(TableRow vRow) : G_StatTable<G_WingStatData>(vRow)
{
    public float a_fSuccessProb { get; } = vRow.GetFLOAT("SUCCESS_PROB");
    public float a_fSuccessProbDown { get; } = vRow.GetFLOAT("SUCCESS_PROB_DOWN");
}
