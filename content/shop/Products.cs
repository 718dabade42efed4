/*
 * Fills the shops and works out how a gift is shown there. Write runs five local functions, one
 * per group of shelves; they end in Sell, for goods paid with a currency of the game, or in Cash,
 * for goods paid with money, and both add one ProductRow with its reward. The public helpers
 * derive names, descriptions, pictures and the required level from a gift, and Festival builds its
 * exchange with them as well. Currencies, costumes and pets need their rows and texts in the
 * tables beforehand. WriteTemplates comes after all products have been added.
 */
namespace Lanternfall.Content;

/// <summary>The shops' shelves. Prices in cash are won, the store shows them in the player's money.</summary>
static class Products
{
    /// <summary>
    /// The product's number on the Limit shelf, not its full ID, which Id(Product.Limit, RemoveAds)
    /// gives.
    /// </summary>
    public const int RemoveAds = 3;

    /// <summary>
    /// Sets 1000 numbers apart for each type, so a number has to stay below 1000: a type with the
    /// value 7 and number 12 would give 7012.
    /// </summary>
    public static int Id(Product type, int number) => (int)type * 1000 + number;

    public static void Write(Tables tables)
    {
        Rubies();
        Everyday();
        Mileage();
        Packages();
        Offers();

        void Rubies()
        {
            (int Price, int Rubies)[] pouches = [(1200, 300), (5900, 1600), (11_900, 3500), (33_000, 11_000), (59_000, 21_000), (119_000, 45_000)];
            // A bigger pouch gives more for the money: 300 rubies for 1200 won are 0.25 per won,
            // 45,000 for 119,000 about 0.38.
            for (var i = 0; i < pouches.Length; i++)
            {
                var gift = Gift.Of(Coin.Ruby, pouches[i].Rubies);
                Cash(Product.Ruby, i + 1, pouches[i].Price, $"ruby_{i + 1}", TextOf(gift).Each(name => $"{name} x {gift.Count:n0}"), GT_ProductLimitType.None, 0, 0, gift);
            }
        }

        void Everyday()
        {
            (Gift Gift, int Rubies, int Limit)[] wares =
            [
                (Gift.Of(Coin.Kit_Potential, 100), 500, 5), (Gift.Of(Coin.Circuit_Enchant, 100), 500, 5), (Gift.Of(Coin.Circuit_Ability, 100), 500, 5),
                (Gift.Of(Coin.Circuit_OverLevel, 100), 600, 3), (Gift.Of(Coin.Feather, 100), 400, 5), (Gift.Of(Coin.Kit_Extra, 100), 400, 5),
            ];
            for (var i = 0; i < wares.Length; i++)
                Sell(Product.Normal, i + 1, Coin.Ruby, wares[i].Rubies, GT_ProductLimitType.Daily, wares[i].Limit, wares[i].Gift);
            // Each costs one Advertisement and can be had twice a day. The numbers start at 1
            // again without a clash with Product.Normal, because the type is part of the ID.
            Gift[] forAds =
            [
                Gift.Of(Coin.Ruby, 100), Gift.Of(Coin.Ticket_Arsenal, 1), Gift.Of(Coin.Ticket_Sages, 1), Gift.Of(Coin.Ticket_FallenAngel, 1),
                Gift.Of(Coin.Ticket_Destiny, 1), Gift.Of(Coin.Ticket_TreasureHouse, 1), Gift.Of(Coin.Ticket_HallOfTrial, 1),
            ];
            for (var i = 0; i < forAds.Length; i++)
                Sell(Product.AD, i + 1, Coin.Advertisement, 1, GT_ProductLimitType.Daily, 2, forAds[i]);
        }

        void Mileage()
        {
            (Gift Gift, int Price, int Limit)[] wares =
            [
                (Gift.Of(Item.Costume, Costumes.Id("hero_pirate")), 300, 1), (Gift.Of(Item.Costume, Costumes.Id("hero_forest")), 300, 1),
                (Gift.Of(Item.Costume, Costumes.Id("hero_wizard")), 800, 1), (Gift.Of(Item.Costume, Costumes.Id("hero_sun")), 1500, 1), (Gift.Of(Item.Costume, Costumes.Id("fox_night")), 3000, 1),
                (Gift.Of(Coin.Ruby, 1000), 50, 10), (Gift.Of(Coin.Circuit_OverLevel, 200), 50, 5), (Gift.Of(Coin.Talent, 200), 80, 5),
            ];
            // What has a limit of 1 is sold once per account, the rest by the month. As cash
            // products carry a hundredth of their price as mileage, 300 mileage stand for 30,000
            // won.
            for (var i = 0; i < wares.Length; i++)
                Sell(Product.Mileage, i + 1, Coin.Mileage, wares[i].Price, wares[i].Limit == 1 ? GT_ProductLimitType.Account : GT_ProductLimitType.Monthly, wares[i].Limit, wares[i].Gift);
        }

        void Packages()
        {
            // Cash describes a product by its first gift. The assignment behind the call replaces
            // that key on the returned row, so the bundle gets a description of its own.
            Cash(Product.Limit, 1, 5900, "package_lamplighter", new("등불지기 꾸러미", "Lamplighter's Bundle", "灯守セット", "點燈人禮包", "点灯人礼包", "Paket Penyala Lentera"),
                GT_ProductLimitType.Account, 1, 1, Gift.Of(Coin.Ruby, 5000), Gift.Of(Coin.Circuit_Equipment, 10_000), Gift.Of(Coin.Aether, 100_000)).DESC_KEY = "text_key_desc_package_lamplighter";
            Cash(Product.Limit, 2, 19_900, "package_forge", new("대장장이 꾸러미", "Smith's Bundle", "鍛冶屋セット", "打鐵舖禮包", "铁匠铺礼包", "Paket Pandai Besi"),
                GT_ProductLimitType.Account, 1, 2, Gift.Of(Coin.Ruby, 15_000), Gift.Of(Coin.Circuit_OverLevel, 1000), Gift.Of(Coin.Kit_Potential, 500)).DESC_KEY = "text_key_desc_package_forge";
            // The rubies have to stay in front: the first gift decides the description and the
            // level, and one of type RemoveAD would fall through to the case for pets.
            Cash(Product.Limit, RemoveAds, 14_900, "package_no_ads", new("광고 없는 밤", "Night without Ads", "広告のない夜", "沒有廣告的夜晚", "没有广告的夜晚", "Malam Tanpa Iklan"),
                GT_ProductLimitType.Account, 1, 3, Gift.Of(Coin.Ruby, 1000), new Gift(GT_RewardType.RemoveAD, Item.None, 1, 1)).DESC_KEY = "text_key_desc_package_no_ads";
            Text daily = new("오늘의 간식", "Today's Snack", "今日のおやつ", "今天的點心", "今天的点心", "Camilan Hari Ini");
            Text weekly = new("이번 주 도시락", "This Week's Lunch Box", "今週のお弁当", "這週的便當", "本周的盒饭", "Bekal Minggu Ini");
            Text monthly = new("이달의 곳간", "This Month's Larder", "今月の米びつ", "這個月的米缸", "本月的米缸", "Lumbung Bulan Ini");
            // Each shelf gets three packages with scaled contents: the week's cost about 4.9 times
            // the daily price for 6 times the contents, the month's about 16.6 times for 24 times.
            // The last value is the RECOMMEND_ORDER of the first package; the other two pass 0.
            foreach (var (type, limit, firstNumber, name, price, scale, pick) in new[]
            {
                (Product.Daily, GT_ProductLimitType.Daily, 1, daily, 1200, 1, 4), (Product.Weekly, GT_ProductLimitType.Weekly, 1, weekly, 5900, 6, 0),
                // The first eight numbers of the monthly shelf are never shown.
                (Product.Monthly, GT_ProductLimitType.Monthly, 9, monthly, 19_900, 24, 6),
            })
            {
                Cash(type, firstNumber, price, "package_summon", Filled(name, Coin.Ruby), limit, 1, pick, Gift.Of(Coin.Ruby, 600 * scale), Gift.Of(Coin.Circuit_SupportUnit, 500 * scale));
                Cash(type, firstNumber + 1, price, "package_growth", Filled(name, Coin.Feather), limit, 1, 0, Gift.Of(Coin.Feather, 150 * scale), Gift.Of(Coin.Circuit_OverLevel, 50 * scale));
                Cash(type, firstNumber + 2, price, "package_fate", Filled(name, Coin.Circuit_Ability), limit, 1, 0, Gift.Of(Coin.Circuit_Ability, 100 * scale), Gift.Of(Coin.Circuit_Enchant, 100 * scale));
            }
            // Price and rubies grow with the number: the third costs 29,700 won and adds 6000
            // rubies. The costume stands first so that the description is its own.
            foreach (var (number, costume) in new[] { (1, "hero_knight"), (2, "hero_frost"), (3, "hero_king") })
            {
                var gift = Gift.Of(Item.Costume, Costumes.Id(costume));
                Cash(Product.Costume, number, 9900 * number, PictureOf(tables, gift), TextOf(gift), GT_ProductLimitType.Account, 1, number == 1 ? 5 : 0, gift, Gift.Of(Coin.Ruby, 2000 * number));
            }
        }

        void Offers()
        {
            // With a price of 0, Cash leaves PURCHASE_ID empty and MILEAGE_COUNT at 0.
            Cash(Product.First_Purchase, 1, 0, "first_purchase", new("첫 손님 선물", "First Customer's Gift", "はじめてのお客さまへ", "第一位客人的禮物", "第一位客人的礼物", "Hadiah Pelanggan Pertama"),
                GT_ProductLimitType.Account, 1, 0, Gift.Of(Item.SupportUnit, Pets.Id("lion_rose")), Gift.Of(Coin.Ruby, 1000));
            // Listed runs before Cash, as its argument, and adds the texts of the gifts on the
            // way. The assignment at the end replaces the PURCHASE_ID that Cash built from type
            // and number.
            Cash(Product.Chance, 1, 3900, "icon_first_chance", new("툭툭 털고 일어나기", "Back on Your Feet", "もう一度立つ", "拍拍灰塵站起來", "拍拍灰尘站起来", "Bangkit Lagi"),
                GT_ProductLimitType.Account, 1, 0, Listed("first", Gift.Of(Coin.Ruby, 2000), Gift.Of(Coin.Gold, 1_000_000), Gift.Of(Coin.Circuit_OverLevel, 100))).PURCHASE_ID = "lanternfall.chance.1st";
            Cash(Product.Chance, 2, 9900, "icon_second_chance", new("딱 한 번만 더", "One More Time", "あと一回", "就再一次", "就再一次", "Sekali Lagi"),
                GT_ProductLimitType.Account, 1, 0, Listed("second", Gift.Of(Coin.Ruby, 5000), Gift.Of(Coin.Aether, 1_000_000), Gift.Of(Coin.Kit_Potential, 300))).PURCHASE_ID = "lanternfall.chance.2nd";
        }

        // The offer's window names each gift on a line of its own.
        Gift[] Listed(string offer, params Gift[] gifts)
        {
            // Keys count from 1: the second gift of the offer "first" gets
            // text_key_first_chance_item_2.
            for (var i = 0; i < gifts.Length; i++)
                tables.Texts.Add(TextSheet.Shop, $"text_key_{offer}_chance_item_{i + 1}", TextOf(gifts[i]).Each(name => $"{name} x {gifts[i].Count:n0}"));
            return gifts;
        }

        // Meant for currencies, costumes and pets, the kinds that NameOf can look up.
        Text TextOf(Gift gift) => tables.Texts[NameOf(tables, gift)];

        // The separator has one form per language, in the same order as the other texts, because
        // some use the wide colon.
        Text Filled(Text name, Coin coin) => name + new Text(": ", ": ", "：", "：", "：", ": ") + TextOf(Gift.Of(coin, 1));

        // Name, description, picture and level all follow from the gift, so a caller adds only the
        // place on the shelf, the price and the limit.
        ProductRow Sell(Product type, int number, Coin price, int amount, GT_ProductLimitType limit, int count, Gift gift) => tables.Add(new ProductRow
        {
            ID = Id(type, number), TYPE = type, COST_CURRENCY_TYPE = price, COST_AMOUNT = amount, LIMIT_TYPE = limit, LIMIT_COUNT = count, BUY_CONDITION_ACCOUNT_LEVEL = UsefulFrom(gift),
            REWARD_ID = Rewards.Add(tables, gift), NAME_KEY = CountedNameOf(tables, type, number, gift), DESC_KEY = DescriptionOf(tables, gift), SPRITE_KEY = PictureOf(tables, gift),
        });

        // Needs at least one gift: gifts[0] gives the description and the required level, while
        // the reward holds them all. Name and picture come from the caller, because a package is
        // more than its first gift. The division price / 100 drops any remainder; 5900 gives 59.
        ProductRow Cash(Product type, int number, int price, string picture, Text name, GT_ProductLimitType limit, int count, int recommended, params Gift[] gifts)
        {
            // CountedNameOf builds its keys by the same pattern, so a type and number may occur
            // only once across Sell, Cash and the festival's exchange.
            var key = tables.Texts.Add(TextSheet.Shop, $"text_key_name_product_{(int)type}_{number}", name);
            return tables.Add(new ProductRow
            {
                ID = Id(type, number), TYPE = type, COST_CURRENCY_TYPE = Coin.Cash, COST_AMOUNT = price, MILEAGE_COUNT = price / 100, LIMIT_TYPE = limit, LIMIT_COUNT = count,
                BUY_CONDITION_ACCOUNT_LEVEL = UsefulFrom(gifts[0]),
                REWARD_ID = Rewards.Add(tables, gifts), NAME_KEY = key, DESC_KEY = DescriptionOf(tables, gifts[0]), SPRITE_KEY = picture, RECOMMEND_ORDER = recommended,
                PURCHASE_ID = price > 0 ? $"lanternfall.{(int)type}.{number}" : "",
            });
        }
    }

    /// <summary>On the shelf each product is a picture of the name that its row gives.</summary>
    public static void WriteTemplates(Tables tables, TemplateFiles files)
    {
        // Takes every product in the tables, also those of Passes and Festival if they have been
        // written by then. Rows that share a picture, like the five passes, write the same path
        // with the same content.
        foreach (var product in tables.All<ProductRow>())
            files.Write($"Prefebs/UI/Product/{product.SPRITE_KEY}", $"""<Sprite picture="{product.SPRITE_KEY}" size="180 180"/>""");
    }

    /// <summary>A thing on sale is called after what is in it.</summary>
    public static string NameOf(Tables tables, Gift gift) => gift switch
    {
        { Type: GT_RewardType.Currency } => tables.Get<CurrencyRow>(gift.Id).NAME_TEXT_ID!,
        { Kind: Item.Costume } => tables.Get<CostumeRow>(gift.Id).NAME_TEXT_KEY!,
        _ => tables.Get<PetRow>(gift.Id).NAME_TEXT_KEY!,
    };

    /// <summary>The same with how many of it one gets.</summary>
    public static string CountedNameOf(Tables tables, Product type, int number, Gift gift) => gift.Count == 1 ? NameOf(tables, gift)
        : tables.Texts.Add(TextSheet.Shop, $"text_key_name_product_{(int)type}_{number}", tables.Texts[NameOf(tables, gift)].Each(name => $"{name} x {gift.Count:n0}"));

    /// <summary>What it is good for.</summary>
    public static string DescriptionOf(Tables tables, Gift gift) => gift switch
    {
        // Where else it comes from is of no interest in a shop.
        { Type: GT_RewardType.Currency } => tables.Texts.Add(TextSheet.Shop, $"text_key_product_currency_{gift.Id}",
            tables.Texts[tables.Get<CurrencyRow>(gift.Id).DESC_TEXT_ID!].Each(text => text.Split('\n')[0])),
        { Kind: Item.Costume } => tables.Get<CostumeRow>(gift.Id).DESC_TEXT_ID!,
        _ => tables.Get<PetRow>(gift.Id).DESC_TEXT_ID!,
    };

    /// <summary>The account level that opens the screen where it is used. What a stage opens is there within minutes.</summary>
    public static int UsefulFrom(Gift gift) => Openings.Of(gift.Kind switch
    {
        Item.Costume => Contents.Growth_Costume,
        Item.SupportUnit => Contents.SupportUnit,
        _ => (Coin)gift.Id switch
        {
            Coin.Circuit_Ability => Contents.Growth_Ability,
            Coin.Feather or Coin.Circuit_Enchant => Contents.Wing,
            Coin.Kit_Extra => Contents.Growth_Rune,
            Coin.Talent => Contents.Artifact,
            Coin.Ticket_Arsenal => Contents.Base_Dungeon_1,
            Coin.Ticket_Sages => Contents.Base_Dungeon_2,
            Coin.Ticket_FallenAngel => Contents.Base_Dungeon_3,
            Coin.Ticket_TreasureHouse => Contents.Special_Dungeon_1,
            Coin.Ticket_Destiny => Contents.Special_Dungeon_2,
            Coin.Ticket_HallOfTrial => Contents.Special_Dungeon_3,
            _ => Contents.Summons,
        },
    }).Level;

    /// <summary>
    /// Chooses as NameOf does: a currency by its type, a costume by its kind, and whatever is left
    /// is looked up as a pet. The ! only quiets the compiler, so a row without a picture passes
    /// null on.
    /// </summary>
    public static string PictureOf(Tables tables, Gift gift) => gift switch
    {
        { Type: GT_RewardType.Currency } => tables.Get<CurrencyRow>(gift.Id).ICON_SPRITE!,
        { Kind: Item.Costume } => tables.Get<CostumeRow>(gift.Id).SPRITE_KEY!,
        _ => tables.Get<PetRow>(gift.Id).SPRITE_KEY!,
    };
}
