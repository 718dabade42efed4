/*
 * Adds to the shared stat table a list of the stats that the character details show. The choice is
 * made per row in AddData from the server region at that moment, so the region must be set before
 * loading, and a change of it needs a clear and a new load.
 */
namespace Lanternfall;

/// <summary>The stats of the hero, levelled with gold.</summary>
public sealed class G_BaseStatData(TableRow vRow) : G_StatTable<G_BaseStatData>(vRow)
{
    static readonly List<GT_BaseStatType> m_vStatViewList = [];

    public override void AddData(G_GlobalDataTable vTable)
    {
        base.AddData(vTable);
        if (IsInDetailView(a_eType, Player.a_eServerIndex))
            m_vStatViewList.Add(a_eType);
    }

    /// <summary>
    /// "and" binds tighter than "or", so these are ranges and single numbers: 102 shows in KR
    /// alone, 137 everywhere else, 105 nowhere.
    /// </summary>
    static bool IsInDetailView(GT_BaseStatType eType, GT_ServerIndex eRegion) => eRegion == GT_ServerIndex.KR
        ? (int)eType is >= 101 and <= 104 or >= 109 and <= 128
        : (int)eType is 101 or >= 110 and <= 121 or 124 or 127 or 128 or >= 136 and <= 138;

    /// <summary>What the details of a character list in this region.</summary>
    public static void GetStatviewList(ref List<GT_BaseStatType>? vRetData) => vRetData = m_vStatViewList;

    public static new void ClearStaticValues()
    {
        // Static methods are not overridden, so this one hides the base's and must call it itself.
        G_StatTable<G_BaseStatData>.ClearStaticValues();
        m_vStatViewList.Clear();
    }
}
