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

    const int KeyPress = 2, ButtonPress = 4, ButtonRelease = 5;

    /// <summary>Keys and clicks that the library hasn't been shown yet.</summary>
    static readonly List<Event> waiting = [];
    static int owed;

    /// <summary>
    /// Looks at keys and clicks before the library does. That would also report the keys of a word in the making, which belong to
    /// the system's input method: the enter key that ends the word would send the line, and backspace take a finished letter too.
    /// And it would tell nothing of a click that begins and ends in one frame.
    /// </summary>
    /// <param name="writing">A click ends the word, which would else be missing from what a button sends.</param>
    public static void LookAhead(bool writing)
    {
        const nint keysAndButtons = 15;
        // Frames until the method's answer has surely been read: letters, or a key that it has no use for. What came later waits for that.
        const int answered = 3;
        nint display = glXGetCurrentDisplay();
        if (display == 0)
            return;
        int known = waiting.Count;
        for (Event found; XCheckMaskEvent(display, keysAndButtons, &found) != 0;)
            waiting.Add(found);
        owed = Math.Max(0, owed - 1);
        for (int i = known; i < waiting.Count; i++)
        {
            var next = waiting[i];
            if (next.Type == KeyPress && XFilterEvent(&next, 0) != 0)
                waiting.RemoveAt(i--);
            else if (!writing || next.Type != ButtonPress || !EndsWord(next))
                continue;
            owed = answered;
        }
        int click = waiting.FindIndex(e => e.IsClick);
        for (int i = waiting.Count; i-- > 0;)
        {
            var next = waiting[i];
            if (owed > 0 ? next.Type != KeyPress : click >= 0 && i > click)
                continue;
            XPutBackEvent(display, &next);
            waiting.RemoveAt(i);
        }
    }

    /// <summary>Korean is written without a key that ends a word. Any with Ctrl does, even one that means nothing.</summary>
    static bool EndsWord(Event click)
    {
        const int control = 4, scrollLock = 78;
        var key = click with { Type = KeyPress, Held = control, Code = scrollLock };
        return click.IsClick && XFilterEvent(&key, 0) != 0;
    }

    /// <summary>Of a key or a button of the mouse.</summary>
    [StructLayout(LayoutKind.Explicit, Size = 24 * 8)]
    struct Event
    {
        [FieldOffset(0)] public int Type;
        [FieldOffset(80)] public int Held;
        [FieldOffset(84)] public int Code;

        /// <summary>The left button goes down or up.</summary>
        public readonly bool IsClick => Type is ButtonPress or ButtonRelease && Code == 1;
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
