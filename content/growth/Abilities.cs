/*
 * Turns a table of classes and a table of stats into one draw group and the lines it leads to.
 * Write hands the classes to Draws as probability rows, then adds an ability row for each pair of
 * class and stat, 6 × 9 = 54 in all. Each ability row points to its class by the ID of that
 * class's probability row.
 */
namespace Lanternfall.Content;

/// <summary>Lines that abilities and wing enchants roll: a class first, then one of its stats, then a value within its range.</summary>
static class Abilities
{
    /// <summary>From Normal to Mystic: how likely, and how much of the full value.</summary>
    static readonly (Class Class, double Share, double Low, double High)[] classes =
    [
        (Class.Normal, 0.5, 0.05, 0.12), (Class.Rare, 0.28, 0.12, 0.22), (Class.Hero, 0.15, 0.22, 0.35),
        (Class.Legend, 0.055, 0.35, 0.55), (Class.Ancient, 0.0135, 0.55, 0.8), (Class.Mystic, 0.0015, 0.8, 1),
    ];

    /// <summary>
    /// Full is the top of the Mystic range, and lower classes get a part of it: with 0.8, Hero runs
    /// from 0.176 to 0.28.
    /// </summary>
    static readonly (Stat Stat, double Full)[] stats =
    [
        (Stat.Base_Increase_Attack, 1), (Stat.Base_Increase_HP, 1), (Stat.Base_Increase_Defense, 1), (Stat.Base_Increase_SkillDamage, 0.8), (Stat.Base_CriticalDamage, 0.8),
        (Stat.Base_Increase_Attack_BaseDamage, 0.6), (Stat.Base_Increase_Attack_BossMonsterDamage, 0.8), (Stat.Base_Increase_Gain_GoldAmount, 0.8), (Stat.Base_Increase_Gain_ExpAmount, 0.8),
    ];

    public static void Write(Tables tables)
    {
        // ToArray fixes one row object for each class; a lazy query would build new ones when the
        // loop reads their IDs.
        var rows = classes.Select(rank => (rank.Share, new ProbabilityRow
        {
            TARGET_TYPE = Prize.Status, CLASS = rank.Class, NAME_TEXT_KEY = Classes.Name(tables, rank.Class),
            SPRITE_KEY = "class_" + rank.Class.ToString().ToLowerInvariant(),
        })).ToArray();
        // Has to come before the loop, which reads row IDs that are not set above.
        Draws.Write(tables, Draws.AbilityClasses, rows);
        Draws.Explain(tables, Draws.AbilityClasses, "text_key_help_ability");
        for (var i = 0; i < classes.Length; i++)
            foreach (var (stat, full) in stats)
                tables.Add(new AbilityRow
                {
                    PROB_GROUP_ID = Draws.AbilityClasses, PROB_CLASS_ID = rows[i].Item2.ID, TYPE = stat,
                    MIN = Math.Round(full * classes[i].Low, 3), MAX = Math.Round(full * classes[i].High, 3),
                });
    }
}
