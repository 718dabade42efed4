namespace Lanternfall.GameServer;

/// <summary>A ranking, the players' documents behind it, and the members that hold the score and what is shown beside it.</summary>
sealed record Board(string Name, string Collection, string Value, string Note)
{
    public static readonly Board Weekly = new("zorevu-rave-weekly", "game-rank-zorevu-rave-weekly", "score", "bestDamage");

    public static readonly Board[] All =
    [
        Weekly,
        new("zorevu-rave", "game-rank-zorevu-rave-alltime", "score", "bestDamage"),
        new("stage", "game-rank-stage", "stage", "simpleInfo"),
        new("battle-power", "game-rank-battle-power", "score", "battlepower"),
    ];
}

/// <summary>Who stands where: the higher score first, of equal scores the earlier one. Places count 1, 2, 3 without gaps.</summary>
sealed class Rankings(IStore store) : ISubject
{
    const int MostTop = 100, MostAround = 50;

    public void Map(Api api)
    {
        api.Get("/rankings/{board}/fetch-top", Top);
        api.Get("/rankings/{board}/fetch-around-user/{id}", Around);
    }

    /// <summary>Takes the score out of a ranking's document; other documents have none.</summary>
    public static void Score(Database data, Player player, string collection, JsonObject members, long now)
    {
        if (Board.All.FirstOrDefault(board => board.Collection == collection) is not { } board)
            return;
        var value = members[board.Value] is JsonValue score && score.TryGetValue(out long number) ? Math.Clamp(number, 0, int.MaxValue) : 0;
        var note = members[board.Note]?.ToString() ?? "";
        data.Run($"""
            INSERT INTO scores (player, region, board, value, reached, note) VALUES ({player.Id}, {player.Region}, {board.Name}, {value}, {now}, {note})
            ON CONFLICT (player, board) DO UPDATE SET value = excluded.value, note = excluded.note,
                reached = CASE WHEN scores.value = excluded.value THEN scores.reached ELSE excluded.reached END,
                settled = CASE WHEN excluded.value > 0 THEN 0 ELSE scores.settled END
            """);
    }

    static string Name(Call call) => Board.All.FirstOrDefault(board => board.Name == call.Path("board"))?.Name ?? throw Refusal.NotFound();

    Task<JsonNode> Top(Call call)
    {
        var (region, board, count) = (call.Region, Name(call), call.QueryNumber("count"));
        return store.Read<JsonNode>(data => List(data, region, board, 0, Math.Min(count, MostTop)));
    }

    Task<JsonNode> Around(Call call)
    {
        var (board, user, range) = (Name(call), call.Path("id"), Math.Min(call.QueryNumber("range"), MostAround));
        return store.Read<JsonNode>(data =>
        {
            var own = data.First($"SELECT region, value, reached FROM ranked WHERE player = {user} AND board = {board}",
                row => ((int Region, long Value, long Reached)?)(row.GetInt32(0), row.GetInt64(1), row.GetInt64(2)));
            if (own is not var (region, value, reached))
                return new JsonArray(AfterSeason(data, user, board) ?? throw Refusal.NotFound());
            var before = data.First($"""
                SELECT count(*) FROM ranked WHERE region = {region} AND board = {board}
                AND (value > {value} OR value = {value} AND (reached < {reached} OR reached = {reached} AND player < {user}))
                """, row => row.GetInt32(0));
            var first = Math.Max(before - range, 0);
            return List(data, region, board, first, before + range + 1 - first);
        });
    }

    /// <summary>
    /// Who scored last season and not yet in this one stands at place 0 with nothing. The client then forgets its old best,
    /// which it would otherwise wait to beat before it sends a score.
    /// </summary>
    static JsonObject? AfterSeason(Database data, string user, string board) => data.First($"""
        SELECT users.name, scores.note FROM scores JOIN users ON users.id = scores.player
        WHERE scores.player = {user} AND scores.board = {board} AND scores.settled = 1
        """, row => Entry(0, row.GetString(0), 0, row.GetString(1)));

    static JsonArray List(Database data, int region, string board, int first, int count)
    {
        var rows = data.All($"""
            SELECT name, value, note FROM ranked WHERE region = {region} AND board = {board}
            ORDER BY value DESC, reached, player LIMIT {count} OFFSET {first}
            """, row => (Name: row.GetString(0), Value: row.GetInt64(1), Note: row.GetString(2)));
        return new JsonArray([.. rows.Select((row, index) => Entry(first + index + 1, row.Name, row.Value, row.Note))]);
    }

    static JsonObject Entry(int place, string name, long value, string note) =>
        new() { ["ranking"] = place, ["userName"] = name, ["target"] = value, ["note"] = note };
}
