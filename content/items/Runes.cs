/*
 * Writes the runes, one for each pairing of kind and grade. The public Write runs over both lists
 * by index and the private one builds the row, in which strength and costs double from grade to
 * grade. Of and GradeCount let other content walk the stones by grade without knowing the lists.
 * Throughout the class a grade given as int is a place in the list of grades, from 0 to 3, and not
 * the value of the enum.
 */
namespace Lanternfall.Content;

/// <summary>Twenty-four stones: four grades of six kinds. Parts weigh and work, cores carry their weight.</summary>
static class Runes
{
    /// <summary>
    /// From weakest to strongest, as the place in this list sets strength, weight and cost. Each
    /// kind must have a stone for every entry, or Write runs past the end of its stones.
    /// </summary>
    static readonly Grade[] grades = [Grade.C, Grade.B, Grade.A, Grade.S];

    /// <summary>Each kind with its stones from grade to grade. The first kind is the cores.</summary>
    static readonly (Stat First, Stat Second, double Value, (string Picture, Text Name)[] Stones)[] kinds =
    [
        (Stat.Base_ExtraGear_Payload, Stat.None, 5,
        [
            ("rune_stone", new("조약돌 룬", "Rune of the Pebble", "小石のルーン", "卵石符文", "卵石符文", "Rune Kerikil")), ("rune_ward", new("버팀목 룬", "Rune of the Prop", "支えのルーン", "支柱符文", "支柱符文", "Rune Penyangga")),
            ("rune_wall", new("울타리 룬", "Rune of the Fence", "垣根のルーン", "籬笆符文", "篱笆符文", "Rune Pagar")), ("rune_shield", new("거북 등 룬", "Rune of the Tortoise", "甲羅のルーン", "龜甲符文", "龟甲符文", "Rune Batok Kura-kura")),
        ]),
        (Stat.Base_Increase_Attack, Stat.None, 0.1,
        [
            ("rune_power", new("알통 룬", "Rune of the Biceps", "力こぶのルーン", "二頭肌符文", "二头肌符文", "Rune Otot")), ("rune_fang", new("송곳니 룬", "Rune of the Fang", "牙のルーン", "獠牙符文", "獠牙符文", "Rune Taring")),
            ("rune_flame", new("불꽃 룬", "Rune of the Flame", "炎のルーン", "火焰符文", "火焰符文", "Rune Api")), ("rune_sun", new("한낮 룬", "Rune of High Noon", "真昼のルーン", "正午符文", "正午符文", "Rune Tengah Hari")),
        ]),
        (Stat.Base_Increase_HP, Stat.Base_Increase_Defense, 0.1,
        [
            ("rune_drop", new("물방울 룬", "Rune of the Drop", "しずくのルーン", "水滴符文", "水滴符文", "Rune Tetes")), ("rune_life", new("새싹 룬", "Rune of the Sprout", "芽のルーン", "嫩芽符文", "嫩芽符文", "Rune Tunas")),
            ("rune_heart", new("콩닥콩닥 룬", "Rune of the Heart", "ドキドキのルーン", "噗通符文", "扑通符文", "Rune Deg-degan")), ("rune_wave", new("밀물 룬", "Rune of the Tide", "満ち潮のルーン", "漲潮符文", "涨潮符文", "Rune Pasang")),
        ]),
        (Stat.Base_CriticalDamage, Stat.None, 0.08,
        [
            ("rune_fury", new("투정 룬", "Rune of the Tantrum", "かんしゃくのルーン", "鬧脾氣符文", "闹脾气符文", "Rune Ngambek")), ("rune_arrow", new("화살 룬", "Rune of the Arrow", "矢のルーン", "箭矢符文", "箭矢符文", "Rune Panah")),
            ("rune_bolt", new("벼락 룬", "Rune of the Bolt", "稲妻のルーン", "閃電符文", "闪电符文", "Rune Petir")), ("rune_star", new("별똥별 룬", "Rune of the Falling Star", "流れ星のルーン", "流星符文", "流星符文", "Rune Bintang Jatuh")),
        ]),
        (Stat.Base_Increase_SkillDamage, Stat.None, 0.08,
        [
            ("rune_knot", new("매듭 룬", "Rune of the Knot", "結び目のルーン", "繩結符文", "绳结符文", "Rune Simpul")), ("rune_wisdom", new("안경 룬", "Rune of the Spectacles", "めがねのルーン", "眼鏡符文", "眼镜符文", "Rune Kacamata")),
            ("rune_spiral", new("달팽이 룬", "Rune of the Snail", "かたつむりのルーン", "蝸牛符文", "蜗牛符文", "Rune Siput")), ("rune_moon", new("야근 룬", "Rune of the Night Shift", "夜勤のルーン", "大夜班符文", "夜班符文", "Rune Lembur")),
        ]),
        (Stat.Base_Increase_Gain_GoldAmount, Stat.Base_Increase_Gain_ExpAmount, 0.06,
        [
            ("rune_harvest", new("이삭 룬", "Rune of the Harvest", "実りのルーン", "麥穗符文", "麦穗符文", "Rune Panen")), ("rune_wind", new("순풍 룬", "Rune of the Fair Wind", "追い風のルーン", "順風符文", "顺风符文", "Rune Angin Buritan")),
            ("rune_gate", new("열린 문 룬", "Rune of the Open Door", "開いた扉のルーン", "敞門符文", "敞门符文", "Rune Pintu Terbuka")), ("rune_anchor", new("닻 룬", "Rune of the Anchor", "錨のルーン", "船錨符文", "船锚符文", "Rune Jangkar")),
        ]),
    ];

    /// <summary>
    /// The limit for the argument of Of, which takes 0 up to one less than this.
    /// </summary>
    public static int GradeCount => grades.Length;

    /// <summary>All stones of a grade, counted from 0.</summary>
    public static IEnumerable<(int Id, Grade Grade)> Of(int grade) => Enumerable.Range(0, kinds.Length).Select(kind => (Id(kind, grade), grades[grade]));

    /// <summary>
    /// The kind counts by its place and the grade by its enum value. Moving a kind within the list
    /// would therefore change the ids of its stones.
    /// </summary>
    static int Id(int kind, int grade) => 2000000 + 100 * kind + (int)grades[grade];

    public static void Write(Tables tables)
    {
        for (var kind = 0; kind < kinds.Length; kind++)
            for (var grade = 0; grade < grades.Length; grade++)
                Write(tables, kind, grade);
    }

    static void Write(Tables tables, int kind, int grade)
    {
        // A stone is found by its place, so the stones of a kind must stand in the order of
        // grades.
        var (first, second, value, stones) = kinds[kind];
        var (picture, name) = stones[grade];
        // Ties the cores to the first place in kinds; another kind put before them would be
        // written as the core.
        var core = kind == 0;
        // Doubles with each grade: 0.1 becomes 0.2, 0.4 and 0.8, and the payload of a core goes 5,
        // 10, 20, 40.
        var strength = value * Math.Pow(2, grade);
        // Parts weigh 8, 10, 12 and 14. As strength grows faster, a better stone gives more for
        // its weight: an attack rune has 0.1 for 8 at the lowest grade and 0.8 for 14 at the
        // highest.
        var weight = core ? 0 : 8 + 2 * grade;
        // Both effects are built even if the second stat is None; the row then takes only the
        // first by the range ..1.
        Effect[] effects = [new(first, strength, strength * 0.1), new(second, strength, strength * 0.1)];
        // The shifts double the costs like the strength: levels start at 4, 8, 16, 32,
        // breakthroughs at 10, 20, 40, 80, and a teardown gives 5, 10, 20, 40. Runes carry their
        // level caps in the row itself and use no group of OverLevels.
        tables.Add(new RuneRow
        {
            ID = Id(kind, grade), GRADE = grades[grade], EXTRA_GEAR_TYPE = core ? GT_ExtragearType.Core : GT_ExtragearType.Parts, SPRITE_KEY = picture,
            NAME_TEXT_KEY = tables.Texts.Add(TextSheet.Item, "text_key_name_" + picture, name), DESC_TEXT_ID = "text_key_desc_tooltip_rune",
            WEIGHT_VALUE = weight, WEIGHT_GROW_VALUE = weight * 0.02, EQUIP_EFFECT = second == Stat.None ? effects[..1] : effects,
            LEVELUP_COST_TYPE = Coin.Kit_Extra, LEVELUP_COST_VALUE = 4 << grade, LEVELUP_COST_GROW_BASIS_TYPE = Basis.Initial,
            MAX_OVERLEVEL_STEP = 5, START_MAX_LEVEL = 10, RANDOM_LEVEL_EXPAND_MIN = 3, RANDOM_LEVEL_EXPAND_MAX = 7,
            OVERLEVEL_COST_VALUE = 10 << grade, OVERLEVEL_COST_GROW_BASIS_TYPE = Basis.Initial, OVERLEVEL_COST_GROW_VALUE = 0.5,
            TEARDOWN_GET_CURRENCY_TYPE = Coin.Kit_Extra, TEARDOWN_GET_VALUE = 5 << grade,
        });
    }
}
