/*
 * Keeps the accounts in the users table, where a row is found by region, platform and hashed
 * credential, or by region and folded name. Signing up only creates the row; signing in finds it
 * again and opens the session, and a name is taken in a later call. Whatever depends on stored
 * data is checked in the same store callback that writes, and a Refusal thrown there is how each
 * method turns a request down.
 */
namespace Lanternfall.GameServer;

/// <summary>Signing up and in, taking a name, linking a guest's account to another service, and leaving.</summary>
sealed class Accounts(IStore store, Sessions sessions, ServerClock clock, Mail mail, ServerOptions options) : ISubject
{
    /// <summary>
    /// Counts sign-ups only; signing in is not limited by it.
    /// </summary>
    readonly RateLimit signUps = new(options.SignUpsPerMinute, TimeSpan.FromMinutes(1), TimeSpan.Zero);

    public void Map(Api api)
    {
        api.Post("/users/signin", SignIn);
        api.Post("/users/signup", SignUp);
        api.Post("/users/change-guest-to-platform", Link);
        api.Post("/users/{user}/update-one", TakeName);
        api.Post("/users/{user}/delete-one", Leave);
        api.Get("/users/{id}/fetch-one", Show);
        api.Get("/users/{id}/check-kicked", IsKicked);
        api.Get("/users/check-name-existence", IsNameTaken);
        api.Get("/users/fetch-id-by-name", FindByName);
    }

    async Task<JsonNode> SignIn(Call call)
    {
        var region = call.Region;
        var credential = Credential.Read(call.Number("signinPlatform"), call.Text("signinToken"), options.TestIdentities);
        // The lookup includes the region, so a credential that signed up in region 0 is unknown in
        // region 1 until it signs up there too.
        return await store.Write<JsonNode>(data =>
        {
            var (id, standing) = Find(data, region, credential) ?? throw new Refusal("An invalid token.");
            // Relies on the order of Standing: Good (0) and Muted (1) pass, Kicked (2) and all
            // after it are refused. A value inserted in the enum would shift this border and the
            // meaning of the stored numbers.
            if (standing >= Standing.Kicked)
                throw new Refusal(standing switch
                {
                    Standing.Kicked => "The user is kicked.",
                    Standing.Blocked => "The user is blocked.",
                    _ => "The user has been deleted.",
                });
            // Of two devices at once, the same one is the last here and there.
            var token = sessions.Open(new Player(id, region), call.Key);
            // The column holds the token's hash, the same key under which Sessions files the
            // player. Sessions.GoOn reads it back after a restart, so both must keep using
            // Secret.Hash or everybody would be signed out.
            data.Run($"UPDATE users SET seen = {clock.Now}, session = {Secret.Hash(token)} WHERE id = {id}");
            return new JsonObject { ["userId"] = id, ["authToken"] = token };
        });
    }

    async Task<JsonNode> SignUp(Call call)
    {
        var region = call.Region;
        var credential = Credential.Read(call.Number("signinPlatform"), call.Text("signinToken"), options.TestIdentities);
        // The empty key is shared by everyone, so the limit holds for the whole server and not per
        // player. It is asked before the store, so attempts that are then refused as already
        // registered pass through it too.
        if (!signUps.Allows("", clock.Now))
            throw new Refusal("Too many sign-ups. Try again in a minute.");
        return await store.Once(call, clock.Now, data =>
        {
            var id = Secret.NewId();
            // Checked beside the insert, so that a credential leads to one account in a region and
            // Find has a single row to return.
            if (Find(data, region, credential) is not null)
                throw new Refusal("Already registered tokens.");
            data.Run($"""
                INSERT INTO users (id, region, platform, token, created, seen)
                VALUES ({id}, {region}, {credential.Platform}, {credential.Key}, {clock.Now}, {clock.Now})
                """);
            return new JsonObject { ["_id"] = id };
        });
    }

    /// <summary>The guest's token proves the ownership; the account keeps its id and all that belongs to it.</summary>
    async Task<JsonNode> Link(Call call)
    {
        var region = call.Region;
        // Identity refuses the platform of a guest, so linking leads only from a device to another
        // service.
        var identity = Credential.Identity(call.Number("signinPlatform"), call.Text("platformToken"), options.TestIdentities);
        var guest = Credential.Guest(call.Text("guestToken"));
        return await store.Once(call, clock.Now, data =>
        {
            var (id, _) = Find(data, region, guest) ?? throw new Refusal("Invalid guest token.");
            // The other service's account must still be free in this region; otherwise two rows
            // would answer to one credential.
            if (Find(data, region, identity) is not null)
                throw new Refusal("Already registered tokens.");
            // Replaces the guest's credential instead of adding a second one. From here on the
            // device's id no longer finds this account.
            data.Run($"UPDATE users SET platform = {identity.Platform}, token = {identity.Key} WHERE id = {id}");
            return new JsonObject { ["_id"] = id };
        });
    }

    /// <summary>
    /// The cast to a nullable tuple lets a missing row come back as null, which callers test for; a
    /// plain tuple could not be told from an account in good standing.
    /// </summary>
    static (string Id, Standing Standing)? Find(Database data, int region, Credential credential) => data.First(
        $"SELECT id, standing FROM users WHERE region = {region} AND platform = {credential.Platform} AND token = {credential.Key}",
        row => ((string, Standing)?)(row.GetString(0), (Standing)row.GetInt32(1)));

    /// <summary>
    /// A name is for good once the player's own record holds it; sending it again changes language and country only. Until
    /// then another can be taken: a client that never heard the answer finds the name that it has taken itself occupied.
    /// </summary>
    async Task<JsonNode> TakeName(Call call)
    {
        var player = call.Player;
        var (name, country, language) = (call.Text("name"), call.Text("country"), call.Text("language"));
        // The country is two capital ASCII letters: "KR" passes, "kr" and "KOR" don't.
        if (!Names.IsAllowed(name) || !Letter.Languages.Contains(language) || country.Length != 2 || !country.All(char.IsAsciiLetterUpper))
            throw new Refusal("The name, the country or the language is not allowed.");
        await store.Write(data =>
        {
            // The name counts as kept only when it isn't empty and the player's base document
            // exists; a new account fails both.
            var (current, isKept) = data.First($"""
                SELECT name, name <> '' AND EXISTS (SELECT * FROM documents WHERE player = users.id AND collection = {Documents.Base})
                FROM users WHERE id = {player.Id}
                """, row => (row.GetString(0), row.GetBoolean(1)));
            // A kept name must come back exactly, case included: "Anna" can't become "anna".
            // Before that, a name passes when nobody in the region has it or when the owner is the
            // player, so repeating the call works.
            if (isKept ? name != current : FindName(data, player.Region, name) is { } owner && owner != player.Id)
                throw new Refusal("The name can't be taken.");
            // The folded form must change together with the name, because FindName searches by it
            // alone.
            data.Run($"UPDATE users SET name = {name}, folded = {Names.Fold(name)}, country = {country}, language = {language} WHERE id = {player.Id}");
            // Tests the name read before the update, so the welcome mail goes out with the first
            // name and not when a name is changed or sent again.
            if (current == "")
                mail.Welcome(data, player.Id, language);
        });
        return new JsonObject();
    }

    /// <summary>Frees the name and the credential at once, so that the same device can start anew. Who was kicked can't.</summary>
    Task<JsonNode> Leave(Call call) => store.Once(call, clock.Now, data =>
    {
        // Not before: who asks again is no longer signed in.
        var player = call.Player;
        // Check and deletion are one statement: no row deleted means that the standing forbids it
        // or the account is gone. Good and Muted players can leave.
        if (data.Run($"DELETE FROM users WHERE id = {player.Id} AND standing < {(int)Standing.Kicked}") == 0)
            throw new Refusal("The account can't be deleted.");
        // Otherwise the token would go on finding a player whose row no longer exists.
        sessions.Close(player.Id);
        return new JsonObject();
    });

    Task<JsonNode> Show(Call call) => store.Read<JsonNode>(data => data.First(
        $"SELECT id, name, platform FROM users WHERE id = {call.Path("id")}",
        row => new JsonObject { ["_id"] = row.GetString(0), ["name"] = row.GetString(1), ["signinPlatform"] = row.GetInt32(2) }) ?? throw Refusal.NotFound());

    Task<JsonNode> IsKicked(Call call) => store.Read<JsonNode>(data => new JsonObject
    {
        ["isKicked"] = data.First($"SELECT standing FROM users WHERE id = {call.Path("id")}", row => row.GetInt32(0)) == (int)Standing.Kicked,
    });

    /// <summary>
    /// Only a hint for the client: nothing is reserved, and TakeName checks again when it writes.
    /// </summary>
    Task<JsonNode> IsNameTaken(Call call)
    {
        var (region, name) = (call.Region, call.Query("name"));
        if (!Names.IsAllowed(name))
            throw new Refusal("The name is not allowed.");
        return store.Read<JsonNode>(data => new JsonObject { ["existence"] = FindName(data, region, name) is not null });
    }

    Task<JsonNode> FindByName(Call call)
    {
        var (region, name) = (call.Region, call.Query("name"));
        return store.Read<JsonNode>(data => new JsonObject { ["_id"] = FindName(data, region, name) ?? throw Refusal.NotFound() });
    }

    /// <summary>
    /// Ignores case and stays within the region: "anna" finds "Anna", but not her namesake in
    /// another region. Sanctions uses it as well, inside its own write.
    /// </summary>
    public static string? FindName(Database data, int region, string name) =>
        data.First($"SELECT id FROM users WHERE region = {region} AND folded = {Names.Fold(name)}", row => row.GetString(0));
}
