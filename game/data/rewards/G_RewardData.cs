namespace Lanternfall;

/// <summary>One part of a reward. All rows with the same reward id are given together, in their order.</summary>
public sealed class G_RewardData(TableRow vRow) : G_GlobalDataClass(vRow)
{
    public int a_iRewardID { get; } = vRow.GetINT("REWARD_ID");
    // drawn once by summons, not used when the reward is just given
    public int a_iProbGroupID { get; } = vRow.GetINT("PROB_GROUP_ID");
    public GT_RewardType a_eType { get; } = (GT_RewardType)vRow.GetINT("TYPE");
    public GT_EquipmentType a_eDetailType { get; } = (GT_EquipmentType)vRow.GetINT("DETAIL_TYPE");
    public int a_iValue { get; } = vRow.GetINT("VALUE"); // id of the item or skill, or the currency
    public BigInteger a_iCount { get; } = vRow.GetBIGINTEGER("COUNT");

    static readonly Groups<int, G_RewardData> m_dicRewardGroup = [];

    public override void AddData(G_GlobalDataTable vTable)
    {
        m_dicRewardGroup.Append(a_iRewardID, this);
        base.AddData(vTable);
    }

    public static void GetRewardListByRewardID(int iRewardID, ref List<G_RewardData>? vRetList)
    {
        if (!m_dicRewardGroup.Find(iRewardID, ref vRetList))
            G_Object.EditorLog($"G_RewardData :: GetRewardListByRewardID :: Not found reward id group : {iRewardID}", 1);
    }

    public static void ClearStaticValues() => m_dicRewardGroup.Clear();
}
