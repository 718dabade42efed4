using System.Net;

namespace Lanternfall.GameServer;

/// <summary>
/// The running game server. Starting a second one on the same folder gives the address of the first, and stopping that
/// one does nothing.
/// </summary>
public sealed class LocalServer : IAsyncDisposable
{
    readonly DataFolder folder;
    readonly Action<string> log;
    SqliteStore? store;
    WebApplication? app;
    readonly List<PeriodicTimer> timers = [];
    readonly List<Task> repeated = [];
    bool stopped;

    public Uri Address { get; private set; } = null!;

    /// <summary>False when another server runs on the folder; the address is that one's.</summary>
    public bool IsOwn => folder.IsOurs;

    LocalServer(ServerOptions options) => (folder, log) = (new DataFolder(options.DataFolder), options.Log);

    /// <summary>Ends when the server answers. It never needs the caller's thread, which may wait for it.</summary>
    public static Task<LocalServer> Start(ServerOptions options) => Task.Run(async () =>
    {
        var server = new LocalServer(options);
        try
        {
            await (server.folder.IsOurs ? server.Open(options) : server.Join());
            return server;
        }
        catch
        {
            await server.Stop();
            throw;
        }
    });

    async Task Join() => Address = await folder.FindRunning();

    async Task Open(ServerOptions options)
    {
        var clock = new ServerClock(options.Clock);
        var sessions = new Sessions();
        var files = new OperatorFiles(folder, log);
        var board = new StatusBoard(files, options, clock);
        app = Build(options.Port);
        var api = new Api(app, sessions, board, log);
        app.Use(api.Admit);
        board.Map(api);
        try
        {
            store = folder.OpenStore(options);
            await clock.GoOn(store, log);
            await sessions.GoOn(store);
            var mail = new Mail(store, clock, folder, files, options);
            ISubject[] subjects =
            [
                new Accounts(store, sessions, clock, mail, options), new PushTokens(store), new Documents(store, clock), new Rankings(store),
                mail, new Notices(files), new Coupons(store, clock, files), new Chat(store, clock), new EventLog(folder, clock),
            ];
            foreach (var subject in subjects)
                subject.Map(api);
            api.Before(new Sanctions(store, sessions, files, log).Apply);
            api.Before(new Season(store, clock, files, options).Settle);
        }
        catch (StoreLostException loss)
        {
            log(loss.Message);
            board.Closed = true;
        }
        await app.StartAsync();
        Address = new Uri(app.Urls.First());
        folder.Announce(Address);
        if (options.CopyEvery is { } time && store is not null)
            Repeat(time, () => folder.KeepGeneration(store, last: false, log));
        if (options.LookEvery is { } pause)
            Repeat(pause, () =>
            {
                files.Look();
                return Task.CompletedTask;
            });
    }

    void Repeat(TimeSpan pause, Func<Task> work)
    {
        var timer = new PeriodicTimer(pause);
        timers.Add(timer);
        repeated.Add(Task.Run(async () =>
        {
            while (await timer.WaitForNextTickAsync())
                await work();
        }));
    }

    /// <summary>An empty builder: no settings from the surroundings, no console, no hold on the process's signals.</summary>
    static WebApplication Build(int port)
    {
        var builder = WebApplication.CreateEmptyBuilder(new WebApplicationOptions());
        builder.Services.AddRoutingCore();
        builder.Services.AddSingleton<IHostLifetime, GuestLifetime>();
        builder.WebHost.UseKestrelCore().ConfigureKestrel(kestrel =>
        {
            kestrel.AddServerHeader = false;
            kestrel.Limits.MaxRequestBodySize = 8 * 1024 * 1024;
            kestrel.Listen(IPAddress.Loopback, port);
        });
        return builder.Build();
    }

    /// <summary>Finishes what has been asked, keeps a copy of the data for bad days and frees the folder.</summary>
    public async Task Stop()
    {
        if (stopped)
            return;
        stopped = true;
        if (app is not null)
        {
            using var patience = new CancellationTokenSource(TimeSpan.FromSeconds(5));
            await app.StopAsync(patience.Token);
            await app.DisposeAsync();
        }
        timers.ForEach(timer => timer.Dispose());
        await Task.WhenAll(repeated);
        if (store is not null)
        {
            await folder.KeepGeneration(store, last: true, log);
            await store.DisposeAsync();
        }
        folder.Dispose();
    }

    public async ValueTask DisposeAsync() => await Stop();

    /// <summary>The process belongs to the host: only the host decides when it ends.</summary>
    sealed class GuestLifetime : IHostLifetime
    {
        public Task WaitForStartAsync(CancellationToken cancellation) => Task.CompletedTask;
        public Task StopAsync(CancellationToken cancellation) => Task.CompletedTask;
    }
}
