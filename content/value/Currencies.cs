/*
 * Fills the tables with one row for each currency, together with its texts, and with the rows that
 * say which balances a screen shows. Write calls the local Add once per coin; festival lanterns,
 * coupons and tickets go through small helpers because they share wording. Add builds the text
 * keys from the coin's name and works out refill and draw group from where the coin stands in the
 * Coin enum, so the order of that enum matters here. WriteBars comes last and adds the screens'
 * rows, whose order is the order on screen.
 */
namespace Lanternfall.Content;

/// <summary>Everything that can be counted: what it is called, where it is good for, and on which screens its balance shows.</summary>
static class Currencies
{
    /// <summary>
    /// Short names to keep the calls below readable. Letters goes to gold, aether and the sigils
    /// for gear, skills and pets; the other coins are written in plain digits.
    /// </summary>
    const GT_CurrencyWriteType Digits = GT_CurrencyWriteType.Normal, Letters = GT_CurrencyWriteType.Alphabet;

    /// <summary>How large numbers are written; told with the first that the player meets.</summary>
    const string LetterNumbers = "\n1A = 1,000, 1B = 1,000,000";

    /// <summary>Entries of each dungeon a day; what is left over at midnight is lost.</summary>
    const int DailyTickets = 3;

    /// <summary>
    /// The local functions at the end of this method use its tables directly; WriteBars is a method
    /// of its own and gets them passed. Currency rows are added in the order of the calls.
    /// </summary>
    public static void Write(Tables tables)
    {
        // Each appends the explanation of the letters to all six languages, and Add then puts the
        // source below it. The tooltip ends up as the use, the line about 1A and 1B, and the place
        // it comes from.
        Add(Coin.Gold, "currency_gold", Letters, new("골드", "Gold", "ゴールド", "金幣", "金币", "Emas"),
            new Text("기본 능력치를 올린다. 몬스터는 한 번도 세어 본 적이 없다.", "Raises your basic stats. Monsters never count theirs.", "基本能力を上げる。モンスターは数えたことがない。", "用來提升基礎能力。怪物從來沒數過。", "用来提升基础属性。怪物从来没数过。", "Menaikkan stat dasar. Monster tak pernah menghitungnya.").Each(text => text + LetterNumbers),
            new("얻는 곳: 몬스터", "Comes from monsters.", "入手先：モンスター", "來源：怪物", "来源：怪物", "Didapat dari monster."));
        Add(Coin.Ruby, "currency_ruby", Digits, new("루비", "Ruby", "ルビー", "紅寶石", "红宝石", "Rubi"),
            new("소환에 쓴다. 소환 등불은 골드를 받지 않는다.", "Pays for summons. The lantern doesn't take gold.", "召喚に使う。ランタンはゴールドを受け取らない。", "用來召喚。燈籠不收金幣。", "用来召唤。灯笼不收金币。", "Untuk summon. Lenteranya tidak mau dibayar emas."),
            new("얻는 곳: 퀘스트, 출석", "Comes from quests and check-ins.", "入手先：クエスト、出席", "來源：任務、簽到", "来源：任务、签到", "Didapat dari misi dan absen."));
        // Written in letters like gold, but without the explanation, which stands in gold's
        // tooltip alone.
        Add(Coin.Aether, "currency_aether", Letters, new("에테르", "Aether", "エーテル", "以太", "以太", "Eter"),
            new("특성을 올린다. 떨어진 등불에서 새어 나온 빛.", "Raises your traits. Light that leaked from fallen lanterns.", "特性を上げる。落ちたランタンからこぼれた光。", "用來提升特性。從摔壞的燈籠裡漏出來的光。", "用来提升特性。从摔坏的灯笼里漏出来的光。", "Menaikkan trait. Cahaya yang bocor dari lentera jatuh."),
            new("얻는 곳: 몬스터", "Comes from monsters.", "入手先：モンスター", "來源：怪物", "来源：怪物", "Didapat dari monster."));
        Add(Coin.Circuit_Equipment, "currency_circuit_equipment", Letters, new("강철 인장", "Steel Sigil", "鋼の紋章", "鋼鐵紋章", "钢铁纹章", "Segel Baja"),
            new("장비를 강화한다. 깨물면 쇠 맛이 난다.", "Levels your gear. Tastes of iron.", "装備を強化する。かじると鉄の味がする。", "用來強化裝備。咬起來有鐵味。", "用来强化装备。咬起来有铁味。", "Menguatkan gear. Rasanya seperti besi."),
            new("얻는 곳: 몬스터, 왕의 무기고", "Comes from monsters and the King's Arsenal.", "入手先：モンスター、王の武器庫", "來源：怪物、國王的武器庫", "来源：怪物、国王的武器库", "Didapat dari monster dan Gudang Senjata Raja."));
        Add(Coin.Circuit_Skill, "currency_circuit_skill", Letters, new("별 인장", "Star Sigil", "星の紋章", "星辰紋章", "星辰纹章", "Segel Bintang"),
            new("스킬을 강화한다. 주머니 속에서도 반짝인다.", "Levels your skills. Glows in the pocket.", "スキルを強化する。ポケットの中でも光る。", "用來強化技能。放在口袋裡也會發光。", "用来强化技能。放在口袋里也会发光。", "Menguatkan skill. Di saku pun menyala."),
            new("얻는 곳: 몬스터, 현자의 숲", "Comes from monsters and the Sages' Forest.", "入手先：モンスター、賢者の森", "來源：怪物、賢者森林", "来源：怪物、贤者森林", "Didapat dari monster dan Hutan Para Bijak."));
        // With neither use nor source, the row gets "0" as its description and an empty source.
        Add(Coin.SkillPiece, "currency_skill_piece", Digits, new("스킬 조각", "Skill Shard", "スキルのかけら", "技能碎片", "技能碎片", "Pecahan Skill"));
        Add(Coin.Circuit_SupportUnit, "currency_circuit_support", Letters, new("하트 인장", "Heart Sigil", "ハートの紋章", "愛心紋章", "爱心纹章", "Segel Hati"),
            new("펫을 강화한다. 펫은 간식인 줄 안다.", "Levels your pets. They think it's a biscuit.", "ペットを強化する。本人たちはおやつだと思っている。", "用來強化寵物。牠們以為是餅乾。", "用来强化宠物。它们以为是饼干。", "Menguatkan pet. Mereka kira ini biskuit."),
            new("얻는 곳: 몬스터, 현자의 숲", "Comes from monsters and the Sages' Forest.", "入手先：モンスター、賢者の森", "來源：怪物、賢者森林", "来源：怪物、贤者森林", "Didapat dari monster dan Hutan Para Bijak."));
        Add(Coin.PetParts, "currency_pet_parts", Digits, new("펫 조각", "Pet Shard", "ペットのかけら", "寵物碎片", "宠物碎片", "Pecahan Pet"));
        // This is the coin for the talents that the player rolls; Coin.Talent further down is the
        // medal that summons artifacts.
        Add(Coin.Circuit_Ability, "currency_circuit_ability", Digits, new("운명 인장", "Fate Sigil", "運命の紋章", "命運紋章", "命运纹章", "Segel Takdir"),
            new("재능을 다시 뽑는다. 이번에는 다를 것이다.", "Rolls your talents anew. This time for sure.", "才能を引き直す。次こそは。", "用來重抽天賦。下一次一定行。", "用来洗练天赋。下一次一定行。", "Mengocok ulang bakat. Kali ini pasti bagus."),
            new("얻는 곳: 천사 묘지", "Comes from the Angels' Graveyard.", "入手先：天使の墓地", "來源：天使墓園", "来源：天使墓园", "Didapat dari Makam Malaikat."));
        // The translations are free, not literal: the Korean line plays on a word that means both
        // amber and pumpkin, so it jokes about eating where the others have a fly or an insect.
        // Change one language without expecting the rest to match word for word.
        Add(Coin.Circuit_OverLevel, "currency_circuit_overlevel", Digits, new("호박 인장", "Amber Sigil", "琥珀の紋章", "琥珀紋章", "琥珀纹章", "Segel Ambar"),
            new("최대 레벨을 돌파한다. 먹는 호박은 아니다.", "Breaks through a level cap. There is a small fly in it.", "レベル上限を突破する。中に小さな虫がいる。", "用來突破等級上限。裡面有隻小蟲。", "用来突破等级上限。里面有只小虫。", "Menerobos batas level. Ada lalat kecil di dalamnya."),
            new("얻는 곳: 왕의 무기고, 스킬 분해", "Comes from the King's Arsenal and spare skills.", "入手先：王の武器庫、スキルの分解", "來源：國王的武器庫、拆解技能", "来源：国王的武器库、拆解技能", "Didapat dari Gudang Senjata Raja dan skill cadangan."));
        Add(Coin.Feather, "currency_feather", Digits, new("깃털", "Feather", "羽根", "羽毛", "羽毛", "Bulu"),
            new("날개를 키운다. 무게는 거의 없다.", "Grows your wings. Weighs next to nothing.", "翼を育てる。重さはほとんどない。", "用來培育翅膀。輕得像……羽毛。", "用来培育翅膀。轻得像……羽毛。", "Menumbuhkan sayap. Beratnya nyaris nol."),
            new("얻는 곳: 몬스터, 정복", "Comes from monsters and conquests.", "入手先：モンスター、征服", "來源：怪物、征服", "来源：怪物、征服", "Didapat dari monster dan penaklukan."));
        Add(Coin.Kit_Extra, "currency_kit_extra", Digits, new("룬 공구함", "Rune Kit", "ルーン工具箱", "符文工具箱", "符文工具箱", "Kit Rune"),
            new("룬을 강화한다. 설명서는 잃어버렸다.", "Levels your runes. The manual is missing.", "ルーンを強化する。説明書はなくした。", "用來強化符文。說明書不見了。", "用来强化符文。说明书不见了。", "Menguatkan rune. Buku panduannya hilang."),
            new("얻는 곳: 운명의 신전, 룬 분해", "Comes from the Temple of Fate and spare runes.", "入手先：運命の神殿、ルーンの分解", "來源：命運神殿、拆解符文", "来源：命运神殿、拆解符文", "Didapat dari Kuil Takdir dan rune cadangan."));
        Add(Coin.Kit_Potential, "currency_kit_potential", Digits, new("잠재력 공구함", "Potential Kit", "潜在能力工具箱", "潛能工具箱", "潜能工具箱", "Kit Potensi"),
            new("무기와 의상의 잠재력을 다시 뽑는다. 쓸 때마다 나사가 하나 남는다.", "Rolls the potential of weapons and costumes anew. There is always a screw left over.", "武器と衣装の潜在能力を引き直す。毎回ネジが一本余る。", "用來重抽武器和服裝的潛能。每次都會多出一顆螺絲。", "用来洗练武器和服装的潜能。每次都会多出一颗螺丝。", "Mengocok ulang potensi senjata dan kostum. Selalu ada satu sekrup sisa."),
            new("얻는 곳: 정복, 주간 퀘스트", "Comes from conquests and weekly quests.", "入手先：征服、ウィークリークエスト", "來源：征服、每週任務", "来源：征服、每周任务", "Didapat dari penaklukan dan misi mingguan."));
        Add(Coin.Cash, "currency_cash", Digits, new("현금", "Cash", "現金", "現金", "现金", "Uang Tunai"));
        Add(Coin.Mileage, "currency_mileage", Digits, new("마일리지", "Miles", "マイル", "哩程", "里程", "Miles"),
            new("마일리지 상점에서 쓴다. 발바닥이 기억하는 돈.", "Spend them in the Miles Shop. Your feet have earned them.", "マイル商店で使う。足が稼いだお金。", "在哩程商店使用。是腳賺來的。", "在里程商店使用。是脚赚来的。", "Dipakai di Toko Miles. Hasil jerih payah kaki."),
            new("얻는 곳: 여행길, 구매", "Comes from the road and from purchases.", "入手先：旅路、買い物", "來源：旅途、購物", "来源：旅途、购物", "Didapat dari perjalanan dan belanja."));
        // The icon is passed by hand and need not resemble the coin's name; only the text keys are
        // derived from it.
        Add(Coin.Advertisement, "hud_ad", Digits, new("광고", "Ad", "広告", "廣告", "广告", "Iklan"));
        WriteFestivalLanterns();
        Add(Coin.Circuit_Enchant, "currency_circuit_enchant", Digits, new("잎새 인장", "Leaf Sigil", "若葉の紋章", "綠葉紋章", "绿叶纹章", "Segel Daun"),
            new("날개에 마법을 부여한다. 바람 부는 날엔 꼭 쥐고 있자.", "Enchants your wings. Hold on to it in the wind.", "翼をエンチャントする。風の日はしっかり握っておこう。", "用來為翅膀附魔。風大時請握緊。", "用来为翅膀附魔。风大时请握紧。", "Memberi mantra pada sayap. Kalau berangin, pegang erat."),
            new("얻는 곳: 천사 묘지", "Comes from the Angels' Graveyard.", "入手先：天使の墓地", "來源：天使墓園", "来源：天使墓园", "Didapat dari Makam Malaikat."));
        WriteCoupons();
        Add(Coin.Talent, "currency_talent", Digits, new("훈장", "Medal", "勲章", "勳章", "勋章", "Medali"),
            new("귀한 유물을 소환한다. 용을 용감하게 간지럽힌 공로로.", "Summons precious artifacts. Awarded for bravery in tickling.", "貴重品の遺物を召喚する。くすぐりの功績をたたえて。", "用來召喚珍藏遺物。表揚你搔癢有功。", "用来召唤珍藏遗物。表彰你挠痒有功。", "Untuk summon artefak berharga. Atas jasa menggelitik naga."),
            new("얻는 곳: 보물 창고", "Comes from the Treasure House.", "入手先：宝物庫", "來源：寶庫", "来源：宝库", "Didapat dari Gudang Harta."));
        // The text says "enough" and gives no number, so it stays true when
        // SUMMON_PIECE_ARTIFACT_COST changes in Variables.
        Add(Coin.ArtifactPiece, "currency_artifact_piece", Digits, new("유물 조각", "Artifact Shard", "遺物のかけら", "遺物碎片", "遗物碎片", "Pecahan Artefak"),
            new("모으면 귀한 유물과 바꿀 수 있다. 풀로 붙인 티는 안 난다.", "Trade enough of them for a precious artifact. The glue hardly shows.", "集めると貴重品の遺物と交換できる。のりの跡はほぼ見えない。", "集滿可以換珍藏遺物。膠水痕跡幾乎看不出來。", "集满可以换珍藏遗物。胶水痕迹几乎看不出来。", "Kumpulkan, lalu tukar dengan artefak berharga. Bekas lemnya nyaris tak terlihat."),
            new("얻는 곳: 시련의 전당, 유물 판매", "Comes from the Hall of Trials and spare artifacts.", "入手先：試練の間、遺物の売却", "來源：試煉殿堂、出售遺物", "来源：试炼殿堂、出售遗物", "Didapat dari Aula Ujian dan artefak cadangan."));
        WriteTickets();
        WriteBars(tables);

        // The three lanterns differ in coin, icon and name only. Add still files the shared
        // description and source under each coin's own keys, so one lantern can get its own
        // wording without touching the others.
        void WriteFestivalLanterns()
        {
            Text use = new("축제에서 선물과 바꾼다. 축제가 끝나면 꺼진다.", "Trade it for presents at the festival. Goes out when the festival ends.", "祭りで贈り物と交換できる。祭りが終わると消える。", "可以在慶典換禮物。慶典結束就會熄滅。", "可以在庆典换礼物。庆典结束就会熄灭。", "Tukarkan dengan hadiah di festival. Padam saat festival usai.");
            Text source = new("얻는 곳: 축제 기간의 몬스터", "Comes from monsters during the festival.", "入手先：祭りの間のモンスター", "來源：慶典期間的怪物", "来源：庆典期间的怪物", "Didapat dari monster selama festival.");
            Add(Coin.EventShopTicket1, "currency_event_1", Digits, new("꽃등", "Flower Lantern", "花灯り", "花燈", "花灯", "Lentera Bunga"), use, source);
            Add(Coin.EventShopTicket2, "currency_event_2", Digits, new("단풍등", "Maple Lantern", "もみじ灯り", "楓葉燈", "枫叶灯", "Lentera Daun"), use, source);
            Add(Coin.EventShopTicket3, "currency_event_3", Digits, new("눈꽃등", "Snowflake Lantern", "雪灯り", "雪花燈", "雪花灯", "Lentera Salju"), use, source);
        }

        void WriteCoupons()
        {
            // Coin and letter are paired by hand, and nothing checks that they agree. All skill
            // vouchers share one icon, so the grade in the name is what tells them apart.
            foreach (var (coin, grade) in new[] { (Coin.SummonCoupon_Skill_Grade_A, "A"), (Coin.SummonCoupon_Skill_Grade_S, "S"), (Coin.SummonCoupon_Skill_Grade_R, "R"), (Coin.SummonCoupon_Skill_Grade_HR, "HR") })
                Add(coin, "coupon_skill", Digits, new($"{grade}급 스킬 소환권", $"Skill Voucher {grade}", $"{grade}級スキル召喚券", $"{grade}級技能召喚券", $"{grade}级技能召唤券", $"Voucher Skill {grade}"));
            // Pets have vouchers from C to R, skills from A to HR. A new voucher must also lie
            // between Skill_Grade_A and Pet_Grade_R in the Coin enum, or Add gives it no draw
            // group.
            foreach (var (coin, grade) in new[] { (Coin.SummonCoupon_Pet_Grade_C, "C"), (Coin.SummonCoupon_Pet_Grade_B, "B"), (Coin.SummonCoupon_Pet_Grade_A, "A"), (Coin.SummonCoupon_Pet_Grade_S, "S"), (Coin.SummonCoupon_Pet_Grade_R, "R") })
                Add(coin, "coupon_pet", Digits, new($"{grade}급 펫 소환권", $"Pet Voucher {grade}", $"{grade}級ペット召喚券", $"{grade}級寵物召喚券", $"{grade}级宠物召唤券", $"Voucher Pet {grade}"));
        }

        // The number in the text and the refill in the row both come from DailyTickets, so they
        // can't drift apart. No source is passed: tickets have a description, but their source
        // stays empty.
        void WriteTickets()
        {
            // Who keeps one for tomorrow gets one less then.
            Text once = new($"문을 한 번 열어 준다. 매일 {DailyTickets}장까지 채워진다.", $"Opens the door once. Filled up to {DailyTickets} every day.", $"扉を一度開けてくれる。毎日{DailyTickets}枚まで補充される。",
                $"可以開一次門。每天補到{DailyTickets}張。", $"可以开一次门。每天补到{DailyTickets}张。", $"Membuka pintu sekali. Diisi sampai {DailyTickets} tiap hari.");
            // Add takes this coin as the start of the tickets. It must keep the lowest value of
            // the seven in the enum, or those below it would no longer be refilled.
            Add(Coin.Ticket_Arena, "ticket_arena", Digits, new("결투장 입장권", "Arena Ticket", "闘技場チケット", "競技場門票", "竞技场门票", "Tiket Arena"), once);
            Add(Coin.Ticket_Arsenal, "ticket_arsenal", Digits, new("무기고 입장권", "Arsenal Ticket", "武器庫チケット", "武器庫門票", "武器库门票", "Tiket Gudang Senjata"), once);
            Add(Coin.Ticket_Sages, "ticket_sages", Digits, new("현자의 숲 입장권", "Sages' Ticket", "賢者の森チケット", "賢者森林門票", "贤者森林门票", "Tiket Hutan Para Bijak"), once);
            Add(Coin.Ticket_FallenAngel, "ticket_fallen_angel", Digits, new("천사 묘지 입장권", "Graveyard Ticket", "天使の墓地チケット", "天使墓園門票", "天使墓园门票", "Tiket Makam Malaikat"), once);
            Add(Coin.Ticket_TreasureHouse, "ticket_treasure", Digits, new("보물 창고 입장권", "Treasure Ticket", "宝物庫チケット", "寶庫門票", "宝库门票", "Tiket Gudang Harta"), once);
            Add(Coin.Ticket_Destiny, "ticket_destiny", Digits, new("운명의 신전 입장권", "Temple Ticket", "運命の神殿チケット", "命運神殿門票", "命运神殿门票", "Tiket Kuil Takdir"), once);
            Add(Coin.Ticket_HallOfTrial, "ticket_trial", Digits, new("시련의 전당 입장권", "Trial Ticket", "試練の間チケット", "試煉殿堂門票", "试炼殿堂门票", "Tiket Aula Ujian"), once);
        }

        // Files the texts of one coin and adds its row. Leaving out use means no description,
        // leaving out source means an empty one; no call gives a source without a use.
        void Add(Coin coin, string icon, GT_CurrencyWriteType writing, Text name, Text? use = null, Text? source = null)
        {
            // Coin.Circuit_Equipment becomes "circuit_equipment", and its name is filed under
            // "text_key_currency_circuit_equipment". Renaming a member of the enum therefore
            // renames its text keys too.
            var key = coin.ToString().ToLowerInvariant();
            // The source is used twice: as the last line of the description, after a line break in
            // each language, and further down as a text of its own.
            if (source is { } from)
                use = use?.Each(text => text + "\n") + from;
            // Compares enum values, not names: Ticket_Arena and whatever comes after it gets three
            // a day, and what comes before gets none. A coin that isn't a ticket must therefore
            // stand before Ticket_Arena.
            var refill = coin >= Coin.Ticket_Arena ? DailyTickets : 0;
            // Amount and maximum are the same number, so a ticket row says Daily, 3, 3 and gold
            // says None, 0, 0. The draw group is set for the range of vouchers only and is 0 for
            // the rest; a coin put between the first and the last voucher would be asked for a
            // draw group as well.
            tables.Add(new CurrencyRow
            {
                ID = (int)coin, NAME_TEXT_ID = tables.Texts.Add(TextSheet.Item, "text_key_currency_" + key, name),
                // "0" keeps the tooltip away.
                DESC_TEXT_ID = use is { } text ? tables.Texts.Add(TextSheet.Item, "text_key_desc_currency_" + key, text) : "0",
                SOURCE_TEXT_ID = source is { } place ? tables.Texts.Add(TextSheet.Item, "text_key_source_currency_" + key, place) : "",
                ICON_SPRITE = icon, WRITE_TYPE = writing,
                RIFILL_TYPE = refill > 0 ? GT_CurrencyRefillType.Daily : GT_CurrencyRefillType.None, REFILL_AMOUNT = refill, REFILL_MAXIMUM = refill,
                PROB_GROUP_ID = coin is >= Coin.SummonCoupon_Skill_Grade_A and <= Coin.SummonCoupon_Pet_Grade_R ? Draws.Coupon(coin) : 0,
            });
        }
    }

    /// <summary>The balances in the bar of each screen, left to right.</summary>
    static void WriteBars(Tables tables)
    {
        // Bars differ in length: this one has three balances, the summons below just one.
        Bar(Contents.Main, Coin.Gold, Coin.Ruby, Coin.Aether);
        Bar(Contents.Growth_Status, Coin.Gold, Coin.Ruby);
        // The coin that the screen spends stands first: aether raises traits, as its description
        // says. The growth screens below follow the same pattern.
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
        // The shop and its three pages get the same bar. Each needs rows of its own, since a row
        // names exactly one screen.
        foreach (var shop in new[] { Contents.Shop, Contents.Shop_Currency_Ruby, Contents.Shop_Currency_Normal, Contents.Shop_Currency_AD })
            Bar(shop, Coin.Ruby, Coin.Mileage);
        Bar(Contents.Mileage, Coin.Mileage);
        Bar(Contents.Stage, Coin.Gold, Coin.Ruby);
        // Shows the tickets of the three base dungeons only; those of the special dungeons stand
        // on their own screens.
        Bar(Contents.Dungeon, Coin.Ticket_Arsenal, Coin.Ticket_Sages, Coin.Ticket_FallenAngel);
        // From here on each dungeon shows its ticket first and then what can be won there. This
        // repeats what the source texts above tell the player: the Arsenal gives Steel and Amber
        // Sigils. When a dungeon's rewards change, change both places.
        Bar(Contents.Base_Dungeon_1, Coin.Ticket_Arsenal, Coin.Circuit_Equipment, Coin.Circuit_OverLevel);
        Bar(Contents.Base_Dungeon_2, Coin.Ticket_Sages, Coin.Circuit_Skill, Coin.Circuit_SupportUnit);
        Bar(Contents.Base_Dungeon_3, Coin.Ticket_FallenAngel, Coin.Circuit_Ability, Coin.Circuit_Enchant);
        Bar(Contents.Special_Dungeon_1, Coin.Ticket_TreasureHouse, Coin.Talent);
        Bar(Contents.Special_Dungeon_2, Coin.Ticket_Destiny, Coin.Kit_Extra);
        Bar(Contents.Special_Dungeon_3, Coin.Ticket_HallOfTrial, Coin.ArtifactPiece);

        // Adds one row per coin, so the main screen gets three. The row has no field for a
        // position; only the order of the arguments carries it. A second call for the same screen
        // adds to its bar and doesn't replace it.
        void Bar(Contents menu, params Coin[] coins)
        {
            foreach (var coin in coins)
                tables.Add(new CurrencyGroupRow { UI_MENU_TYPE = menu, CURRENCY_TYPE = coin });
        }
    }
}
