namespace Lanternfall.GameServer;

/// <summary>
/// The players' records: one document for each player and collection, always written whole. Nothing in them is read or
/// changed here but the scores, which the rankings need. The last write wins.
/// </summary>
sealed class Documents(IStore store, ServerClock clock) : ISubject
{
    public const string Base = "user-base-data", Equipment = "user-equipment-data";

    /// <summary>In characters: many times what the largest record of a complete player takes.</summary>
    const int Longest = 128 * 1024;

    static readonly HashSet<string> collections =
    [
        Base, "user-account-data", "user-currency-data", "user-growth-data", "user-stat-data", Equipment, "user-ability-data",
        "user-contents-stage-data", "user-attendance-data", "user-instance-data", "user-skill-equipped-data", "user-skill-owned-data",
        "user-mission", "user-ad-data", "user-shop", .. Board.All.Select(board => board.Collection),
    ];

    public void Map(Api api)
    {
        api.Post("/custom-tables/{collection}/{user}/insert-one", Insert);
        api.Post("/custom-tables/{collection}/{user}/update-one", Update);
        api.Get("/custom-tables/{collection}/{user}/fetch-one", Fetch);
    }

    static string Collection(Call call) => call.Path("collection") is var name && collections.Contains(name) ? name : throw Refusal.NotFound();

    /// <summary>Written out before the store is asked: there, the changes of all players wait for one thread.</summary>
    static string Text(JsonObject members) => Api.Write(members) is { Length: <= Longest } text ? text : throw new Refusal("The document is too long.");

    /// <summary>Inserting again replaces the members and keeps the id: clients do so after an interrupted start.</summary>
    async Task<JsonNode> Insert(Call call)
    {
        var (player, collection, members) = (call.Player, Collection(call), call.Members);
        var text = Text(members);
        var id = await store.Write(data =>
        {
            var id = data.First($"""
                INSERT INTO documents (player, collection, id, members, updated)
                VALUES ({player.Id}, {collection}, {Secret.NewId()}, {text}, {clock.Now})
                ON CONFLICT (player, collection) DO UPDATE SET members = excluded.members, updated = excluded.updated
                RETURNING id
                """, row => row.GetString(0))!;
            Rankings.Score(data, player, collection, members, clock.Now);
            return id;
        });
        return new JsonObject { ["_id"] = id };
    }

    async Task<JsonNode> Update(Call call)
    {
        var (player, collection, members, id) = (call.Player, Collection(call), call.Members, call.Text("_id"));
        var text = Text(members);
        await store.Write(data =>
        {
            if (data.Run($"""
                UPDATE documents SET members = {text}, updated = {clock.Now}
                WHERE player = {player.Id} AND collection = {collection} AND id = {id}
                """) == 0)
                throw Refusal.NotFound();
            Rankings.Score(data, player, collection, members, clock.Now);
        });
        return new JsonObject { ["_id"] = id };
    }

    Task<JsonNode> Fetch(Call call)
    {
        var (player, collection) = (call.Player, Collection(call));
        return store.Read<JsonNode>(data =>
        {
            var (id, members) = data.First($"SELECT id, members FROM documents WHERE player = {player.Id} AND collection = {collection}",
                row => ((string, string)?)(row.GetString(0), row.GetString(1))) ?? throw Refusal.NotFound();
            var document = JsonNode.Parse(members)!.AsObject();
            document.Insert(0, "_id", id);
            return document;
        });
    }
}
