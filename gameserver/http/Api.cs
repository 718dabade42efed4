using System.Text.Encodings.Web;

namespace Lanternfall.GameServer;

/// <summary>A part of the protocol with the paths that belong to it.</summary>
interface ISubject
{
    void Map(Api api);
}

/// <summary>What all requests have in common: who may knock, what an answer looks like, and what becomes of a fault.</summary>
sealed class Api(WebApplication app, Sessions sessions, StatusBoard board, Action<string> log)
{
    static readonly JsonSerializerOptions readable = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    readonly List<Func<Task>> chores = [];
    string lastFailure = "";

    public static string Write(JsonNode node) => node.ToJsonString(readable);

    public void Get(string path, Func<Call, Task<JsonNode>> answer) =>
        app.MapGet(path, async context => await Send(context, await answer(new Call(context.Request, [], sessions, board))));

    public void Post(string path, Func<Call, Task<JsonNode>> answer) =>
        app.MapPost(path, async context => await Send(context, await answer(new Call(context.Request, await Call.ReadBody(context.Request), sessions, board))));

    /// <summary>Runs before every request: what the clock or the operator has made due.</summary>
    public void Before(Func<Task> chore) => chores.Add(chore);

    /// <summary>The door that each request goes through.</summary>
    public async Task Admit(HttpContext context, RequestDelegate next)
    {
        try
        {
            RefuseStrangers(context.Request);
            board.RefuseInMaintenance(context.Request);
            foreach (var chore in chores)
                await Do(chore);
            // A known path with another method has an endpoint of its own, which sets 405.
            await next(context);
            if (context.Response.StatusCode is 404 or 405)
                throw Refusal.NotFound();
        }
        catch (Refusal refusal)
        {
            await Send(context, refusal.Body, refusal.Status);
        }
        catch (BadHttpRequestException)
        {
            await Send(context, new Refusal("The request can't be read.").Body, 400);
        }
        catch (Exception fault) when (!context.RequestAborted.IsCancellationRequested)
        {
            log($"{context.Request.Method} {context.GetEndpoint()?.DisplayName}: {Line(fault)}");
            // Not 500: that would end the game, while a 400 makes the client save again later.
            await Send(context, new Refusal("The server could not do this.").Body, 400);
        }
    }

    /// <summary>A chore that fails keeps nobody out. It is tried again with the next request, and told once.</summary>
    async Task Do(Func<Task> chore)
    {
        try
        {
            await chore();
        }
        catch (Exception fault)
        {
            string line = Line(fault);
            if (Interlocked.Exchange(ref lastFailure, line) != line)
                log($"A chore is left undone: {line}");
        }
    }

    static string Line(Exception fault) => $"{fault.GetType().Name}: {fault.Message} {fault.StackTrace?.Split('\n')[0].Trim()}";

    /// <summary>Web pages and names that only lead here are no clients of ours.</summary>
    static void RefuseStrangers(HttpRequest request)
    {
        if (request.Headers.Origin.Count > 0 || request.Host.Host is not ("127.0.0.1" or "localhost"))
            throw new Refusal("Only the game is served here.");
    }

    static Task Send(HttpContext context, JsonNode answer, int status = 200)
    {
        var body = JsonSerializer.SerializeToUtf8Bytes(answer, readable);
        context.Response.StatusCode = status;
        context.Response.ContentType = "application/json";
        context.Response.ContentLength = body.Length;
        return context.Response.Body.WriteAsync(body).AsTask();
    }
}
