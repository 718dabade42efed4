namespace Lanternfall;

/// <summary>What a band of scores wins in a score challenge. Rows stand in the order of their scores, with the ids 1, 2, 3 …</summary>
public abstract class G_ScoreBand(TableRow vRow) : G_GlobalDataClass(vRow)
{
    public string a_strRank { get; } = vRow.Text("RANK"); // its name beside the score
    public int a_iScore { get; } = vRow.GetINT("SCORE"); // the lowest of the band
    public GT_CurrencyType a_eCurrencyType { get; } = (GT_CurrencyType)vRow.GetINT("CURRENCY_TYPE");
    public int a_iCount { get; } = vRow.GetINT("COUNT");

    /// <summary>The ladder of a challenge, from below.</summary>
    internal static IReadOnlyList<G_ScoreBand> Of(GT_FieldSubType eChallenge) => eChallenge switch
    {
        GT_FieldSubType.Dungeon_TreasureHouse => G_TreasureHouseRankReward.a_vBands,
        GT_FieldSubType.Dungeon_HallOfTrials => G_TestHallRankRewardData.a_vBands,
        _ => [],
    };

    /// <summary>Null only where the challenge has no bands.</summary>
    internal static G_ScoreBand? Find(GT_FieldSubType eChallenge, int iScore) => Find(Of(eChallenge), iScore);

    /// <summary>The first one for scores below all.</summary>
    protected static T? Find<T>(IReadOnlyList<T> vBands, BigInteger iScore) where T : G_ScoreBand =>
        vBands.LastOrDefault(v => iScore >= v.a_iScore) ?? vBands.FirstOrDefault();
}

/// <summary>T is the challenge's record.</summary>
public abstract class G_ScoreRewardData<T>(TableRow vRow) : G_ScoreBand(vRow) where T : G_ScoreRewardData<T>
{
    static readonly List<T> m_vList = [];

    internal static IReadOnlyList<G_ScoreBand> a_vBands => m_vList;

    public override void AddData(G_GlobalDataTable vTable)
    {
        m_vList.Add((T)this);
        base.AddData(vTable);
    }

    /// <summary>Leaves the result as it is when there are no bands.</summary>
    public static void GetRankData(BigInteger iScore, ref T? vRetData) => vRetData = Find(m_vList, iScore) ?? vRetData;

    public static void ClearStaticValues() => m_vList.Clear();
}

/// <summary>Of the treasure house.</summary>
public sealed class G_TreasureHouseRankReward(TableRow vRow) : G_ScoreRewardData<G_TreasureHouseRankReward>(vRow);

/// <summary>Of the hall of trials.</summary>
public sealed class G_TestHallRankRewardData(TableRow vRow) : G_ScoreRewardData<G_TestHallRankRewardData>(vRow);
