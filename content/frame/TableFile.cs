using System.Globalization;
using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;

namespace Lanternfall.Content;

/// <summary>Writes sheets as JSON, a row a line, so that a change of a number is a change of a line.</summary>
static class TableFile
{
    /// <summary>Above this a reader that takes numbers as doubles would lose digits.</summary>
    static readonly BigInteger largestExact = BigInteger.Pow(2, 53);

    static readonly JsonSerializerOptions readable = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    public static void Save(string file, IEnumerable<(string Name, IEnumerable<IEnumerable<(string, object?)>> Rows)> sheets)
    {
        var text = new StringBuilder("{");
        foreach (var (name, rows) in sheets)
        {
            text.Append(text.Length > 1 ? ",\n" : "\n").Append($"\"{name}\": [");
            text.AppendJoin(",", rows.Select(row => "\n{" + string.Join(",", row.Select(cell => $"\"{cell.Item1}\":{Json(cell.Item2)}")) + "}"));
            text.Append("\n]");
        }
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllText(file, text.Append("\n}\n").ToString());
    }

    static string Json(object? value) => value switch
    {
        null => "\"\"",
        string text => JsonSerializer.Serialize(text, readable),
        bool flag => flag ? "1" : "0",
        Enum member => Convert.ToInt32(member).ToString(CultureInfo.InvariantCulture),
        BigInteger big => BigInteger.Abs(big) < largestExact ? big.ToString() : $"\"{big}\"",
        // Twelve places keep the smallest rate we use and never need an exponent.
        double number => number.ToString("0.############", CultureInfo.InvariantCulture),
        DateTime time => time == default ? "\"0\"" : time.ToString("'\"'yyyy-MM-dd HH:mm:ss'\"'", CultureInfo.InvariantCulture),
        _ => Convert.ToString(value, CultureInfo.InvariantCulture)!,
    };
}
