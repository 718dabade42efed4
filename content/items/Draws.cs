namespace Lanternfall.Content;

/// <summary>Weighted draws: what coupons, summons and re-rolls pick from. Loot has groups of its own, beside its stages.</summary>
static class Draws
{
    public const int AbilityClasses = 100, PotentialClasses = 101;

    /// <summary>The odds popup shows weights as ten thousandths of a percent, so every group sums to a whole.</summary>
    const int Whole = 1_000_000;

    public static int Coupon(Coin coin) => 1000 + (int)coin;

    /// <summary>Shares of any scale become weights; what rounding leaves goes to the likeliest.</summary>
    public static void Write(Tables tables, int group, IReadOnlyCollection<(double Share, ProbabilityRow Row)> outcomes)
    {
        var total = outcomes.Sum(outcome => outcome.Share);
        foreach (var (share, row) in outcomes)
        {
            row.PROB_GROUP_ID = group;
            row.PROB_VALUE = (int)(share / total * Whole);
        }
        outcomes.MaxBy(outcome => outcome.Share).Row.PROB_VALUE += Whole - outcomes.Sum(outcome => outcome.Row.PROB_VALUE);
        // A draw of zero takes the first row even if its weight is zero, so what can't come up stays out.
        foreach (var (_, row) in outcomes.Where(outcome => outcome.Row.PROB_VALUE > 0))
            tables.Add(row);
    }

    /// <summary>On the Korean server the help of a draw ends with its odds, class by class.</summary>
    public static void Explain(Tables tables, int group, string help)
    {
        var odds = tables.All<ProbabilityRow>().Where(row => row.PROB_GROUP_ID == group).GroupBy(row => row.CLASS, row => row.PROB_VALUE);
        var text = tables.Texts[help + "_gb"].Each(words => words + "\n");
        foreach (var rank in odds)
            text += tables.Texts[Classes.Name(tables, rank.Key)].Each(name => $"\n{name} {rank.Sum() * 100.0 / Whole:0.##}%");
        tables.Texts.Add(TextSheet.Text, help + "_kr", text);
    }

    public static ProbabilityRow Of(Prize prize, int id, Grade grade, Rarity rarity = Rarity.None) =>
        new() { TARGET_TYPE = prize, TARGET_TYPE_OR_ID = id, ITEM_GRADE = grade, ITEM_RARITY = rarity, COUNT = 1 };
}
