using Lanternfall.Engine;

namespace Lanternfall.Bench;

/// <summary>The game in a window as players have it, before anything is shown.</summary>
static class RealWindow
{
    public static DesktopHost Open(string title, int width = 1280, int height = 720)
    {
        Log.ConsoleLevel = LogLevel.Error;
        var host = new DesktopHost(new DesktopOptions { Resources = GameFolders.Resources, Width = width, Height = height, Title = title }, device: new DesktopDevice { ServerIsHere = true });
        G_Managers.Create();
        return host;
    }

    /// <summary>Where few pictures are drawn, several frames go by for each: players only see the last.</summary>
    public static bool Shows => ((DesktopHost)Host.Current).Shows;

    /// <summary>Something that watches the game from within, whatever scene it shows.</summary>
    public static T Add<T>() where T : Component
    {
        var watcher = new SceneObject(typeof(T).Name).AddComponent<T>();
        Scenes.Keep(watcher.Object);
        return watcher;
    }
}
