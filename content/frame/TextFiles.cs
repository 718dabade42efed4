using System.Text.RegularExpressions;

namespace Lanternfall.Content;

/// <summary>
/// The texts of screens, a file for each, as people write them:
/// <code>
/// refresh_time(hours, minutes)
///   KR 새날까지 {0}시간 {1}분
///   EN New day in {0}h {1}m
/// </code>
/// What stands in brackets are the words that the game fills in; every language has to use each of them. \n starts a new line.
/// </summary>
static partial class TextFiles
{
    static readonly string[] languages = ["KR", "EN", "JP", "TW", "CN", "ID"];

    public static void Write(Tables tables)
    {
        var program = typeof(TextFiles).Assembly;
        foreach (var file in program.GetManifestResourceNames().Where(name => name.EndsWith(".txt")).Order(StringComparer.Ordinal))
        {
            using var reader = new StreamReader(program.GetManifestResourceStream(file)!);
            var lines = reader.ReadToEnd().ReplaceLineEndings("\n").Split('\n').Index().Where(line => line.Item.Length > 0 && line.Item[0] != '#');
            foreach (var entry in lines.Chunk(1 + languages.Length))
                Add(tables, $"content/texts/{file}({entry[0].Index + 1})", [.. entry.Select(line => line.Item)]);
        }
    }

    static void Add(Tables tables, string place, string[] entry)
    {
        if (Head().Match(entry[0]) is not { Success: true } head || !entry.Skip(1).Select(line => line[..Math.Min(line.Length, 5)]).SequenceEqual(languages.Select(language => $"  {language} ")))
            throw new ContentFault($"{place}: after \"{entry[0]}\" should come {string.Join(", ", languages)}, a line each");
        var words = Enumerable.Range(0, head.Groups["word"].Captures.Count).Select(word => word.ToString());
        string[] texts = [.. entry.Skip(1).Select(line => line[5..].Replace(@"\n", "\n"))];
        if (texts.FirstOrDefault(text => !Place().Matches(text).Select(place => place.Groups[1].Value).Distinct().Order().SequenceEqual(words)) is { } odd)
            throw new ContentFault($"{place}: \"{odd}\" doesn't use exactly what {entry[0]} is given");
        tables.Texts.Add(TextSheet.Text, "text_key_" + head.Groups["key"].Value, new(texts[0], texts[1], texts[2], texts[3], texts[4], texts[5]));
    }

    [GeneratedRegex(@"^(?<key>\w+)(\((?<word>[\w ]+)(, (?<word>[\w ]+))*\))?$")]
    private static partial Regex Head();

    [GeneratedRegex(@"\{(\d+)(:[^}]*)?\}")]
    private static partial Regex Place();
}
