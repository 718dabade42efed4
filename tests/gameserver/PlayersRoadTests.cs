/*
 * Sends the server what a game client sends, from the first start through documents, mail, coupons
 * and chat to the end of a season, and compares the answers. Tests get a bare client from
 * NewClient or a signed-up player from Join, and after Restart they take new clients or call
 * Return. Time is moved by setting Clock.Now, letters are sent by laying files into the mail-inbox
 * folder, and Said holds what the server tells its operator. The first test also fixes the form of
 * the documents through Members, which counts the rounds of saving.
 */
using System.Text.Json.Nodes;
using Xunit;

namespace Lanternfall.Tests.GameServer;

/// <summary>What a player does, request by request as the client sends it.</summary>
public class PlayersRoadTests : ServerTest
{
    const string DeviceId = "0123456789abcdef0123456789abcdef";

    /// <summary>
    /// Loaded and saved one after another by LoadAndSave. The ranking documents are not among them,
    /// since they have members of their own and are written separately.
    /// </summary>
    static readonly string[] documents =
    [
        "user-base-data", "user-account-data", "user-currency-data", "user-growth-data", "user-stat-data", "user-equipment-data", "user-contents-stage-data",
        "user-ability-data", "user-skill-equipped-data", "user-skill-owned-data", "user-mission", "user-ad-data", "user-shop", "user-instance-data", "user-attendance-data",
    ];

    [Fact]
    public async Task A_guest_starts_anew_and_finds_everything_at_the_next_start()
    {
        var client = NewClient();
        await Title(client);
        // Nobody has signed up with this id yet. The refusal is what tells a client to sign up.
        Assert.Equal((400, "An invalid token."), await Refusal(client.SignIn(DeviceId)));
        await client.SignUp(DeviceId);
        await ExpectAccount(client, "");

        Assert.False((await client.Get("/users/check-name-existence?name=Lumi")).Body["existence"]!.GetValue<bool>());
        Assert.Equal(200, (await client.Post($"/users/{client.Id}/update-one", new { country = "EN", language = "EN", name = "Lumi" })).Status);
        await ExpectAccount(client, "Lumi");

        foreach (var document in documents)
            Assert.Equal(200, (await client.Insert(document, Members(document, round: 0))).Status);
        // Both boards are written at the same time, so the server has to bear two inserts by one
        // player at once.
        await Task.WhenAll(new[] { "zorevu-rave-weekly", "zorevu-rave-alltime" }.Select(board =>
            client.Insert("game-rank-" + board, new { bestDamage = "5000001^1010001^0^0^0^0", score = 0 })));
        await client.Insert("game-rank-stage", new { simpleInfo = "5000001^1010001^0^0^0", stage = 0 });
        await client.Insert("game-rank-battle-power", new { battlepower = "5000001^1010001^0^0^0^0", score = 0 });

        // Expects round 0 and leaves round 1 behind. The call after the restart expects round 1,
        // and so proves that the updates were kept and not just the inserts.
        await LoadAndSave(client, round: 0);
        // A stage of 0 has no place in the ranking, so there is no row to give. Once stage 12 is
        // written below, the player is in first place.
        Assert.Equal(404, (await client.Get($"/rankings/stage/fetch-around-user/{client.Id}?range=0")).Status);
        Assert.Equal(200, (await client.Post("/logs/insert-one", new { collection = "enter-summon", content = "RUBY : 0" })).Status);
        await client.Update("game-rank-stage", new { _id = (await client.Fetch("game-rank-stage")).Body["_id"]!.GetValue<string>(), simpleInfo = "a^b^c^d^e", stage = 12 });

        await Restart();
        client = NewClient();
        var top = await Title(client);
        Assert.Equal("""[{"ranking":1,"userName":"Lumi","target":12,"note":"a^b^c^d^e"}]""", top.ToJsonString());
        Assert.Equal(200, (await client.SignIn(DeviceId)).Status);
        await ExpectAccount(client, "Lumi");
        await LoadAndSave(client, round: 1);
        // A range of 0 asks for the player's own row without neighbours. With a single ranked
        // player this is the same text as the top list.
        Assert.Equal(top.ToJsonString(), (await client.Get($"/rankings/stage/fetch-around-user/{client.Id}?range=0")).Body.ToJsonString());
        Assert.Empty(Said);
    }

    /// <summary>
    /// Asks what a client needs before anybody signs in. The exact time can be expected because the
    /// server takes it from the test's clock. The result is the top of the stage ranking.
    /// </summary>
    static async Task<JsonNode> Title(TestClient client)
    {
        Assert.Equal("""{"index":0,"name":"Global","status":1}""", (await client.Get("/server-list")).Body[0]!.ToJsonString());
        Assert.Equal(1, (await client.Get("/status")).Body["status"]!.GetValue<int>());
        Assert.Equal(1767787200000, (await client.Get("/server-time")).Body["timestamp"]!.GetValue<long>());
        Assert.Equal("1.0.0", (await client.Get("/fetch-latest-client-version/1")).Body["latestNecessaryVersion"]!["versionString"]!.GetValue<string>());
        return (await client.Get("/rankings/stage/fetch-top?count=10")).Body;
    }

    /// <summary>
    /// Compares the whole text, so an extra member or another order fails as well. The name is
    /// empty until the player has chosen one.
    /// </summary>
    static async Task ExpectAccount(TestClient client, string name) =>
        Assert.Equal($$"""{"_id":"{{client.Id}}","name":"{{name}}","signinPlatform":1}""", (await client.Get($"/users/{client.Id}/fetch-one")).Body.ToJsonString());

    /// <summary>Each document comes back as it was last written, and is written once more.</summary>
    static async Task LoadAndSave(TestClient client, int round)
    {
        foreach (var document in documents)
        {
            var stored = (await client.Fetch(document)).Body.AsObject();
            var id = stored["_id"]!.GetValue<string>();
            // The server adds "_id" to what was inserted, so it is taken out before comparing. The
            // update needs it again, and it is put into the next round below.
            stored.Remove("_id");
            Assert.Equal(Members(document, round).ToJsonString(), stored.ToJsonString());
            var next = Members(document, round + 1);
            next["_id"] = id;
            Assert.Equal(id, (await client.Update(document, next)).Body["_id"]!.GetValue<string>());
        }
    }

    /// <summary>
    /// The round goes into lastAccessTime, so a document left over from an earlier round differs by
    /// at least 1. The name holds Korean letters, a quote and the signs '^', '*' and '_', which all
    /// have to come back unchanged.
    /// </summary>
    static JsonObject Members(string document, int round) => new() { ["exp"] = "1", ["lastAccessTime"] = -62135510400000 + round, ["name"] = document + " 등불 \"^*_" };

    /// <summary>
    /// The pattern matches whatever comes and is there to name the awaited answer, so that status
    /// and message can be compared in one go.
    /// </summary>
    static async Task<(int, string)> Refusal(Task<Answer> request) => (await request) is var answer ? (answer.Status, answer.Message) : default;

    [Fact]
    public async Task Mail_and_coupons_give_what_they_hold_once()
    {
        // Joined with Korean as language, so the welcome letter comes in Korean. The gift below
        // has no Korean text, and the player then gets the language that is there.
        var client = await Join("Lumi", language: "KR");
        await Join("Other");
        var welcome = Assert.Single((await client.Get($"/posts/{client.Id}/fetch-all")).Body.AsArray())!;
        Assert.Equal("조합 벽장에서", welcome["title"]!.GetValue<string>());
        // The last takes the ads away.
        Assert.Equal([0, 1010101, 0, 601003], welcome["items"]!.AsArray().Select(item => item!["VALUE"]!.GetValue<int>()));
        Assert.All(welcome["items"]!.AsArray(), item => Assert.Equal(["CHART_TYPE", "TYPE", "VALUE", "NAME", "amount"], item!.AsObject().Select(member => member.Key)));

        // The name is written small on purpose: "lumi" has to reach Lumi.
        File.WriteAllText(Path.Combine(Folder, "mail-inbox", "gift.json"), """{"to":"lumi","title":{"EN":"A gift"},"content":{"ID":"Untukmu"},"items":[{"CHART_TYPE":1,"TYPE":101,"amount":7}]}""");
        File.WriteAllText(Path.Combine(Folder, "mail-inbox", "lost.json"), """{"to":"Nobody","title":{},"content":{},"items":[]}""");
        // A member given twice is refused, because one of the two would be lost silently.
        File.WriteAllText(Path.Combine(Folder, "mail-inbox", "twice.json"), """{"title":{},"title":{},"content":{},"items":[]}""");
        // Asking for mail makes the server take in the folder, so the files have to be there
        // before this request. The two bad letters each leave a line in Said, and none of the
        // three files stays behind as .json.
        var gift = (await client.Get($"/posts/{client.Id}/fetch-all")).Body.AsArray().Single(mail => mail!["title"]!.GetValue<string>() == "A gift")!;
        Assert.Equal("Untukmu", gift["content"]!.GetValue<string>());
        Assert.Collection(Said, line => Assert.Contains("Nobody", line), line => Assert.Contains("'title'", line));
        Assert.Empty(Directory.GetFiles(Path.Combine(Folder, "mail-inbox"), "*.json"));
        // Somebody still writes on one, and the other can't get its new ending: the players' mail doesn't wait for that.
        File.WriteAllText(Path.Combine(Folder, "mail-inbox", "slip.json"), "{");
        // A refused letter gets the ending .refused. A folder of that name is in the way, so this
        // renaming fails.
        Directory.CreateDirectory(Path.Combine(Folder, "mail-inbox", "slip.json.refused"));
        // File.Create keeps the file open for itself, so the server can't read it until the block
        // ends. The request inside must be answered nevertheless.
        using (File.Create(Path.Combine(Folder, "mail-inbox", "unfinished.json")))
            Assert.Equal(200, (await client.Get($"/posts/{client.Id}/fetch-all")).Status);

        var path = $"/posts/{client.Id}/{gift["_id"]}/consume-one";
        // The answer fills in what the file left out: VALUE becomes 0 and NAME becomes empty.
        Assert.Equal("""[{"CHART_TYPE":1,"TYPE":101,"VALUE":0,"NAME":"","amount":7}]""", (await client.Post(path)).Body.ToJsonString());
        Assert.Equal((400, "The post does not exist."), await Refusal(client.Post(path)));
        // The welcome letter was not taken in time, and 31 days later it can't be taken any more.
        // The refusal differs from that for a letter already taken.
        Clock.Now += TimeSpan.FromDays(31);
        Assert.Equal((400, "The post is dismissed."), await Refusal(client.Post($"/posts/{client.Id}/{welcome["_id"]}/consume-one")));

        // Blanks around the code and small letters don't matter. The second try is written
        // differently but is the same code, and so is refused as used.
        Assert.Equal(102, (await client.Post("/coupons/consume-one", new { couponCode = " lantern " })).Body["items"]![0]!["TYPE"]!.GetValue<int>());
        Assert.Equal(400, (await client.Post("/coupons/consume-one", new { couponCode = "LANTERN" })).Status);
    }

    /// <summary>They would reach everybody, nobody, or take something away.</summary>
    [Theory]
    [InlineData("""{"too":"Lumi","title":{"EN":"Hello"},"content":{},"items":[]}""", "'too'")]
    [InlineData("""{"title":{"en":"Hello"},"content":{},"items":[]}""", "\"en\"")]
    [InlineData("""{"region":7,"title":{"EN":"Hello"},"content":{},"items":[]}""", "region 7")]
    [InlineData("""{"title":{"EN":"Hello"},"content":{},"items":[{"CHART_TYPE":1,"TYPE":102,"amount":-7}]}""", "-7")]
    public async Task An_operators_slip_reaches_him_instead_of_the_players(string letter, string told)
    {
        var client = await Join("Lumi");
        File.WriteAllText(Path.Combine(Folder, "mail-inbox", "slip.json"), letter);
        // The one letter is the welcome. The slip reaches no mail box, and the operator gets a
        // single line that names the part at fault.
        Assert.Single((await client.Get($"/posts/{client.Id}/fetch-all")).Body.AsArray());
        Assert.Contains(told, Assert.Single(Said));
    }

    [Fact]
    public async Task Runes_that_find_no_room_stay_in_the_mail_box()
    {
        var client = await Join("Lumi");
        // The letters differ in how many runes they hold: one fits into the single free place, two
        // don't.
        foreach (var (name, amount) in new[] { ("One", 1), ("Two", 2) })
            File.WriteAllText(Path.Combine(Folder, "mail-inbox", name + ".json"),
                $$"""{"title":{"EN":"{{name}}"},"content":{},"items":[{"CHART_TYPE":2,"TYPE":200,"VALUE":5,"amount":{{amount}}}]}""");
        // Two of three places are taken.
        await client.Insert("user-equipment-data", new { extraData = "1_2^3_4" });
        await client.Get($"/posts/{client.Id}/fetch-all");

        // The letter that welcomes everybody, and the single rune.
        Assert.Equal(2, (await client.Post($"/posts/{client.Id}/consume-all")).Body.AsArray().Count);
        Assert.Equal("Two", Assert.Single((await client.Get($"/posts/{client.Id}/fetch-all")).Body.AsArray())!["title"]!.GetValue<string>());
        // Replaces the document and empties all places. The letter with two runes, which was left
        // whole instead of being handed out by half, now fits.
        await client.Insert("user-equipment-data", new { extraData = "0" });
        Assert.Single((await client.Post($"/posts/{client.Id}/consume-all")).Body.AsArray());
        Assert.Empty((await client.Get($"/posts/{client.Id}/fetch-all")).Body.AsArray());
    }

    [Fact]
    public async Task Two_players_of_a_region_meet_in_the_chat()
    {
        // The second argument is the region. Lumi and Nox share region 1, and the player in region
        // 0 must not see what they say.
        var (lumi, nox, stranger) = (await Join("Lumi", 1), await Join("Nox", 1), await Join("Far", 0));
        Task<Answer> Say(TestClient client, string content, string channel = "total") => client.Post("/chats/insert-one", new { channel, content, lastId = "" });
        // Rows come newest first. With a last id they are those after it, so a client that knows
        // Lumi's line gets that of Nox alone.
        async Task<string[]> Read(TestClient client, string last = "") =>
            [.. (await client.Get("/chats/fetch-list?channel=total&lastId=" + last)).Body.AsArray().Select(row => row!["userName"] + ": " + row["content"])];

        var first = (await Say(lumi, "1001√5√hi")).Body[0]!;
        Assert.Equal(lumi.Id, first["userId"]!.GetValue<string>());
        await Say(nox, "0√0√안녕");
        Assert.Equal(["Nox: 0√0√안녕", "Lumi: 1001√5√hi"], await Read(lumi));
        Assert.Equal(["Nox: 0√0√안녕"], await Read(lumi, first["_id"]!.GetValue<string>()));
        Assert.Empty(await Read(stranger));

        Assert.Equal((400, "An invalid channel."), await Refusal(Say(lumi, "1√1√hi", "other")));
        Assert.Equal(400, (await Say(lumi, "no costume and rank")).Status);
        // The line at the beginning and these four make five from Lumi, all within the same
        // moment. The sixth is one too many, and the answer says why.
        for (var line = 2; line <= 5; line++)
            Assert.Equal(200, (await Say(lumi, $"1001√5√{line}")).Status);
        var tooMany = await Say(lumi, "1001√5√6");
        Assert.Equal(("This user is blocked chatting.", "Excessive chatting in a short amount of time"), (tooMany.Message, tooMany.Body["reason"]!.GetValue<string>()));
        // Summons announce themselves, many at once: no player is scolded for luck.
        for (var summon = 0; summon < 30; summon++)
            Assert.Equal(200, (await Say(lumi, $"ㅿ Lumi found a sword {summon}")).Status);
        // Six lines were spoken, five by Lumi and one by Nox. Of the thirty summons five are left
        // in the list, so they can't push the talk out of it.
        Assert.Equal(6 + 5, (await Read(nox)).Length);
        // Just over half a minute later the block is lifted.
        Clock.Now += TimeSpan.FromSeconds(31);
        Assert.Equal(200, (await Say(lumi, "1001√5√sorry")).Status);
    }

    [Fact]
    public async Task A_request_that_comes_twice_is_done_once_and_answered_alike()
    {
        var client = NewClient();
        object guest = new { signinPlatform = 1, signinToken = DeviceId };
        await Twice("/users/signup", guest);
        var session = await Twice("/users/signin", guest);
        (client.Id, client.Token) = (session["userId"]!.GetValue<string>(), session["authToken"]!.GetValue<string>());
        await Twice($"/users/{client.Id}/update-one", new { country = "EN", language = "EN", name = "Lumi" });
        var letter = (await client.Get($"/posts/{client.Id}/fetch-all")).Body[0]!;
        Assert.Equal(letter["items"]!.ToJsonString(), (await Twice($"/posts/{client.Id}/{letter["_id"]}/consume-one")).ToJsonString());
        File.WriteAllText(Path.Combine(Folder, "mail-inbox", "gift.json"), """{"title":{"EN":"A gift"},"content":{},"items":[{"CHART_TYPE":1,"TYPE":102,"amount":7}]}""");
        await client.Get($"/posts/{client.Id}/fetch-all");
        // The welcome letter was taken above, so the gift is the one letter left. Without it there
        // would be nothing here to be taken twice.
        Assert.Single((await Twice($"/posts/{client.Id}/consume-all")).AsArray());
        Assert.Equal(2, (await Twice("/coupons/consume-one", new { couponCode = "LANTERN" }))["items"]!.AsArray().Count);
        Assert.Single((await Twice("/chats/insert-one", new { channel = "total", content = "1001√5√hello", lastId = "" })).AsArray());
        await Twice("/users/change-guest-to-platform", new { guestToken = DeviceId, platformToken = "test:lumi", signinPlatform = 9 });
        // Comes last, because the account and its token are needed by everything before it.
        await Twice($"/users/{client.Id}/delete-one");

        // Sends the same request twice under one key, as a client does that has missed the first
        // answer. The second must bring the first answer again instead of a refusal: without the
        // key, a letter taken twice is answered with 400. The key is cleared afterwards, so that
        // the requests in between count as new.
        async Task<JsonNode> Twice(string path, object? body = null)
        {
            client.Key = path;
            var first = await client.Post(path, body);
            var second = await client.Post(path, body);
            client.Key = null;
            Assert.Equal((200, first.Body.ToJsonString()), (second.Status, second.Body.ToJsonString()));
            return second.Body;
        }
    }

    [Fact]
    public async Task A_season_ends_on_Sunday_with_one_letter_and_an_empty_board()
    {
        const string board = "game-rank-zorevu-rave-weekly";
        string[] names = ["First", "Second", "Third"];
        var players = new List<TestClient>();
        // First and Third have the same score. The second that passes between two players decides:
        // who reached it earlier stands higher, which gives the places 2, 1 and 3.
        foreach (var (name, score) in names.Zip([50, 70, 50]))
        {
            players.Add(await Join(name));
            await players[^1].Insert(board, new { bestDamage = "1^2^3^4^5^9.9A", score });
            Clock.Now += TimeSpan.FromSeconds(1);
        }
        // Gives the player's row as "place: score note", for example "2: 50 1^2^3", or an empty
        // text when the answer isn't exactly one row.
        async Task<string> Own(TestClient client) =>
            (await client.Get($"/rankings/zorevu-rave-weekly/fetch-around-user/{client.Id}?range=0")).Body.AsArray() is [{ } own] ? $"{own["ranking"]}: {own["target"]} {own["note"]}" : "";
        async Task<string> Rewards(TestClient client) =>
            string.Join(' ', (await client.Get($"/posts/{client.Id}/fetch-all")).Body.AsArray()
                .Where(mail => mail!["title"]!.GetValue<string>() == "The dragon's tickling season").Select(mail => mail!["items"]![0]!["amount"]));

        Assert.Equal("2: 50 1^2^3^4^5^9.9A", await Own(players[0]));
        Assert.Equal("1: 70 1^2^3^4^5^9.9A", await Own(players[1]));
        Assert.Equal("3: 50 1^2^3^4^5^9.9A", await Own(players[2]));
        // Around the third and last place there is a neighbour on one side, so a range of 1 gives
        // two rows and not three.
        Assert.Equal(2, (await players[0].Get($"/rankings/zorevu-rave-weekly/fetch-around-user/{players[2].Id}?range=1")).Body.AsArray().Count);

        // One second before five past midnight on Sunday. The season still runs and no letter is
        // there; the next second ends it.
        Clock.Now = new DateTimeOffset(2026, 1, 11, 0, 4, 59, TimeSpan.Zero);
        Assert.Empty(await Rewards(players[0]));
        Clock.Now += TimeSpan.FromSeconds(1);
        Assert.Equal("500", await Rewards(players[0]));
        // Nobody gets a second letter from a server that starts anew.
        await Restart();
        // The new server needs new sign-ins. WhenAll keeps the order of the names, so the indexes
        // still mean the same players.
        players = [.. await Task.WhenAll(names.Select(Return))];
        Assert.Equal("500", await Rewards(players[0]));
        Assert.Equal("1000", await Rewards(players[1]));
        Assert.Equal("333", await Rewards(players[2]));
        Assert.Empty((await players[0].Get("/rankings/zorevu-rave-weekly/fetch-top?count=100")).Body.AsArray());
        // The row stays after the season, with score 0, place 0 and the last part of the note set
        // from 9.9A to 0.
        Assert.Equal("0: 0 1^2^3^4^5^0", await Own(players[0]));

        var row = (await players[2].Fetch(board)).Body.AsObject();
        Assert.Equal(0, row["score"]!.GetValue<int>());
        row["score"] = 1;
        // A score of 1 is enough for the first place, since players with 0 are not ranked.
        await players[2].Update(board, row);
        Assert.Equal("1: 1 1^2^3^4^5^0", await Own(players[2]));

        // A device whose clock was years ahead for a moment doesn't wait years for the next end.
        var now = Clock.Now;
        Clock.Now = now.AddYears(50);
        // One request lets the server see the wrong date. Then the clock is put right and the
        // server starts again, with whatever it has noted from those years.
        await NewClient().Get("/status");
        Clock.Now = now;
        await Restart();
        players[2] = await Return("Third");
        row["score"] = 5;
        await players[2].Update(board, row);
        Clock.Now = now.AddDays(7);
        // A week later the season has ended as usual and the score of 5 is cleared. An end
        // reckoned from the wrong date would still be decades away.
        Assert.Equal("0: 0 1^2^3^4^5^0", await Own(players[2]));
    }

    /// <summary>What a day pays isn't paid again when the clock is turned back between two games.</summary>
    [Theory]
    [InlineData(-1, 0)]
    [InlineData(1, 1)]
    [InlineData(-400, -400)]
    [InlineData(-9000, 0)]
    public async Task A_day_comes_back_only_to_a_clock_that_was_wrong(int turned, int days)
    {
        // Gives the server something stored on the first day, so that the restart has an earlier
        // time to compare the clock with.
        await (await Join("Moth")).Insert("user-account-data", new { exp = "1" });
        var start = Clock.Now;
        Clock.Now = start.AddDays(turned);
        await Restart();
        // The days say where the server's time should be. One day back is not believed and time
        // stays at the start, one day on is. 400 days back is taken as the clock being put right,
        // while 9000 days back is so far off that the old time is kept.
        var expected = start.AddDays(days);
        // The server may be up to a minute past the expected time, which leaves room where it goes
        // on from a time it had noted.
        Assert.InRange((await NewClient().Get("/server-time")).Body["timestamp"]!.GetValue<long>(), expected.ToUnixTimeMilliseconds(), expected.AddMinutes(1).ToUnixTimeMilliseconds());
    }

    [Fact]
    public async Task Days_go_on_after_a_clock_that_was_ahead_has_been_put_right()
    {
        var start = Clock.Now;
        Clock.Now = start.AddDays(5);
        await (await Join("Moth")).Insert("user-account-data", new { exp = "1" });
        // The data was written five days ahead. Going back by those five days is accepted, and the
        // fourth day then counts too, although it still lies before the wrong date. Here the
        // server's time must equal the clock exactly.
        foreach (int days in new[] { 0, 4 })
        {
            Clock.Now = start.AddDays(days);
            await Restart();
            Assert.Equal(Clock.Now.ToUnixTimeMilliseconds(), (await NewClient().Get("/server-time")).Body["timestamp"]!.GetValue<long>());
        }
    }
}
