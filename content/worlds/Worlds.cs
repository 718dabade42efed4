namespace Lanternfall.Content;

/// <summary>Where the lantern road leads. The place names the field scene and its picture.</summary>
static class Worlds
{
    static readonly (string Field, Text Name)[] all =
    [
        ("meadow", new("등불 초원", "Lantern Meadow", "灯りの草原", "燈火草原", "灯火草原", "Padang Lentera")),
        ("ruin", new("잿문 폐허", "Ashgate", "灰門の廃墟", "灰門廢墟", "灰门废墟", "Gerbang Abu")),
        ("cave", new("반짝 동굴", "Glimmer Deep", "きらめき洞", "微光洞穴", "微光洞穴", "Gua Kerlip")),
        ("snow", new("하품 고개", "Yawning Pass", "あくび峠", "哈欠山口", "哈欠山口", "Celah Kuap")),
        ("autumn", new("낙엽 길", "Rustle Road", "落ち葉街道", "落葉古道", "落叶古道", "Jalan Gemerisik")),
        ("oasis", new("목마른 모래", "Thirsty Sands", "渇きの砂漠", "乾渴沙海", "干渴沙海", "Pasir Dahaga")),
        ("marsh", new("버섯 늪", "Mushroom Marsh", "きのこ沼", "蘑菇沼澤", "蘑菇沼泽", "Rawa Jamur")),
        ("isles", new("떠도는 섬", "Drifting Isles", "漂う島々", "漂流群島", "漂流群岛", "Pulau Melayang")),
        ("coral", new("산호 만", "Coral Bay", "珊瑚の入り江", "珊瑚灣", "珊瑚湾", "Teluk Karang")),
        ("forge", new("화산 대장간", "Volcano Forge", "火山の鍛冶場", "火山鍛爐", "火山锻炉", "Tempa Gunung Api")),
        ("graveyard", new("깃털 묘지", "Feather Graves", "羽根の墓地", "羽毛墓園", "羽毛墓园", "Makam Bulu")),
        ("sages", new("속삭이는 숲", "Whispering Wood", "ささやきの森", "低語之森", "低语之森", "Hutan Bisik")),
        ("arsenal", new("왕의 병기고", "King's Arsenal", "王の武器庫", "王之武器庫", "王之武器库", "Gudang Raja")),
        ("temple", new("운명의 신전", "Temple of Fate", "運命の神殿", "命運神殿", "命运神殿", "Kuil Takdir")),
        ("treasure", new("황금 창고", "House of Gold", "黄金の蔵", "黃金寶庫", "黄金宝库", "Rumah Emas")),
        ("trials", new("시련의 원", "Ring of Trials", "試練の輪", "試煉之環", "试炼之环", "Gelanggang Ujian")),
        ("clockwork", new("태엽 탑", "Clockwork Tower", "ぜんまいの塔", "發條塔", "发条塔", "Menara Jam")),
        ("stars", new("별의 바다", "Sea of Stars", "星の海", "星海", "星海", "Laut Bintang")),
    ];

    public static int Count => all.Length;

    public static string Field(int world) => all[world - 1].Field;

    public static string Name(Tables tables, int world) => tables.Texts.Add(TextSheet.Contents, $"text_key_name_world_{world}", all[world - 1].Name);

    /// <summary>A map for every place, by day and for the conquest by night.</summary>
    public static void WriteScenes(TemplateFiles files)
    {
        foreach (var field in all.SelectMany(w => new[] { w.Field, w.Field + "_night" }))
            files.Write("Scenes/" + field, $"""<Scene><Use template="Prefebs/Fields/FieldPointsCtrl" scenery="{field}"/></Scene>""");
    }
}
