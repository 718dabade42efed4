using Raylib_cs;

namespace Lanternfall.Engine;

// How large the window is, and where it stands. All lengths are pixels, but macOS counts in points.
public sealed partial class DesktopHost
{
    const string WindowKey = "Window", Full = "full";

    double nextLook;
    Rect knownScreen, lastWindow, beforeFull;
    Vector2 lastPointer;

    /// <summary>The one that the window is on.</summary>
    static Rect Screen
    {
        get
        {
            int monitor = Raylib.GetCurrentMonitor();
            var corner = Raylib.GetMonitorPosition(monitor);
            return new Rect(corner.X, corner.Y, Raylib.GetMonitorWidth(monitor), Raylib.GetMonitorHeight(monitor));
        }
    }

    static Rect Window
    {
        get
        {
            var corner = Raylib.GetWindowPosition();
            return new Rect(corner.X, corner.Y, Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
        }
    }

    /// <summary>Opens the window as large as it was when the game ended, if there is room for it.</summary>
    void RestoreWindow()
    {
        string last = Store.GetText(WindowKey);
        var screen = Screen;
        if (last == Full)
            Raylib.MaximizeWindow();
        else if (last.Split('x') is [var width, var height] && int.TryParse(width, out int w) && int.TryParse(height, out int h) && w < screen.Width && h < screen.Height)
            Center(new Vector2(w, h), screen);
    }

    void RememberWindow()
    {
        if (Raylib.IsWindowMaximized() || Window == Screen)
            Store.Set(WindowKey, Full);
        else if (!Raylib.IsWindowMinimized() && !OperatingSystem.IsMacOS())
            Store.Set(WindowKey, $"{Window.Width}x{Window.Height}");
    }

    static void Center(Vector2 size, Rect screen)
    {
        var corner = screen.Center - size / 2;
        Raylib.SetWindowSize((int)size.X, (int)size.Y);
        Raylib.SetWindowPosition((int)corner.X, (int)corner.Y);
    }

    /// <summary>
    /// Windows and some Linux desktops put the title bar of a window that is about as high as the screen above it, where nobody
    /// reaches it; where everything is shown enlarged, that happens soon. Such a window fills the screen, until the player wants it
    /// smaller.
    /// </summary>
    void KeepTitleBar()
    {
        var screen = Screen;
        if (Raylib.IsWindowMaximized() || Raylib.GetRenderWidth() <= screen.Width && Raylib.GetRenderHeight() < screen.Height * 0.9f)
            return;
        Center(new Vector2((float)Options.Width / Options.Height, 1) * screen.Height * 0.8f, screen);
        Raylib.MaximizeWindow();
    }

    /// <summary>
    /// Who takes a laptop out of its dock, or pushes the window over to a smaller screen, has its buttons beyond the edge. It is
    /// looked at once a second, and left alone as long as it moves, or nobody is there: screens that sleep may change their size.
    /// </summary>
    void FollowScreen(double now)
    {
        // macOS sees to it by itself.
        if (now < nextLook || unseen || Options.Shot is not null || OperatingSystem.IsMacOS())
            return;
        nextLook = now + 1;
        // A screen that is switched off for the night may be gone as if it had been unplugged.
        if (Raylib.GetMonitorCount() == 0)
            return;
        var (screen, window) = (Screen, Window);
        if (window == lastWindow && screen != knownScreen && (Input.Pointer != lastPointer || knownScreen == default))
        {
            bool smaller = screen.Width < knownScreen.Width || screen.Height < knownScreen.Height;
            // What fills the screen has followed by itself.
            if (smaller && window != screen)
                KeepTitleBar();
            knownScreen = screen;
        }
        (lastWindow, lastPointer) = (window, Input.Pointer);
    }

    /// <summary>Shows nothing but the game on the whole screen, or makes a window of it again.</summary>
    void ToggleFullScreen()
    {
        var window = Window;
        Raylib.ToggleBorderlessWindowed();
        // The library would keep all other windows behind this one.
        Raylib.ClearWindowState(ConfigFlags.TopmostWindow);
        if (Raylib.IsWindowState(ConfigFlags.BorderlessWindowMode))
            beforeFull = window;
        // Where everything is shown enlarged, it makes the window too small.
        else if (!Raylib.IsWindowMaximized() && !OperatingSystem.IsMacOS())
            Raylib.SetWindowSize((int)beforeFull.Width, (int)beforeFull.Height);
    }
}
