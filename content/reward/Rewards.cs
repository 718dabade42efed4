namespace Lanternfall.Content;

/// <summary>A thing that a reward hands over.</summary>
readonly record struct Gift(GT_RewardType Type, Item Kind, int Id, BigInteger Count)
{
    public static Gift Of(Coin coin, BigInteger count) => new(GT_RewardType.Currency, Item.None, (int)coin, count);
    public static Gift Of(Item kind, int id, int count = 1) => new(GT_RewardType.Item, kind, id, count);

    /// <summary>Most rewards are one gift.</summary>
    public static implicit operator Gift[](Gift gift) => [gift];
}

/// <summary>Bundles of gifts, numbered as they are asked for.</summary>
static class Rewards
{
    public static int Add(Tables tables, params IEnumerable<Gift> gifts)
    {
        var bundle = Next(tables);
        foreach (var gift in gifts)
            tables.Add(new RewardRow { REWARD_ID = bundle, TYPE = gift.Type, DETAIL_TYPE = gift.Kind, VALUE = gift.Id, COUNT = gift.Count });
        return bundle;
    }

    /// <summary>A bundle that draws once from a group.</summary>
    public static int Draw(Tables tables, int group)
    {
        var bundle = Next(tables);
        tables.Add(new RewardRow { REWARD_ID = bundle, PROB_GROUP_ID = group, TYPE = GT_RewardType.Item, COUNT = 1 });
        return bundle;
    }

    static int Next(Tables tables) => tables.All<RewardRow>().Count() + 1;
}
