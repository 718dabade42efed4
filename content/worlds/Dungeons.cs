namespace Lanternfall.Content;

/// <summary>
/// The back doors of places that the road reaches much later: three mines of material, the temple with its runes, and
/// two halls that only count damage.
/// </summary>
static class Dungeons
{
    /// <summary>Further north than the rules can count: they take the id after the last as "all cleared".</summary>
    const int Stairs = 40;

    /// <summary>Of the scores of both halls.</summary>
    const int Bands = 27;

    /// <summary>Nothing comes back in a dungeon, so all that count must be placed at once: this many at each of four places or more.</summary>
    const int Monsters = 20, PerPlace = 6;

    public static void Write(Tables tables)
    {
        Mine(tables, Mode.Dungeon_KingsArsenal, new("왕의 무기고", "King's Arsenal", "王の武器庫", "國王的武器庫", "国王的武器库", "Gudang Senjata Raja"), "text_key_name_normal_dugeon_01", "arsenal", 13, Coin.Ticket_Arsenal, Coin.Circuit_Equipment, Coin.Circuit_OverLevel,
            new("강철 인장과 호박 인장이 나온다. 갑옷이 혼자서 순찰을 돈다.", "Yields Steel and Amber Sigils. The armor patrols by itself.", "鋼の紋章と琥珀の紋章が出る。鎧がひとりで見回りをしている。", "掉落鋼鐵、琥珀紋章。盔甲自己在巡邏。", "掉落钢铁、琥珀纹章。盔甲自己在巡逻。", "Ada Segel Baja dan Segel Ambar. Zirahnya ronda sendiri."));
        Mine(tables, Mode.Dungeon_SagesForest, new("현자의 숲", "Sages' Forest", "賢者の森", "賢者森林", "贤者森林", "Hutan Para Bijak"), "text_key_name_normal_dungeon_02", "sages", 12, Coin.Ticket_Sages, Coin.Circuit_Skill, Coin.Circuit_SupportUnit,
            new("별 인장과 하트 인장이 나온다. 여기서는 책이 사람을 읽는다.", "Yields Star and Heart Sigils. Here the books read you.", "星の紋章とハートの紋章が出る。ここでは本が人を読む。", "掉落星辰、愛心紋章。在這裡，是書在讀人。", "掉落星辰、爱心纹章。在这里，是书在读人。", "Ada Segel Bintang dan Segel Hati. Di sini, bukulah yang membaca orang."));
        Mine(tables, Mode.Dungeon_FallenAngelsCemetery, new("천사 묘지", "Angels' Graveyard", "天使の墓地", "天使墓園", "天使墓园", "Makam Malaikat"), "text_key_name_normal_dungeon_03", "graveyard", 11, Coin.Ticket_FallenAngel, Coin.Circuit_Ability, Coin.Circuit_Enchant,
            new("운명 인장과 잎새 인장이 나온다. 자는 분이 많으니 살금살금.", "Yields Fate and Leaf Sigils. Tiptoe, people are resting.", "運命の紋章と若葉の紋章が出る。お休み中の方が多いので、そっと。", "掉落命運、綠葉紋章。大家在睡，請放輕腳步。", "掉落命运、绿叶纹章。大家在睡，请放轻脚步。", "Ada Segel Takdir dan Segel Daun. Banyak yang tidur, jalan pelan-pelan."));
        Hall(tables, Mode.Dungeon_TreasureHouse, new("보물 창고", "Treasure House", "宝物庫", "寶庫", "宝库", "Gudang Harta"), "text_key_name_special_dungeon_01", "treasure", Content.Monsters.Dragon, Coin.Ticket_TreasureHouse, Coin.Talent, 10 + 5 * (Bands - 1),
            new("훈장이 나온다. 용은 간지럼을 타니 힘껏 때려 주자.", "Yields Medals. The dragon is ticklish, so hit hard.", "勲章がもらえる。竜はくすぐりに弱いので、思いきり打とう。", "可以獲得勳章。龍很怕癢，請用力打。", "可以获得勋章。龙很怕痒，请用力打。", "Ada Medali. Naganya geli, jadi pukul yang keras."));
        Temple(tables);
        Hall(tables, Mode.Dungeon_HallOfTrials, new("시련의 전당", "Hall of Trials", "試練の間", "試煉殿堂", "试炼殿堂", "Aula Ujian"), "text_key_name_special_dungeon_03", "trials", Content.Monsters.Judge, Coin.Ticket_HallOfTrial, Coin.ArtifactPiece, 2 + Bands - 1,
            new("유물 조각이 나온다. 심판이 한 대 한 대 저울에 단다.", "Yields Artifact Shards. The judge weighs every blow.", "遺物のかけらが出る。裁定者が一撃ずつ量ってくれる。", "可以獲得遺物碎片。裁判會把每一擊都放上天平。", "可以获得遗物碎片。裁判会把每一击都放上天平。", "Ada Pecahan Artefak. Hakim menimbang tiap pukulan."));
        Scores(tables);
    }

    static void Add(Tables tables, Field family, Mode mode, Text title, string name, Text description, Coin ticket) => tables.Add(new DungeonRow
    {
        ID = (int)mode, TYPE = family, SUB_TYPE = mode, NAME_KEY = tables.Texts.Add(TextSheet.Contents, name, title), ENTER_CURRENCY_TYPE = ticket,
        DESC_KEY = tables.Texts.Add(TextSheet.Contents, name.Replace("_name_", "_desc_"), description),
    });

    static StageRow Stage(Field family, Mode mode, int number, int level, string name, string field, int world) => new()
    {
        ID = Stages.Id(mode, 0, number), TYPE = family, SUB_TYPE = mode, STAGE_NUMBER = number, LEVEL = level, NAME_KEY = name, FIELD_NAME = field,
        KILL_POINT = 1, GOAL_POINT = Monsters, TIME_LIMIT = 60, SPAWN_DELAY = 3, SPAWN_COUNT = PerPlace, MAX_SPAWN_COUNT = 40,
        MONSTER_ID = Content.Monsters.Guards(world), PET_POINT_MAX = 100, MONSTER_KILL_GET_PET_POINT = 2,
    };

    static void Mine(Tables tables, Mode mode, Text title, string name, string field, int world, Coin ticket, Coin first, Coin second, Text description)
    {
        Add(tables, Field.Dungeon_Normal, mode, title, name, description, ticket);
        for (var number = 1; number <= Stairs; number++)
        {
            var stage = Stage(Field.Dungeon_Normal, mode, number, Curve.DungeonLevel(number), name, field, world);
            stage.DISPLAY_REWARD = stage.CLEAR_REWARD = stage.ID;
            stage.NORMAL_REWARD = stage.ID * 10;
            tables.Add(stage);
            // A sweep rolls the first once a monster and the second once. Where there are fewer than monsters, some carry none.
            var yield = Curve.DungeonYield(first, number);
            Loot.Currency(tables, stage.NORMAL_REWARD, first, BigInteger.Max(1, yield / Monsters), Math.Min(1, (double)yield / Monsters));
            Loot.Currency(tables, stage.CLEAR_REWARD, first, yield);
            Loot.Currency(tables, stage.CLEAR_REWARD, second, Curve.DungeonYield(second, number));
        }
    }

    /// <summary>Runes come only from here. Better grades replace the lesser ones on the way up.</summary>
    static void Temple(Tables tables)
    {
        const string name = "text_key_name_special_dungeon_02";
        Add(tables, Field.Dungeon_Special, Mode.Dungeon_TempleDestiny, new("운명의 신전", "Temple of Fate", "運命の神殿", "命運神殿", "命运神殿", "Kuil Takdir"), name, new("룬과 룬 공구함이 나온다. 신탁은 늘 뜸을 들인다.", "Yields runes and Rune Kits. The oracle takes its time.", "ルーンとルーン工具箱が出る。神託はいつも焦らしてくる。", "掉落符文和符文工具箱。神諭總愛賣關子。", "掉落符文和符文工具箱。神谕总爱卖关子。", "Ada rune dan Kit Rune. Peramalnya suka berlama-lama."), Coin.Ticket_Destiny);
        for (var number = 1; number <= Stairs; number++)
        {
            var stage = Stage(Field.Dungeon_Special, Mode.Dungeon_TempleDestiny, number, Curve.DungeonLevel(number), name, "temple", 14);
            stage.BOSS_ID = Content.Monsters.Boss(14);
            stage.TIME_LIMIT = 90;
            stage.DISPLAY_REWARD = stage.CLEAR_REWARD = stage.ID;
            stage.NORMAL_REWARD = stage.ID * 10;
            tables.Add(stage);
            Loot.Currency(tables, stage.NORMAL_REWARD, Coin.Gold, Curve.Gold(Curve.StageOfLevel(stage.LEVEL)));
            Loot.Currency(tables, stage.CLEAR_REWARD, Coin.Kit_Extra, Curve.DungeonYield(Coin.Kit_Extra, number));
            var grade = Math.Min(number * Runes.GradeCount / Stairs, Runes.GradeCount - 1);
            Loot.Item(tables, stage.CLEAR_REWARD, Prize.Extragear, 1, [.. Runes.Of(grade)]);
        }
    }

    /// <summary>One boss that can't fall and twenty seconds.</summary>
    /// <param name="most">What the best score gives.</param>
    static void Hall(Tables tables, Mode mode, Text title, string name, string field, int boss, Coin ticket, Coin prize, int most, Text description)
    {
        Add(tables, Field.Dungeon_Special, mode, title, name, description, ticket);
        var stage = Stage(Field.Dungeon_Special, mode, 1, 1, name, field, 15);
        (stage.BOSS_ID, stage.TIME_LIMIT) = (boss, 20);
        stage.DISPLAY_REWARD = stage.ID;
        tables.Add(stage);
        Loot.Currency(tables, stage.DISPLAY_REWARD, prize, most);
    }

    /// <summary>A score is a thousand times the number of digits of the damage, so a band is a little more than a digit wide.</summary>
    static void Scores(Tables tables)
    {
        string[] ranks = ["F", "E", "D", "C", "B", "A", "S", "SS", "SSS"];
        for (var band = 0; band < Bands; band++)
        {
            var rank = ranks[band / 3] + new string('+', band % 3);
            var score = band == 0 ? 0 : 3000 + 1200 * band;
            tables.Add(new TreasureHouseBandRow { RANK = rank, SCORE = score, CURRENCY_TYPE = Coin.Talent, COUNT = 10 + 5 * band });
            tables.Add(new HallOfTrialsBandRow { RANK = rank, SCORE = score, CURRENCY_TYPE = Coin.ArtifactPiece, COUNT = 2 + band });
        }
    }
}
