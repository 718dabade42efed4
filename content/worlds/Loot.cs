namespace Lanternfall.Content;

/// <summary>What a stage gives per kill or per clear: rows of a loot group, each with a draw group of its own.</summary>
static class Loot
{
    const int Always = 1_000_000;

    public static void Experience(Tables tables, int group, BigInteger amount) =>
        Add(tables, group, GT_FieldLootType.Exp, Stat.None, Always, new ProbabilityRow { TARGET_TYPE = Prize.Exp, COUNT = amount });

    public static void Currency(Tables tables, int group, Coin coin, BigInteger amount, double chance = 1, Stat gain = Stat.None) =>
        Add(tables, group, GT_FieldLootType.Currency, gain, (int)(chance * Always), new ProbabilityRow { TARGET_TYPE = Prize.Currency, TARGET_TYPE_OR_ID = (int)coin, COUNT = amount });

    static void Add(Tables tables, int group, GT_FieldLootType type, Stat gain, int chance, ProbabilityRow prize)
    {
        var loot = tables.Add(new LootRow { GROUP_ID = group, TYPE = type, APPLY_STAT_TYPE = gain, DROP_PROB = chance });
        prize.PROB_GROUP_ID = loot.PROB_GROUP_ID = group * 10 + tables.All<LootRow>().Count(row => row.GROUP_ID == group);
        prize.PROB_VALUE = 1;
        tables.Add(prize);
    }
}
