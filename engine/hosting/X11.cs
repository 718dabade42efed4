using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Lanternfall.Engine;

/// <summary>What the library leaves undone for the input methods of Linux.</summary>
static unsafe partial class X11
{
    const int KeyPress = 2;

    /// <summary>
    /// Ctrl and Alt end a Korean word, which then comes as a key without a number. The library would drop it, as it does with all
    /// letters while one of them is held.
    /// </summary>
    public static void HearWords() => SDL_SetX11EventHook(&Hear, 0);

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static SDLBool Hear(nint self, nint next)
    {
        var key = (Key*)next;
        if (key->Type == KeyPress && key->Code == 0)
            SDL_SetModState(SDL_GetModState() & ~(SDL_Keymod.SDL_KMOD_CTRL | SDL_Keymod.SDL_KMOD_ALT));
        return true;
    }

    /// <summary>Has the input method end a Korean word, of which the library may know nothing. Any key with Ctrl does, even one that means nothing.</summary>
    /// <returns>Whether it is going to answer: with letters, and with the scroll lock key.</returns>
    public static bool EndWord(SDL_Window* window)
    {
        const int control = 4, scrollLock = 78;
        var about = SDL_GetWindowProperties(window);
        var key = new Key
        {
            Type = KeyPress,
            Display = SDL_GetPointerProperty(about, SDL_PROP_WINDOW_X11_DISPLAY_POINTER, 0),
            Window = (nint)SDL_GetNumberProperty(about, SDL_PROP_WINDOW_X11_WINDOW_NUMBER, 0),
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
    private static partial int XFilterEvent(Key* asked, nint window);
}
