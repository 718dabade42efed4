/*
 * Reads the reward for a band of places and groups the row ids by the contents that the ranking
 * belongs to. Finding the band for a place is left to the caller.
 */
namespace Lanternfall;

/// <summary>What a band of places in a ranking wins. Two zeros stand for all other places.</summary>
public sealed class G_RankRewardData(TableRow vRow) : G_GlobalDataClass(vRow)
{
    public GT_RankRewardContentsType a_eContentsType { get; } = (GT_RankRewardContentsType)vRow.GetINT("CONTENTS_ID");
    /// <summary>
    /// A band of 0 to 0 contains no real place, so a plain range test misses it; the caller must
    /// check for it separately.
    /// </summary>
    public int a_iBeginRank { get; } = vRow.GetINT("BEGIN_RANK");
    public int a_iEndRank { get; } = vRow.GetINT("END_RANK"); // included
    public int a_iRewardID { get; } = vRow.GetINT("REWARD_ID");

    static readonly Groups<GT_RankRewardContentsType, int> m_dicGroupByContents = [];

    public override void AddData(G_GlobalDataTable vTable)
    {
        m_dicGroupByContents.Append(a_eContentsType, a_iID);
        base.AddData(vTable);
    }

    public static void GetListByContents(GT_RankRewardContentsType eType, ref List<int>? vRetData) => m_dicGroupByContents.Find(eType, ref vRetData);

    public static void ClearStaticValues() => m_dicGroupByContents.Clear();
}
