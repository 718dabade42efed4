namespace Lanternfall.Content;

/// <summary>
/// Every number that shapes the climb stands here: how strong the enemies are, what they leave behind and how much
/// each thing costs. Stages are counted through all worlds, from 1.
/// </summary>
static class Curve
{
    public const int WorldCount = 18;
    public const int StagesPerWorld = 20;

    /// <summary>The monsters' level, from which the game computes their health: it doubles about every 13 levels.</summary>
    public static int MonsterLevel(int stage) => stage;

    public static BigInteger Gold(int level) => 5 * level;

    public static BigInteger Experience(int level) => 2 + level;

    /// <summary>Experience from an account level to the next.</summary>
    public static BigInteger AccountExperience(int level) => 20 * (BigInteger)level * level;
}
