using System.Text.Json.Serialization;

namespace Lanternfall.GameServer;

/// <summary>Something that a mail or a coupon gives, in the words of the game's own tables.</summary>
/// <param name="Chart">1 a currency, 2 an item, 3 a skill, 4 a product of the shop.</param>
/// <param name="Type">The currency, the kind of item or the skill.</param>
/// <param name="Value">The id of the item or the product.</param>
public sealed record Attachment(
    [property: JsonPropertyName("CHART_TYPE")] int Chart,
    [property: JsonPropertyName("TYPE")] int Type = 0,
    [property: JsonPropertyName("VALUE")] int Value = 0,
    [property: JsonPropertyName("NAME")] string Name = "",
    int Amount = 1)
{
    /// <summary>Clients would take away what is less than nothing.</summary>
    [JsonPropertyName("amount")]
    public int Amount { get; init; } = Amount > 0 ? Amount : throw new FormatException($"an amount of {Amount} gives nothing.");

    /// <summary>All five members: clients drop what lacks one.</summary>
    public JsonNode ToJson() => new JsonObject { ["CHART_TYPE"] = Chart, ["TYPE"] = Type, ["VALUE"] = Value, ["NAME"] = Name, ["amount"] = Amount };

    public static JsonArray ToJson(IEnumerable<Attachment> items) => new([.. items.Select(item => item.ToJson())]);
}

/// <summary>A letter of the operator, its texts by language.</summary>
/// <param name="To">A player's name, or nobody's for all.</param>
sealed record Letter(Dictionary<string, string> Title, Dictionary<string, string> Content, Attachment[] Items, string? To = null, int Region = 0)
{
    /// <summary>The languages that clients ask for.</summary>
    public static readonly string[] Languages = ["CN", "ID", "JP", "KR", "EN"];

    /// <summary>The text in the player's language, or the English one.</summary>
    public static string In(Dictionary<string, string>? texts, string language) => texts?.GetValueOrDefault(language) ?? texts?.GetValueOrDefault("EN") ?? "";

    /// <summary>The same, or else any that there is: a letter without a text says nothing to anybody.</summary>
    public static string InAny(Dictionary<string, string>? texts, string language) =>
        In(texts, language) is { Length: > 0 } text ? text : texts?.Values.FirstOrDefault(text => text != "") ?? "";
}
