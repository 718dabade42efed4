/*
 * Sends ten thousand requests with something wrong in each and demands that the server refuses
 * them all, reports nothing to its operator and holds the same data as before. The test reads
 * everything once before and once after, and compares the two as text. MalformedRequests draws the
 * faults from a Random that starts with the number of the request, so the number in a failure
 * leads to the same draws again.
 */
using System.Collections.Concurrent;
using System.Text;
using Xunit;

namespace Lanternfall.Tests.GameServer;

public class MalformedRequestTests : ServerTest
{
    [Fact]
    public async Task Ten_thousand_malformed_requests_are_refused_and_change_nothing()
    {
        var client = await Join("Lumi");
        await client.Insert("user-account-data", new { exp = "1" });
        await client.Insert("game-rank-stage", new { stage = 5, simpleInfo = "" });
        var before = await Everything(client);

        // Redirects are not followed, so that the server's own answer is judged. A 3xx counts as a
        // fault like any other answer below 400.
        using var http = new HttpClient(new SocketsHttpHandler { AllowAutoRedirect = false }) { BaseAddress = Server.Address };
        var faults = new ConcurrentBag<string>();
        await Parallel.ForAsync(0, 10_000, async (number, cancellation) =>
        {
            // Each request has its own Random, because many run at once and one Random must not be
            // shared between threads.
            using var request = new MalformedRequests(new Random(number), client).Next();
            var asked = $"{number}: {request.Method} {request.RequestUri} {request.Headers}";
            using var answer = await http.SendAsync(request, cancellation);
            // Below 400 the server has accepted something wrong, from 500 on it has stumbled over
            // it. Both are collected, so that one run shows them all.
            if ((int)answer.StatusCode is < 400 or > 499)
                faults.Add($"{(int)answer.StatusCode} for {asked}");
        });

        Assert.Empty(faults);
        Assert.Empty(Said);
        Assert.Equal(before, await Everything(client));
    }

    /// <summary>
    /// Besides what the test wrote, this asks for a shop document that was not inserted, the mail
    /// and the chat. Something created by a bad request would show there.
    /// </summary>
    static async Task<string> Everything(TestClient client)
    {
        string[] paths =
        [
            $"/users/{client.Id}/fetch-one", $"/custom-tables/user-account-data/{client.Id}/fetch-one", $"/custom-tables/game-rank-stage/{client.Id}/fetch-one",
            $"/custom-tables/user-shop/{client.Id}/fetch-one", $"/posts/{client.Id}/fetch-all", "/rankings/stage/fetch-top?count=100", "/chats/fetch-list?channel=total&lastId=",
        ];
        var answers = new StringBuilder();
        foreach (var path in paths)
            answers.AppendLine((await client.Get(path)).Body.ToJsonString());
        return answers.ToString();
    }
}

/// <summary>Sound requests in which one thing, drawn at random, is wrong.</summary>
sealed class MalformedRequests(Random random, TestClient client)
{
    static readonly string[] nonsense =
    [
        "", " ", "..", "%2e%2e%2f", "'; DROP TABLE users; --", "\" OR 1=1", "%00", "%FF%FE", "{0}", "@p0", "null", "-1", "99999999999999999999", "ㅿ√", "\U0001F3EE", "a/b", "?x=1", "#",
    ];

    /// <summary>
    /// One time in four it is a single character repeated 1 to 299 times. Its code lies below
    /// 0x3000, far from the surrogates, so it is a whole character by itself.
    /// </summary>
    string Nonsense() => random.Next(4) == 0 ? new string((char)random.Next(33, 0x3000), random.Next(1, 300)) : nonsense[random.Next(nonsense.Length)];

    /// <summary>
    /// Seven kinds, equally likely. The "x" in the first keeps empty text or ".." from turning the
    /// path into another, perhaps sound one.
    /// </summary>
    public HttpRequestMessage Next() => random.Next(7) switch
    {
        0 => Request(HttpMethod.Get, "/x" + Uri.EscapeDataString(Nonsense()) + "/x" + Uri.EscapeDataString(Nonsense())),
        1 => Request(new[] { HttpMethod.Put, HttpMethod.Delete, HttpMethod.Patch, HttpMethod.Post }[random.Next(4)], "/server-time"),
        2 => Query(),
        3 => Body(),
        4 => Header(),
        5 => Rights(),
        _ => Size(),
    };

    /// <summary>
    /// Without a token of its own a request carries the player's valid one, so it is refused for
    /// its other fault and not for missing rights.
    /// </summary>
    HttpRequestMessage Request(HttpMethod method, string path, byte[]? body = null, string? token = null)
    {
        var request = new HttpRequestMessage(method, path);
        if (body is not null)
            request.Content = new ByteArrayContent(body);
        request.Headers.TryAddWithoutValidation("auth-token", token ?? client.Token);
        return request;
    }

    /// <summary>
    /// The letter in front makes sure that nonsense can't be right by chance: "-1" becomes "x-1",
    /// which is no number. All seven texts are built before one is chosen, so each call uses up
    /// draws for all of them.
    /// </summary>
    HttpRequestMessage Query() => Request(HttpMethod.Get, new[]
    {
        "/rankings/stage/fetch-top?count=" + Uri.EscapeDataString("x" + Nonsense()),
        "/rankings/" + Uri.EscapeDataString("x" + Nonsense()) + "/fetch-top?count=10",
        $"/rankings/stage/fetch-around-user/{client.Id}?range=-{random.Next(1, 9)}",
        "/users/check-name-existence?name=" + Uri.EscapeDataString("!" + Nonsense()),
        "/chats/fetch-list?lastId=&channel=" + Uri.EscapeDataString(Nonsense()),
        "/notices/" + Uri.EscapeDataString("x" + Nonsense()) + "/fetch-all",
        $"/custom-tables/{Uri.EscapeDataString("x" + Nonsense())}/{client.Id}/fetch-one",
    }[random.Next(7)]);

    /// <summary>
    /// The number drawn from has to match the number of addresses, here 10.
    /// </summary>
    string AnyPost() => new[]
    {
        "/users/signin", "/users/signup", "/users/change-guest-to-platform", $"/users/{client.Id}/update-one", $"/custom-tables/user-account-data/{client.Id}/insert-one",
        $"/custom-tables/user-account-data/{client.Id}/update-one", "/coupons/consume-one", "/chats/insert-one", "/logs/insert-one", "/cloud-messages/register-token",
    }[random.Next(10)];

    HttpRequestMessage Body()
    {
        var noise = new byte[random.Next(1, 200)];
        random.NextBytes(noise);
        // Noise may read as a sound JSON text by chance, but never after this byte.
        noise[0] = 0xFF;
        // Any of the 13 bodies can go to any of the 10 addresses, so each has to be wrong for all
        // of them. Some are broken JSON, others are sound JSON of the wrong shape, such as a
        // member given twice or 18 members at once.
        return Request(HttpMethod.Post, AnyPost(), new[]
        {
            noise, [], "{"u8.ToArray(), "[]"u8.ToArray(), "null"u8.ToArray(), "{\"exp\":1.5}"u8.ToArray(), "{\"exp\":{\"a\":1}}"u8.ToArray(), "{\"exp\":true}"u8.ToArray(),
            "{\"exp\":\"1\",\"exp\":\"2\"}"u8.ToArray(), "{\"exp\":\"\\ud800\"}"u8.ToArray(), "{\"exp\":123456789012345678901234567890}"u8.ToArray(),
            Encoding.UTF8.GetBytes("{" + string.Join(',', Enumerable.Range(0, 18).Select(index => $"\"m{index}\":1")) + "}"),
            Encoding.UTF8.GetBytes(new string('[', random.Next(1, 5000))),
        }[random.Next(13)]);
    }

    /// <summary>
    /// Path and token are sound here. One header alone has to be enough for a refusal.
    /// </summary>
    HttpRequestMessage Header()
    {
        var request = Request(HttpMethod.Get, "/rankings/stage/fetch-top?count=10");
        switch (random.Next(3))
        {
            case 0: request.Headers.TryAddWithoutValidation("server", "x" + random.Next()); break;
            case 1: request.Headers.TryAddWithoutValidation("Origin", "http://somewhere.else"); break;
            default: request.Headers.Host = "somewhere.else"; break;
        }
        return request;
    }

    /// <summary>
    /// The body would be accepted with the right token. If it slipped through, the experience would
    /// change from 1 to 9 and the comparison at the end would show it.
    /// </summary>
    HttpRequestMessage Rights() => Request(HttpMethod.Post, $"/custom-tables/user-account-data/{client.Id}/insert-one", "{\"exp\":\"9\"}"u8.ToArray(), Uri.EscapeDataString("x" + Nonsense()));

    HttpRequestMessage Size()
    {
        // Too large in one of a hundred: the rest would only heat the room.
        if (random.Next(100) == 0)
            return Request(HttpMethod.Post, $"/custom-tables/user-account-data/{client.Id}/insert-one", Encoding.UTF8.GetBytes($"{{\"exp\":\"{new string('9', 1024 * 1024)}\"}}"));
        // Even a short ending makes the address an unknown one, so each length must be refused.
        // For the log, 65 characters is the shortest name drawn, and already too long.
        return random.Next(2) == 0
            ? Request(HttpMethod.Get, "/server-time/" + new string('x', random.Next(1, 12_000)))
            : Request(HttpMethod.Post, "/logs/insert-one", Encoding.UTF8.GetBytes($"{{\"collection\":\"{new string('x', random.Next(65, 10_000))}\",\"content\":\"\"}}"));
    }
}
