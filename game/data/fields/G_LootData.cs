namespace Lanternfall;

/// <summary>Something that monsters of a stage may drop.</summary>
public sealed class G_LootData(TableRow vRow) : G_GlobalDataClass(vRow)
{
    public int a_iGroup { get; } = vRow.GetINT("GROUP_ID");
    public GT_FieldLootType a_eFieldRewardType { get; } = (GT_FieldLootType)vRow.GetINT("TYPE");
    public GT_BaseStatType a_eRefStatType { get; } = (GT_BaseStatType)vRow.GetINT("APPLY_STAT_TYPE"); // each full 100 % of it adds the chance once more
    public int a_iDropProb { get; } = vRow.GetINT("DROP_PROB"); // parts of a million
    public int a_iProbGroupID { get; } = vRow.GetINT("PROB_GROUP_ID"); // what drops, and how much

    static readonly Groups<int, G_LootData> m_dicLootGroupDatas = [];

    public override void AddData(G_GlobalDataTable vTable)
    {
        m_dicLootGroupDatas.Append(a_iGroup, this);
        base.AddData(vTable);
    }

    public static void GetLootGroupData(int iGroupID, ref List<G_LootData>? vRetData) => m_dicLootGroupDatas.Find(iGroupID, ref vRetData);

    public static void ClearStaticValues() => m_dicLootGroupDatas.Clear();
}
