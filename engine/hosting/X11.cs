using System.Runtime.InteropServices;

namespace Lanternfall.Engine;

/// <summary>The system of windows on Linux.</summary>
static unsafe partial class X11
{
    /// <summary>
    /// Whether a window can be opened. The connection stays: a screen whose only program leaves starts anew, and turns
    /// away the window that comes meanwhile.
    /// </summary>
    public static bool HasScreen { get; } = XOpenDisplay(0) != 0;

    static readonly List<Event> keys = [];
    static int owed;

    /// <summary>
    /// Shows the keys to the system's input method before the library reads them, which would also report those that belong to a
    /// word in the making: the enter key that ends the word would send the line, and backspace take a finished letter too.
    /// </summary>
    public static void AskInputMethod()
    {
        const int press = 2, pressesAndReleases = 3;
        // Keys that it has no use for it gives back until the next time. Their releases wait: a key would stay down for ever.
        const int answered = 3;
        nint display = glXGetCurrentDisplay();
        for (Event key; XCheckMaskEvent(display, pressesAndReleases, &key) != 0;)
            keys.Add(key);
        owed = keys.RemoveAll(key => key.Type == press && XFilterEvent(&key, 0) != 0) > 0 ? answered : Math.Max(0, owed - 1);
        for (int i = keys.Count; i-- > 0;)
        {
            var key = keys[i];
            if (owed > 0 && key.Type != press)
                continue;
            XPutBackEvent(display, &key);
            keys.RemoveAt(i);
        }
    }

    [StructLayout(LayoutKind.Sequential, Size = 24 * 8)]
    struct Event
    {
        public int Type;
    }

    /// <param name="name">0 for the one that DISPLAY names.</param>
    [LibraryImport("libX11.so.6")]
    private static partial nint XOpenDisplay(nint name);

    [LibraryImport("libX11.so.6")]
    private static partial int XCheckMaskEvent(nint display, nint kinds, Event* found);

    [LibraryImport("libX11.so.6")]
    private static partial int XFilterEvent(Event* asked, nint window);

    [LibraryImport("libX11.so.6")]
    private static partial int XPutBackEvent(nint display, Event* next);

    /// <summary>The connection of the library's window.</summary>
    [LibraryImport("libGL.so.1")]
    private static partial nint glXGetCurrentDisplay();
}
