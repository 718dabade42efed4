namespace Lanternfall.Content;

/// <summary>The stats that are levelled one by one, and the names and signs of all others.</summary>
static class Stats
{
    public static void Write(Tables tables)
    {
        Levelled(tables, Stat.Base_Attack, 10, 2, 10, 100_000);
        Levelled(tables, Stat.Base_HP, 100, 20, 10, 100_000);
        Levelled(tables, Stat.Base_Defense, 5, 1, 10, 100_000);
        Levelled(tables, Stat.Base_Recovery, 5, 1, 10, 100_000);
        foreach (var stat in Enum.GetValues<Stat>().Where(stat => stat is > Stat.Base_Recovery and < Stat.Wing_Increase_Attack))
            if (stat is Stat.Base_CriticalRate)
                Levelled(tables, stat, 0.05, 0.001, 50, 500);
            else if (stat is Stat.Base_CriticalDamage)
                Levelled(tables, stat, 0.5, 0.01, 50, 1000);
            else
                tables.Add(new StatRow { TYPE = stat, NAME_KEY = "text_key_name_" + stat.ToString().ToLowerInvariant(), SPRITE_KEY = "stat_attack" });
    }

    static void Levelled(Tables tables, Stat stat, double value, double grow, int cost, int highest) => tables.Add(new StatRow
    {
        TYPE = stat, NAME_KEY = "text_key_name_" + stat.ToString().ToLowerInvariant(), SPRITE_KEY = "stat_attack",
        STAT_VALUE = value, STAT_GROW_VALUE = grow, COST_TYPE = Coin.Gold, COST_AMOUNT = cost, COST_GROW_VALUE = 0.1, MAX_LEVEL = highest,
        UI_ON_OFF_TYPE = true, POWER_BASIS_VALUE = value, POWER_SCORE = 10,
    });
}
