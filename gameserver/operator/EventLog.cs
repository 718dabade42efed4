namespace Lanternfall.GameServer;

/// <summary>
/// What clients report about play, one JSON object a line. Players' complaints about others have a file of their own, so
/// that a flood of events can't wash them away.
/// </summary>
sealed class EventLog(DataFolder folder, ServerClock clock) : ISubject
{
    const int LongestContent = 64 * 1024;

    readonly LogFile events = new(folder.At("events.log")), complaints = new(folder.At("complaints.log"));

    readonly RateLimit accusations = new(10, TimeSpan.FromMinutes(1), TimeSpan.Zero);

    public void Map(Api api) => api.Post("/logs/insert-one", call =>
    {
        var (player, collection, content) = (call.Player, call.Text("collection"), call.Text("content"));
        if (collection.Length is 0 or > 64 || content.Length > LongestContent)
            throw new Refusal("The event is too long.");
        bool isComplaint = collection is "report-chat" or "report-cheat";
        if (isComplaint && !accusations.Allows(player.Id, clock.Now))
            return Task.FromResult<JsonNode>(new JsonObject());
        (isComplaint ? complaints : events).Append(new JsonObject
        {
            ["time"] = clock.Now, ["region"] = player.Region, ["user"] = player.Id, ["collection"] = collection, ["content"] = content,
        });
        return Task.FromResult<JsonNode>(new JsonObject());
    });
}

/// <summary>Only ever grows, up to its limit; then it starts anew and the full one is kept beside it.</summary>
sealed class LogFile(string path)
{
    const long Limit = 16 * 1024 * 1024;

    readonly Lock turn = new();

    public void Append(JsonObject entry)
    {
        lock (turn)
        {
            if (new FileInfo(path) is { Exists: true, Length: > Limit })
                File.Move(path, path + ".old", overwrite: true);
            // Never kept open: the operator may put it away at any time.
            File.AppendAllText(path, Api.Write(entry) + "\n");
        }
    }
}
