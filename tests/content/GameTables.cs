/*
 * Loads the written JSON tables into memory as text, so that tests can compare cells without the
 * game's own parsers. Of hands out one set for each region and builds it at the first request.
 * Tests then read a whole sheet through the indexer, the translations through Texts, or single
 * cells by column pattern through Cells.
 */
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Lanternfall.Tests.Content;

/// <summary>The written tables of one region, as plain text cells: a sheet is a list of rows, a row a map of columns.</summary>
sealed class GameTables
{
    static readonly string folder = Path.Combine(TestFolders.Content, "TableDatas");

    static readonly Dictionary<bool, GameTables> regions = [];

    readonly Dictionary<string, List<Dictionary<string, string>>> sheets = [];

    GameTables(bool global)
    {
        var rules = Directory.EnumerateFiles(folder, "*.json").Where(file => Path.GetFileName(file).StartsWith("GB_") == global);
        // The texts have no file of their own for Global, so they are appended to both sets;
        // Distinct drops the second mention where the filter has let them through. A sheet name
        // that comes again replaces the earlier sheet.
        foreach (var file in rules.Append(Path.Combine(folder, "LocalizeText.json")).Distinct())
            foreach (var (name, rows) in JsonNode.Parse(File.ReadAllText(file))!.AsObject())
                sheets[Path.GetFileNameWithoutExtension(file) == "LocalizeText" ? "Texts." + name : name] =
                    [.. rows!.AsArray().Select(row => row!.AsObject().ToDictionary(cell => cell.Key, cell => Cell(cell.Value!)))];
    }

    /// <summary>True is the Global region's set, false the one of all others.</summary>
    public static GameTables Of(bool global) => regions.TryGetValue(global, out var tables) ? tables : regions[global] = new(global);

    public List<Dictionary<string, string>> this[string sheet] => sheets[sheet];

    public IEnumerable<Dictionary<string, string>> Texts => sheets.Where(sheet => sheet.Key.StartsWith("Texts.")).SelectMany(sheet => sheet.Value);

    /// <summary>Columns named like HOLDING_EFFECT_*_TYPE too.</summary>
    public IEnumerable<(int Row, string Column, string Value)> Cells(string sheet, string column)
    {
        // The length rule keeps both ends from overlapping: HOLDING_EFFECT_TYPE has 19 letters,
        // the ends of HOLDING_EFFECT_*_TYPE have 15 and 5, so it doesn't fit.
        var parts = column.Split('*');
        foreach (var (row, index) in sheets[sheet].Select((row, index) => (row, index)))
            foreach (var (name, value) in row)
                if (parts.Length == 1 ? name == column : name.StartsWith(parts[0]) && name.EndsWith(parts[1]) && name.Length > parts[0].Length + parts[1].Length)
                    yield return (index, name, value);
    }

    /// <summary>
    /// Strings lose their quotes and numbers keep their JSON spelling, so 0 and "0" compare alike.
    /// </summary>
    static string Cell(JsonNode value) => value.GetValueKind() == JsonValueKind.String ? value.GetValue<string>() : value.ToJsonString();
}
