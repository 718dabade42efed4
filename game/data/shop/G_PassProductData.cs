namespace Lanternfall;

/// <summary>The reward of one level of a pass, on the free or the paid track.</summary>
public sealed class G_PassProductData(TableRow vRow) : G_GlobalDataClass(vRow)
{
    public int a_iGroupID { get; } = vRow.GetINT("GROUP_ID");
    public int a_iLevel { get; } = vRow.GetINT("LEVEL");
    public int a_iTargetValue { get; } = vRow.GetINT("TARGET_VALUE"); // progress that reaches the level
    public GT_PassRewardType a_eType { get; } = (GT_PassRewardType)vRow.GetINT("TYPE");
    public int a_iRewardID { get; } = vRow.GetINT("REWARD_ID");

    static readonly Groups<int, int> m_dicPassProductByGroupID = [];

    public override void AddData(G_GlobalDataTable vTable)
    {
        m_dicPassProductByGroupID.Append(a_iGroupID, a_iID);
        base.AddData(vTable);
    }

    public static void GetProductGroupList(int iGroupID, ref List<int>? vRetData) => m_dicPassProductByGroupID.Find(iGroupID, ref vRetData);

    /// <summary>A new list with the levels of one track: the caller's may be the group's own.</summary>
    public static void GetProductIDList(int iGroupID, GT_PassRewardType eRewardType, ref List<int>? vRetData) => vRetData =
        [.. (m_dicPassProductByGroupID.GetValueOrDefault(iGroupID) ?? []).Where(iID => Row<G_PassProductData>(iID)?.a_eType == eRewardType)];

    public static void ClearStaticValues() => m_dicPassProductByGroupID.Clear();
}
