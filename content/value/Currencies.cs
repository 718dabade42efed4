namespace Lanternfall.Content;

/// <summary>Everything that can be counted: what it is called, where it is good for, and on which screens its balance shows.</summary>
static class Currencies
{
    const GT_CurrencyWriteType Digits = GT_CurrencyWriteType.Normal, Letters = GT_CurrencyWriteType.Alphabet;

    /// <summary>Entries of each dungeon a day; what is left over at midnight is lost.</summary>
    const int DailyTickets = 3;

    public static void Write(Tables tables)
    {
        Add(Coin.Gold, "currency_gold", Letters, new("골드", "Gold", "ゴールド", "金幣", "金币", "Emas"),
            new("몬스터가 떨어뜨려요. 능력치를 올리는 데 써요.", "Monsters drop it. Raises your basic stats.", "モンスターが落とす。基本能力の強化に使う。", "怪物會掉落。用來提升基礎能力。", "怪物会掉落。用来提升基础能力。", "Dijatuhkan monster. Menaikkan kemampuan dasar."));
        Add(Coin.Ruby, "currency_ruby", Digits, new("루비", "Ruby", "ルビー", "紅寶石", "红宝石", "Rubi"),
            new("소환에 써요. 퀘스트와 출석으로 모여요.", "Pays for summons. Quests and attendance bring it in.", "召喚に使う。クエストと出席でもらえる。", "用於召喚。可從任務和簽到獲得。", "用于召唤。可从任务和签到获得。", "Untuk pemanggilan. Didapat dari misi dan presensi."));
        Add(Coin.Aether, "currency_aether", Letters, new("에테르", "Aether", "エーテル", "以太", "以太", "Eter"),
            new("떨어진 등불에서 새어 나온 빛. 특성을 올려요.", "Light that leaked from fallen lanterns. Raises your traits.", "落ちたランタンからこぼれた光。特性を強化する。", "從墜落燈籠中漏出的光。用來提升特性。", "从坠落灯笼中漏出的光。用来提升特性。", "Cahaya yang bocor dari lentera jatuh. Menaikkan sifat."));
        Add(Coin.Circuit_Equipment, "currency_circuit_equipment", Letters, new("강철 문양판", "Steel Sigil", "鋼の紋板", "鋼紋章板", "钢纹章板", "Lempeng Baja"),
            new("장비를 강화해요.", "Levels your equipment.", "装備を強化する。", "用來強化裝備。", "用来强化装备。", "Meningkatkan perlengkapan."));
        Add(Coin.Circuit_Skill, "currency_circuit_skill", Letters, new("별 문양판", "Star Sigil", "星の紋板", "星紋章板", "星纹章板", "Lempeng Bintang"),
            new("스킬을 강화해요.", "Levels your skills.", "スキルを強化する。", "用來強化技能。", "用来强化技能。", "Meningkatkan keterampilan."));
        Add(Coin.SkillPiece, "currency_skill_piece", Digits, new("스킬 조각", "Skill Shard", "スキルのかけら", "技能碎片", "技能碎片", "Pecahan Keterampilan"));
        Add(Coin.Circuit_SupportUnit, "currency_circuit_support", Letters, new("하트 문양판", "Heart Sigil", "ハートの紋板", "心紋章板", "心纹章板", "Lempeng Hati"),
            new("펫이 가장 좋아하는 간식이에요.", "Levels your pets. They think it is a biscuit.", "ペットを強化する。本人はおやつだと思っている。", "用來強化寵物。牠們以為是餅乾。", "用来强化宠物。它们以为是饼干。", "Meningkatkan peliharaan. Mereka kira ini biskuit."));
        Add(Coin.PetParts, "currency_pet_parts", Digits, new("펫 조각", "Pet Shard", "ペットのかけら", "寵物碎片", "宠物碎片", "Pecahan Peliharaan"));
        Add(Coin.Circuit_Ability, "currency_circuit_ability", Digits, new("운명 문양판", "Fate Sigil", "運命の紋板", "命運紋章板", "命运纹章板", "Lempeng Takdir"),
            new("재능을 다시 굴려요.", "Rolls your talents anew.", "才能を引き直す。", "用來重骰天賦。", "用来重骰天赋。", "Mengocok ulang bakat."));
        Add(Coin.Circuit_OverLevel, "currency_circuit_overlevel", Digits, new("호박 문양판", "Amber Sigil", "琥珀の紋板", "琥珀紋章板", "琥珀纹章板", "Lempeng Ambar"),
            new("최대 레벨을 뛰어넘게 해 줘요.", "Lifts a level cap.", "レベル上限を突破する。", "用來突破等級上限。", "用来突破等级上限。", "Menembus batas level."));
        Add(Coin.Feather, "currency_feather", Digits, new("깃털", "Feather", "羽根", "羽毛", "羽毛", "Bulu"),
            new("날개를 키워요. 무게는 거의 없어요.", "Grows your wings. Weighs next to nothing.", "翼を育てる。重さはほとんどない。", "用來培育翅膀。幾乎沒有重量。", "用来培育翅膀。几乎没有重量。", "Menumbuhkan sayap. Nyaris tak berbobot."));
        Add(Coin.Kit_Extra, "currency_kit_extra", Digits, new("룬 세공함", "Rune Case", "ルーン工具箱", "符文工具箱", "符文工具箱", "Kotak Rune"),
            new("룬을 강화해요.", "Levels your runes.", "ルーンを強化する。", "用來強化符文。", "用来强化符文。", "Meningkatkan rune."));
        Add(Coin.Kit_Potential, "currency_kit_potential", Digits, new("잠재력 세공함", "Tinker's Case", "潜在工具箱", "潛能工具箱", "潜能工具箱", "Kotak Potensi"),
            new("무기와 의상에 숨은 힘을 깨워요.", "Wakes what sleeps in weapons and costumes.", "武器と衣装に眠る力を起こす。", "喚醒武器與服裝中沉睡的力量。", "唤醒武器与服装中沉睡的力量。", "Membangunkan daya dalam senjata dan kostum."));
        Add(Coin.Cash, "currency_cash", Digits, new("현금", "Cash", "現金", "現金", "现金", "Uang Tunai"));
        Add(Coin.Mileage, "currency_mileage", Digits, new("마일리지", "Mileage", "マイレージ", "里程", "里程", "Poin"),
            new("상점에서 물건을 사면 쌓여요.", "Comes with purchases. Spend it in the shop.", "購入でたまる。ショップで使える。", "購物即可累積。可在商店使用。", "购物即可累积。可在商店使用。", "Didapat saat belanja. Pakai di toko."));
        Add(Coin.Advertisement, "hud_ad", Digits, new("광고", "Advertisement", "広告", "廣告", "广告", "Iklan"));
        foreach (var (coin, number) in new[] { (Coin.EventShopTicket1, 1), (Coin.EventShopTicket2, 2), (Coin.EventShopTicket3, 3) })
            Add(coin, "currency_event_" + number, Digits, new("축제 등불", "Festival Lamp", "祭りの灯", "慶典小燈", "庆典小灯", "Lampu Festival"),
                new("축제가 끝나면 꺼져요. 그 전에 교환하세요.", "Goes out when the festival ends. Trade it before.", "祭りが終わると消える。その前に交換しよう。", "慶典結束就會熄滅。請及早兌換。", "庆典结束就会熄灭。请尽早兑换。", "Padam saat festival usai. Tukarkan sebelum itu."));
        Add(Coin.Circuit_Enchant, "currency_circuit_enchant", Digits, new("잎새 문양판", "Leaf Sigil", "葉の紋板", "葉紋章板", "叶纹章板", "Lempeng Daun"),
            new("날개에 마법을 새겨요.", "Enchants your wings.", "翼に魔法を刻む。", "用來為翅膀附魔。", "用来为翅膀附魔。", "Memberi mantra pada sayap."));
        WriteCoupons();
        Add(Coin.Talent, "currency_talent", Digits, new("달란트", "Talent", "タラント", "塔蘭特", "塔兰特", "Talenta"),
            new("시련이 남긴 동전. 고급 유물을 소환해요.", "Coin of the trials. Summons advanced artifacts.", "試練の硬貨。上級遺物の召喚に使う。", "試煉留下的硬幣。用來召喚高級遺物。", "试炼留下的硬币。用来召唤高级遗物。", "Koin ujian. Memanggil artefak tinggi."));
        Add(Coin.ArtifactPiece, "currency_artifact_piece", Digits, new("유물 조각", "Artifact Shard", "遺物のかけら", "遺物碎片", "遗物碎片", "Pecahan Artefak"),
            new("모으면 고급 유물과 바꿀 수 있어요.", "Trade enough of them for an advanced artifact.", "集めると上級遺物と交換できる。", "集齊後可兌換高級遺物。", "集齐后可兑换高级遗物。", "Kumpulkan untuk ditukar artefak tinggi."));
        WriteTickets();
        WriteBars(tables);

        void WriteCoupons()
        {
            foreach (var (coin, grade) in new[] { (Coin.SummonCoupon_Skill_Grade_A, "A"), (Coin.SummonCoupon_Skill_Grade_S, "S"), (Coin.SummonCoupon_Skill_Grade_R, "R"), (Coin.SummonCoupon_Skill_Grade_HR, "HR") })
                Add(coin, "coupon_skill", Digits, new($"{grade}급 스킬 소환권", $"Skill Coupon {grade}", $"{grade}級スキル召喚券", $"{grade}級技能召喚券", $"{grade}级技能召唤券", $"Kupon Keterampilan {grade}"));
            foreach (var (coin, grade) in new[] { (Coin.SummonCoupon_Pet_Grade_C, "C"), (Coin.SummonCoupon_Pet_Grade_B, "B"), (Coin.SummonCoupon_Pet_Grade_A, "A"), (Coin.SummonCoupon_Pet_Grade_S, "S"), (Coin.SummonCoupon_Pet_Grade_R, "R") })
                Add(coin, "coupon_pet", Digits, new($"{grade}급 펫 소환권", $"Pet Coupon {grade}", $"{grade}級ペット召喚券", $"{grade}級寵物召喚券", $"{grade}级宠物召唤券", $"Kupon Peliharaan {grade}"));
        }

        void WriteTickets()
        {
            Text once = new("입장권. 매일 자정에 채워져요.", "Opens the door once. Refilled every midnight.", "入場券。毎日0時に補充される。", "入場券。每天午夜補滿。", "入场券。每天午夜补满。", "Tiket masuk. Diisi ulang tiap tengah malam.");
            Add(Coin.Ticket_Arena, "ticket_arena", Digits, new("결투장 입장권", "Arena Ticket", "闘技場チケット", "競技場門票", "竞技场门票", "Tiket Arena"), once);
            Add(Coin.Ticket_Arsenal, "ticket_arsenal", Digits, new("병기고 입장권", "Arsenal Ticket", "武器庫チケット", "武器庫門票", "武器库门票", "Tiket Gudang Senjata"), once);
            Add(Coin.Ticket_Sages, "ticket_sages", Digits, new("현자의 숲 입장권", "Sages' Ticket", "賢者の森チケット", "賢者之森門票", "贤者之森门票", "Tiket Hutan Bijak"), once);
            Add(Coin.Ticket_FallenAngel, "ticket_fallen_angel", Digits, new("천사 묘지 입장권", "Graveyard Ticket", "天使の墓地チケット", "天使墓園門票", "天使墓园门票", "Tiket Makam Malaikat"), once);
            Add(Coin.Ticket_TreasureHouse, "ticket_treasure", Digits, new("보물 창고 입장권", "Treasure Ticket", "宝物庫チケット", "寶庫門票", "宝库门票", "Tiket Rumah Harta"), once);
            Add(Coin.Ticket_Destiny, "ticket_destiny", Digits, new("운명의 신전 입장권", "Temple Ticket", "運命の神殿チケット", "命運神殿門票", "命运神殿门票", "Tiket Kuil Takdir"), once);
            Add(Coin.Ticket_HallOfTrial, "ticket_trial", Digits, new("시련의 전당 입장권", "Trial Ticket", "試練の間チケット", "試煉殿堂門票", "试炼殿堂门票", "Tiket Aula Ujian"), once);
        }

        void Add(Coin coin, string icon, GT_CurrencyWriteType writing, Text name, Text? use = null)
        {
            var key = coin.ToString().ToLowerInvariant();
            var refill = coin >= Coin.Ticket_Arena ? DailyTickets : 0;
            tables.Add(new CurrencyRow
            {
                ID = (int)coin, NAME_TEXT_ID = tables.Texts.Add(TextSheet.Item, "text_key_currency_" + key, name),
                // "0" keeps the tooltip away.
                DESC_TEXT_ID = use is { } text ? tables.Texts.Add(TextSheet.Item, "text_key_desc_currency_" + key, text) : "0",
                ICON_SPRITE = icon, WRITE_TYPE = writing,
                RIFILL_TYPE = refill > 0 ? GT_CurrencyRefillType.Daily : GT_CurrencyRefillType.None, REFILL_AMOUNT = refill, REFILL_MAXIMUM = refill,
                PROB_GROUP_ID = coin is >= Coin.SummonCoupon_Skill_Grade_A and <= Coin.SummonCoupon_Pet_Grade_R ? Draws.Coupon(coin) : 0,
            });
        }
    }

    /// <summary>The balances in the bar of each screen, left to right.</summary>
    static void WriteBars(Tables tables)
    {
        Bar(Contents.Main, Coin.Gold, Coin.Ruby, Coin.Aether);
        Bar(Contents.Growth_Status, Coin.Gold, Coin.Ruby);
        Bar(Contents.Growth_Property, Coin.Aether, Coin.Gold);
        Bar(Contents.Growth_Ability, Coin.Circuit_Ability, Coin.Ruby);
        Bar(Contents.Growth_Rune, Coin.Kit_Extra, Coin.Circuit_OverLevel);
        Bar(Contents.Growth_Costume, Coin.Kit_Potential, Coin.Mileage);
        Bar(Contents.Equipment, Coin.Circuit_Equipment, Coin.Circuit_OverLevel, Coin.Kit_Potential);
        Bar(Contents.Wing, Coin.Feather, Coin.Circuit_Enchant, Coin.Circuit_OverLevel);
        Bar(Contents.SupportUnit, Coin.Circuit_SupportUnit, Coin.Circuit_OverLevel);
        Bar(Contents.Skill, Coin.Circuit_Skill, Coin.Circuit_OverLevel);
        Bar(Contents.Summons, Coin.Ruby);
        Bar(Contents.Artifact, Coin.Ruby, Coin.Talent, Coin.ArtifactPiece);
        Bar(Contents.Pass, Coin.Ruby, Coin.Mileage);
        foreach (var shop in new[] { Contents.Shop, Contents.Shop_Currency_Ruby, Contents.Shop_Currency_Normal, Contents.Shop_Currency_AD })
            Bar(shop, Coin.Ruby, Coin.Mileage);
        Bar(Contents.Mileage, Coin.Mileage);
        Bar(Contents.Stage, Coin.Gold, Coin.Ruby);
        Bar(Contents.Dungeon, Coin.Ticket_Arsenal, Coin.Ticket_Sages, Coin.Ticket_FallenAngel);
        Bar(Contents.Base_Dungeon_1, Coin.Ticket_Arsenal, Coin.Circuit_Equipment, Coin.Circuit_OverLevel);
        Bar(Contents.Base_Dungeon_2, Coin.Ticket_Sages, Coin.Circuit_Skill, Coin.Circuit_SupportUnit);
        Bar(Contents.Base_Dungeon_3, Coin.Ticket_FallenAngel, Coin.Circuit_Ability, Coin.Circuit_Enchant);
        Bar(Contents.Special_Dungeon_1, Coin.Ticket_TreasureHouse, Coin.Talent);
        Bar(Contents.Special_Dungeon_2, Coin.Ticket_Destiny, Coin.Kit_Extra);
        Bar(Contents.Special_Dungeon_3, Coin.Ticket_HallOfTrial, Coin.ArtifactPiece);

        void Bar(Contents menu, params Coin[] coins)
        {
            foreach (var coin in coins)
                tables.Add(new CurrencyGroupRow { UI_MENU_TYPE = menu, CURRENCY_TYPE = coin });
        }
    }
}
