namespace Lanternfall.Content;

/// <summary>What the dragon's tickling season pays, by place. The last band takes everybody else.</summary>
static class Ranks
{
    public static void Write(Tables tables)
    {
        foreach (var (first, last, ruby, talent) in new[]
        {
            (1, 1, 10_000, 2000), (2, 2, 8000, 1500), (3, 3, 7000, 1200), (4, 10, 5000, 1000), (11, 50, 4000, 700), (51, 100, 3000, 500), (101, 1000, 2000, 300), (0, 0, 1000, 100),
        })
            tables.Add(new RankRow
            {
                CONTENTS_ID = GT_RankRewardContentsType.TreasureHouse, BEGIN_RANK = first, END_RANK = last,
                REWARD_ID = Rewards.Add(tables, Gift.Of(Coin.Ruby, ruby), Gift.Of(Coin.Talent, talent)),
            });
    }
}
