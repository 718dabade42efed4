/*
 * Writes the event into the tables: the product row of its currency, the goods exchanged for it,
 * banners (two of them for the ordinary shop) and one mission per world. Write has to find
 * currencies, costumes and pets with their texts in the tables already, since names, descriptions
 * and pictures are looked up there. Period is shared with Passes, so the event pass starts and
 * ends with the exchange. The missions reuse the title's text key, which the first product row
 * registers.
 */
namespace Lanternfall.Content;

/// <summary>
/// The festival of fallen lanterns. It has been going on ever since; nobody can find the switch. Every month's first build
/// adds some weeks.
/// </summary>
static class Festival
{
    /// <summary>
    /// Worked out once, when the class is initialized, so all rows of one run get the same end.
    /// </summary>
    public static readonly (DateTime Start, DateTime End) Period = (new(2025, 1, 1), MondayIn(weeks: 6));

    /// <summary>
    /// Goes back to this week's Monday, then forward by whole weeks. DayOfWeek counts Sunday as 0,
    /// so adding 6 modulo 7 gives the days since Monday: 2 for Wednesday, 6 for Sunday. Six weeks
    /// from a Wednesday are 42 - 2 = 40 days, from a Sunday 36.
    /// </summary>
    static DateTime MondayIn(int weeks) => DateTime.UtcNow.Date.AddDays(7 * weeks - ((int)DateTime.UtcNow.DayOfWeek + 6) % 7);

    const Coin Lamp = Coin.EventShopTicket1;

    static readonly Text title = new("떨어진 등불 축제", "Festival of Fallen Lanterns", "落灯祭", "落燈節", "落灯节", "Festival Lentera Jatuh");

    public static void Write(Tables tables)
    {
        var (start, end) = Period;
        tables.Add(new ProductRow
        {
            ID = Products.Id(Product.Exchange_Currency, 1), TYPE = Product.Exchange_Currency, COST_CURRENCY_TYPE = Lamp, COUNT = 1, START_TIME = start, END_TIME = end,
            NAME_KEY = tables.Texts.Add(TextSheet.Shop, "text_key_name_festival", title), DESC_KEY = "text_key_name_festival", SPRITE_KEY = "festival",
        });
        (Gift Gift, int Price, int Limit)[] wares =
        [
            (Gift.Of(Item.Costume, Costumes.Id("fox_ember")), 2000, 1), (Gift.Of(Item.SupportUnit, Pets.Id("unicorn_ember")), 1000, 3), (Gift.Of(Coin.Ruby, 500), 100, 20),
            (Gift.Of(Coin.Circuit_OverLevel, 100), 80, 20), (Gift.Of(Coin.Kit_Potential, 100), 80, 20), (Gift.Of(Coin.Talent, 50), 100, 10), (Gift.Of(Coin.Kit_Extra, 100), 60, 20),
        ];
        // The place in the list becomes the product number, and with it the ID and the text key,
        // so new goods belong at the end; in the middle they would shift the IDs behind them.
        for (var i = 0; i < wares.Length; i++)
        {
            var (gift, price, limit) = wares[i];
            // A limit of 1 holds for the account and a larger one for the month: the costume can
            // be bought once, the pet three times a month.
            tables.Add(new ProductRow
            {
                ID = Products.Id(Product.Exchange, i + 1), TYPE = Product.Exchange, REWARD_ID = Rewards.Add(tables, gift), COST_CURRENCY_TYPE = Lamp, COST_AMOUNT = price,
                LIMIT_TYPE = limit == 1 ? GT_ProductLimitType.Account : GT_ProductLimitType.Monthly, LIMIT_COUNT = limit, START_TIME = start, END_TIME = end,
                BUY_CONDITION_ACCOUNT_LEVEL = Products.UsefulFrom(gift),
                NAME_KEY = Products.CountedNameOf(tables, Product.Exchange, i + 1, gift), DESC_KEY = Products.DescriptionOf(tables, gift), SPRITE_KEY = Products.PictureOf(tables, gift),
            });
        }

        Banner(301, GT_BannerType.Event, "exchange", Shortcut.Event_Exchange_Shop, title,
            new("꽃등을 모아 선물과 바꿔요.", "Trade flower lanterns for presents.", "花灯りを集めて贈り物と交換しよう。", "收集花燈換禮物。", "收集花灯换礼物。", "Tukar lentera bunga dengan hadiah."));
        Banner(302, GT_BannerType.Event, "pass", Shortcut.Pass, new("축제 패스", "Festival Pass", "祭りパス", "慶典通行證", "庆典通行证", "Pass Festival"),
            new("몬스터 한 마리, 보상 한 걸음.", "Every monster brings a reward closer.", "モンスター一体ごとに、報酬が近づく。", "每打倒一隻怪物，獎勵就近一步。", "每打倒一只怪物，奖励就近一步。", "Tiap monster mendekatkan hadiah."));
        Banner(303, GT_BannerType.Event, "road", Shortcut.Event_Stage_Clear, new("길 끝 잔치", "Party on the Road", "道の果ての宴", "路的盡頭有宴會", "路的尽头有宴会", "Pesta di Ujung Jalan"),
            new("월드를 하나 끝낼 때마다 잔치가 열려요.", "There's one at the end of every world.", "ワールドの果てに着くたび、宴がある。", "每走完一個世界，就辦一場。", "每走完一个世界，就办一场。", "Tiap dunia selesai, ada pesta."));
        Banner(101, GT_BannerType.Shop_Recommend_Product, "shop", Shortcut.Package_Shop_Limit, new("평생 한 번 꾸러미", "Once in a Lifetime", "一生に一度のセット", "一生一次的禮包", "一生一次的礼包", "Sekali Seumur Hidup"),
            new("정말 딱 한 번이에요.", "Once, to be exact.", "本当に一度だけです。", "真的就一次。", "真的就一次。", "Benar-benar cuma sekali."));
        Banner(102, GT_BannerType.Shop_Recommend_Product, "first_purchase", Shortcut.Shop, new("첫 손님 선물", "First Customer's Gift", "はじめてのお客さまへ", "第一位客人的禮物", "第一位客人的礼物", "Hadiah Pelanggan Pertama"),
            new("현금으로 처음 사면 드려요.", "For your first purchase with real money.", "はじめての課金で、もれなく。", "第一次付費購買就送。", "第一次付费购买就送。", "Untuk belanja pertama dengan uang asli."));

        // CONDITION_VALUE is made from the last stage of the world, and TARGET_VALUE stays at 1,
        // so a single clear is enough. World 3 gets ID 31,100,300 and 1500 rubies.
        for (var world = 1; world <= Worlds.Count; world++)
            tables.Add(new MissionRow
            {
                ID = 31_100_000 + 100 * world, ORDER = world, CATEGORY = GT_MissionCategory.EventMission, SUB_CATEGORY = GT_MissionSubCategory.Sub_Event_StageClear,
                TYPE = Mission.Clear_FieldStage_First, SHORTCUT_UI_TYPE = Shortcut.Growth_Status, NAME_KEY = "text_key_name_festival",
                DESC = MissionTexts.Add(tables, Mission.Clear_FieldStage_First), CONDITION_VALUE = Stages.Road(world * Curve.StagesPerWorld),
                NORMAL_REWARD_ID = Rewards.Add(tables, Gift.Of(Coin.Ruby, 500 * world)),
            });

        // Event banners take the dates of the period; those of the shop keep default ones. The key
        // goes into the object name and both text keys, so each banner needs its own.
        void Banner(int id, GT_BannerType type, string key, Shortcut shortcut, Text name, Text description) => tables.Add(new BannerRow
        {
            ID = id, TYPE = type, ENGINE_OBJECT_NAME = "banner_" + key, SHORTCUT_UI_TYPE = shortcut,
            START_TIME = type == GT_BannerType.Event ? Period.Start : default, END_TIME = type == GT_BannerType.Event ? Period.End : default,
            NAME_KEY = tables.Texts.Add(TextSheet.Shop, "text_key_name_banner_" + key, name), DESC_KEY = tables.Texts.Add(TextSheet.Shop, "text_key_desc_banner_" + key, description),
        });
    }
}
