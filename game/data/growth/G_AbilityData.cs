namespace Lanternfall;

/// <summary>A stat that an ability slot can draw.</summary>
public sealed class G_AbilityData(TableRow vRow) : G_GlobalDataClass(vRow)
{
    public int a_iProbGroupID { get; } = vRow.GetINT("PROB_GROUP_ID");
    public int a_iPropClassID { get; } = vRow.GetINT("PROB_CLASS_ID"); // the Probability row that stands for its class
    public GT_BaseStatType a_eStatType { get; } = (GT_BaseStatType)vRow.GetINT("TYPE");
    public float a_fMinValue { get; } = vRow.GetFLOAT("MIN");
    public float a_fMaxValue { get; } = vRow.GetFLOAT("MAX");

    static readonly Groups<int, G_AbilityData> m_dicAbilityClassGroup = [];

    public override void AddData(G_GlobalDataTable vTable)
    {
        m_dicAbilityClassGroup.Append(a_iPropClassID, this);
        base.AddData(vTable);
    }

    /// <summary>What a draw that fell on that class picks from.</summary>
    public static List<G_AbilityData>? GetAbilityClassGroup(int iClassID)
    {
        List<G_AbilityData>? vAbilities = null;
        if (!m_dicAbilityClassGroup.Find(iClassID, ref vAbilities))
            G_Object.EditorLog($"G_AbilityData :: GetAbilityClassGroup :: Not found Data iClassID : {iClassID}", 2);
        return vAbilities;
    }

    public static void ClearStaticValues() => m_dicAbilityClassGroup.Clear();
}
