/*
 * Serves a chat that clients poll: both reading and writing answer with the lines after the last
 * one that the client knows. A written line is checked for its form, then for the player's
 * standing and rate, and then stored, while the oldest lines of the region are cut off. Typed
 * lines that may not be written are refused with a reason; announced summons skip the storing and
 * get the usual answer.
 */
namespace Lanternfall.GameServer;

/// <summary>
/// One channel for everybody in a region. Players write lines; clients also announce lucky summons by themselves, many at
/// once, and those are dropped in silence when there are too many, or when the player is muted.
/// </summary>
sealed class Chat(IStore store, ServerClock clock) : ISubject
{
    const string Channel = "total";
    const char SummonMark = 'ㅿ', Separator = '√';
    const int MostAnswered = 20, MostKept = 200, Longest = 300;

    /// <summary>
    /// Two separate limits, so that a burst of announced summons doesn't use up what the player may
    /// type.
    /// </summary>
    readonly RateLimit lines = new(5, TimeSpan.FromSeconds(5), TimeSpan.FromSeconds(30));
    readonly RateLimit summons = new(5, TimeSpan.FromSeconds(5), TimeSpan.Zero);

    public void Map(Api api)
    {
        api.Get("/chats/fetch-list", Read);
        api.Post("/chats/insert-one", Say);
    }

    Task<JsonNode> Read(Call call)
    {
        CheckChannel(call.Query("channel"));
        var (region, last) = (call.Region, call.Query("lastId"));
        return store.Read(data => Since(data, region, last));
    }

    Task<JsonNode> Say(Call call)
    {
        var (player, content, last) = (call.Player, call.Text("content"), call.Text("lastId"));
        CheckChannel(call.Text("channel"));
        var isSummon = content.Contains(SummonMark);
        // A content of 300 characters passes, 301 don't. The summon mark anywhere in it spares the
        // content the three-part form, but not the checks of length and control characters.
        if (content.Length is 0 or > Longest || content.Any(char.IsControl) || (!isSummon && !IsLine(content)))
            throw new Refusal("The line can't be read.");
        return store.Write(data =>
        {
            // Read from the table for each line, so muting works on a player who is already signed
            // in.
            bool isMuted = data.First($"SELECT standing FROM users WHERE id = {player.Id}", row => row.GetInt32(0)) != (int)Standing.Good;
            if (isMuted && !isSummon)
                throw Blocked("Muted by the operator");
            // A muted player never reaches the limits. Of what isn't added, a typed line throws
            // below, while a summon falls through to the answer.
            if (!isMuted && (isSummon ? summons : lines).Allows(player.Id, clock.Now))
                Add(data, call.Key, player, content);
            else if (!isSummon)
                throw Blocked("Excessive chatting in a short amount of time");
            return Since(data, player.Region, last);
        });
    }

    static void CheckChannel(string name)
    {
        if (name != Channel)
            throw new Refusal("An invalid channel.");
    }

    /// <summary>The costume, the rank and what was typed.</summary>
    static bool IsLine(string content) =>
        content.Split(Separator) is [var costume, var rank, not ""] && int.TryParse(costume, out _) && int.TryParse(rank, out _);

    static Refusal Blocked(string reason) => new("This user is blocked chatting.", 400, new JsonObject { ["reason"] = reason });

    static void Add(Database data, string id, Player player, string content)
    {
        // The id is the request's key, so a request that comes twice conflicts with its own first
        // line and is shown once.
        data.Run($"INSERT INTO chat (id, region, player, content) VALUES ({id}, {player.Region}, {player.Id}, {content}) ON CONFLICT DO NOTHING");
        // Skipping 200 lines finds the 201st newest, and it goes with all older ones. With 200
        // lines or fewer the inner query gives NULL, the comparison is never true and nothing is
        // deleted.
        data.Run($"""
            DELETE FROM chat WHERE region = {player.Region} AND number <=
                (SELECT number FROM chat WHERE region = {player.Region} ORDER BY number DESC LIMIT 1 OFFSET {MostKept})
            """);
    }

    /// <summary>The newest first. Who knows no line, or only one that is gone, gets the latest.</summary>
    static JsonNode Since(Database data, int region, string last) => new JsonArray([.. data.All($"""
        SELECT chat.id, chat.content, users.name, users.id FROM chat JOIN users ON users.id = chat.player
        WHERE chat.region = {region} AND chat.number > coalesce((SELECT number FROM chat WHERE id = {last}), 0)
        ORDER BY chat.number DESC LIMIT {MostAnswered}
        """, row => new JsonObject
        {
            ["_id"] = row.GetString(0), ["content"] = row.GetString(1), ["userName"] = row.GetString(2), ["userId"] = row.GetString(3),
        })]);
}
