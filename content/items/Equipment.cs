/*
 * Writes a table row for each piece that can be worn, from every pairing of kind, grade and
 * rarity. Write runs the loops and Piece builds a row: it takes the base effects and the names of
 * the kind and scales the effects by the step of the piece. Step and At convert between a grade
 * with its rarity and a single number, and Id gives the number by which a row is known and by
 * which another row points to it. Names, pictures and level caps go by family, strength and cost
 * by step. The class holds only fixed data, so no method has to be called before another.
 */
namespace Lanternfall.Content;

/// <summary>
/// The five things that a lamplighter wears. Each kind climbs through sixteen grades of four rarities, 64 steps, and
/// five spare pieces of one step make one of the next.
/// </summary>
static class Equipment
{
    /// <summary>
    /// Must equal the number of rarities from Low to Highest. Write loops over the enum while Step
    /// and At count with this number, so a mismatch would make the steps of neighbouring grades
    /// overlap or leave gaps.
    /// </summary>
    public const int Rarities = 4;

    /// <summary>
    /// A new kind needs more than an entry here. Piece looks it up in effects and throws
    /// KeyNotFoundException if it is absent, and Name gives the necklace's words to a kind it
    /// doesn't list.
    /// </summary>
    public static readonly Item[] Kinds = [Item.Weapon, Item.Helmet, Item.Armor, Item.Ring, Item.Neckless];

    /// <summary>
    /// What each kind does when worn and when only owned, at its first step. A weapon's first effect grows steeply from step
    /// to step; whatever multiplies it climbs gently.
    /// </summary>
    static readonly Dictionary<Item, (Stat Worn, double Value, Stat Second, double SecondValue, Stat Held, double HeldValue)> effects = new()
    {
        [Item.Weapon] = (Stat.Base_Increase_Attack, 0.5, Stat.Base_Increase_Attack_BaseDamage, 0.02, Stat.Base_Increase_Attack, 0.02),
        [Item.Helmet] = (Stat.Base_Increase_HP, 0.5, Stat.Base_Increase_Attack_BossMonsterDamage, 0.05, Stat.Base_Increase_HP, 0.02),
        [Item.Armor] = (Stat.Base_Increase_Defense, 0.5, Stat.Base_Increase_Attack_BaseMonsterDamage, 0.05, Stat.Base_Increase_Defense, 0.02),
        [Item.Ring] = (Stat.Base_CriticalDamage, 0.1, Stat.Base_Increase_Gain_GoldAmount, 0.05, Stat.Base_CriticalDamage, 0.01),
        [Item.Neckless] = (Stat.Base_Increase_SkillDamage, 0.1, Stat.Base_Increase_Gain_ExpAmount, 0.05, Stat.Base_Increase_SkillDamage, 0.01),
    };

    /// <summary>One set a family of grades; the plus of a grade is the same piece, better kept.</summary>
    static readonly (Text Weapon, Text Helmet, Text Armor, Text Ring, Text Neckless)[] sets =
    [
        (   new("버터나이프", "Butter Knife", "バターナイフ", "奶油刀", "黄油刀", "Pisau Mentega"),
            new("수프 냄비", "Soup Pot", "スープ鍋", "湯鍋", "汤锅", "Panci Sup"),
            new("나들이 조끼", "Sunday Vest", "よそゆきベスト", "郊遊背心", "郊游背心", "Rompi Piknik"),
            new("커튼 고리", "Curtain Ring", "カーテンリング", "窗簾環", "窗帘环", "Cincin Gorden"),
            new("신발끈 목걸이", "Shoelace Necklace", "靴ひもネックレス", "鞋帶項鍊", "鞋带项链", "Kalung Tali Sepatu")),
        (   new("문지기의 검", "Gatekeeper's Sword", "門番の剣", "守門人的劍", "守门人的剑", "Pedang Penjaga Gerbang"),
            new("문지기의 투구", "Gatekeeper's Cap", "門番の兜", "守門人的頭盔", "守门人的头盔", "Helm Penjaga Gerbang"),
            new("문지기의 갑옷", "Gatekeeper's Coat", "門番の鎧", "守門人的盔甲", "守门人的盔甲", "Zirah Penjaga Gerbang"),
            new("놋쇠 열쇠고리", "Brass Key Ring", "真鍮の鍵輪", "黃銅鑰匙圈", "黄铜钥匙圈", "Gelang Kunci Kuningan"),
            new("호루라기", "Whistle on a String", "ひも付きホイッスル", "繫繩哨子", "系绳哨子", "Peluit Bertali")),
        (   new("심지 가위", "Wick Trimmer", "芯切りの剣", "剪芯劍", "剪芯剑", "Gunting Sumbu"),
            new("등불지기의 모자", "Lamplighter's Hat", "灯守の帽子", "點燈人的帽子", "点灯人的帽子", "Topi Penyala Lentera"),
            new("등불지기의 외투", "Lamplighter's Coat", "灯守の外套", "點燈人的外套", "点灯人的外套", "Mantel Penyala Lentera"),
            new("부싯돌 반지", "Flint Ring", "火打石の指輪", "燧石戒指", "燧石戒指", "Cincin Batu Api"),
            new("불씨 목걸이", "Spark Pendant", "火種のペンダント", "火種項鍊", "火种项链", "Kalung Percik Api")),
        (   new("달강철 세이버", "Moonsteel Saber", "月鋼のサーベル", "月鋼軍刀", "月钢军刀", "Pedang Baja Bulan"),
            new("달강철 투구", "Moonsteel Helm", "月鋼の兜", "月鋼頭盔", "月钢头盔", "Helm Baja Bulan"),
            new("달강철 갑옷", "Moonsteel Plate", "月鋼の鎧", "月鋼鎧甲", "月钢铠甲", "Zirah Baja Bulan"),
            new("반달 반지", "Half-Moon Ring", "半月の指輪", "半月戒指", "半月戒指", "Cincin Bulan Separuh"),
            new("달의 눈물", "Tear of the Moon", "月の涙", "月亮的眼淚", "月亮的眼泪", "Air Mata Bulan")),
        (   new("용의 이쑤시개", "Dragon's Toothpick", "竜のつまようじ", "龍的牙籤", "龙的牙签", "Tusuk Gigi Naga"),
            new("용비늘 투구", "Dragonscale Helm", "竜鱗の兜", "龍鱗頭盔", "龙鳞头盔", "Helm Sisik Naga"),
            new("용비늘 갑옷", "Dragonscale Mail", "竜鱗の鎧", "龍鱗鎧甲", "龙鳞铠甲", "Zirah Sisik Naga"),
            new("잉걸불 반지", "Ember Ring", "残り火の指輪", "餘燼戒指", "余烬戒指", "Cincin Bara"),
            new("재채기 부적", "Sneeze Charm", "くしゃみのお守り", "噴嚏護身符", "喷嚏护身符", "Jimat Bersin")),
        (   new("밤을 가르는 검", "Nightcutter", "夜を断つ剣", "斷夜劍", "断夜剑", "Pembelah Malam"),
            new("올빼미 왕의 투구", "Owl King's Helm", "フクロウ王の兜", "貓頭鷹王的頭盔", "猫头鹰王的头盔", "Helm Raja Burung Hantu"),
            new("고요한 밤의 망토", "Cloak of Quiet Night", "静かな夜のマント", "靜夜斗篷", "静夜斗篷", "Jubah Malam Sunyi"),
            new("하품 세 번의 반지", "Ring of Three Yawns", "あくび三回の指輪", "三個哈欠的戒指", "三个哈欠的戒指", "Cincin Tiga Kali Menguap"),
            new("베개 부적", "Pillow Charm", "まくらのお守り", "枕頭護身符", "枕头护身符", "Jimat Bantal")),
        (   new("새벽닭의 검", "Rooster's Call", "一番鶏の剣", "報曉公雞劍", "报晓公鸡剑", "Pedang Kokok Subuh"),
            new("첫 빛의 왕관", "Crown of First Light", "曙光の冠", "初光之冠", "初光之冠", "Mahkota Cahaya Pertama"),
            new("여명의 갑옷", "Daybreak Plate", "黎明の鎧", "黎明鎧甲", "黎明铠甲", "Zirah Fajar"),
            new("해돋이 반지", "Sunrise Ring", "日の出の指輪", "日出戒指", "日出戒指", "Cincin Matahari Terbit"),
            new("아침 이슬", "Drop of Morning", "朝のしずく", "清晨露珠", "清晨露珠", "Embun Pagi")),
        (   new("별의 파편", "Star Splinter", "星のとげ", "一根星芒", "一根星芒", "Serpihan Bintang"),
            new("혜성 투구", "Comet Helm", "彗星の兜", "彗星頭盔", "彗星头盔", "Helm Komet"),
            new("별빛으로 짠 외투", "Starwoven Coat", "星織りの外套", "星織外套", "星织外套", "Mantel Tenun Bintang"),
            new("궤도 반지", "Orbit Ring", "軌道の指輪", "軌道戒指", "轨道戒指", "Cincin Orbit"),
            new("아홉 혜성의 목걸이", "Nine Comets", "九つの彗星", "九顆彗星", "九颗彗星", "Sembilan Komet")),
        (   new("마지막 등불", "The Last Lantern", "最後のランタン", "最後一盞燈籠", "最后一盏灯笼", "Lentera Terakhir"),
            new("등불 어머니의 관", "Lampmother's Crown", "灯りの母の冠", "燈籠之母的冠冕", "灯笼之母的冠冕", "Mahkota Ibu Lentera"),
            new("등불 어머니의 망토", "Lampmother's Mantle", "灯りの母のマント", "燈籠之母的斗篷", "灯笼之母的斗篷", "Jubah Ibu Lentera"),
            new("첫 불꽃의 반지", "Ring of the First Flame", "始まりの炎の指輪", "初焰戒指", "初焰戒指", "Cincin Api Pertama"),
            new("하늘의 심장", "Heart of the Sky", "天空の心", "天空之心", "天空之心", "Jantung Langit")),
    ];

    /// <summary>
    /// Two decimal digits for the rarity, two for the grade, and the kind above them: grade 3 with
    /// rarity 2 ends in 0302. Ids stay distinct as long as grade and rarity are below 100.
    /// </summary>
    public static int Id(Item kind, Grade grade, Rarity rarity) => (int)kind * 10000 + (int)grade * 100 + (int)rarity;

    /// <summary>Counts the steps of a kind from 0.</summary>
    public static int Step(Grade grade, Rarity rarity) => ((int)grade - 1) * Rarities + (int)rarity - 1;

    /// <summary>
    /// Undoes Step. Step 9 gives grade 1 + 9 / 4 = 3 and rarity 1 + 9 % 4 = 2, and from these Step
    /// returns 2 * 4 + 2 - 1 = 9. Both rely on grades and rarities that count from 1 without a gap.
    /// The top isn't checked: step 64 would give grade 17.
    /// </summary>
    public static (Grade Grade, Rarity Rarity) At(int step) => ((Grade)(1 + step / Rarities), (Rarity)(1 + step % Rarities));

    public static void Write(Tables tables)
    {
        // No combination may be skipped, because the pieces of a kind form a chain in which each
        // row names the id of the next.
        foreach (var kind in Kinds)
            foreach (var grade in Grades.All)
                for (var rarity = Rarity.Low; rarity <= Rarity.Highest; rarity++)
                    tables.Add(Piece(tables, kind, grade, rarity));
    }

    static EquipmentRow Piece(Tables tables, Item kind, Grade grade, Rarity rarity)
    {
        var (worn, value, second, secondValue, held, heldValue) = effects[kind];
        // A grade and its plus have the same family but different steps, so they look alike and
        // differ in numbers.
        var (family, step) = (Grades.Family(grade), Step(grade, rarity));
        var gentle = Curve.GentleStrength(step);
        // Weapon, helmet and armor take the steep curve for their first worn effect, ring and
        // necklace the gentle one. The second effect and the held one are gentle for all five.
        var strength = kind is Item.Ring or Item.Neckless ? gentle : Curve.SteepStrength(step);
        // The top piece merges into nothing and gets 0 below. Otherwise the highest rarity leads
        // to the lowest of the next grade and the others to the next rarity: an id that ends in
        // 0104 points to 0201, one that ends in 0102 to 0103.
        var last = grade == Grade.LR_Plus && rarity == Rarity.Highest;
        // Keys and pictures count families from 1, so a weapon of family 0 has weapon_1 and
        // sword_1. All pieces of a kind and family pass the same name key with the same words.
        return new EquipmentRow
        {
            ID = Id(kind, grade, rarity), TYPE = kind, GRADE = grade, RARITY = rarity,
            NAME_TEXT_KEY = tables.Texts.Add(TextSheet.Item, $"text_key_name_{kind.ToString().ToLowerInvariant()}_{family + 1}", Name(kind, family)),
            DESC_TEXT_ID = "text_key_desc_tooltip_gear",
            SPRITE_KEY = $"{Picture(kind)}_{family + 1}", ATTACHMENT_NAME = kind == Item.Weapon ? $"sword_{family + 1}" : "",
            EQUIP_EFFECT = [Levelled(worn, value * strength), Levelled(second, secondValue * gentle)],
            HOLDING_EFFECT = [Levelled(held, heldValue * gentle)],
            LEVELUP_COST_TYPE = Coin.Circuit_Equipment, LEVELUP_COST_VALUE = Curve.EquipmentLevelCost(step), LEVELUP_COST_GROW_BASIS_TYPE = Basis.Level,
            OVERLEVEL_GROUP_ID = OverLevels.Equipment(family),
            SYNTHESIS_GET_ITEM_ID = last ? 0 : rarity == Rarity.Highest ? Id(kind, grade + 1, Rarity.Low) : Id(kind, grade, rarity + 1),
            POTENTIAL_ID = kind == Item.Weapon ? Potentials.Weapon(step) : 0,
        };
    }

    /// <summary>
    /// Growth is a fixed share of the starting value, so it keeps its proportion from the first
    /// step to the last.
    /// </summary>
    static Effect Levelled(Stat stat, double value) => new(stat, value, value * Curve.ItemGrowth);

    /// <summary>
    /// The family is used as an index into sets, so a family without an entry there ends in an
    /// IndexOutOfRangeException.
    /// </summary>
    static Text Name(Item kind, int family) => kind switch
    {
        Item.Weapon => sets[family].Weapon,
        Item.Helmet => sets[family].Helmet,
        Item.Armor => sets[family].Armor,
        Item.Ring => sets[family].Ring,
        _ => sets[family].Neckless,
    };

    /// <summary>
    /// The enum says Neckless, the pictures say necklace. The name key in Piece keeps the enum's
    /// spelling, so text_key_name_neckless_1 goes with the picture necklace_1.
    /// </summary>
    static string Picture(Item kind) => kind == Item.Neckless ? "necklace" : kind.ToString().ToLowerInvariant();
}
