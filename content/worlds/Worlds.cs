/*
 * Keeps the list of places along the road, with the scene and the name of each, and writes a scene
 * file for each by day and by night. Callers give a world's number counted from 1, and its
 * position in the list is that number.
 */
namespace Lanternfall.Content;

/// <summary>Where the lantern road leads. The place names the field scene and its picture.</summary>
static class Worlds
{
    /// <summary>
    /// The order is the order of the road, and Monsters lists its worlds in the same one, so both
    /// must be changed together. Dungeons and the wing trial name some of these fields as plain
    /// text, such as "arsenal" and "isles"; a field renamed here has to be renamed there.
    /// </summary>
    static readonly (string Field, Text Name)[] all =
    [
        ("meadow", new("등불 초원", "Lantern Meadow", "灯りの草原", "燈籠草原", "灯笼草原", "Padang Lentera")),
        ("ruin", new("잿빛 성문", "Ashgate", "灰の城門", "灰燼城門", "灰烬城门", "Gerbang Abu")),
        ("cave", new("반짝 동굴", "Glimmer Deep", "きらきら洞窟", "閃閃洞窟", "闪闪洞窟", "Gua Kerlap-kerlip")),
        ("snow", new("하품 고개", "Yawning Pass", "あくび峠", "哈欠嶺", "哈欠岭", "Celah Menguap")),
        ("autumn", new("바스락 길", "Rustle Road", "カサカサ街道", "沙沙古道", "沙沙古道", "Jalan Gemerisik")),
        ("oasis", new("목마른 사막", "Thirsty Sands", "のどカラカラ砂漠", "口渴沙漠", "口渴沙漠", "Gurun Kehausan")),
        ("marsh", new("버섯 늪", "Mushroom Marsh", "きのこ沼", "菇菇沼澤", "蘑菇沼泽", "Rawa Jamur")),
        ("isles", new("둥실 섬", "Drifting Isles", "ふわふわ諸島", "飄飄群島", "飘飘群岛", "Pulau Melayang")),
        ("coral", new("산호 해변", "Coral Bay", "珊瑚の入り江", "珊瑚灣", "珊瑚湾", "Teluk Karang")),
        ("forge", new("화산 대장간", "Volcano Forge", "火山の鍛冶場", "火山打鐵舖", "火山铁匠铺", "Bengkel Gunung Api")),
        ("graveyard", new("깃털 묘지", "Feather Graves", "羽根塚", "羽毛墓園", "羽毛墓园", "Makam Sayap")),
        ("sages", new("소곤소곤 숲", "Whispering Wood", "ひそひその森", "悄悄話森林", "悄悄话森林", "Hutan Bisik-bisik")),
        ("arsenal", new("왕의 무기고", "King's Arsenal", "王の武器庫", "國王的武器庫", "国王的武器库", "Gudang Senjata Raja")),
        ("temple", new("운명의 신전", "Temple of Fate", "運命の神殿", "命運神殿", "命运神殿", "Kuil Takdir")),
        ("treasure", new("황금 곳간", "House of Gold", "黄金の蔵", "黃金糧倉", "黄金粮仓", "Lumbung Emas")),
        ("trials", new("시련의 투기장", "Ring of Trials", "試練のコロシアム", "試煉擂台", "试炼擂台", "Gelanggang Ujian")),
        ("clockwork", new("태엽 탑", "Clockwork Tower", "ぜんまいの塔", "發條鐘塔", "发条钟塔", "Menara Jam")),
        ("stars", new("별바다", "Sea of Stars", "星の海", "星海", "星海", "Lautan Bintang")),
    ];

    public static int Count => all.Length;

    /// <summary>
    /// A number below 1 or above Count throws, here and in Name.
    /// </summary>
    public static string Field(int world) => all[world - 1].Field;

    /// <summary>
    /// Called once a stage, so the same key arrives with the same text for each stage of a world.
    /// </summary>
    public static string Name(Tables tables, int world) => tables.Texts.Add(TextSheet.Contents, $"text_key_name_world_{world}", all[world - 1].Name);

    /// <summary>A map for every place, by day and for the conquest by night.</summary>
    public static void WriteScenes(TemplateFiles files)
    {
        // Two files a world, such as Scenes/meadow and Scenes/meadow_night. The ending must stay
        // the one that Conquest adds to its field names, or its stages would name scenes that are
        // not written here.
        foreach (var field in all.SelectMany(w => new[] { w.Field, w.Field + "_night" }))
            files.Write("Scenes/" + field, $"""<Scene><Use template="Prefebs/Fields/FieldPointsCtrl" scenery="{field}"/></Scene>""");
    }
}
