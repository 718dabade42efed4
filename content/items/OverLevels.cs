namespace Lanternfall.Content;

/// <summary>
/// Level caps. A thing at its cap breaks through with spare copies of itself and Amber Sigils; each breakthrough also
/// counts toward a bonus that the rules give for good, so even outgrown things are worth it.
/// </summary>
static class OverLevels
{
    const int Steps = 5;

    public static int Equipment(int family) => 1 + family;
    public static int Skill(int family) => 21 + family;
    public static int Pet(int family) => 41 + family;
    public const int Wing = 61, Costume = 62;

    public static void Write(Tables tables)
    {
        for (var family = 0; family < Grades.Families; family++)
        {
            Group(tables, Equipment(family), 10 + 10 * family, 10, Curve.OverLevelCost(family), step => 1 + step);
            Group(tables, Skill(family), 10 + 10 * family, 10, Curve.OverLevelCost(family), step => 2 + 2 * step);
            Group(tables, Pet(family), 10 + 10 * family, 10, Curve.OverLevelCost(family), step => 1 + step);
        }
        // There is only ever one copy of a wing.
        Group(tables, Wing, 30, 20, 100, _ => 0);
        Group(tables, Costume, 1, 0, 0, _ => 0, steps: 0);
    }

    static void Group(Tables tables, int id, int firstCap, int capStep, int price, Func<int, int> copies, int steps = Steps)
    {
        for (var step = 0; step <= steps; step++)
            tables.Add(new OverLevelRow
            {
                OVERLEVEL_GROUP_ID = id, NOW_OVERLEVEL_STEP = step, MAX_OVERLEVEL_STEP = steps,
                START_LEVEL = step == 0 ? 1 : firstCap + capStep * (step - 1), MAX_LEVEL = firstCap + capStep * step,
                OVERLEVEL_COST_VALUE = price * (step + 1), OVERLEVEL_COST_OBJECT_COUNT = step < steps ? copies(step) : 0,
                LEVELUP_COST_GROW_VALUE = 0.2 * step,
            });
    }
}
