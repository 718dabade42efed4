namespace Lanternfall.Content;

static class Stages
{
    /// <summary>Ids rise along the road; the game compares them to know how far a player is.</summary>
    public static int Id(Mode mode, int group, int number) => (int)mode * 10000 + group * 100 + number;

    static readonly string[] fields = ["meadow", "ruin", "cave"];

    public static void Write(Tables tables)
    {
        for (var world = 1; world <= Curve.WorldCount; world++)
            for (var number = 1; number <= Curve.StagesPerWorld; number++)
            {
                var level = Curve.MonsterLevel((world - 1) * Curve.StagesPerWorld + number);
                var id = Id(Mode.Stage_Normal, world, number);
                tables.Add(new StageRow
                {
                    ID = id, TYPE = Field.Stage, SUB_TYPE = Mode.Stage_Normal, GROUP = world, STAGE_NUMBER = number, LEVEL = level,
                    NAME_KEY = "text_key_stage", FIELD_NAME = fields[(world - 1) % fields.Length],
                    KILL_POINT = 1, GOAL_POINT = 20, TIME_LIMIT = 60, SPAWN_DELAY = 3, SPAWN_COUNT = 4, MAX_SPAWN_COUNT = 12,
                    MONSTER_ID = [Monsters.Slime, Monsters.Shroom, Monsters.Wolf], BOSS_ID = Monsters.Colossus,
                    DISPLAY_REWARD = id, NORMAL_REWARD = id, OFFLINE_REWARD = id,
                    BOSS_SUMMON_GAUGE_MAX_VALUE = 100, BOSS_SUMMON_GAUGE_GET_VALUE = 5, PET_POINT_MAX = 100, MONSTER_KILL_GET_PET_POINT = 2,
                });
                Loot.Experience(tables, id, Curve.Experience(level));
                Loot.Currency(tables, id, Coin.Gold, Curve.Gold(level));
                tables.Add(new OfflineRewardRow
                {
                    GROUP_ID = id, TYPE = GT_OfflineRewardType.Currency, VALUE = (int)Coin.Gold, APPLY_STAT_TYPE = Stat.Base_Increase_Gain_GoldAmount,
                    DROP_PROB = 1, COUNT = 10 * Curve.Gold(level),
                });
            }
    }
}
