/*
 * Runs a LocalServer on a temporary folder, fills it with players, rankings, chat, letters and
 * news, and points the game's client at it. Join replaces an earlier instance and calls Open,
 * which writes the news, starts the server and builds ranks and letters from the tables. Fill then
 * signs everybody up over HTTP on another thread and returns the player's id and token, which Open
 * puts into the client. OnDestroyed stops the server, empties the address and deletes the folder.
 */
using System.Net.Http.Json;
using System.Text.Json;
using System.Text.Json.Nodes;
using Lanternfall.GameServer;

namespace Lanternfall.Gallery;

/// <summary>
/// A game server where the player is one of twelve: all stand in the four rankings and have something to say, letters
/// of each kind wait, and there is news. It goes with the host, or when the next one comes.
/// </summary>
public sealed class LivelyServer : Component
{
    const string ObjectName = "LivelyServer";

    /// <summary>
    /// The order counts: it gives each one's place in the rankings, around the middle place that
    /// Fill keeps for the player, and the order of the chat.
    /// </summary>
    static readonly (string Name, string Line)[] others =
    [
        ("Juniper", "Has anybody seen my left boot? The boars took it"),
        ("Moth", "I only came for the light"),
        ("Fennel", "Selling one soup, barely stirred"),
        ("Bramble", "World 3 smells of wet fox"),
        ("Wick", "Who keeps counting the lanterns? It's nine thousand. Still"),
        ("Tansy", "My pet outranks me now and knows it"),
        ("Soot", "brb, dragon"),
        ("등불지기", "오늘 밤은 안개가 짙네요"),
        ("Marlow", "Tip: the kraken is ticklish behind the third arm. Not the second. Never the second"),
        ("Pip", "first!"),
        ("Ember", "second"),
    ];

    readonly string folder = Directory.CreateTempSubdirectory("lanternfall-lively").FullName;
    LocalServer? server;

    /// <summary>Signs the player in there, with the name in his records. Nothing is saved by itself.</summary>
    public static void Join(string nickname = "Mirabel")
    {
        var before = SceneObject.Find(ObjectName);
        // The earlier server has to go before the new one opens, because its OnDestroyed empties
        // the shared server address and would wipe out the new one.
        if (before != null)
            before.Remove();
        var thing = new SceneObject(ObjectName);
        // Kept so that it outlasts a change of scene, such as the one TitleScene makes right after
        // Join.
        Scenes.Keep(thing);
        thing.AddComponent<LivelyServer>().Open(nickname);
    }

    void Open(string nickname)
    {
        var player = Player;
        // A name already in the records wins; the argument only fills an empty one.
        if (player.a_vUserBaseData.m_strNickname.Length == 0)
            player.a_vUserBaseData.m_strNickname = nickname;
        // A negative server index counts as region 0. The same number goes into the request header
        // and into each letter.
        int region = Math.Max((int)player.a_eServerIndex, 0);
        WriteNews();
        // The server works on the folder that WriteNews and Fill write to, and takes its time from
        // the host. The call blocks, since its address is needed from here on.
        server = LocalServer.Start(new ServerOptions { DataFolder = folder, Clock = Host.Current.TimeProvider }).GetAwaiter().GetResult();
        // The tables belong to the main thread.
        var ranks = Enumerable.Range(0, others.Length + 1).Select(Rank).ToArray();
        var letters = Letters(region);
        // Task.Run takes the requests off this thread, so that blocking here cannot deadlock with
        // continuations that would want to return to it.
        var (id, token) = Task.Run(() => Fill(region, player.a_vUserBaseData.m_strNickname, ranks, letters)).GetAwaiter().GetResult();

        // A Uri without a path prints with a closing slash, which is cut off here.
        GameSettings.ServerAddress = server.Address.ToString().TrimEnd('/');
        // The client does not sign in itself: it gets the id and token from Fill and is marked as
        // connected and logged in, before the requests below are started.
        var client = Server;
        (client.m_strUserID, client.m_strAuthToken, client.m_bConnectionState, client.m_bLoginState) = (id, token, true, true);
        player.a_vUserBaseData.m_strUserID = id;
        client.StartRoutine(client.GetServerList(null));
        // Asks once for each board except None, which is no ranking. The answers are not used
        // here.
        foreach (var board in Enum.GetValues<GT_RankingType>())
            if (board != GT_RankingType.None)
                client.GetAroundRankings(board, 0, _ => { });
    }

    protected override void OnDestroyed()
    {
        // Waits for the stop before the folder is deleted, so that the server is not still at work
        // in it. The field is null if Open failed before the start.
        server?.Stop().GetAwaiter().GetResult();
        GameSettings.ServerAddress = "";
        Directory.Delete(folder, recursive: true);
    }

    /// <summary>
    /// Needs a started server. Ranks and letters come ready-made, because this runs off the main
    /// thread and must not read the tables. Returns the player's own id and token.
    /// </summary>
    async Task<(string Id, string Token)> Fill(int region, string nickname, Dictionary<string, object>[] ranks, JsonObject[] letters)
    {
        // Without a proxy, requests go straight to the local server whatever the system's settings
        // are.
        using var http = new HttpClient(new SocketsHttpHandler { UseProxy = false }) { BaseAddress = server!.Address };
        http.DefaultRequestHeaders.Add("server", $"{region}");
        // The player stands in the middle.
        int place = others.Length / 2;
        var own = await SignUp(nickname, ranks[place]);
        // One after the other, so that the chat reads in order.
        for (int i = 0; i < others.Length; i++)
        {
            // Leaves out the player's place. With eleven others that is 5, so index 4 takes place
            // 4 and index 5 takes place 6.
            var (_, token) = await SignUp(others[i].Name, ranks[i < place ? i : i + 1]);
            string costume = $"{ranks[i]["costume"]}";
            // A line is packed as costume id, a number counted from 1, and the text, with √
            // between them.
            await Ask("/chats/insert-one", token, new() { ["channel"] = "total", ["content"] = $"{costume}√{i + 1}√{others[i].Line}", ["lastId"] = "" });
        }
        // This line carries no costume or number, just one text led by ㅿ.
        await Ask("/chats/insert-one", own.Token, new() { ["channel"] = "total", ["content"] = "ㅿ Mirabel summoned Grandmother's Ladle (Weapon)!", ["lastId"] = "" });
        // Letters are not sent but written as files, from 0.json upwards. The mail-inbox folder
        // must exist by now, since writing a file does not create it.
        foreach (var (i, letter) in letters.Index())
            await File.WriteAllTextAsync(Path.Combine(folder, "mail-inbox", $"{i}.json"), letter.ToJsonString());
        return own;

        async Task<(string Id, string Token)> SignUp(string name, Dictionary<string, object> rank)
        {
            // The token is made from the name, so each account needs a name of its own.
            var credentials = new Dictionary<string, object> { ["signinPlatform"] = 1, ["signinToken"] = $"device of {name}" };
            await Ask("/users/signup", "", credentials);
            var signedIn = await Ask("/users/signin", "", credentials);
            var (id, token) = (signedIn["userId"]!.GetValue<string>(), signedIn["authToken"]!.GetValue<string>());
            await Ask($"/users/{id}/update-one", token, new() { ["country"] = "EN", ["language"] = "EN", ["name"] = name });
            // A rank holds the bare costume number beside the table rows. The type test lets only
            // rows through, so "costume" is not taken for a table's name.
            foreach (var (collection, members) in rank)
                if (members is Dictionary<string, object> row)
                    await Ask($"/custom-tables/{collection}/{id}/insert-one", token, row);
            return (id, token);
        }

        // Posts the members as JSON and throws on a status that is not a success, so a failed
        // request ends the filling instead of leaving gaps unseen.
        async Task<JsonNode> Ask(string path, string token, Dictionary<string, object> members)
        {
            using var request = new HttpRequestMessage(HttpMethod.Post, path) { Content = JsonContent.Create(members) };
            request.Headers.Add("auth-token", token);
            using var answer = await http.SendAsync(request);
            answer.EnsureSuccessStatusCode();
            return (await answer.Content.ReadFromJsonAsync<JsonNode>())!;
        }
    }

    /// <summary>What the player in that place has reached and wears: a row for each ranking.</summary>
    static Dictionary<string, object> Rank(int place)
    {
        // Place 0 is the best. With eleven others it gets 12 here and place 11 gets 1, and the
        // scores, stage and power below grow with it.
        int ahead = others.Length + 1 - place;
        int costume = Pick<G_CostumeData>(place * 3);
        // Five parts joined by ^: costume, equipment, wing, 0 or 1 in turn, and support unit.
        string worn = string.Join('^', costume, Pick<G_EquipmentData>(place * 2), Pick<G_WingData>(place),
            place % 2, Pick<G_SupportUnitData>(place));
        // The stage is picked at ahead squared, from index 1 for the last place to 144 for the
        // first, capped at the last row. Without rows, ahead itself is used as the id.
        var stages = Rows<G_StageData>().Where(v => v.a_eSubType == GT_FieldSubType.Stage_Normal).ToArray();
        // Each place has 37 times the power of the next: 37^3 = 50,653 for the last and 37^14 for
        // the first.
        var power = BigInteger.Pow(37, ahead + 2);
        // Weekly and all-time boards share this row. Scores run from 1,730 to 20,760.
        var damage = new Dictionary<string, object> { ["score"] = ahead * 1730, ["bestDamage"] = $"{worn}^{G_Calculator.GetLargeValue(ahead * 1730)}" };
        return new()
        {
            ["costume"] = costume,
            [G_Calculator.GetRankingTableName(GT_RankingType.ZorevuRaveWeekly)] = damage,
            [G_Calculator.GetRankingTableName(GT_RankingType.ZorevuRaveAllTime)] = damage,
            [G_Calculator.GetRankingTableName(GT_RankingType.StageAllTime)] = new Dictionary<string, object>
            {
                ["stage"] = stages.Length == 0 ? ahead : stages[Math.Min(ahead * ahead, stages.Length - 1)].a_iID, ["simpleInfo"] = worn,
            },
            [G_Calculator.GetRankingTableName(GT_RankingType.BattlePowerAllTime)] = new Dictionary<string, object>
            {
                ["score"] = G_UserRanking_BattlePower.GetScore(power), ["battlepower"] = $"{worn}^{G_Calculator.GetLargeValue(power)}",
            },
        };
    }

    /// <summary>
    /// The index wraps round the table, so with four rows 6 gives rows[2]. It must not be negative.
    /// An empty table gives 0.
    /// </summary>
    static int Pick<T>(int index) where T : G_GlobalDataClass => Rows<T>().ToArray() is { Length: > 0 } rows ? rows[index % rows.Length].a_iID : 0;

    static JsonObject[] Letters(int region)
    {
        static JsonObject Currency(GT_CurrencyType type, int amount) => Item(1, (int)type, 0, amount);
        static JsonObject Thing(GT_EquipmentType type, int id, int amount = 1) => Item(2, (int)type, id, amount);
        // The chart decides where the id goes: charts 1 and 3 carry it in TYPE, chart 2 has the
        // kind in TYPE and the id in VALUE, and chart 4 has a product id in VALUE.
        static JsonObject Item(int chart, int type, int value, int amount) => new() { ["CHART_TYPE"] = chart, ["TYPE"] = type, ["VALUE"] = value, ["amount"] = amount };
        JsonObject Letter(string title, string content, params JsonNode[] items) => new()
        {
            ["title"] = new JsonObject { ["EN"] = title }, ["content"] = new JsonObject { ["EN"] = content }, ["items"] = new JsonArray(items), ["region"] = region, ["to"] = null,
        };
        return
        [
            Letter("Your wages", "Minus the window.", Currency(GT_CurrencyType.Gold, 250_000), Currency(GT_CurrencyType.Ruby, 300)),
            Letter("Found under a bridge", "It hummed. Please take it away.", Thing(GT_EquipmentType.Extra, Pick<G_ExtragearData>(3))),
            Letter("A parcel that flutters", "Do not shake.", Thing(GT_EquipmentType.Wing, Pick<G_WingData>(1))),
            Letter("He followed the postman", "He is yours now. We asked him.", Thing(GT_EquipmentType.SupportUnit, Pick<G_SupportUnitData>(2))),
            Letter("From the tailor", "Made to measure. Somebody else's.", Thing(GT_EquipmentType.Costume, Pick<G_CostumeData>(2))),
            Letter("Lesson one", "Read aloud, outdoors only.", Item(3, Pick<G_SkillData>(1), 0, 1)),
            Letter("Peace and quiet", "From today the town crier leaves you alone.", Item(4, 0, G_Constant.m_iAdRemovePackageProductID, 1)),
            Letter("A rather long subject that the clerk did not have the heart to shorten", "Five swords, because four looked sad.",
                Thing(GT_EquipmentType.Weapon, Rows<G_EquipmentData>().FirstOrDefault(v => v.a_eType == GT_EquipmentType.Weapon)?.a_iID ?? 0, 5)),
        ];
    }

    void WriteNews()
    {
        // The dates count back from the host's present time, so the first entry stays the newest,
        // three hours old, whenever this runs.
        var now = Host.Current.UtcNow;
        File.WriteAllText(Path.Combine(folder, "notices.EN.json"), JsonSerializer.Serialize(new[]
        {
            new { title = "Fog until Thursday", content = "Lamps are to be lit an hour earlier. Whoever trips may claim half a biscuit from the guild.", published = now.AddHours(-3) },
            new { title = "The kraken is back", content = "He wears a ship again. The harbour master asks you not to compliment him on it.", published = now.AddDays(-1) },
            new { title = "Market day", content = string.Join("\n", Enumerable.Repeat("Turnips, rope, second-hand thunder. Bring your own sack.", 12)), published = now.AddDays(-6) },
            new { title = "Wanted: a steady hand", content = "The guild of lamplighters regrets the loss of nine thousand lanterns.", published = now.AddDays(-30) },
        }));
    }
}
