using System.Text.Json.Serialization;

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
sealed partial class OperatorJson : JsonSerializerContext;
