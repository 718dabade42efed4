namespace Lanternfall.Content;

/// <summary>
/// Every number that shapes the climb stands here: how strong the enemies are, what they leave behind, how much each
/// thing costs and what it is worth. Stages are counted through all worlds, from 1; steps of gear from 0.
/// </summary>
static class Curve
{
    // --- The road

    public const int StagesPerWorld = 20;

    /// <summary>
    /// Seconds for a boss with its entrance, and its health in normal monsters. Who just beats it fells a monster a second:
    /// lost fights are short, and between them something always dies.
    /// </summary>
    public const double BossTime = 40, BossHealth = 26;

    /// <summary>
    /// How hard they hit, beside what their level gives: only one region's monsters hurt at all. Those of the road hardly do, or
    /// who plays through the night wakes up worlds behind. Those behind a door fell whoever is too weak for them, because that
    /// region's mines have no clock, and a boss whoever only ever bought attack.
    /// </summary>
    public const double RoadAttack = 0.001, GuardAttack = 0.5, BossAttack = 2;

    /// <summary>
    /// The monsters' level on some stages; between them it rises evenly. The game computes their health from it, which grows
    /// tenfold every 42 levels: this table is the road's slope. It is gentlest in worlds 3 and 4, where the hero's growth slows
    /// down after the first half hour.
    /// </summary>
    static readonly (int Stage, double Level)[] slope = [(1, 2), (8, 22), (12, 64), (20, 143), (44, 225), (60, 262), (85, 360), (130, 620), (215, 940), (360, 1570)];

    public static int MonsterLevel(int stage)
    {
        var next = Math.Max(Array.FindIndex(slope, point => point.Stage >= stage), 1);
        var ((from, low), (to, high)) = (slope[next - 1], slope[next]);
        return (int)(low + (high - low) * (stage - from) / (to - from));
    }

    /// <summary>
    /// The account's level on a stage from the seventh world on. It rises every day, also when the road stands still: the guide
    /// goes by it.
    /// </summary>
    public static int AccountLevel(int stage) => (int)(108 + 1.75 * (stage - 140));

    /// <summary>The last stage that is no harder than the level.</summary>
    public static int StageOfLevel(int level) => Enumerable.Range(1, Worlds.Count * StagesPerWorld).LastOrDefault(stage => MonsterLevel(stage) <= level, 1);

    public static int ConquestLevel(int weaponStep) => 60 + 22 * weaponStep;
    public static int DungeonLevel(int number) => 80 + 26 * number;
    public static int WingTrialLevel(int number) => 50 + 110 * number;

    // --- What monsters leave behind

    /// <summary>A little of everything lies on the road: who has used up a dungeon's tickets still gets on.</summary>
    public const double MaterialChance = 0.25, HeartChance = 0.05, AmberChance = 0.01, FeatherChance = 0.01, GearChance = 0.003;

    static double Yield(int stage, double first, double rise) => first * Math.Pow(1 + rise, stage - 1);

    public static BigInteger Gold(int stage) => (BigInteger)Yield(stage, 20, 0.04);
    public static BigInteger Aether(int stage) => (BigInteger)Yield(stage, 20, 0.025);
    public static BigInteger SteelSigils(int stage) => (BigInteger)Yield(stage, 14, 0.01);
    public static BigInteger StarSigils(int stage) => (BigInteger)Yield(stage, 7, 0.01);
    public static BigInteger Hearts(int stage) => (BigInteger)Yield(stage, 4, 0.01);
    public static BigInteger Experience(int stage) => (BigInteger)Yield(stage, 5, 0.03);

    public static Grade FoundGrade(int world) => (Grade)(1 + (world - 1) / 3);

    /// <summary>A sleeper's kills; awake they are about ten times as many.</summary>
    public const int KillsPerMinuteAsleep = 4;

    public static BigInteger DungeonYield(Coin coin, int number) => (BigInteger)((coin switch
    {
        Coin.Circuit_Equipment or Coin.Circuit_Skill => 600, Coin.Circuit_SupportUnit => 200, Coin.Circuit_OverLevel => 20, Coin.Kit_Extra => 40, _ => 15,
    }) * Math.Pow(1.04, number));

    // --- Growing

    public static BigInteger AccountExperience(int level) => (BigInteger)(13 * Math.Pow(level, 2) * Math.Pow(1.02, level));

    // The first four of these and the first three of the next stay open for longer than anybody walks: the guide and the
    // quests of each day ask for their levels to the end.
    public static readonly Dictionary<Stat, Levelled> GoldStats = new()
    {
        [Stat.Base_Attack] = new(20, 2, 4, 10_000_000), [Stat.Base_HP] = new(1000, 100, 4, 10_000_000), [Stat.Base_Defense] = new(20, 4, 4, 10_000_000), [Stat.Base_Recovery] = new(50, 10, 4, 10_000_000),
        [Stat.Base_CriticalRate] = new(0.05, 0.001, 50, 951, 0, Stat.Base_Attack, 30), [Stat.Base_CriticalDamage] = new(0.5, 0.01, 50, 500, 0, Stat.Base_Attack, 60),
    };

    public static readonly Dictionary<Stat, Levelled> AetherStats = new()
    {
        [Stat.Base_Increase_Attack] = new(0, 0.02, 20, 200_000),
        [Stat.Base_Increase_HP] = new(0, 0.02, 20, 200_000),
        [Stat.Base_Increase_Defense] = new(0, 0.02, 20, 200_000),
        [Stat.Base_AttackSpeed] = new(0, 0.002, 200, 500, 0, Stat.Base_Increase_Attack, 10),
        [Stat.Base_MoveSpeed] = new(0, 0.02, 100, 100, 0, Stat.Base_Increase_Attack, 10),
        [Stat.Base_Increase_Gain_GoldAmount] = new(0, 0.01, 100, 500, 0, Stat.Base_Increase_Attack, 20),
        [Stat.Base_Increase_Gain_ExpAmount] = new(0, 0.01, 100, 500, 0, Stat.Base_Increase_Attack, 20),
        [Stat.Base_Increase_SkillDamage] = new(0.1, 0.01, 100, 1000, 0, Stat.Base_Increase_Attack, 50),
        [Stat.Base_Increase_Attack_BaseDamage] = new(0.1, 0.01, 100, 1000, 0, Stat.Base_Increase_Attack, 50),
        [Stat.Base_Increase_Attack_BaseMonsterDamage] = new(0.1, 0.01, 100, 1000, 0, Stat.Base_Increase_Attack, 100),
        [Stat.Base_Increase_Attack_BossMonsterDamage] = new(0.1, 0.01, 100, 1000, 0, Stat.Base_Increase_Attack, 100),
        [Stat.Base_SuperCriticalRate] = new(0, 0.001, 2000, 1001, 0, Stat.Base_Increase_Attack, 300),
        [Stat.Base_SuperCriticalDamage] = new(0.2, 0.01, 500, 500, 0, Stat.Base_SuperCriticalRate, 10),
        [Stat.Base_HyperCriticalRate] = new(0, 0.001, 20_000, 1001, 0, Stat.Base_SuperCriticalRate, 300),
        [Stat.Base_HyperCriticalDamage] = new(0.2, 0.01, 5000, 500, 0, Stat.Base_HyperCriticalRate, 10),
    };

    public const int WingStatCost = 1;

    // --- Things

    /// <summary>What each level of a thing adds, as a part of its first value.</summary>
    public const double ItemGrowth = 0.05;

    public static double SteepStrength(int step) => Math.Pow(1.16, step);
    public static double GentleStrength(int step) => Math.Pow(1.04, step);

    public static int EquipmentLevelCost(int step) => (int)(3 * Math.Pow(1.08, step));

    /// <summary>Amber Sigils for the first breakthrough; the fifth costs five times as much. The rules pay each with 20 to 40 % for good.</summary>
    public static int OverLevelCost(int family) => (int)(60 * Math.Pow(1.5, family));

    public const double SkillGrowth = 0.1;

    /// <summary>How wide the area of a skill is, and that about a missile's target or a helper's fist. The screen shows sixteen units.</summary>
    public static double SkillReach(int family) => 5 + 1.5 * family;
    public const double BlowReach = 3;

    public static double SkillDamage(int family) => 3 * Math.Pow(1.5, family);
    public static int SkillLevelCost(int family) => (int)(5 * Math.Pow(1.6, family));
    public static Effect SkillHolding(int family, Stat stat) => new(stat, 0.05 * (1 + family), 0.01 * (1 + family));
    /// <summary>Passive skills do nothing else.</summary>
    public static Effect PassiveHolding(int family, Stat stat) => new(stat, 0.15 * (1 + family), 0.03 * (1 + family));

    public static int PetLevelCost(int family) => (int)(4 * Math.Pow(1.6, family));
    public static Effect PetWorn(int family, Stat stat) => new(stat, 0.1 * (1 + family), 0.02 * (1 + family));
    public static Effect PetHeld(int family, Stat stat) => new(stat, 0.05 * (1 + family), 0.01 * (1 + family));

    public static int WingLevelCost(int number) => 2 * number;
    public static Effect WingWorn(int number, Stat stat) => new(stat, 0.2 * number, 0.02 * number);
    public static Effect WingHeld(int number, Stat stat) => new(stat, 0.05 * number, 0.005 * number);

    public static int EnchantCost(Grade grade) => 10 + 5 * (int)grade;

    // --- Summons

    public const int GearSummonLevels = 20, CompanionSummonLevels = 10;

    /// <summary>How much rarer each next step is.</summary>
    public const double GearSummonFall = 0.55;

    /// <summary>The steps that a level can bring. The last level reaches the end of the ladder.</summary>
    public static (int First, int Last) GearSummonRange(int level)
    {
        var first = (int)((level - 1) * 2.35);
        return (first, first + 19);
    }

    /// <summary>A level's reward lies this many steps above the least that it brings.</summary>
    public const int GearSummonGift = 4;

    /// <summary>Summons from one level to the next.</summary>
    public static int SummonsToLevel(int level) => (int)(20 * Math.Pow(level, 1.6)) / 10 * 10;

    /// <summary>Skills and pets open a grade every second level.</summary>
    public static int CompanionGrades(int level) => Math.Min(2 + level / 2, 7);

    /// <summary>The share of a grade, counted from 0; higher levels flatten the fall.</summary>
    public static double CompanionShare(int grade, int level) => Math.Pow(0.25 + 0.03 * level, grade);
}
