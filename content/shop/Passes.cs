/*
 * Builds five passes and turns each into rows that refer to each other: a product to buy, the pass
 * itself, a mission that counts progress, and a free and a paid reward for each step. The public
 * Write lists the passes and hands them one by one to the private Write, with the place in the
 * list as the ID. From that ID come the numbers of product and mission and the group of the steps.
 * The event pass takes its dates from Festival.Period.
 */
namespace Lanternfall.Content;

/// <summary>
/// Ladders with a free and a paid side. Without the attendance pass the daily check-in is refused, so it is more than
/// decoration.
/// </summary>
static class Passes
{
    /// <summary>
    /// Targets holds one rising total per step, and its length is the number of steps. Kills(30,
    /// 1000) gives 1000, 3000, 6000 and at last 1000 x 30 x 31 / 2 = 465,000. Free and Paid are the
    /// gifts of an ordinary step.
    /// </summary>
    sealed record Pass(string Key, GT_PassType Type, GT_PassCategory Category, int Price, Text Name, Text Description, Text Progress, int[] Targets, Gift Free, Gift Paid);

    public static void Write(Tables tables)
    {
        // A new pass goes to the end: further up it would change the pass, product and mission
        // numbers of those behind it.
        Pass[] passes =
        [
            new("season", GT_PassType.Kill_Monster, GT_PassCategory.Season, 9900,
                new("밤 순찰 패스", "Night Patrol Pass", "夜回りパス", "夜巡通行證", "夜巡通行证", "Pass Ronda Malam"),
                new("몬스터를 물리칠수록 올라간다.", "Climbs with every monster.", "モンスターを倒すほど進む。", "打倒怪物就會前進。", "打倒怪物就会前进。", "Naik tiap kali monster tumbang."),
                new("물리친 몬스터: {0}", "Monsters defeated: {0}", "倒したモンスター：{0}", "已擊敗怪物：{0}", "已击败怪物：{0}", "Monster tumbang: {0}"),
                Kills(levels: 30, first: 1000), Gift.Of(Coin.Ruby, 100), Gift.Of(Coin.Ruby, 500)),
            new("growth", GT_PassType.Growth, GT_PassCategory.Normal, 14_900,
                new("쑥쑥 성장 패스", "Growing-Up Pass", "すくすく成長パス", "快快長大通行證", "快快长大通行证", "Pass Cepat Besar"),
                new("계정 레벨이 오르면 열린다.", "Opens with your account level.", "アカウントレベルが上がると開く。", "帳號升級就會前進。", "账号升级就会前进。", "Terbuka seiring level akun."),
                new("계정 레벨: {0}", "Account level: {0}", "アカウントレベル：{0}", "帳號等級：{0}", "账号等级：{0}", "Level akun: {0}"),
                [.. Enumerable.Range(1, 30).Select(level => 5 * level)], Gift.Of(Coin.Ruby, 200), Gift.Of(Coin.Feather, 200)),
            new("stage", GT_PassType.Stage, GT_PassCategory.Normal, 14_900,
                new("등불길 패스", "Lantern Road Pass", "灯り街道パス", "燈籠之路通行證", "灯笼之路通行证", "Pass Jalan Lentera"),
                new("앞으로 걸어가면 열린다.", "Opens as you walk the road.", "道を進むと開く。", "一路往前走就會前進。", "一路往前走就会前进。", "Terbuka sepanjang perjalanan."),
                new("현재 스테이지: {0}", "Current stage: {0}", "現在のステージ：{0}", "目前關卡：{0}", "当前关卡：{0}", "Stage saat ini: {0}"),
                [.. Enumerable.Range(1, 35).Select(level => Stages.Road(10 * level))], Gift.Of(Coin.Ruby, 300), Gift.Of(Coin.Kit_Potential, 200)),
            new("attendance", GT_PassType.Attendence, GT_PassCategory.Normal, 4900,
                new("출석 패스", "Check-in Pass", "出席パス", "簽到通行證", "签到通行证", "Pass Absen"),
                new("도장 하나에 한 칸.", "One stamp, one step.", "スタンプひとつで一歩。", "蓋一個章，走一步。", "盖一个章，走一步。", "Satu stempel, satu langkah."),
                new("출석: {0}일", "Stamps: {0}", "出席：{0}日", "簽到：{0}天", "签到：{0}天", "Stempel: {0}"),
                [.. Enumerable.Range(1, Attendance.Days)], Gift.Of(Coin.Ruby, 50), Gift.Of(Coin.Ruby, 300)),
            new("event", GT_PassType.Kill_Monster, GT_PassCategory.Event, 9900,
                new("떨어진 등불 축제 패스", "Fallen Lanterns Pass", "落灯祭パス", "落燈節通行證", "落灯节通行证", "Pass Lentera Jatuh"),
                new("축제 동안 물리친 몬스터를 센다.", "Counts every monster beaten during the festival.", "祭りのあいだに倒したモンスターを数える。", "只算慶典期間打倒的怪物。", "只算庆典期间打倒的怪物。", "Menghitung monster yang tumbang selama festival."),
                new("물리친 몬스터: {0}", "Monsters defeated: {0}", "倒したモンスター：{0}", "已擊敗怪物：{0}", "已击败怪物：{0}", "Monster tumbang: {0}"),
                // Four or five weeks of three hours a day: whoever buys it sees the whole sum that it brings.
                Kills(levels: 20, first: 1200), Gift.Of(Coin.Kit_Extra, 30), Gift.Of(Coin.Talent, 100)),
        ];
        for (var i = 0; i < passes.Length; i++)
            Write(tables, i + 1, passes[i]);
    }

    /// <summary>
    /// Each step is longer than the last by the first one: a new player lights a lantern within his first hour, and the
    /// whole ladder takes weeks.
    /// </summary>
    static int[] Kills(int levels, int first) => [.. Enumerable.Range(1, levels).Select(level => first * level * (level + 1) / 2)];

    static void Write(Tables tables, int id, Pass pass)
    {
        // Passes outside the festival get the default DateTime twice, and it goes into both the
        // product and the pass row.
        var (start, end) = pass.Category == GT_PassCategory.Event ? Festival.Period : default;
        var mission = 50_000_000 + 100 * id;
        // Comes first because the pass row needs its ID and the mission its name key. It sets no
        // REWARD_ID: the paid gifts hang on the steps below.
        var product = tables.Add(new ProductRow
        {
            ID = Products.Id(Product.Pass, id), TYPE = Product.Pass, COST_CURRENCY_TYPE = Coin.Cash, COST_AMOUNT = pass.Price, LIMIT_TYPE = GT_ProductLimitType.Account, LIMIT_COUNT = 1,
            MILEAGE_COUNT = pass.Price / 100, NAME_KEY = tables.Texts.Add(TextSheet.Shop, $"text_key_name_pass_{pass.Key}", pass.Name),
            DESC_KEY = tables.Texts.Add(TextSheet.Shop, $"text_key_desc_pass_{pass.Key}", pass.Description), SPRITE_KEY = "pass", PURCHASE_ID = $"lanternfall.pass.{pass.Key}",
            START_TIME = start, END_TIME = end,
        });
        // LEVEL_COUNT has to match the steps written below, so both come from Targets.
        // PRODUCT_GROUP_ID is the GROUP_ID of those steps.
        tables.Add(new PassRow
        {
            ID = id, TYPE = pass.Type, CATEGORY = pass.Category, PRODUCT_ID = product.ID, LEVEL_COUNT = pass.Targets.Length, PRODUCT_GROUP_ID = id, MISSION_ID = mission,
            START_TIME = start, END_TIME = end, PASS_CONDITION_KEY = tables.Texts.Add(TextSheet.Shop, $"text_key_progress_pass_{pass.Key}", pass.Progress),
        });
        // Picks what the mission counts. Both kill passes take the last case, and so would a new
        // pass type without a case of its own: it would count monsters, with no error to show for
        // it.
        var counted = pass.Type switch { GT_PassType.Growth => Mission.Complete_Level_Account, GT_PassType.Stage => Mission.Clear_FieldStage, GT_PassType.Attendence => Mission.Reward_Attend, _ => Mission.Kill_Monster };
        // 2,000,000,000 still fits an int, which ends at 2,147,483,647, and lies far above the
        // highest kill target of 465,000. LINK_PASS_ID and PassRow.MISSION_ID point at each other
        // and have to change together.
        tables.Add(new MissionRow
        {
            ID = mission, CATEGORY = GT_MissionCategory.PassMission, LINK_PASS_ID = id, ORDER = id, TYPE = counted, SHORTCUT_UI_TYPE = Shortcut.Pass,
            NAME_KEY = product.NAME_KEY, DESC = MissionTexts.Add(tables, counted),
            // Progress stops at the target, and the line under the pass with it. Only the attendance pass ends there and begins anew.
            TARGET_VALUE = pass.Type == GT_PassType.Attendence ? pass.Targets[^1] : 2_000_000_000, NORMAL_REWARD_ID = Rewards.Add(tables, pass.Free),
        });
        // Both sides get a row for every step with the same targets, so the season pass has 60.
        // The with expression copies the gift, so the fivefold count at steps 10, 20 and 30
        // doesn't carry over to the next. The free side of that pass gives 27 x 100 + 3 x 500 =
        // 4200 rubies.
        foreach (var (side, gift) in new[] { (GT_PassRewardType.Free, pass.Free), (GT_PassRewardType.Pay, pass.Paid) })
            for (var level = 1; level <= pass.Targets.Length; level++)
                tables.Add(new PassLevelRow
                {
                    GROUP_ID = id, LEVEL = level, TARGET_VALUE = pass.Targets[level - 1], TYPE = side,
                    // Every tenth step pays five times.
                    REWARD_ID = Rewards.Add(tables, gift with { Count = gift.Count * (level % 10 == 0 ? 5 : 1) }),
                });
    }
}
