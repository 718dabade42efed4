using System.Runtime.InteropServices;
using SDL;
using Silk.NET.OpenGL;
using SkiaSharp;
using static SDL.SDL3;

namespace Lanternfall.Engine;

/// <summary>A window to draw into with OpenGL. It stays within its screen.</summary>
internal sealed unsafe partial class DesktopWindow : IDisposable
{
    const string SizeKey = "Window", Full = "full";

    readonly SDL_Window* window;
    readonly SDL_GLContextState* context;

    /// <summary>That the screen had for windows when it was last looked at.</summary>
    SDL_Rect lastRoom = new() { w = int.MaxValue, h = int.MaxValue };

    /// <exception cref="PlatformNotSupportedException">There is no screen, or no OpenGL for it.</exception>
    public DesktopWindow(DesktopOptions options)
    {
        SDL_SetAppMetadata(options.Title, null, options.Title);
        // The game hears of signals itself, draws a word in the making where it is written, and leaves the desktop its effects.
        SDL_SetHint(SDL_HINT_NO_SIGNAL_HANDLERS, "1"u8);
        SDL_SetHint(SDL_HINT_IME_IMPLEMENTED_UI, "composition"u8);
        SDL_SetHint(SDL_HINT_VIDEO_X11_NET_WM_BYPASS_COMPOSITOR, "0"u8);
        // Who comes over from another window clicks once.
        SDL_SetHint(SDL_HINT_MOUSE_FOCUS_CLICKTHROUGH, "1"u8);
        // Mouse and touch screen would report a quick tap twice where the window manager looks at it first.
        SDL_SetHint("SDL_VIDEO_X11_XINPUT2"u8, "0"u8);
        // Wayland would complain on the terminal that it isn't there.
        if (OperatingSystem.IsLinux() && Environment.GetEnvironmentVariable("WAYLAND_DISPLAY") is null)
            SDL_SetHint(SDL_HINT_VIDEO_DRIVER, "x11"u8);
        // Whether the screen stays on is for the game to say, not for the library from its start on.
        SDL_SetHint(SDL_HINT_VIDEO_ALLOW_SCREENSAVER, "1"u8);
        // The lists of macOS glide on when the fingers leave its touch pad.
        SDL_SetHint(SDL_HINT_MAC_SCROLL_MOMENTUM, "1"u8);
        Check(SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO), $"There is no screen: {SDL_GetError()}.");
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MAJOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MINOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_PROFILE_MASK, (int)SDL_GL_CONTEXT_PROFILE_CORE);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_DEPTH_SIZE, 0);
        var flags = SDL_WindowFlags.SDL_WINDOW_OPENGL | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY | SDL_WindowFlags.SDL_WINDOW_HIDDEN;
        // A frame that doesn't fit on the screen would take its room from the picture.
        flags |= options.Shot is null ? SDL_WindowFlags.SDL_WINDOW_RESIZABLE : SDL_WindowFlags.SDL_WINDOW_BORDERLESS;
        float scale = options.Shot is null ? MathF.Max(1, SDL_GetDisplayContentScale(SDL_GetPrimaryDisplay())) : 1;
        window = SDL_CreateWindow(options.Title, (int)(options.Width * scale), (int)(options.Height * scale), flags);
        const string old = "The game needs OpenGL 3.3, which this computer's graphics don't offer. A newer driver from the maker of the graphics card may bring it.";
        Check(window != null, old);
        context = SDL_GL_CreateContext(window);
        Check(context != null, old);
        SDL_GL_SetSwapInterval(options.Shot is null ? 1 : 0);
        SDL_SetWindowMinimumSize(window, DesktopOptions.LeastWidth, DesktopOptions.LeastHeight);
        if (OperatingSystem.IsLinux())
        {
            X11.OutliveFailures(window);
            X11.HearWords(window);
        }
        Graphics = GL.GetApi(name => SDL_GL_GetProcAddress(name));
        // Windows without a driver for its graphics card has an OpenGL of its own, from the last century, and gives that.
        int version = 0;
        Graphics.GetInteger(GetPName.MajorVersion, &version);
        Check(version >= 3, old);
    }

    static void Check(bool done, string otherwise)
    {
        if (done)
            return;
        Log.Info($"Window: {SDL_GetError()}");
        throw new PlatformNotSupportedException(otherwise);
    }

    public GL Graphics { get; }

    public (int Width, int Height) Size
    {
        get
        {
            int width, height;
            SDL_GetWindowSizeInPixels(window, &width, &height);
            return (width, height);
        }
    }

    /// <summary>Pixels to one unit in which the system tells of places in the window.</summary>
    public float Density => SDL_GetWindowPixelDensity(window);

    bool Has(SDL_WindowFlags flag) => (SDL_GetWindowFlags(window) & flag) != 0;

    bool FillsScreen => Has(SDL_WindowFlags.SDL_WINDOW_MAXIMIZED | SDL_WindowFlags.SDL_WINDOW_FULLSCREEN);

    /// <summary>Nobody can see it.</summary>
    public bool Unseen => Has(SDL_WindowFlags.SDL_WINDOW_MINIMIZED | SDL_WindowFlags.SDL_WINDOW_OCCLUDED);

    public void Open() => SDL_ShowWindow(window);

    public void Show() => SDL_GL_SwapWindow(window);

    /// <summary>Draws here again, after another window.</summary>
    public void Use() => SDL_GL_MakeCurrent(window, context);

    /// <summary>Shows nothing but the game on the whole screen, or makes a window of it again.</summary>
    public void ToggleFullScreen() => SDL_SetWindowFullscreen(window, !Has(SDL_WindowFlags.SDL_WINDOW_FULLSCREEN));

    /// <summary>
    /// Who takes a laptop out of its dock, or pushes the window over to a smaller screen, would have its buttons beyond the edge. A
    /// window that has no room, or hardly any for its title bar, fills the screen until the player wants it smaller.
    /// </summary>
    public void FitScreen()
    {
        SDL_Rect room;
        int width, height;
        if (!SDL_GetDisplayUsableBounds(SDL_GetDisplayForWindow(window), &room))
            return;
        // As large as the one before, it changes nothing: a player may like his window high.
        bool smaller = room.w < lastRoom.w || room.h < lastRoom.h;
        lastRoom = room;
        if (!smaller || FillsScreen)
            return;
        SDL_GetWindowSize(window, &width, &height);
        if (width > room.w || height >= room.h * 0.95f)
            SDL_MaximizeWindow(window);
    }

    /// <summary>The player has made it smaller again: its title bar has to be within reach.</summary>
    public void KeepTitleBar()
    {
        SDL_Rect room;
        int width, height, bar;
        // On its way between large and full it passes for made smaller, too.
        if (FillsScreen || !SDL_GetDisplayUsableBounds(SDL_GetDisplayForWindow(window), &room) || !SDL_GetWindowBordersSize(window, &bar, null, null, null))
            return;
        SDL_GetWindowSize(window, &width, &height);
        float side = 0.8f * MathF.Min(room.w / 16f, room.h / 9f);
        if (width > room.w || height + bar > room.h)
            Resize((int)(side * 16), (int)(side * 9));
    }

    /// <summary>And to the middle of the screen: the corner alone would stay where it was, and the other might end up beyond the edge.</summary>
    void Resize(int width, int height)
    {
        SDL_SetWindowSize(window, width, height);
        SDL_SetWindowPosition(window, (int)SDL_WINDOWPOS_CENTERED, (int)SDL_WINDOWPOS_CENTERED);
    }

    /// <summary>As large as it was when the game ended.</summary>
    public void Restore(Store store)
    {
        string last = store.GetText(SizeKey);
        if (last == Full)
            SDL_MaximizeWindow(window);
        else if (last.Split('x') is [var width, var height] && int.TryParse(width, out int w) && int.TryParse(height, out int h))
            Resize(w, h);
    }

    public void Remember(Store store)
    {
        int width, height;
        SDL_GetWindowSize(window, &width, &height);
        if (FillsScreen)
            store.Set(SizeKey, Full);
        else if (!Has(SDL_WindowFlags.SDL_WINDOW_MINIMIZED))
            store.Set(SizeKey, $"{width}x{height}");
    }

    public bool HasKeyboard => X11.MethodEnded || SDL_GetKeyboardFocus() == window;

    /// <summary>Whether keys are letters, and where the caret is: an input method offers its words there.</summary>
    public void Write(bool writing, SDL_Rect caret)
    {
        bool before = SDL_TextInputActive(window);
        if (!writing && !before || X11.MethodEnded)
            return;
        if (!writing)
            SDL_StopTextInput(window);
        else
        {
            SDL_SetTextInputArea(window, &caret, 0);
            if (!before)
                SDL_StartTextInput(window);
        }
    }

    /// <inheritdoc cref="X11.EndWord"/>
    public bool EndWord() => !X11.MethodEnded && SDL_TextInputActive(window) && X11.EndWord(window);

    /// <summary>The word in the making has been taken as it stood: the input method begins anew.</summary>
    public void ForgetWord()
    {
        if (X11.MethodEnded)
            return;
        SDL_StopTextInput(window);
        SDL_StartTextInput(window);
    }

    /// <summary>The system would send the screen and the computer to sleep under a game that plays on its own.</summary>
    public void KeepAwake(bool awake)
    {
        const uint fromNowOn = 0x80000000, computer = 1, screen = 2;
        if (awake != SDL_ScreenSaverEnabled())
            return;
        if (awake)
            SDL_DisableScreenSaver();
        else
            SDL_EnableScreenSaver();
        // Of Windows, the library asks for the screen alone.
        if (awake && OperatingSystem.IsWindows())
            SetThreadExecutionState(fromNowOn | computer | screen);
    }

    /// <summary>Until the thread says otherwise, or ends.</summary>
    [LibraryImport("kernel32")]
    private static partial uint SetThreadExecutionState(uint state);

    /// <summary>The small picture that the system shows for the window.</summary>
    public void SetIcon(Picture picture)
    {
        const int side = 64;
        using var pixels = Rasteriser.Draw(picture.Artwork, side / MathF.Max(picture.Size.X, picture.Size.Y));
        // The system wants colours without their opacity multiplied in.
        using var image = SKImage.FromPixelCopy(pixels.Info, pixels.All);
        var plain = pixels.Info.WithAlphaType(SKAlphaType.Unpremul);
        byte[] colors = new byte[plain.BytesSize];
        fixed (byte* start = colors)
        {
            image.ReadPixels(plain, (nint)start);
            var surface = SDL_CreateSurfaceFrom(plain.Width, plain.Height, SDL_PIXELFORMAT_BGRA32, (nint)start, plain.RowBytes);
            SDL_SetWindowIcon(window, surface);
            SDL_DestroySurface(surface);
        }
    }

    public void Dispose()
    {
        // The window would take the library down with it.
        if (X11.MethodEnded)
            return;
        SDL_GL_DestroyContext(context);
        SDL_DestroyWindow(window);
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO);
    }
}
