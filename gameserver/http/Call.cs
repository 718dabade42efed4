using System.Globalization;
using System.Text;

namespace Lanternfall.GameServer;

/// <summary>The signed-in player behind a request.</summary>
sealed record Player(string Id, int Region);

/// <summary>One request as the subjects see it: what they ask for has the right kind, or the request is refused.</summary>
sealed class Call(HttpRequest request, JsonObject body, Sessions sessions, StatusBoard board)
{
    /// <summary>In bytes. Up to Kestrel's own limit longer ones are read and refused; beyond it the line goes dead.</summary>
    const int LongestBody = 1024 * 1024;

    static readonly UTF8Encoding strictText = new(false, throwOnInvalidBytes: true);

    /// <summary>Names the request. One that comes twice, or again because its answer was lost, has the same.</summary>
    public string Key { get; } = request.Headers["idempotency-key"].ToString() is { Length: > 0 } key ? Secret.Hash($"{request.Path} {key}") : Secret.NewId();

    /// <summary>The owner of the request's token, who must be the user that the path names, if it names one.</summary>
    public Player Player
    {
        get
        {
            var player = sessions.Find(request.Headers["auth-token"].ToString()) ?? throw new Refusal(Refusal.IsShown(request) ? "Expired authentication token." : "Access denied.", 401);
            if (request.RouteValues.TryGetValue("user", out var named) && (string?)named != player.Id)
                throw new Refusal("Access denied.", 401);
            return player;
        }
    }

    /// <summary>The region that the client has chosen. What belongs to a player goes by <see cref="Player"/> instead.</summary>
    public int Region
    {
        get
        {
            var chosen = request.Headers["server"].ToString();
            var index = chosen == "" ? 0 : Whole(chosen);
            return board.Settings.Regions.Any(region => region.Index == index) ? index : throw new Refusal("There is no such server.");
        }
    }

    /// <summary>The request's members without "_id".</summary>
    public JsonObject Members
    {
        get
        {
            var members = body.DeepClone().AsObject();
            members.Remove("_id");
            return members;
        }
    }

    public string Path(string name) => (string)request.RouteValues[name]!;

    public string Query(string name) => request.Query[name] is [{ } value] ? value : throw new Refusal($"\"{name}\" is missing.");

    public int QueryNumber(string name) => Whole(Query(name));

    public string Text(string member) =>
        body[member] is JsonValue value && value.TryGetValue(out string? text) ? text : throw new Refusal($"\"{member}\" must be a text.");

    public int Number(string member) =>
        body[member] is JsonValue value && value.TryGetValue(out int number) ? number : throw new Refusal($"\"{member}\" must be a whole number.");

    static int Whole(string text) =>
        int.TryParse(text, NumberStyles.None, CultureInfo.InvariantCulture, out var number) ? number : throw new Refusal("A whole number was expected.");

    /// <summary>Every body of the protocol is one flat object of texts and whole numbers.</summary>
    public static async Task<JsonObject> ReadBody(HttpRequest request)
    {
        const int mostMembers = 17;
        using var bytes = new MemoryStream();
        await request.Body.CopyToAsync(bytes);
        if (bytes.Length > LongestBody)
            throw new Refusal("The request is too long.");
        try
        {
            var text = strictText.GetString(bytes.GetBuffer(), 0, (int)bytes.Length);
            var body = JsonNode.Parse(text, null, new JsonDocumentOptions { AllowDuplicateProperties = false }) as JsonObject;
            if (body is not null && body.Count <= mostMembers && body.All(member => IsPlain(member.Value)))
                return body;
        }
        // The last is thrown for escaped halves of characters.
        catch (Exception fault) when (fault is DecoderFallbackException or JsonException or InvalidOperationException)
        {
        }
        throw new Refusal("The request can't be read.");
    }

    static bool IsPlain(JsonNode? value) => value?.GetValueKind() switch
    {
        JsonValueKind.String => value.GetValue<string>() is not null,
        JsonValueKind.Number => value.AsValue().TryGetValue(out long _),
        _ => false,
    };
}
