/*
 * Builds the wing table from one ordered list. A pair's number, its place in the list counted from
 * 1, yields its id, trial stage, stat levels, costs and effects, while its grade picks the gear
 * that waking it up takes. Write walks the list once and links each pair to the one before it
 * through Id.
 */
namespace Lanternfall.Content;

/// <summary>
/// Twelve pairs, won one after the other in the wing trial. Each trial asks for the wing stats that the pair before it
/// allows at most.
/// </summary>
static class Wings
{
    /// <summary>Wing stat levels that each pair adds to what can be reached.</summary>
    public const int StatLevelsPerWing = 10;

    const int FirstId = 3000001;

    /// <summary>
    /// Order matters: a pair put in the middle shifts the ids, trial stages and strength of those
    /// after it. Figure serves as sprite key, attachment name and end of the text key, so renaming
    /// it changes all three.
    /// </summary>
    static readonly (string Figure, Grade Grade, Text Name)[] all =
    [
        ("wings", Grade.C, new("거위 날개", "Goose Wings", "ガチョウの翼", "鵝的翅膀", "鹅的翅膀", "Sayap Angsa")),
        ("wings_fairy_leaf", Grade.B, new("새싹 요정 날개", "Sprout Fairy Wings", "若葉の妖精の羽", "嫩芽仙子之翼", "嫩芽仙子之翼", "Sayap Peri Tunas")),
        ("wings_forest", Grade.A, new("덤불새 날개", "Thicket Wings", "茂み鳥の翼", "草叢鳥之翼", "草丛鸟之翼", "Sayap Burung Semak")),
        ("wings_fairy", Grade.A_Plus, new("빌린 요정 날개", "Loaned Fairy Wings", "借りものの妖精の羽", "借來的仙子翅膀", "借来的仙子翅膀", "Sayap Peri Pinjaman")),
        ("wings_ember", Grade.S, new("불새 날개", "Firebird Wings", "火の鳥の翼", "火鳥之翼", "火鸟之翼", "Sayap Burung Api")),
        ("wings_fairy_dawn", Grade.S_Plus, new("새벽 요정 날개", "Dawn Fairy Wings", "夜明けの妖精の羽", "黎明仙子之翼", "黎明仙子之翼", "Sayap Peri Fajar")),
        ("wings_drake_moss", Grade.R, new("이끼 용 날개", "Moss Drake Wings", "苔竜の翼", "苔龍之翼", "苔龙之翼", "Sayap Naga Lumut")),
        ("wings_night", Grade.HR, new("올빼미 왕의 날개", "Owl King's Wings", "フクロウ王の翼", "貓頭鷹王之翼", "猫头鹰王之翼", "Sayap Burung Hantu")),
        ("wings_drake_frost", Grade.HR_Plus, new("서리 용 날개", "Frost Drake Wings", "霜竜の翼", "霜龍之翼", "霜龙之翼", "Sayap Naga Beku")),
        ("wings_drake", Grade.SR, new("감기 나은 용의 날개", "Cured Drake Wings", "風邪の治った竜の翼", "感冒好了的龍翼", "感冒好了的龙翼", "Sayap Naga Sembuh")),
        ("wings_fairy_night", Grade.UR, new("큰 나방의 날개", "Wings of the Great Moth", "大蛾の翼", "巨蛾之翼", "巨蛾之翼", "Sayap Ngengat Agung")),
        ("wings_drake_gold", Grade.LR, new("하늘지기의 날개", "Wings of the Skykeeper", "空の番人の翼", "天空守望者之翼", "天空守望者之翼", "Sayap Penjaga Langit")),
    ];

    public static int Count => all.Length;

    /// <summary>
    /// Takes numbers from 1 to Count and checks no range: Id(1) is 3000001, Id(12) is 3000012.
    /// </summary>
    public static int Id(int number) => FirstId + number - 1;

    public static void Write(Tables tables)
    {
        for (var number = 1; number <= all.Length; number++)
        {
            var (figure, grade, name) = all[number - 1];
            // Worked numbers: the success chance falls from 1.0 for pair 1 to 0.45 for pair 12, so
            // the floor of 0.4 would only matter in a longer list. Enchant slots use whole
            // division: 2 for pairs 1 and 2, 3 for pair 3, and 5 from pair 7 on. Pair 2 asks for
            // wing stat level 10, the maximum of pair 1, and raises it to 20; pair 1 has none
            // before it, so it asks for level 1 and requires wing 0. Waking up strengthens skill
            // damage for even numbers, attack for odd ones.
            tables.Add(new WingRow
            {
                ID = Id(number), GRADE = grade, SPRITE_KEY = figure, ATTACHMENT_NAME = figure,
                NAME_TEXT_KEY = tables.Texts.Add(TextSheet.Item, "text_key_name_" + figure, name),
                GET_WING_STAT_SUCCESS_PROB = Math.Max(1.05 - 0.05 * number, 0.4),
                EQUIP_EFFECT = [Curve.WingWorn(number, Stat.Base_Increase_Attack), new(Stat.Base_AttackSpeed, 0.04 * number)],
                HOLDING_EFFECT = [Curve.WingHeld(number, Stat.Base_Increase_Attack)],
                LEVELUP_COST_TYPE = Coin.Feather, LEVELUP_COST_VALUE = Curve.WingLevelCost(number), LEVELUP_COST_GROW_BASIS_TYPE = Basis.Initial,
                OVERLEVEL_GROUP_ID = OverLevels.Wing, ENCHANT_SLOT_COUNT = Math.Min(1 + (number + 1) / 2, 5), PROB_GROUP_ID = Draws.AbilityClasses,
                GET_CONDITION_CLEAR_STAGE_ID = Stages.Id(Mode.Wing_Trial, 0, number),
                GET_CONDITION_WING_STAT_LEVEL = number == 1 ? 1 : StatLevelsPerWing * (number - 1), WING_STAT_MAX_LEVEL = StatLevelsPerWing * number,
                WAKE_UP_CONDITION_LEVEL = 100,
                WAKE_UP_RESOURCE = WakeUp(grade),
                WAKE_UP_CURRENCY_TYPE = Coin.Feather, WAKE_UP_COST = 2000 * number,
                WAKE_UP_EFFECT_STAT_TYPE = number % 2 == 0 ? Stat.Base_Increase_SkillDamage : Stat.Base_Increase_Attack, WAKE_UP_EFFECT_VALUE = 0.2 * number,
                REQ_WING_ID = number == 1 ? 0 : Id(number - 1),
            });
        }
    }

    /// <summary>Five spare copies of the best gear of the pair's own grade.</summary>
    static WakeUpResource[] WakeUp(Grade grade) =>
    [
        new(GT_WingWakeupResourceType.Weapon, Equipment.Id(Item.Weapon, grade, Rarity.Highest), 5),
        new(GT_WingWakeupResourceType.Helmet, Equipment.Id(Item.Helmet, grade, Rarity.Highest), 5),
        new(GT_WingWakeupResourceType.Armor, Equipment.Id(Item.Armor, grade, Rarity.Highest), 5),
    ];
}
