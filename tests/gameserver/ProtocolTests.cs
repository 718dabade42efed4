/*
 * Plays the game's part against a running server over HTTP and checks the status, message and body
 * of its answers. Each test gets a fresh folder and server from ServerTest, makes accounts with
 * Join, Return or SignUp, and saves through TestClient's Insert, Update and Fetch. Several tests
 * write users.json, server.json or season.json into the shared Folder and expect the next request
 * to show the effect. Others stop, damage or kill the server and start another on the same data. A
 * client holds the address it was made with, so after such a restart a test needs a new one.
 */
using System.Diagnostics;
using Lanternfall.GameServer;
using Xunit;

namespace Lanternfall.Tests.GameServer;

/// <summary>Whose data it is, who may touch it, and what outlives a crash.</summary>
public class ProtocolTests : ServerTest
{
    /// <summary>
    /// Pairs both values so that one assertion compares them. Message throws when the body has no
    /// "message", so this suits refusals only.
    /// </summary>
    static (int, string) Refusal(Answer answer) => (answer.Status, answer.Message);

    [Fact]
    public async Task Inserting_twice_keeps_the_row_and_the_literals()
    {
        var client = await Join("Lumi");
        var id = (await client.Insert("user-account-data", new { exp = "7", level = 3 })).Body["_id"]!.GetValue<string>();
        // The same _id must come back although the second insert names none: a player has one row
        // in this collection.
        Assert.Equal(id, (await client.Insert("user-account-data", new { exp = "1", lastAccessTime = -62135510400000 })).Body["_id"]!.GetValue<string>());
        // The row is replaced, not merged, so level is gone. "1" stays a string and the large
        // negative number stays a number, digit for digit.
        Assert.Equal($$"""{"_id":"{{id}}","exp":"1","lastAccessTime":-62135510400000}""", (await client.Fetch("user-account-data")).Body.ToJsonString());
    }

    [Fact]
    public async Task Nobody_reaches_another_players_rows_and_mails()
    {
        var (lumi, nox) = (await Join("Lumi"), await Join("Nox"));
        var account = (await lumi.Insert("user-account-data", new { exp = "1" })).Body["_id"]!.GetValue<string>();
        await lumi.Insert("user-shop", new { passInfo = "0" });
        await nox.Insert("user-account-data", new { exp = "2" });

        // Both halves are genuine, but Lumi's id and Nox's token don't belong together.
        var thief = NewClient();
        (thief.Id, thief.Token) = (lumi.Id, nox.Token);
        // The requests start as the array is built and run side by side, which is fine because the
        // thief's Id and Token don't change any more. Each path contains one of the guarded words,
        // so the token really is sent.
        var attempts = new[]
        {
            thief.Insert("user-account-data", new { exp = "9" }), thief.Update("user-account-data", new { _id = account, exp = "9" }), thief.Fetch("user-account-data"),
            thief.Get($"/posts/{lumi.Id}/fetch-all"), thief.Post($"/posts/{lumi.Id}/consume-all"), thief.Post($"/users/{lumi.Id}/delete-one"),
        };
        foreach (var attempt in attempts)
            Assert.Equal((401, "Access denied."), Refusal(await attempt));
        // A row is its owner's and its collection's: the id alone opens nothing.
        Assert.Equal(404, (await nox.Update("user-account-data", new { _id = account, exp = "9" })).Status);
        // Here the owner is right and the collection wrong: the id is that of Lumi's account row,
        // not of her shop row.
        Assert.Equal(404, (await lumi.Update("user-shop", new { _id = account, passInfo = "9" })).Status);
        // Reading both rows back shows that the refused writes changed nothing before they were
        // turned down.
        Assert.Equal("1", (await lumi.Fetch("user-account-data")).Body["exp"]!.GetValue<string>());
        Assert.Equal("0", (await lumi.Fetch("user-shop")).Body["passInfo"]!.GetValue<string>());
    }

    [Fact]
    public async Task Only_the_newest_sign_in_may_save()
    {
        var first = await Join("Lumi");
        var second = await Return("Lumi");
        // The second sign-in has put another token in place of the first. The message differs from
        // "Access denied.", so the game can tell the two cases apart.
        Assert.Equal((401, "Expired authentication token."), Refusal(await first.Insert("user-shop", new { passInfo = "old" })));
        Assert.Equal(200, (await second.Insert("user-shop", new { passInfo = "new" })).Status);
    }

    [Fact]
    public async Task Regions_share_neither_accounts_nor_names()
    {
        // Device and name are the same in both regions, and Join itself asserts that the name was
        // accepted each time.
        var (global, korean) = (await Join("Lumi", 0), await Join("Lumi", 1));
        Assert.NotEqual(global.Id, korean.Id);
        // The name was taken as "Lumi" and is asked for as "LUMI", so the lookup must ignore case.
        Assert.True((await global.Get("/users/check-name-existence?name=LUMI")).Body["existence"]!.GetValue<bool>());
        // Options sets up regions 0 and 1 only, so a sign-up for region 2 is refused.
        Assert.Equal(400, (await NewClient(2).Post("/users/signup", new { signinPlatform = 1, signinToken = "x" })).Status);
    }

    /// <summary>
    /// "Lumi2026" has eight characters and passes, "Lanternfa" has nine and fails, as does the
    /// single "L". "뷁뷁" has the same length as "ひかり" less one, yet both fail for their characters,
    /// not their length. "LUMI" is well formed but collides with the "Lumi" that the test signs up
    /// first.
    /// </summary>
    [Theory]
    [InlineData("홍길동", true)]
    [InlineData("Lumi2026", true)]
    [InlineData("L", false)]
    [InlineData("Lanternfa", false)]
    [InlineData("ひかり", false)]
    [InlineData("뷁", false)]
    [InlineData("뷁뷁", false)]
    [InlineData("a b", false)]
    [InlineData("LUMI", false)]
    public async Task A_name_has_its_letters_and_one_owner(string name, bool allowed)
    {
        await Join("Lumi");
        var client = NewClient();
        await client.SignUp("new device");
        Assert.Equal(allowed, (await client.Post($"/users/{client.Id}/update-one", new { country = "EN", language = "EN", name })).Status == 200);
        // A refused name must leave the account nameless, which reads as an empty string and not
        // as null.
        Assert.Equal(allowed ? name : "", (await client.Get($"/users/{client.Id}/fetch-one")).Body["name"]!.GetValue<string>());
    }

    [Fact]
    public async Task A_name_whose_acceptance_was_never_heard_can_be_changed_until_the_game_begins()
    {
        var client = await Join("Lumi");
        Task<Answer> Take(string name) => client.Post($"/users/{client.Id}/update-one", new { country = "EN", language = "EN", name });
        // The check reports the name as taken even though the one who asks holds it, so a player
        // whose answer got lost would have to choose another.
        Assert.True((await client.Get("/users/check-name-existence?name=Lumi")).Body["existence"]!.GetValue<bool>());
        Assert.Equal(200, (await Take("Lumia")).Status);
        // Saving user-base-data is what marks the beginning of the game; from here on the name is
        // fixed.
        await client.Insert("user-base-data", new { nickname = "Lumia" });
        Assert.Equal(400, (await Take("Lumi")).Status);
        // Asking again for the name he already has still succeeds, so a repeated request does no
        // harm.
        Assert.Equal(200, (await Take("Lumia")).Status);
    }

    [Fact]
    public async Task A_guest_moves_to_another_service_with_all_that_is_his()
    {
        var client = await Join("Lumi");
        // Takes the guest's device token and the new identity separately, so that each can be
        // wrong on its own.
        Task<Answer> Link(string guest, string identity) => client.Post("/users/change-guest-to-platform", new { guestToken = guest, platformToken = identity, signinPlatform = 9 });
        Assert.Equal("Invalid guest token.", (await Link("somebody else's", "test:lumi")).Message);
        // The guest token is right this time, so the refusal comes from the identity: "lumi" lacks
        // the "test:" with which the next call succeeds. Options has TestIdentities on.
        Assert.Equal("Failed to verify platform token.", (await Link(Device("Lumi"), "lumi")).Message);
        Assert.Equal(client.Id, (await Link(Device("Lumi"), "test:lumi")).Body["_id"]!.GetValue<string>());

        Assert.Equal(client.Id, (await client.Post("/users/signin", new { signinPlatform = 9, signinToken = "test:lumi" })).Body["userId"]!.GetValue<string>());
        // The move is not a copy: the device token no longer opens the account once the new
        // identity does.
        Assert.Equal("An invalid token.", (await client.SignIn(Device("Lumi"))).Message);
    }

    [Fact]
    public async Task Who_leaves_can_start_anew_and_who_was_kicked_can_not()
    {
        var client = await Join("Lumi");
        await client.Insert("game-rank-stage", new { stage = 5, simpleInfo = "" });
        Assert.Equal(200, (await client.Post($"/users/{client.Id}/delete-one")).Status);
        Assert.Equal(401, (await client.Fetch("game-rank-stage")).Status);
        // The ranking must be empty before he joins again, or the later check on the kicked
        // player's entry would prove little.
        Assert.Empty((await client.Get("/rankings/stage/fetch-top?count=10")).Body.AsArray());

        // Join succeeds with the same device and the same name, so leaving has released both.
        client = await Join("Lumi");
        await client.Insert("game-rank-stage", new { stage = 5, simpleInfo = "" });
        // The server is not restarted: it has to notice the file by the next request. The entry
        // says "lumi" and must still match "Lumi".
        File.WriteAllText(Path.Combine(Folder, "users.json"), """[{"name":"lumi","standing":"kicked"}]""");
        Assert.True((await client.Get($"/users/{client.Id}/check-kicked")).Body["isKicked"]!.GetValue<bool>());
        // If a kicked player could delete his account, he could sign up anew on the same device,
        // as was just done above.
        Assert.Equal(400, (await client.Post($"/users/{client.Id}/delete-one")).Status);
        Assert.Equal("The user is kicked.", (await client.SignIn(Device("Lumi"))).Message);
        Assert.Empty((await client.Get("/rankings/stage/fetch-top?count=10")).Body.AsArray());

        File.WriteAllText(Path.Combine(Folder, "users.json"), """[{"name":"lumi","standing":"blocked"}]""");
        // A block also reaches the token he got before it, not just his next sign-in.
        Assert.Equal(401, (await client.Fetch("game-rank-stage")).Status);
        Assert.Equal("The user is blocked.", (await client.SignIn(Device("Lumi"))).Message);
        // Unreadable JSON must not lift the block, not even across a restart, so the last readable
        // standing has to outlive the process.
        File.WriteAllText(Path.Combine(Folder, "users.json"), "[{");
        await Restart();
        client = NewClient();
        Assert.Equal("The user is blocked.", (await client.SignIn(Device("Lumi"))).Message);
        // Taking the file away is different from breaking it: without it nobody is blocked.
        File.Delete(Path.Combine(Folder, "users.json"));
        Assert.Equal(200, (await client.SignIn(Device("Lumi"))).Status);
        // A standing of 99 is none the server knows, and it must not lock the player out.
        File.WriteAllText(Path.Combine(Folder, "users.json"), """[{"name":"lumi","standing":99}]""");
        Assert.Equal(200, (await client.SignIn(Device("Lumi"))).Status);
    }

    [Fact]
    public async Task The_operator_closes_the_doors_while_the_server_runs()
    {
        var client = NewClient();
        // Only an English text is given, and the answer must carry it under "KR" too.
        File.WriteAllText(Path.Combine(Folder, "server.json"), """{ "maintenance": true, "urgentMessage": { "EN": "Back at noon." } }""");
        var refused = await client.Get("/status");
        Assert.Equal((503, "The service is under maintenance.", "Back at noon."), (refused.Status, refused.Message, refused.Body["urgentMessage"]!["KR"]!.GetValue<string>()));
        // The list of regions is still answered during maintenance, with both regions from
        // Options.
        Assert.Equal(2, (await client.Get("/server-list")).Body.AsArray().Count);

        File.WriteAllText(Path.Combine(Folder, "server.json"), """{ "maintenance": true, "urgentMessage": { "KR": "점검 중" } }""");
        // The other way round nothing is filled in: with only a Korean text the answer holds "KR"
        // and no second key.
        Assert.Equal("KR", Assert.Single((await client.Get("/status")).Body["urgentMessage"]!.AsObject()).Key);

        // "1.2" is no version the server accepts. Until a good file replaces it, the settings read
        // before stay in force, and these include the maintenance, hence 503 twice: once while the
        // file can't be opened and once after it was read and rejected.
        File.WriteAllText(Path.Combine(Folder, "server.json"), """{ "necessaryVersion": "1.2" }""");
        // His editor hasn't let go of it yet.
        using (File.Open(Path.Combine(Folder, "server.json"), FileMode.Open, FileAccess.ReadWrite, FileShare.None))
            Assert.Equal(503, (await client.Get("/status")).Status);
        Assert.Equal(503, (await client.Get("/status")).Status);
        // The last line logged must quote the rejected value, so the operator can find his
        // mistake.
        Assert.Contains("1.2", Said[^1]);
        File.WriteAllText(Path.Combine(Folder, "server.json"), """{ "necessaryVersion": "1.2.0" }""");
        Assert.Equal("1.2.0", (await client.Get("/fetch-latest-client-version/1")).Body["latestNecessaryVersion"]!["versionString"]!.GetValue<string>());

        // The first region names no status and gets 1; the second gets the 2 it asks for.
        File.WriteAllText(Path.Combine(Folder, "server.json"), """{ "regions": [{ "index": 0, "name": "Global" }, { "index": 1, "name": "KR", "status": 2 }] }""");
        Assert.Equal(1, (await client.Get("/status")).Body["status"]!.GetValue<int>());
        Assert.Equal(2, (await NewClient(1).Get("/status")).Body["status"]!.GetValue<int>());
        // A null among the regions must neither bring the server down nor close it.
        File.WriteAllText(Path.Combine(Folder, "server.json"), """{ "regions": [null] }""");
        Assert.Equal(200, (await client.Get("/status")).Status);
    }

    [Fact]
    public async Task A_season_waits_for_prizes_that_cannot_be_read()
    {
        // The server has put season.json into the folder at its start; the sound text is kept to
        // mend the file later.
        string prizes = Path.Combine(Folder, "season.json"), sound = File.ReadAllText(prizes);
        var client = await Join("Lumi");
        await client.Insert("game-rank-zorevu-rave-weekly", new { bestDamage = "", score = 5 });
        File.WriteAllText(prizes, sound[..^3]);
        // These options leave out SeasonReward, so the prizes have to come from season.json, which
        // has just lost its last three characters. The clock must be handed on, or moving it would
        // not reach the new server.
        await Restart(new ServerOptions { DataFolder = Folder, Clock = Clock });
        // From one Wednesday to the next, which takes the clock past the end of the weekly season.
        Clock.Now += TimeSpan.FromDays(7);
        client = await Return("Lumi");
        Assert.Single((await client.Get($"/posts/{client.Id}/fetch-all")).Body.AsArray());
        File.WriteAllText(prizes, sound);
        // Nothing happened in between but the mending of the file, so the second mail is the prize
        // that was held back. No restart is needed.
        Assert.Equal(2, (await client.Get($"/posts/{client.Id}/fetch-all")).Body.AsArray().Count);
    }

    [Fact]
    public async Task A_second_server_on_the_same_folder_leads_to_the_first()
    {
        // The block ends, and the second server is disposed, before the status is asked for below:
        // disposing it must not stop the first.
        await using (var second = await LocalServer.Start(Options))
            Assert.Equal(Server.Address, second.Address);
        Assert.Equal(200, (await NewClient().Get("/status")).Status);
    }

    [Theory]
    [InlineData("no database, but long enough to be taken for one by its size alone")]
    [InlineData("")]
    public async Task A_damaged_database_gives_way_to_its_last_generation(string left)
    {
        var before = await Join("Lumi");
        // The server must be down before its file is overwritten. Restart calls Stop once more, so
        // a second Stop has to be harmless.
        await Server.Stop();
        File.WriteAllText(Path.Combine(Folder, "game.db"), left);
        await Restart();
        // His game would go on sending only what changes, and the copy lacks more.
        Assert.Equal(401, (await new TestClient(Server.Address) { Id = before.Id, Token = before.Token }.Fetch("user-shop")).Status);
        // The sign-in works, so the copy does hold the account that was made just before the stop.
        await Return("Lumi");
    }

    [Fact]
    public async Task A_database_deleted_under_the_running_server_is_there_again_after_it()
    {
        var client = await Join("Lumi");
        // The pattern also catches files beside the database whose names begin with game.db, so
        // nothing is left to recover from.
        foreach (var file in Directory.GetFiles(Folder, "game.db*"))
            File.Delete(file);
        // This save comes after the deletion, so it can survive the restart only if the server
        // writes the database out again.
        await client.Insert("user-shop", new { passInfo = "bought since" });
        await Restart();
        Assert.Equal("bought since", (await (await Return("Lumi")).Fetch("user-shop")).Body["passInfo"]!.GetValue<string>());
    }

    [Fact]
    public async Task Lost_data_closes_the_server_to_a_device_that_has_played()
    {
        await Server.Stop();
        Directory.Delete(Folder, recursive: true);
        // With ExpectData on, an empty folder means loss and not a first start.
        await Restart(new ServerOptions { DataFolder = Folder, ExpectData = true, Log = Said.Add });
        Assert.Equal(2, (await NewClient().Get("/status")).Body["status"]!.GetValue<int>());
        // The device gets 503 and not "An invalid token.", so it isn't told that its account
        // doesn't exist.
        Assert.Equal(503, (await NewClient().SignIn(Device("Lumi"))).Status);
        Assert.Single(Said);
    }

    [Fact]
    public async Task A_killed_server_has_kept_every_answered_save()
    {
        // A process of its own can be killed without taking the tests along. Port 0 asks for a
        // free port, and the data lies below Folder, so DisposeAsync clears it away too.
        using var process = Process.Start(new ProcessStartInfo("dotnet", [typeof(LocalServer).Assembly.Location, "--data", Path.Combine(Folder, "own"), "--port", "0"])
        {
            RedirectStandardOutput = true,
            // A killed process would leave the files behind by which debuggers find it.
            Environment = { ["DOTNET_EnableDiagnostics"] = "0" },
        })!;
        // The first line printed ends with the address. Waiting for it also means waiting until
        // the server is up.
        var greeting = await process.StandardOutput.ReadLineAsync();
        var client = new TestClient(new Uri(greeting!.Split(' ')[^1]));
        await client.SignUp("device");
        string[] documents = ["user-base-data", "user-account-data", "user-shop", "user-mission"];
        var answered = new int[documents.Length];
        // Four loops save at once, one for each document, and each has at most one request under
        // way.
        var saving = documents.Select(async (document, index) =>
        {
            var id = (await client.Insert(document, new { round = 0 })).Body["_id"]!.GetValue<string>();
            try
            {
                for (var round = 1; ; round++)
                {
                    await client.Update(document, new { _id = id, round, filler = new string('x', 5000) });
                    // A round counts only once its answer has arrived. The loop that waits for 200
                    // saves reads these numbers meanwhile, hence the volatile write.
                    Volatile.Write(ref answered[index], round);
                }
            }
            catch (HttpRequestException)
            {
            }
        }).ToArray();
        // A loop ends early only if its connection fails; the second condition then keeps the test
        // from waiting forever.
        while (answered.Sum() < 200 && !saving.Any(task => task.IsCompleted))
            await Task.Delay(1);
        process.Kill();
        // Once all loops have ended, the numbers in answered no longer change and can be compared.
        await Task.WhenAll(saving);
        // The dead process must have let go of the folder before another server opens it.
        await process.WaitForExitAsync();

        await using var again = await LocalServer.Start(new ServerOptions { DataFolder = Path.Combine(Folder, "own") });
        client = new TestClient(again.Address);
        await client.SignIn("device");
        // If round 57 was the last one answered, the row may hold 57 or 58 but not 56, which would
        // be a lost save.
        foreach (var (document, round) in documents.Zip(answered))
            // The last save may have reached the disk before its answer got out.
            Assert.InRange((await client.Fetch(document)).Body["round"]!.GetValue<int>(), round, round + 1);
    }
}
