namespace Lanternfall.Content;

/// <summary>One text in the six languages, in the order of the table's columns.</summary>
readonly record struct Text(string KR, string EN, string JP, string TW, string CN, string IDN)
{
    public Text Each(Func<string, string> change) => new(change(KR), change(EN), change(JP), change(TW), change(CN), change(IDN));

    public static Text operator +(Text first, Text second) =>
        new(first.KR + second.KR, first.EN + second.EN, first.JP + second.JP, first.TW + second.TW, first.CN + second.CN, first.IDN + second.IDN);
}

/// <summary>The sheets of the text file. They only group the rows: a key is found whatever its sheet.</summary>
enum TextSheet { Text, Word, Contents, Status, Message, Skill, Item, Shop, Error, Mission }

sealed class Texts
{
    readonly Dictionary<string, (TextSheet Sheet, Text Text)> texts = [];

    public Text this[string key] => texts[key].Text;

    /// <summary>Gives the key back, so that a text can stand where its row names it. Saying the same again is fine.</summary>
    public string Add(TextSheet sheet, string key, Text text)
    {
        if (new[] { text.KR, text.EN, text.JP, text.TW, text.CN, text.IDN }.Any(string.IsNullOrWhiteSpace))
            throw new ContentFault($"{key} lacks a language");
        if (!texts.TryAdd(key, (sheet, text)) && texts[key].Text != text)
            throw new ContentFault($"{key} says two things");
        return key;
    }

    public void Save(string folder) => TableFile.Save(
        Path.Combine(folder, "LocalizeText.json"),
        Enum.GetValues<TextSheet>().Select(sheet => (sheet.ToString(), texts.Where(text => text.Value.Sheet == sheet).Select(Columns))));

    static IEnumerable<(string, object?)> Columns(KeyValuePair<string, (TextSheet, Text)> entry, int index)
    {
        var text = entry.Value.Item2;
        return
        [
            ("ID", index + 1), ("TEXT", entry.Key),
            ("KR", text.KR), ("EN", text.EN), ("JP", text.JP), ("TW", text.TW), ("CN", text.CN), ("IDN", text.IDN),
        ];
    }
}
