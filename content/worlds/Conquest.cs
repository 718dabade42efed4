/*
 * Writes sixty stages in six groups of ten, along with the loot for clearing them and for their
 * kills. Write counts a step up from 0 and asks StageOf for the stage's id until it answers 0. The
 * same step picks the level, the weapon that the stage demands and the size of the rewards, so the
 * order of the stages follows that of Equipment.At.
 */
namespace Lanternfall.Content;

/// <summary>
/// Six worlds by night. Each stage lets in only who carries one certain weapon, from the first to the last but four,
/// and wakes that weapon's potential.
/// </summary>
static class Conquest
{
    const int Worlds = 6, StagesPerWorld = 10;

    /// <summary>The stage that a weapon is carried through; 0 for the last few, which need none.</summary>
    public static int StageOf(int weaponStep) =>
        weaponStep < Worlds * StagesPerWorld ? Stages.Id(Mode.Stage_Conquest, 1 + weaponStep / StagesPerWorld, 1 + weaponStep % StagesPerWorld) : 0;

    static readonly Text[] names =
    [
        new("등불 초원의 밤", "Meadow by Night", "夜の草原", "草原之夜", "草原之夜", "Malam di Padang"),
        new("잿빛 성문의 밤", "Ashgate by Night", "夜の城門", "城門之夜", "城门之夜", "Malam di Gerbang"),
        new("반짝 동굴의 밤", "Deep by Night", "夜の洞窟", "洞窟之夜", "洞窟之夜", "Malam di Gua"),
        new("하품 고개의 밤", "Pass by Night", "夜の峠", "山嶺之夜", "山岭之夜", "Malam di Celah"),
        new("바스락 길의 밤", "Road by Night", "夜の街道", "古道之夜", "古道之夜", "Malam di Jalan"),
        new("목마른 사막의 밤", "Sands by Night", "夜の砂漠", "沙漠之夜", "沙漠之夜", "Malam di Gurun"),
    ];

    public static void Write(Tables tables)
    {
        // Steps 0 to 59 have a stage; at 60 StageOf gives 0, the pattern fails and the loop ends.
        // Step 59 falls in group 6 as number 10.
        for (var step = 0; StageOf(step) is > 0 and var id; step++)
        {
            var world = 1 + step / StagesPerWorld;
            var level = Curve.ConquestLevel(step);
            var (grade, rarity) = Equipment.At(step);
            tables.Add(new StageRow
            {
                ID = id, TYPE = Field.Stage, SUB_TYPE = Mode.Stage_Conquest, GROUP = world, STAGE_NUMBER = id % 100, LEVEL = level,
                NAME_KEY = tables.Texts.Add(TextSheet.Contents, $"text_key_name_conquest_{world}", names[world - 1]), FIELD_NAME = Content.Worlds.Field(world) + "_night",
                KILL_POINT = 1, GOAL_POINT = 20, TIME_LIMIT = 60, SPAWN_DELAY = 2.5, SPAWN_COUNT = 5, MAX_SPAWN_COUNT = 15,
                MONSTER_ID = Monsters.Guards(world), BOSS_ID = Monsters.Boss(world + 6), DISPLAY_REWARD = id, NORMAL_REWARD = id * 10, CLEAR_REWARD = id,
                ENTER_CONDITION_EQUIP_ITEM_TYPE = Item.Weapon, ENTER_CONDITION_EQUIP_ITEM_ID = Equipment.Id(Item.Weapon, grade, rarity),
                BOSS_SUMMON_GAUGE_MAX_VALUE = 100, BOSS_SUMMON_GAUGE_GET_VALUE = 4, PET_POINT_MAX = 100, MONSTER_KILL_GET_PET_POINT = 2,
            });
            // Curve.Gold counts in road stages, so the level is turned back into one first. The
            // group id * 10 is the row's NORMAL_REWARD, which keeps gold out of the clear rewards
            // below.
            Loot.Currency(tables, id * 10, Coin.Gold, Curve.Gold(Curve.StageOfLevel(level)));
            // These three share the clear group and come with the default chance of 1. From step 0
            // to step 59 rubies grow from 50 to 345.
            Loot.Currency(tables, id, Coin.Ruby, 50 + 5 * step);
            Loot.Currency(tables, id, Coin.Kit_Potential, 30 + 5 * step);
            Loot.Currency(tables, id, Coin.Feather, 20 + 10 * step);
        }
    }
}
