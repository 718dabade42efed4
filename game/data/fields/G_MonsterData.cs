namespace Lanternfall;

/// <summary>A monster. Its strength is a factor on what the level of the stage gives to all.</summary>
public sealed class G_MonsterData(TableRow vRow) : G_GlobalDataClass(vRow)
{
    public GT_MonsterType a_eType { get; } = (GT_MonsterType)vRow.GetINT("TYPE");
    public float a_fHP { get; } = vRow.GetFLOAT("HP");
    public float a_fAttack { get; } = vRow.GetFLOAT("ATK");
    public float a_fDefense { get; } = vRow.GetFLOAT("DEF");
    public float a_fUnitSize { get; } = vRow.GetFLOAT("UNIT_SIZE");
    public float a_fFXSize { get; } = vRow.GetFLOAT("FX_SIZE"); // of the dust it raises
    public float a_fAniAccel { get; } = vRow.GetFLOAT("ANI_ACCEL");
    public int a_iStatusID { get; } = vRow.GetINT("STATUS_ID");
    public string a_strShapeID { get; } = vRow.Text("SHAPE_ID");
    public bool a_bIsAggressive { get; } = vRow.GetINT("AGGRESSIVE") != 0; // attacks at once instead of roaming
}
