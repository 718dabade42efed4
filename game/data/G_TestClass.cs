namespace Lanternfall;

/// <summary>A row of TEST_FILE, the developers' own table. No file of the game fills it.</summary>
public sealed class G_TestClass(TableRow vRow) : G_GlobalDataClass(vRow)
{
    public int value1 { get; } = vRow.GetINT("VALUE1");
    public float value2 { get; } = vRow.GetFLOAT("VALUE2");
    public string value3 { get; } = vRow.Text("VALUE3");
}
