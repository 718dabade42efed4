namespace Lanternfall.Content;

/// <summary>What a stage gives per kill or per clear: rows of a loot group, each with a draw group of its own.</summary>
static class Loot
{
    const int Always = 1_000_000;

    public static void Experience(Tables tables, int group, BigInteger amount) =>
        Add(tables, group, GT_FieldLootType.Exp, 1, new ProbabilityRow { TARGET_TYPE = Prize.Exp, COUNT = amount });

    public static void Currency(Tables tables, int group, Coin coin, BigInteger amount, double chance = 1) =>
        Add(tables, group, GT_FieldLootType.Currency, chance, new ProbabilityRow { TARGET_TYPE = Prize.Currency, TARGET_TYPE_OR_ID = (int)coin, COUNT = amount });

    /// <summary>One of the things, all equally likely. Only gear of the lowest rarity, runes and wings can be found lying about.</summary>
    public static void Item(Tables tables, int group, Prize kind, double chance, params (int Id, Grade Grade)[] things) =>
        Add(tables, group, GT_FieldLootType.Item, chance, [.. things.Select(thing => Draws.Of(kind, thing.Id, thing.Grade, kind == Prize.Mount ? Rarity.Low : Rarity.None))]);

    static void Add(Tables tables, int group, GT_FieldLootType type, double chance, params ProbabilityRow[] prizes)
    {
        var loot = tables.Add(new LootRow { GROUP_ID = group, TYPE = type, DROP_PROB = (int)(chance * Always) });
        // Stage ids have seven digits, so these stay clear of the groups that draws number by themselves.
        loot.PROB_GROUP_ID = 10_000_000 + loot.ID;
        foreach (var prize in prizes)
        {
            (prize.PROB_GROUP_ID, prize.PROB_VALUE) = (loot.PROB_GROUP_ID, 1);
            tables.Add(prize);
        }
    }
}
