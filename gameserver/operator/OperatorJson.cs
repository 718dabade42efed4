using System.Text;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;

namespace Lanternfall.GameServer;

/// <summary>Readers of the operator's files, made by the compiler: looking the types up at run time would slow the start.</summary>
[JsonSourceGenerationOptions(JsonSerializerDefaults.Web, RespectNullableAnnotations = true, RespectRequiredConstructorParameters = true,
    ReadCommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true, UseStringEnumConverter = true,
    // A letter whose "to" is misspelt would go to everybody.
    UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow, Converters = [typeof(TextsByLanguage)])]
[JsonSerializable(typeof(ServerSettings))]
[JsonSerializable(typeof(Notice[]))]
[JsonSerializable(typeof(Coupon[]))]
[JsonSerializable(typeof(Letter))]
[JsonSerializable(typeof(SeasonLetter))]
[JsonSerializable(typeof(Sanction[]))]
sealed partial class OperatorJson : JsonSerializerContext
{
    static readonly JsonDocumentOptions lenient = new() { CommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true, AllowDuplicateProperties = false };

    static readonly UTF8Encoding strictText = new(false, throwOnInvalidBytes: true);

    /// <summary>What another encoding has written would reach the players as question marks.</summary>
    public static string TextOf(string file)
    {
        try
        {
            return File.ReadAllText(file, strictText);
        }
        catch (DecoderFallbackException)
        {
            throw new FormatException("It isn't written in UTF-8.");
        }
    }

    /// <inheritdoc cref="Parse"/>
    public static T Read<T>(string text, JsonTypeInfo<T> type)
    {
        Parse(text);
        return JsonSerializer.Deserialize(text, type)!;
    }

    /// <summary>A list in which nothing stands twice: only one of them would count, and not always the one that was meant.</summary>
    public static T[] ReadList<T>(string text, JsonTypeInfo<T[]> type, Func<T, string> name)
    {
        var list = Read(text, type);
        return list.CountBy(name).FirstOrDefault(entry => entry.Value > 1).Key is { } twice ? throw new FormatException($"{twice} stands there twice.") : list;
    }

    /// <exception cref="FormatException">Something is null that stands in a list, or the whole file is.</exception>
    public static JsonNode Parse(string text) =>
        JsonNode.Parse(text, null, lenient) is { } node && !HoldsNothing(node) ? node : throw new FormatException("Something in it is null.");

    static bool HoldsNothing(JsonNode? node) => node switch
    {
        null => true,
        JsonArray list => list.Any(HoldsNothing),
        // Members may be null where the record says so.
        JsonObject record => record.Any(member => member.Value is not null && HoldsNothing(member.Value)),
        _ => false,
    };
}

/// <summary>A text under any other word than a client's language would never be shown.</summary>
sealed class TextsByLanguage : JsonConverter<Dictionary<string, string>>
{
    public override Dictionary<string, string> Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options)
    {
        var texts = JsonNode.Parse(ref reader) as JsonObject ?? throw new JsonException("Texts stand by language: { \"EN\": \"Hello\" }.");
        if (texts.FirstOrDefault(text => !Letter.Languages.Contains(text.Key)).Key is { } other)
            throw new JsonException($"\"{other}\" is none of the languages {string.Join(", ", Letter.Languages)}.");
        if (texts.FirstOrDefault(text => text.Value?.GetValueKind() != JsonValueKind.String).Key is { } empty)
            throw new JsonException($"\"{empty}\" holds no text.");
        return texts.ToDictionary(text => text.Key, text => text.Value!.GetValue<string>());
    }

    public override void Write(Utf8JsonWriter writer, Dictionary<string, string> texts, JsonSerializerOptions options) =>
        new JsonObject(texts.Select(text => KeyValuePair.Create(text.Key, (JsonNode?)text.Value))).WriteTo(writer);
}
