namespace Lanternfall;

/// <summary>What a stage goes on yielding while the game is closed.</summary>
public sealed class G_OfflineRewardData(TableRow vRow) : G_GlobalDataClass(vRow)
{
    public int a_iGroupID { get; } = vRow.GetINT("GROUP_ID");
    public GT_OfflineRewardType a_eOfflineRewardType { get; } = (GT_OfflineRewardType)vRow.GetINT("TYPE");
    public GT_EquipmentType a_eDetailType { get; } = (GT_EquipmentType)vRow.GetINT("DETAIL_TYPE");
    public int a_iValue { get; } = vRow.GetINT("VALUE"); // id of the item, or the currency
    // raises the amount
    public GT_BaseStatType a_eRefStatType { get; } = (GT_BaseStatType)vRow.GetINT("APPLY_STAT_TYPE");
    public float a_fDropProb { get; } = vRow.GetFLOAT("DROP_PROB"); // factor on the amount
    public BigInteger a_iCount { get; } = vRow.GetBIGINTEGER("COUNT");
    public int a_iRewardModulus { get; } = vRow.GetINT("REWARD_MODULUS"); // factor on the amount

    static readonly Groups<int, int> m_dicOfflineRewardGroupDatas = [];

    public override void AddData(G_GlobalDataTable vTable)
    {
        m_dicOfflineRewardGroupDatas.Append(a_iGroupID, a_iID);
        base.AddData(vTable);
    }

    public static void GetOfflineRewardGroup(int iGroupID, ref List<int>? vRetData) => m_dicOfflineRewardGroupDatas.Find(iGroupID, ref vRetData);

    public static void ClearStaticValues() => m_dicOfflineRewardGroupDatas.Clear();
}
