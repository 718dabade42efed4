namespace Lanternfall.GameServer;

/// <summary>
/// Ends a request with an answer that the client understands: 400, 401, 404 or 503. It takes any other status for a
/// broken network and ends the game. Some messages it compares letter by letter.
/// </summary>
sealed class Refusal(string message, int status = 400, JsonObject? details = null) : Exception(message)
{
    public int Status => status;

    public JsonObject Body
    {
        get
        {
            var body = details ?? [];
            body["message"] = Message;
            return body;
        }
    }

    /// <summary>
    /// Two messages make the client stop saving until its next start. It tells the player only where it shows the refusal;
    /// elsewhere, in a log or a mail's red dot, they would end all saving in silence.
    /// </summary>
    public static bool IsShown(HttpRequest request) =>
        request.Path.Value is { } path && (path is "/status" or "/server-time" or "/chats/insert-one"
            || path.StartsWith("/custom-tables/", StringComparison.Ordinal) || path.EndsWith("/check-kicked", StringComparison.Ordinal));

    public static Refusal NotFound() => new("Not found.", 404);
}
