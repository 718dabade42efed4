/*
 * Turns a Class into a translated word, which is registered with the tables at the moment somebody
 * asks for it.
 */
namespace Lanternfall.Content;

/// <summary>How rare an artifact, a talent, an enchant or a potential is, in words.</summary>
static class Classes
{
    static readonly Dictionary<Class, Text> names = new()
    {
        [Class.Normal] = new("일반", "Common", "一般", "普通", "普通", "Biasa"),
        [Class.Rare] = new("희귀", "Rare", "希少", "稀有", "稀有", "Langka"),
        [Class.Hero] = new("영웅", "Epic", "英雄", "史詩", "史诗", "Epik"),
        [Class.Legend] = new("전설", "Legendary", "伝説", "傳說", "传说", "Legenda"),
        [Class.Ancient] = new("고대", "Ancient", "古代", "遠古", "远古", "Kuno"),
        [Class.Mystic] = new("신화", "Mythic", "神話", "神話", "神话", "Mitos"),
    };

    /// <summary>
    /// Returns what Add returns for the key, such as "text_key_class_hero". A class without an
    /// entry in names throws before anything is added.
    /// </summary>
    public static string Name(Tables tables, Class kind) => tables.Texts.Add(TextSheet.Word, "text_key_class_" + kind.ToString().ToLowerInvariant(), names[kind]);
}
