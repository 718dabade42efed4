namespace Lanternfall.Content;

/// <summary>A minute of advertising for half an hour of help. One buff a stat: taking one off takes the stat's bonus along.</summary>
static class AdBuffs
{
    public static void Write(Tables tables)
    {
        foreach (var stat in new[] { Stat.Base_Increase_Attack, Stat.Base_Increase_SkillDamage, Stat.Base_CriticalDamage })
            tables.Add(new AdBuffRow
            {
                // The lantern shows a bare percentage: its name says of what.
                TYPE = stat, NAME_KEY = Stats.Name(tables, stat),
                TIME = 1800, VALUE = 0.5, LEVELUP_GROW_VALUE = 0.1, MAX_LEVEL = 30, EXP = 5,
            });
    }
}
