using Raylib_cs;

namespace Lanternfall.Engine;

/// <summary>Opens the window as it was when the game ended.</summary>
static class LastWindow
{
    const string Key = "Window", Full = "full";

    /// <summary>Its size comes back where there is room for it; the system chooses the place.</summary>
    public static void Restore(Store store, Rect screen)
    {
        string last = store.GetText(Key);
        if (last == Full)
            Raylib.MaximizeWindow();
        else if (last.Split('x') is [var width, var height] && int.TryParse(width, out int w) && int.TryParse(height, out int h) && w < screen.Width && h < screen.Height)
        {
            Raylib.SetWindowSize(w, h);
            Raylib.SetWindowPosition((int)(screen.Center.X - w / 2f), (int)(screen.Center.Y - h / 2f));
        }
    }

    public static void Remember(Store store, Rect window, Rect screen)
    {
        if (Raylib.IsWindowMaximized() || window == screen)
            store.Set(Key, Full);
        // macOS counts in points, not in pixels.
        else if (!Raylib.IsWindowMinimized() && !OperatingSystem.IsMacOS())
            store.Set(Key, $"{window.Width}x{window.Height}");
    }
}
