/*
 * Gives each test a running server and a client that speaks to it over HTTP. ServerTest starts the
 * server before the test and afterwards stops it and deletes the folder; Join and Return hand out
 * clients that are signed in. TestClient puts region, token and key into the headers and turns
 * each response into an Answer. SignIn stores the Id and Token that later calls on the same client
 * use, so it or SignUp has to come before Insert, Update and Fetch.
 */
using System.Text;
using System.Text.Json.Nodes;
using Lanternfall.GameServer;
using Xunit;

namespace Lanternfall.Tests.GameServer;

/// <summary>A server of its own on a free port and an empty folder, with a clock that stands still on a Wednesday.</summary>
public abstract class ServerTest : IAsyncLifetime
{
    protected string Folder { get; } = Directory.CreateTempSubdirectory("lanternfall-server").FullName;
    protected SettableClock Clock { get; } = new(new DateTimeOffset(2026, 1, 7, 12, 0, 0, TimeSpan.Zero));
    protected List<string> Said { get; } = [];
    /// <summary>
    /// Null until InitializeAsync has run, which xUnit does before the test itself.
    /// </summary>
    protected LocalServer Server { get; private set; } = null!;

    /// <summary>
    /// Builds new options at each call, but over the same folder, clock and log, so a restarted
    /// server finds its data again. The reward shows the place: 1000 for the first, 333 for the
    /// third. The log is locked because lines may come from several threads.
    /// </summary>
    protected virtual ServerOptions Options => new()
    {
        DataFolder = Folder,
        Clock = Clock,
        Settings = new ServerSettings { Regions = [new(0, "Global"), new(1, "KR")] },
        TestIdentities = true,
        RuneCapacity = 3,
        SeasonReward = (_, place) => [new Attachment(1, 102, Amount: 1000 / place)],
        Log = line => { lock (Said) Said.Add(line); },
    };

    public async ValueTask InitializeAsync() => Server = await LocalServer.Start(Options);

    /// <summary>
    /// Clients made earlier keep the old address, so take a new one afterwards.
    /// </summary>
    protected async Task Restart(ServerOptions? options = null)
    {
        await Server.Stop();
        Server = await LocalServer.Start(options ?? Options);
    }

    public async ValueTask DisposeAsync()
    {
        // Stopping comes first, since a running server still uses the files.
        await Server.Stop();
        Directory.Delete(Folder, recursive: true);
    }

    protected TestClient NewClient(int region = 0) => new(Server.Address, region);

    /// <summary>A signed-in account that has a name.</summary>
    protected async Task<TestClient> Join(string name, int region = 0, string language = "EN")
    {
        var client = NewClient(region);
        await client.SignUp(Device(name));
        Assert.Equal(200, (await client.Post($"/users/{client.Id}/update-one", new { country = "EN", language, name })).Status);
        return client;
    }

    /// <summary>The same player on the same device, signed in again.</summary>
    protected async Task<TestClient> Return(string name)
    {
        var client = NewClient();
        Assert.Equal(200, (await client.SignIn(Device(name))).Status);
        return client;
    }

    /// <summary>
    /// One name gives one device token, which is how Return finds the account Join made.
    /// </summary>
    protected static string Device(string name) => "device of " + name;
}

/// <summary>Stands still until it is moved.</summary>
public sealed class SettableClock(DateTimeOffset start) : TimeProvider
{
    public DateTimeOffset Now { get; set; } = start;

    public override DateTimeOffset GetUtcNow() => Now;
}

public record Answer(int Status, JsonNode Body)
{
    /// <summary>
    /// Throws if the body has no message, so ask only where one is expected.
    /// </summary>
    public string Message => Body["message"]!.GetValue<string>();
}

/// <summary>Asks as the game does.</summary>
public sealed class TestClient(Uri address, int region = 0)
{
    /// <summary>
    /// Matched anywhere in the path: "/users/1/update-one" gets the token, "/users/1/fetch-one"
    /// does not.
    /// </summary>
    static readonly string[] guarded = ["custom-tables", "update-one", "delete-one", "posts", "coupons", "logs", "cloud-messages", "insert-one"];

    readonly HttpClient http = new() { BaseAddress = address };

    public string Id { get; set; } = "";
    public string Token { get; set; } = "";

    /// <summary>The game gives every request one of its own, and sends it again with the same.</summary>
    public string? Key { get; set; }

    public Task<Answer> Get(string path) => Send(HttpMethod.Get, path, null);

    /// <summary>
    /// Without a body an empty JSON object is sent, not nothing.
    /// </summary>
    public Task<Answer> Post(string path, object? body = null) => Send(HttpMethod.Post, path, System.Text.Json.JsonSerializer.Serialize(body ?? new { }));

    public async Task<Answer> Send(HttpMethod method, string path, string? body)
    {
        using var request = new HttpRequestMessage(method, path);
        if (body is not null)
        {
            // Bytes instead of StringContent, which would add a charset to the content type.
            request.Content = new ByteArrayContent(Encoding.UTF8.GetBytes(body));
            request.Content.Headers.ContentType = new("application/json");
        }
        request.Headers.Add("server", region.ToString());
        if (Key is not null)
            request.Headers.Add("idempotency-key", Key);
        if (guarded.Any(path.Contains))
            request.Headers.Add("auth-token", Token);
        using var answer = await http.SendAsync(request);
        // Error statuses don't throw but come back as an Answer; a body that isn't JSON does
        // throw.
        return new((int)answer.StatusCode, JsonNode.Parse(await answer.Content.ReadAsStringAsync())!);
    }

    public async Task<Answer> SignIn(string device)
    {
        var answer = await Post("/users/signin", new { signinPlatform = 1, signinToken = device });
        // A refused sign-in leaves the earlier Id and Token in place.
        if (answer.Status == 200)
            (Id, Token) = (answer.Body["userId"]!.GetValue<string>(), answer.Body["authToken"]!.GetValue<string>());
        return answer;
    }

    public async Task SignUp(string device)
    {
        Assert.Equal(200, (await Post("/users/signup", new { signinPlatform = 1, signinToken = device })).Status);
        // Signing up alone sets no Id or Token; the sign-in does.
        Assert.Equal(200, (await SignIn(device)).Status);
    }

    public Task<Answer> Insert(string collection, object members) => Post($"/custom-tables/{collection}/{Id}/insert-one", members);

    public Task<Answer> Update(string collection, object members) => Post($"/custom-tables/{collection}/{Id}/update-one", members);

    public Task<Answer> Fetch(string collection) => Get($"/custom-tables/{collection}/{Id}/fetch-one");
}
