/*
 * Writes the artifacts, the currencies that their copies are, and the pools from which they are
 * drawn. The two tables below hold the content; the private Write turns each entry into an
 * ArtifactRow and a CurrencyRow, and Pool turns the same entries into probability rows. All of
 * them meet in one number: an entry's place, added to the first coin of its table, gives the coin,
 * and Id turns the coin into the artifact's ID. Write and Pool must therefore be given the same
 * first coin for the same table.
 */
namespace Lanternfall.Content;

/// <summary>Things that people on the road insist on giving you. Each counts from the start and grows with its copies, which are a currency of their own.</summary>
static class Artifacts
{
    /// <summary>
    /// The place in the table decides coin and ID, so new entries belong at the end; one in the
    /// middle would give all later artifacts another number. Coin needs consecutive values for all
    /// 14, and they must end before Artifact_High_1, or Tables.Add finds an ID twice.
    /// </summary>
    static readonly (string Picture, Stat Stat, double Value, Class Class, Text Name)[] normal =
    [
        ("artifact_lantern", Stat.Base_Increase_Attack, 0.03, Class.Normal, new("손때 묻은 등불", "Well-Worn Lantern", "使いこんだランタン", "用舊的燈籠", "用旧的灯笼", "Lentera Usang")),
        ("artifact_chalice", Stat.Base_Increase_HP, 0.03, Class.Normal, new("이 빠진 잔", "Chipped Chalice", "欠けた杯", "缺角的聖杯", "缺角的圣杯", "Piala Sumbing")),
        ("artifact_hourglass", Stat.Base_AttackSpeed, 0.002, Class.Rare, new("성급한 모래시계", "Impatient Hourglass", "せっかちな砂時計", "性急的沙漏", "性急的沙漏", "Jam Pasir Tak Sabar")),
        ("artifact_shield", Stat.Base_Increase_Defense, 0.03, Class.Normal, new("냄비 뚜껑", "Pot Lid", "鍋のふた", "鍋蓋", "锅盖", "Tutup Panci")),
        ("artifact_spring", Stat.Base_Increase_Recovery, 0.03, Class.Normal, new("약수 물통", "Spring Flask", "湧き水の水筒", "山泉水壺", "山泉水壶", "Botol Mata Air")),
        ("artifact_boots", Stat.Base_MoveSpeed, 0.01, Class.Normal, new("왼쪽 장화 두 짝", "Two Left Boots", "左の長靴二つ", "兩隻左靴", "两只左靴", "Dua Sepatu Kiri")),
        ("artifact_book", Stat.Base_Increase_SkillDamage, 0.03, Class.Rare, new("거꾸로 쓰인 책", "Book Written Backwards", "逆さに書かれた本", "倒著寫的書", "倒着写的书", "Buku Terbalik")),
        ("artifact_dice", Stat.Base_CriticalDamage, 0.03, Class.Rare, new("6만 나오는 주사위", "Dice of Sixes", "六しか出ないサイコロ", "只會擲出六的骰子", "只会掷出六的骰子", "Dadu Serba Enam")),
        ("artifact_whetstone", Stat.Base_Increase_Attack_BaseDamage, 0.03, Class.Rare, new("할머니의 숫돌", "Grandmother's Whetstone", "おばあちゃんの砥石", "奶奶的磨刀石", "奶奶的磨刀石", "Batu Asah Nenek")),
        ("artifact_net", Stat.Base_Increase_Attack_BaseMonsterDamage, 0.03, Class.Rare, new("구멍 난 잠자리채", "Net with a Hole", "穴あき虫とり網", "破洞捕蟲網", "破洞捕虫网", "Jaring Bolong")),
        ("artifact_crown", Stat.Base_Increase_Attack_BossMonsterDamage, 0.03, Class.Hero, new("종이 왕관", "Paper Crown", "紙の王冠", "紙王冠", "纸王冠", "Mahkota Kertas")),
        ("artifact_umbrella", Stat.Base_Decrease_Hit_BaseMonsterDamage, 0.002, Class.Hero, new("용감한 우산", "Brave Umbrella", "勇敢な傘", "勇敢的雨傘", "勇敢的雨伞", "Payung Pemberani")),
        ("artifact_pillow", Stat.Base_Decrease_Hit_BossMonsterDamage, 0.002, Class.Hero, new("전투용 베개", "Battle Pillow", "戦闘用まくら", "戰鬥枕頭", "战斗枕头", "Bantal Tempur")),
        ("artifact_compass", Stat.Base_SuperCriticalDamage, 0.03, Class.Hero, new("집만 가리키는 나침반", "Homesick Compass", "ホームシックの羅針盤", "戀家的羅盤", "恋家的罗盘", "Kompas Rindu Rumah")),
    ];

    static readonly (string Picture, Stat Stat, double Value, Class Class, Text Name)[] advanced =
    [
        ("artifact_moonjar", Stat.Base_HyperCriticalDamage, 0.03, Class.Legend, new("달 한 병", "Moon in a Jar", "月の瓶詰め", "瓶裝月亮", "瓶装月亮", "Toples Isi Bulan")),
        ("artifact_comb", Stat.Base_Decrease_BaseMonster_HP, 0.004, Class.Legend, new("머리채 잡는 빗", "Hair-Pulling Comb", "髪がひっかかる櫛", "會扯頭髮的梳子", "会扯头发的梳子", "Sisir Penjambak")),
        ("artifact_bell", Stat.Base_Decrease_BossMonster_HP, 0.004, Class.Legend, new("퇴근 종", "Closing-Time Bell", "終業ベル", "下班鈴", "下班铃", "Lonceng Pulang")),
        ("artifact_clock", Stat.Base_Decrease_SkillCooltime, 0.003, Class.Ancient, new("5분 빠른 시계", "Clock, Five Minutes Fast", "五分進んだ時計", "快五分鐘的時鐘", "快五分钟的时钟", "Jam Lebih Cepat 5 Menit")),
        ("artifact_prism", Stat.Base_HyperCriticalRate, 0.001, Class.Ancient, new("여덟 번째 색 프리즘", "Prism of the Eighth Color", "八色目のプリズム", "第八種顏色的稜鏡", "第八种颜色的棱镜", "Prisma Warna Kedelapan")),
        ("artifact_wick", Stat.Base_Increase_Attack, 0.05, Class.Mystic, new("첫 등불의 심지", "Wick of the First Lantern", "最初のランタンの芯", "第一盞燈的燈芯", "第一盏灯的灯芯", "Sumbu Lentera Pertama")),
    ];

    /// <summary>
    /// Artifact IDs are coin numbers moved down by 130: coin 135 belongs to artifact 5. The coin
    /// has to lie above 130, because Tables.Add takes an ID of 0 for a missing one and hands out
    /// its own.
    /// </summary>
    public static int Id(Coin copies) => (int)copies - 130;

    public static void Write(Tables tables)
    {
        // Highest level and selling price differ by kind. The level also sets DOWN_PROB, 0.8 / 100
        // = 0.008 here and 0.8 / 50 = 0.016 for the advanced ones. At the top, the lantern gives
        // 100 × 0.03 = 3 and the wick 50 × 0.05 = 2.5.
        Write(tables, normal, ArtifactKind.Normal, Coin.Artifact_Base_1, 100, 1);
        Write(tables, advanced, ArtifactKind.Advanced, Coin.Artifact_High_1, 50, 5);
        Pool(tables, GT_SpawnTabType.Artifact_Normal, normal.Length, Coin.Artifact_Base_1, kind => normal[kind].Class);
        // The odds go by artifact, not by class as a whole. A Legend, an Ancient and a Mystic one
        // weigh 4 : 2 : 1, and with three, two and one of them, a given Legend has 4 parts in 17
        // and the Mystic 1.
        Pool(tables, GT_SpawnTabType.Artifact_Advanced, advanced.Length, Coin.Artifact_High_1, kind => advanced[kind].Class);
        Draws.Explain(tables, Summons.Group(GT_SpawnTabType.Artifact_Advanced, 1), "text_key_help_summon_artifact_high");
        // With one class for all, the weights are equal and each of the six has the same chance.
        // The probability rows then say Legend even for Ancient and Mystic artifacts, whose own
        // rows keep their true class.
        Pool(tables, GT_SpawnTabType.Artifact_Exchange, advanced.Length, Coin.Artifact_High_1, _ => Class.Legend);
    }

    static void Write(Tables tables, (string Picture, Stat Stat, double Value, Class Class, Text Name)[] artifacts, ArtifactKind kind, Coin firstCopies, int highest, int price)
    {
        for (var i = 0; i < artifacts.Length; i++)
        {
            var (picture, stat, value, rank, name) = artifacts[i];
            var copies = firstCopies + i;
            var key = tables.Texts.Add(TextSheet.Item, "text_key_name_" + picture, name);
            // The cost type is the artifact's own coin, so only its own copies raise it.
            tables.Add(new ArtifactRow
            {
                ID = Id(copies), ARTIFACT_TYPE = kind, CLASS = rank, CLASS_NAME_TEXT_KEY = Classes.Name(tables, rank), TYPE = stat, NAME_KEY = key, SPRITE_KEY = picture,
                // Everybody starts at level 0, which gives nothing yet.
                STAT_VALUE = 0, STAT_GROW_VALUE = value, COST_TYPE = copies, MAX_LEVEL = highest, DOWN_PROB = 0.8 / highest, SELL_CURRENCY = Coin.ArtifactPiece, SELL_PRICE = price,
            });
            // The copies share name and picture with the artifact, and the coin number is the
            // row's ID.
            tables.Add(new CurrencyRow { ID = (int)copies, NAME_TEXT_ID = key, DESC_TEXT_ID = "0", SOURCE_TEXT_ID = "text_key_source_artifact", ICON_SPRITE = picture });
        }
    }

    /// <summary>Each class is half as likely as the one below it.</summary>
    static void Pool(Tables tables, GT_SpawnTabType tab, int count, Coin firstCopies, Func<int, Class> rank)
    {
        // The target is computed just as in Write, so each outcome points to an artifact row that
        // exists.
        var outcomes = Enumerable.Range(0, count)
            .Select(kind => (Math.Pow(0.5, (int)rank(kind)), new ProbabilityRow { TARGET_TYPE = Prize.Artifact, TARGET_TYPE_OR_ID = Id(firstCopies + kind), CLASS = rank(kind), COUNT = 1 }));
        Draws.Write(tables, Summons.Group(tab, 1), [.. outcomes]);
    }
}
