using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;

namespace Lanternfall.GameServer;

/// <summary>Readers of the operator's files, made by the compiler: looking the types up at run time would slow the start.</summary>
[JsonSourceGenerationOptions(JsonSerializerDefaults.Web, RespectNullableAnnotations = true, RespectRequiredConstructorParameters = true,
    ReadCommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true, UseStringEnumConverter = true)]
[JsonSerializable(typeof(ServerSettings))]
[JsonSerializable(typeof(Notice[]))]
[JsonSerializable(typeof(Coupon[]))]
[JsonSerializable(typeof(Letter))]
[JsonSerializable(typeof(SeasonLetter))]
[JsonSerializable(typeof(Sanction[]))]
sealed partial class OperatorJson : JsonSerializerContext
{
    static readonly JsonDocumentOptions lenient = new() { CommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true, AllowDuplicateProperties = false };

    /// <inheritdoc cref="Parse"/>
    public static T Read<T>(string text, JsonTypeInfo<T> type)
    {
        Parse(text);
        return JsonSerializer.Deserialize(text, type)!;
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
