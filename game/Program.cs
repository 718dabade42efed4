using System.Runtime.InteropServices;
using Lanternfall;
using Lanternfall.Gallery;
using Lanternfall.GameServer;

const string firstScene = "LoadingScene";

StartOptions options;
try
{
    options = StartOptions.Parse(args);
}
catch (FormatException fault)
{
    Console.Error.WriteLine(fault.Message);
    Console.Error.WriteLine(StartOptions.Help);
    return 2;
}

if (options.GalleryScene is { } wanted && GalleryScene.Find(wanted) is null)
{
    Console.Error.WriteLine($"The gallery has no \"{wanted}\", but: {string.Join(", ", GalleryScene.All.Select(t => t.Name))}");
    return 2;
}

string folder = Lanternfall.Engine.DataFolder.Of("Lanternfall", options.Data);
bool gallery = options.Gallery || !File.Exists(Path.Combine(GameFolders.Resources.Split(Path.PathSeparator)[0], "Scenes", firstScene + ".xml"));
try
{
    using var store = gallery ? null : new FileStore(folder);
    // The server starts while the window opens.
    var server = gallery || options.Server is not null ? null : LocalServer.Start(new ServerOptions { DataFolder = Path.Combine(folder, "server") });
    var device = new DesktopDevice(gallery ? null : folder, options.Language) { ServerIsHere = server is not null };
    using (var host = new DesktopHost(new DesktopOptions
    {
        Title = "Lanternfall",
        Icon = "artifact_lantern",
        Resources = GameFolders.Resources,
        Width = options.Size.Width,
        Height = options.Size.Height,
        Shot = options.Shot,
        ShotAfter = options.After,
    }, store, device))
    {
        using var end = PosixSignalRegistration.Create(PosixSignal.SIGTERM, Finish);
        using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, Finish);
        void Finish(PosixSignalContext signal)
        {
            signal.Cancel = true;
            host.OnMainThread(host.Quit);
        }

        if (options.TestShop)
            host.Services.UseTestAdsAndPurchases();
        GameSettings.ServerAddress = options.Server ?? server?.Result.Address.ToString().TrimEnd('/') ?? "";
        G_Managers.Create();
        if (gallery)
            GalleryBrowser.Open(options.GalleryScene, play: options.Shot is not null);
        else
            Scenes.Load(firstScene);
        host.Run();
    }
    if (server is not null)
        await server.Result.Stop();
    return 0;
}
catch (StoreInUseException fault)
{
    Console.Error.WriteLine(fault.Message);
    return 1;
}
