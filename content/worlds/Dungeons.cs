namespace Lanternfall.Content;

/// <summary>
/// The back doors of places that the road reaches much later: three mines of material, the temple with its runes, and
/// two halls that only count damage.
/// </summary>
static class Dungeons
{
    /// <summary>Further north than the rules can count: they take the id after the last as "all cleared".</summary>
    const int Stairs = 40;

    /// <summary>Nothing comes back in a dungeon, so all that count must be placed at once: this many at each of four places or more.</summary>
    const int Monsters = 20, PerPlace = 6;

    public static void Write(Tables tables)
    {
        Mine(tables, Mode.Dungeon_KingsArsenal, new("왕의 병기고", "King's Arsenal", "王の武器庫", "王之武器庫", "王之武器库", "Gudang Raja"), "text_key_name_normal_dugeon_01", "arsenal", 13, Coin.Ticket_Arsenal, Coin.Circuit_Equipment, Coin.Circuit_OverLevel,
            new("무기가 스스로 순찰을 돈다. 강철 문양판과 호박 문양판이 나온다.", "The armour patrols by itself. Yields Steel and Amber Sigils.", "鎧がひとりで見回る。鋼と琥珀の紋板が出る。", "盔甲自己在巡邏。可獲得鋼與琥珀紋章板。", "盔甲自己在巡逻。可获得钢与琥珀纹章板。", "Zirah berpatroli sendiri. Memberi Lempeng Baja dan Ambar."));
        Mine(tables, Mode.Dungeon_SagesForest, new("현자의 숲", "Sages' Forest", "賢者の森", "賢者之森", "贤者之森", "Hutan Bijak"), "text_key_name_normal_dungeon_02", "sages", 12, Coin.Ticket_Sages, Coin.Circuit_Skill, Coin.Circuit_SupportUnit,
            new("책이 사람을 읽는 숲. 별 문양판과 하트 문양판이 나온다.", "Where books read people. Yields Star and Heart Sigils.", "本が人を読む森。星とハートの紋板が出る。", "書會讀人的森林。可獲得星與心紋章板。", "书会读人的森林。可获得星与心纹章板。", "Hutan tempat buku membaca orang. Memberi Lempeng Bintang dan Hati."));
        Mine(tables, Mode.Dungeon_FallenAngelsCemetery, new("천사 묘지", "Angels' Graveyard", "天使の墓地", "天使墓園", "天使墓园", "Makam Malaikat"), "text_key_name_normal_dungeon_03", "graveyard", 11, Coin.Ticket_FallenAngel, Coin.Circuit_Ability, Coin.Circuit_Enchant,
            new("깃털을 잃은 자들이 쉰다. 운명 문양판과 잎새 문양판이 나온다.", "Rest of those who lost their feathers. Yields Fate and Leaf Sigils.", "羽根を失くした者が眠る。運命と葉の紋板が出る。", "失去羽毛者的安息地。可獲得命運與葉紋章板。", "失去羽毛者的安息地。可获得命运与叶纹章板。", "Peristirahatan yang kehilangan bulu. Memberi Lempeng Takdir dan Daun."));
        Hall(tables, Mode.Dungeon_TreasureHouse, new("보물 창고", "Treasure House", "宝物庫", "寶庫", "宝库", "Rumah Harta"), "text_key_name_special_dungeon_01", "treasure", Content.Monsters.Dragon, Coin.Ticket_TreasureHouse,
            new("용은 간지럼을 탄다. 가장 세게 때려 달란트를 얻자.", "The dragon is ticklish. Hit hard and earn Talents.", "竜はくすぐったがり。強く打ってタラントを稼ごう。", "龍很怕癢。用力打來賺取塔蘭特。", "龙很怕痒。用力打来赚取塔兰特。", "Naganya penggeli. Pukul keras dan raih Talenta."));
        Temple(tables);
        Hall(tables, Mode.Dungeon_HallOfTrials, new("시련의 전당", "Hall of Trials", "試練の間", "試煉殿堂", "试炼殿堂", "Aula Ujian"), "text_key_name_special_dungeon_03", "trials", Content.Monsters.Judge, Coin.Ticket_HallOfTrial,
            new("심판이 너의 일격을 저울에 단다. 유물 조각이 나온다.", "The judge weighs your blows. Yields Artifact Shards.", "裁定者が一撃を量る。遺物のかけらが出る。", "裁判會秤量你的攻擊。可獲得遺物碎片。", "裁判会秤量你的攻击。可获得遗物碎片。", "Hakim menimbang pukulanmu. Memberi Pecahan Artefak."));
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
        MONSTER_ID = Content.Monsters.Of(world), PET_POINT_MAX = 100, MONSTER_KILL_GET_PET_POINT = 2,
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
            // A sweep rolls the first once a monster and the second once.
            Loot.Currency(tables, stage.NORMAL_REWARD, first, Curve.DungeonYield(first, number) / Monsters);
            Loot.Currency(tables, stage.CLEAR_REWARD, first, Curve.DungeonYield(first, number));
            Loot.Currency(tables, stage.CLEAR_REWARD, second, Curve.DungeonYield(second, number));
        }
    }

    /// <summary>Runes come only from here. Better grades replace the lesser ones on the way up.</summary>
    static void Temple(Tables tables)
    {
        const string name = "text_key_name_special_dungeon_02";
        Add(tables, Field.Dungeon_Special, Mode.Dungeon_TempleDestiny, new("운명의 신전", "Temple of Destiny", "運命の神殿", "命運神殿", "命运神殿", "Kuil Takdir"), name, new("신탁은 늘 뜸을 들인다. 룬과 룬 세공함이 나온다.", "The oracle takes its time. Yields runes and Rune Cases.", "神託はいつももったいぶる。ルーンと工具箱が出る。", "神諭總是慢吞吞。可獲得符文與工具箱。", "神谕总是慢吞吞。可获得符文与工具箱。", "Sang peramal suka berlama-lama. Memberi rune dan Kotak Rune."), Coin.Ticket_Destiny);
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
    static void Hall(Tables tables, Mode mode, Text title, string name, string field, int boss, Coin ticket, Text description)
    {
        Add(tables, Field.Dungeon_Special, mode, title, name, description, ticket);
        var stage = Stage(Field.Dungeon_Special, mode, 1, 1, name, field, 15);
        (stage.BOSS_ID, stage.TIME_LIMIT) = (boss, 20);
        tables.Add(stage);
    }

    /// <summary>A score is a thousand times the number of digits of the damage, so a band is a little more than a digit wide.</summary>
    static void Scores(Tables tables)
    {
        string[] ranks = ["F", "E", "D", "C", "B", "A", "S", "SS", "SSS"];
        for (var band = 0; band < 27; band++)
        {
            var rank = ranks[band / 3] + new string('+', band % 3);
            var score = band == 0 ? 0 : 3000 + 1200 * band;
            tables.Add(new TreasureHouseBandRow { RANK = rank, SCORE = score, CURRENCY_TYPE = Coin.Talent, COUNT = 10 + 5 * band });
            tables.Add(new HallOfTrialsBandRow { RANK = rank, SCORE = score, CURRENCY_TYPE = Coin.ArtifactPiece, COUNT = 2 + band });
        }
    }
}
