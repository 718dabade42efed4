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

    public static Refusal NotFound() => new("Not found.", 404);
}
