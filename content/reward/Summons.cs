namespace Lanternfall.Content;

/// <summary>
/// What a summon brings. Each tab has levels of its own that grow with its summons; a higher level moves the whole range
/// of what comes a little up the ladder.
/// </summary>
static class Summons
{
    static readonly GT_SpawnTabType[] gearTabs = [GT_SpawnTabType.Weapon, GT_SpawnTabType.Helmet, GT_SpawnTabType.Armor, GT_SpawnTabType.Ring, GT_SpawnTabType.Neckless];

    public static int Group(GT_SpawnTabType tab, int level) => 10000 + 100 * (int)tab + level;

    public static void Write(Tables tables)
    {
        for (var tab = 0; tab < gearTabs.Length; tab++)
            for (var level = 1; level <= Curve.GearSummonLevels; level++)
            {
                var kind = Equipment.Kinds[tab];
                Draws.Write(tables, Group(gearTabs[tab], level), [.. Gear(kind, level)]);
                var (grade, rarity) = Equipment.At(Curve.GearSummonRange(level).First + Curve.GearSummonGift);
                Add(tables, gearTabs[tab], level, Rewards.Add(tables, Gift.Of(kind, Equipment.Id(kind, grade, rarity))), (int)grade, rarity);
            }
        Companions(tables, GT_SpawnTabType.Skill, Prize.Skill, Skills.All, Skills.Vouchers);
        Companions(tables, GT_SpawnTabType.SupportUnit, Prize.SupportUnit, Pets.All, Pets.Vouchers);
        foreach (var tab in new[] { GT_SpawnTabType.Artifact_Normal, GT_SpawnTabType.Artifact_Advanced, GT_SpawnTabType.Artifact_Exchange })
            tables.Add(new SummonRow { TAB_TYPE = tab, LEVEL = 1, EXP = 1, REWARD_ID = Rewards.Draw(tables, Group(tab, 1)) });
    }

    static IEnumerable<(double, ProbabilityRow)> Gear(Item kind, int level)
    {
        var (first, last) = Curve.GearSummonRange(level);
        for (var step = first; step <= last; step++)
        {
            var (grade, rarity) = Equipment.At(step);
            yield return (Math.Pow(Curve.GearSummonFall, step - first), Draws.Of(Prize.Mount, Equipment.Id(kind, grade, rarity), grade, rarity));
        }
    }

    /// <summary>Skills and pets: all of a grade are equally likely. The level's reward is vouchers for the best grade that it knows.</summary>
    static void Companions(Tables tables, GT_SpawnTabType tab, Prize prize, IEnumerable<(int Id, Grade Grade)> all, (Coin Coin, Grade Grade)[] vouchers)
    {
        var byGrade = all.GroupBy(one => one.Grade).OrderBy(grade => grade.Key).ToArray();
        for (var level = 1; level <= Curve.CompanionSummonLevels; level++)
        {
            var open = byGrade.Take(Curve.CompanionGrades(level)).ToArray();
            Draws.Write(tables, Group(tab, level), [.. open.SelectMany((grade, index) =>
                grade.Select(one => (Curve.CompanionShare(index, level) / grade.Count(), Draws.Of(prize, one.Id, grade.Key))))]);
            const int count = 2;
            var (coin, best) = vouchers.LastOrDefault(voucher => voucher.Grade <= open[^1].Key, vouchers[0]);
            Add(tables, tab, level, Rewards.Add(tables, Gift.Of(coin, count)), count, (Rarity)best);
        }
    }

    // Gear describes its reward by grade and rarity, the others by number and grade: the game reads the columns so.
    static void Add(Tables tables, GT_SpawnTabType tab, int level, int reward, int value, Rarity rarity) => tables.Add(new SummonRow
    {
        TAB_TYPE = tab, LEVEL = level, EXP = Curve.SummonsToLevel(level), LV_UP_REWARD_ID = reward, LV_UP_REWARD_VALUE = value, LV_UP_REWARD_RARITY = rarity,
        REWARD_ID = Rewards.Draw(tables, Group(tab, level)),
    });
}
