/*
 * Builds the normal stages of all worlds and holds the id formula that the other modes share.
 * Write counts stages from 1 through all worlds, and the private overload turns each count into an
 * id, a stage row, its loot and its offline rewards. That one id ties them together: it is the
 * stage's key and also the group of both kinds of reward.
 */
namespace Lanternfall.Content;

/// <summary>The road itself: the normal stages, where the hero is always at home.</summary>
static class Stages
{
    /// <summary>Ids rise along the road; the game compares them to know how far a player is.</summary>
    public static int Id(Mode mode, int group, int number) => (int)mode * 10000 + group * 100 + number;

    /// <summary>The id of a normal stage counted through all worlds, from 1.</summary>
    public static int Road(int stage) => Id(Mode.Stage_Normal, 1 + (stage - 1) / Curve.StagesPerWorld, 1 + (stage - 1) % Curve.StagesPerWorld);

    public static void Write(Tables tables)
    {
        // Taking 1 off before the division keeps the last stage of a world in that world.
        // Worlds.Count sets the length of the road, so a world added there needs monsters at the
        // same place in Monsters too.
        for (var stage = 1; stage <= Worlds.Count * Curve.StagesPerWorld; stage++)
            Write(tables, stage, 1 + (stage - 1) / Curve.StagesPerWorld);
    }

    static void Write(Tables tables, int stage, int world)
    {
        var id = Road(stage);
        // The number is read back from the last two digits of the id, which holds while a world
        // has fewer than 100 stages. At 5 a time the boss gauge needs twenty steps to reach 100,
        // as many as GOAL_POINT.
        tables.Add(new StageRow
        {
            ID = id, TYPE = Field.Stage, SUB_TYPE = Mode.Stage_Normal, GROUP = world, STAGE_NUMBER = id % 100, LEVEL = Curve.MonsterLevel(stage),
            NAME_KEY = Worlds.Name(tables, world), FIELD_NAME = Worlds.Field(world),
            KILL_POINT = 1, GOAL_POINT = 20, TIME_LIMIT = Curve.BossTime, SPAWN_DELAY = 3, SPAWN_COUNT = 4, MAX_SPAWN_COUNT = 12,
            MONSTER_ID = Monsters.Of(world), BOSS_ID = Monsters.Boss(world), DISPLAY_REWARD = id, NORMAL_REWARD = id, OFFLINE_REWARD = id,
            BOSS_SUMMON_GAUGE_MAX_VALUE = 100, BOSS_SUMMON_GAUGE_GET_VALUE = 5,
            // The pet is ready when the boss is.
            PET_POINT_MAX = 100, MONSTER_KILL_GET_PET_POINT = 5,
        });

        Loot.Experience(tables, id, Curve.Experience(stage));
        Loot.Currency(tables, id, Coin.Gold, Curve.Gold(stage));
        Loot.Currency(tables, id, Coin.Aether, Curve.Aether(stage), Curve.MaterialChance);
        Loot.Currency(tables, id, Coin.Circuit_Equipment, Curve.SteelSigils(stage), Curve.MaterialChance);
        Loot.Currency(tables, id, Coin.Circuit_Skill, Curve.StarSigils(stage), Curve.MaterialChance);
        Loot.Currency(tables, id, Coin.Circuit_SupportUnit, Curve.Hearts(stage), Curve.HeartChance);
        Loot.Currency(tables, id, Coin.Circuit_OverLevel, 1, Curve.AmberChance);
        Loot.Currency(tables, id, Coin.Feather, 1, Curve.FeatherChance);
        var grade = Curve.FoundGrade(world);
        // The grade is the same throughout a world. Each kind of gear is one prize of equal weight
        // in a single draw, and Rarity.Low has to match the rarity that Loot.Item gives to mounts.
        Loot.Item(tables, id, Prize.Mount, Curve.GearChance, [.. Equipment.Kinds.Select(kind => (Equipment.Id(kind, grade, Rarity.Low), grade))]);

        // Amounts and chances repeat those above, so a change to one list usually belongs in the
        // other. Hearts, amber sigils and gear have no row here.
        Sleep(GT_OfflineRewardType.Exp, 0, Curve.Experience(stage), 1, Stat.Base_Increase_Gain_ExpAmount);
        Sleep(GT_OfflineRewardType.Currency, Coin.Gold, Curve.Gold(stage), 1, Stat.Base_Increase_Gain_GoldAmount);
        Sleep(GT_OfflineRewardType.Currency, Coin.Aether, Curve.Aether(stage), Curve.MaterialChance);
        Sleep(GT_OfflineRewardType.Currency, Coin.Circuit_Equipment, Curve.SteelSigils(stage), Curve.MaterialChance);
        Sleep(GT_OfflineRewardType.Currency, Coin.Circuit_Skill, Curve.StarSigils(stage), Curve.MaterialChance);
        Sleep(GT_OfflineRewardType.Currency, Coin.Feather, 1, Curve.FeatherChance);

        // The chance goes in as a plain fraction, unlike in Loot, which stores it in millionths.
        // Only experience and gold name a stat that raises them; the rest keep Stat.None.
        void Sleep(GT_OfflineRewardType type, Coin coin, BigInteger amount, double chance, Stat gain = Stat.None) => tables.Add(new OfflineRewardRow
        {
            GROUP_ID = id, TYPE = type, VALUE = (int)coin, APPLY_STAT_TYPE = gain, DROP_PROB = chance, COUNT = amount, REWARD_MODULUS = Curve.KillsPerMinuteAsleep,
        });
    }
}
