/*
 * Turns the start words into a running game and an exit code. Bad words or missing folders end it
 * before any window opens, and a text check returns its own code. Otherwise store, device, server
 * and host are built in that order, and the main thread stays in the host's run until the game
 * quits. The host is then disposed, the server stopped and the store disposed last. Code 0 is a
 * normal end, 1 means it can't run here, 2 that a word was wrong.
 */
using System.Runtime.InteropServices;
using Lanternfall;
using Lanternfall.Gallery;

Terminal.Join();
if (args.Contains("--help"))
{
    Console.WriteLine(StartOptions.Help);
    return 0;
}

StartOptions options;
try
{
    options = StartOptions.Parse(args);
}
catch (FormatException fault)
{
    Terminal.Complain($"{fault.Message}\n{StartOptions.Help}");
    return 2;
}

// Who opens the program inside an archive gets it without the rest.
if (!GameFolders.Resources.Split(Path.PathSeparator).All(Directory.Exists))
{
    Terminal.Complain("The game's files aren't beside its program. Please unpack the whole folder and start it there.");
    return 1;
}

if (options.GalleryScene is { } wanted && GalleryScene.Find(wanted) is null)
{
    Terminal.Complain($"The gallery has no \"{wanted}\", but: {string.Join(", ", GalleryScene.All.Select(t => t.Name))}");
    return 2;
}

if (options.Log)
    Log.ConsoleLevel = LogLevel.Information;
GalleryScene.With = options.With;
if (options.CheckTexts)
    return TextCheck.Run(options.Language ?? "en-US", options.GalleryScene);
string folder = Lanternfall.Engine.DataFolder.Of("Lanternfall", options.Data);
try
{
    // The gallery has no store, and without a store no server of its own is started below.
    using var store = options.Gallery ? null : new FileStore(folder);
    // It would speak the language of the last time.
    if (options.Language is not null)
        store?.Delete(G_Constant.m_strSAVE_KEY_Language);
    var device = new DesktopDevice(options.Gallery ? null : folder, options.Language, store is null ? null : G_DuvoBackendMGR.FindGuestToken(store));
    // The server starts while the window opens.
    var server = store is null || options.Server is not null ? null : OwnServer.Start(folder, store, device);
    device.ServerIsHere = server is not null;
    using (var host = new DesktopHost(new DesktopOptions
    {
        Title = "Lanternfall",
        Icon = "artifact_lantern",
        Above = "frame_above",
        Below = "frame_below",
        Resources = GameFolders.Resources,
        Width = options.Size?.Width ?? 1280,
        Height = options.Size?.Height ?? 720,
        AsClosed = options.Size is null,
        Shot = options.Shot,
        Shots = options.Series.Count,
        ShotEvery = options.Series.Every,
    }, store, device))
    {
        // Declared inside the host's block, the three registrations are disposed before the host,
        // which their handler uses.
        using var end = PosixSignalRegistration.Create(PosixSignal.SIGTERM, Finish);
        using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, Finish);
        using var hangUp = PosixSignalRegistration.Create(PosixSignal.SIGHUP, Finish);
        void Finish(PosixSignalContext signal)
        {
            // Without this the signal would end the process at once, skipping the server's stop
            // and the store's disposal.
            signal.Cancel = true;
            // Signal handlers run on a thread of their own, so quitting is handed to the main one.
            host.OnMainThread(host.Quit);
        }

        if (options.TestShop)
            host.Services.UseTestAdsAndPurchases();
        // Waits here for the server begun above. GetResult throws the start's own exception, not
        // an AggregateException, so the filter below can recognise it.
        GameSettings.ServerAddress = options.Server ?? server?.GetAwaiter().GetResult().Address.ToString().TrimEnd('/') ?? "";
        G_Managers.Create();
        double shown = 3;
        if (options.Gallery)
            shown = Math.Max(2, GalleryBrowser.Open(options.GalleryScene, play: options.Shot is not null));
        else
            Scenes.Load(G_Constant.m_strLoadingSceneName);
        host.ShotAfter = options.After ?? shown;
        host.Run();
    }
    // The task has already completed, because the address was read from it, so Result doesn't
    // block.
    if (server is not null)
        await server.Result.Stop();
    return 0;
}
// There is no screen, the player's folder is in use by another copy of the game or can't be written, or a scene of the gallery lacks its template.
catch (Exception fault) when (fault is PlatformNotSupportedException or IOException or UnauthorizedAccessException or InvalidDataException)
{
    Terminal.Complain(fault.Message);
    return 1;
}
