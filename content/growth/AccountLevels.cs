/*
 * Writes one row for each account level, with the level itself as ID.
 */
namespace Lanternfall.Content;

static class AccountLevels
{
    public const int Highest = 300;

    public static void Write(Tables tables)
    {
        // Level 1 gives no bonus and level 300 gives 299 × 0.02 = 5.98; with nothing above it, the
        // last level has 0 experience.
        for (var level = 1; level <= Highest; level++)
            tables.Add(new AccountLevelRow
            {
                ID = level,
                EXP = level < Highest ? Curve.AccountExperience(level) : 0,
                ACCOUNT_LEVEL_EFFECT_STAT_TYPE = Stat.Base_Increase_Attack,
                ACCOUNT_LEVEL_EFFECT_STAT_VALUE = (level - 1) * 0.02,
            });
    }
}
