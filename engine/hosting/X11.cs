using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Lanternfall.Engine;

/// <summary>What the library leaves undone for the windows and input methods of Linux.</summary>
static unsafe partial class X11
{
    const int KeyPress = 2, FocusIn = 9, FocusOut = 10;

    /// <summary>The input method's name among those that can be asked for, and the window by which it was reached at the start.</summary>
    static nint display, method, reached;
    static bool ended;

    /// <summary>
    /// The input method has ended, or begun anew. The library would go on with what it was, and fall at the next change of focus or
    /// letter: until the game is started again, the window hears of neither.
    /// </summary>
    public static bool MethodEnded => ended || (ended = reached != 0 && XGetSelectionOwner(display, method) != reached);

    /// <summary>
    /// Goes on after a request that failed: the system's library would end the program. When a window closes or gets another frame,
    /// the old one may be gone before it is asked where it stands.
    /// </summary>
    public static void OutliveFailures(SDL_Window* window)
    {
        if (DisplayOf(window) != 0)
            XSetErrorHandler(&GoOn);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static int GoOn(nint display, byte* failure)
    {
        const int error = 32, request = 33;
        Log.Once(LogLevel.Information, $"X11: request {failure[request]} ended with error {failure[error]}");
        return 0;
    }

    /// <summary>To be called once, when there is a window.</summary>
    public static void HearWords(SDL_Window* window)
    {
        display = DisplayOf(window);
        string name = Environment.GetEnvironmentVariable("XMODIFIERS") ?? "";
        if (display == 0 || name.IndexOf("@im=", StringComparison.Ordinal) is not (>= 0 and var at))
            return;
        method = XInternAtom(display, "@server=" + name[(at + 4)..].Split('@')[0], 0);
        reached = XGetSelectionOwner(display, method);
        SDL_SetX11EventHook(&Hear, 0);
    }

    static nint DisplayOf(SDL_Window* window) => SDL_GetPointerProperty(SDL_GetWindowProperties(window), SDL_PROP_WINDOW_X11_DISPLAY_POINTER, 0);

    /// <returns>Whether the library may hear of it, too.</returns>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static SDLBool Hear(nint self, nint next)
    {
        var key = (Key*)next;
        if (key->Type is not (KeyPress or FocusIn or FocusOut))
            return true;
        // Ctrl and Alt end a Korean word, which then comes as a key without a number. The library would drop it, as it does with all
        // letters while one of them is held.
        if (key->Type == KeyPress && key->Code == 0)
            SDL_SetModState(SDL_GetModState() & ~(SDL_Keymod.SDL_KMOD_CTRL | SDL_Keymod.SDL_KMOD_ALT));
        return !MethodEnded || key->Type == KeyPress && !SDL_TextInputActive(SDL_GetKeyboardFocus());
    }

    /// <summary>Has the input method end a Korean word, of which the library may know nothing. Any key with Ctrl does, even one that means nothing.</summary>
    /// <returns>Whether it is going to answer: with letters, and with the scroll lock key.</returns>
    public static bool EndWord(SDL_Window* window)
    {
        const int control = 4, scrollLock = 78;
        var key = new Key
        {
            Type = KeyPress,
            Display = DisplayOf(window),
            Window = (nint)SDL_GetNumberProperty(SDL_GetWindowProperties(window), SDL_PROP_WINDOW_X11_WINDOW_NUMBER, 0),
            Held = control,
            Code = scrollLock,
        };
        return key.Display != 0 && XFilterEvent(&key, 0) != 0;
    }

    [StructLayout(LayoutKind.Explicit, Size = 24 * 8)]
    struct Key
    {
        [FieldOffset(0)] public int Type;
        [FieldOffset(24)] public nint Display;
        [FieldOffset(32)] public nint Window;
        [FieldOffset(80)] public int Held;
        [FieldOffset(84)] public int Code;
    }

    [LibraryImport("libX11.so.6")]
    private static partial nint XSetErrorHandler(delegate* unmanaged[Cdecl]<nint, byte*, int> handler);

    [LibraryImport("libX11.so.6")]
    private static partial int XFilterEvent(Key* asked, nint window);

    [LibraryImport("libX11.so.6", StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint XInternAtom(nint display, string name, int onlyKnown);

    [LibraryImport("libX11.so.6")]
    private static partial nint XGetSelectionOwner(nint display, nint selection);
}
