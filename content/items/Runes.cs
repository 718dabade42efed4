namespace Lanternfall.Content;

/// <summary>Four grades of six stones. Parts weigh and work, cores carry their weight.</summary>
static class Runes
{
    static readonly Grade[] grades = [Grade.C, Grade.B, Grade.A, Grade.S];

    static readonly (string Picture, Stat First, Stat Second, double Value, Text Name)[] parts =
    [
        ("rune_power", Stat.Base_Increase_Attack, Stat.None, 0.1, new("힘의 룬", "Rune of Power", "力のルーン", "力量符文", "力量符文", "Rune Kekuatan")),
        ("rune_life", Stat.Base_Increase_HP, Stat.Base_Increase_Defense, 0.1, new("생명의 룬", "Rune of Life", "命のルーン", "生命符文", "生命符文", "Rune Kehidupan")),
        ("rune_fury", Stat.Base_CriticalDamage, Stat.None, 0.08, new("분노의 룬", "Rune of Fury", "怒りのルーン", "狂怒符文", "狂怒符文", "Rune Amarah")),
        ("rune_wisdom", Stat.Base_Increase_SkillDamage, Stat.None, 0.08, new("지혜의 룬", "Rune of Wisdom", "知恵のルーン", "智慧符文", "智慧符文", "Rune Kebijaksanaan")),
        ("rune_harvest", Stat.Base_Increase_Gain_GoldAmount, Stat.Base_Increase_Gain_ExpAmount, 0.06, new("수확의 룬", "Rune of Harvest", "実りのルーン", "豐收符文", "丰收符文", "Rune Panen")),
    ];

    public static int Part(int kind, int grade) => 2000000 + 100 * (kind + 1) + (int)grades[grade];
    public static int Core(int grade) => 2000000 + (int)grades[grade];

    public static int GradeCount => grades.Length;
    public static Grade GradeOf(int grade) => grades[grade];
    public static int PartCount => parts.Length;

    public static void Write(Tables tables)
    {
        for (var grade = 0; grade < grades.Length; grade++)
        {
            var strength = Math.Pow(2, grade);
            Add(tables, Core(grade), grade, GT_ExtragearType.Core, "rune_ward", new("받침 룬", "Carrier Rune", "支えのルーン", "承載符文", "承载符文", "Rune Pengangkut"),
                0, new Effect(Stat.Base_ExtraGear_Payload, 5 * strength, strength));
            for (var kind = 0; kind < parts.Length; kind++)
            {
                var (picture, first, second, value, name) = parts[kind];
                Effect[] effects = [new(first, value * strength, value * strength * 0.1), .. second == Stat.None ? [] : new[] { new Effect(second, value * strength, value * strength * 0.1) }];
                Add(tables, Part(kind, grade), grade, GT_ExtragearType.Parts, picture, name, 8 + 2 * grade, effects);
            }
        }
    }

    static void Add(Tables tables, int id, int grade, GT_ExtragearType type, string picture, Text name, double weight, params Effect[] effects) => tables.Add(new RuneRow
    {
        ID = id, GRADE = grades[grade], EXTRA_GEAR_TYPE = type, SPRITE_KEY = picture,
        NAME_TEXT_KEY = tables.Texts.Add(TextSheet.Item, "text_key_name_" + picture, name),
        WEIGHT_VALUE = weight, WEIGHT_GROW_VALUE = weight * 0.02, EQUIP_EFFECT = effects,
        LEVELUP_COST_TYPE = Coin.Kit_Extra, LEVELUP_COST_VALUE = 4 << grade, LEVELUP_COST_GROW_BASIS_TYPE = Basis.Initial,
        MAX_OVERLEVEL_STEP = 5, START_MAX_LEVEL = 10, RANDOM_LEVEL_EXPAND_MIN = 3, RANDOM_LEVEL_EXPAND_MAX = 7,
        OVERLEVEL_COST_VALUE = 10 << grade, OVERLEVEL_COST_GROW_BASIS_TYPE = Basis.Initial, OVERLEVEL_COST_GROW_VALUE = 0.5,
        TEARDOWN_GET_CURRENCY_TYPE = Coin.Kit_Extra, TEARDOWN_GET_VALUE = 5 << grade,
    });
}
