namespace Lanternfall.Content;

/// <summary>
/// One hidden value each for weapons and costumes, in five classes. A weapon's wakes when its owner carries it through
/// the conquest stage that asks for it.
/// </summary>
static class Potentials
{
    static readonly double[] shares = [0.45, 0.3, 0.17, 0.07, 0.01];

    /// <summary>Where each class begins and the last one ends, as parts of the full value.</summary>
    static readonly double[] bounds = [0.05, 0.2, 0.4, 0.65, 0.9, 1];

    public static int Weapon(int step) => 1 + step;
    public static int Costume(int family) => 101 + family;

    public static void Write(Tables tables)
    {
        Draws.Write(tables, Draws.PotentialClasses, [.. shares.Select((share, index) => (share, new ProbabilityRow
        {
            TARGET_TYPE = Prize.Status, CLASS = Class.Normal + index, NAME_TEXT_KEY = Classes.Name(tables, Class.Normal + index),
        }))]);
        foreach (var kind in new[] { "equipment", "costume" })
            Draws.Explain(tables, Draws.PotentialClasses, "text_key_help_potential_" + kind);
        for (var step = 0; step < Grades.All.Length * Equipment.Rarities; step++)
            Add(tables, Weapon(step), Stat.Base_Increase_Attack, 0.05 + 0.01 * step, 5 + step, Conquest.StageOf(step));
        for (var family = 0; family < Grades.Families; family++)
            Add(tables, Costume(family), family % 2 == 0 ? Stat.Base_Increase_SkillDamage : Stat.Base_CriticalDamage, 0.1 * (1 + family), 20 + 10 * family, 0);
    }

    static void Add(Tables tables, int id, Stat stat, double full, int cost, int stage) => tables.Add(new PotentialRow
    {
        ID = id, POTENTIAL_TYPE = stat,
        POTENTIAL_MIN = [.. bounds.SkipLast(1).Select(bound => Math.Round(full * bound, 3))], POTENTIAL_MAX = [.. bounds.Skip(1).Select(bound => Math.Round(full * bound, 3))],
        POTENTIAL_OPEN_CONDITION_TYPE = stage > 0 ? GT_PotentialConditionType.StageClear : GT_PotentialConditionType.None, POTENTIAL_OPEN_VALUE = stage,
        POTENTIAL_RESET_COST_VALUE = cost, PROB_GROUP_ID = Draws.PotentialClasses,
    });
}
