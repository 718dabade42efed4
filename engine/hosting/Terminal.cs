using System.Runtime.InteropServices;

namespace Lanternfall.Engine;

/// <summary>
/// Where the program speaks when it has no window. Windows gives a program with a window no terminal: it speaks in the one
/// that it was started from, or else in a box.
/// </summary>
public static partial class Terminal
{
    /// <summary>Before the first word. What goes into a file or another program stays as it is.</summary>
    public static void Join()
    {
        const int ofParent = -1;
        if (OperatingSystem.IsWindows() && Console.OpenStandardOutput() == Stream.Null)
            AttachConsole(ofParent);
    }

    /// <summary>Says why there will be no window.</summary>
    public static void Complain(string text)
    {
        const uint warning = 0x30;
        Console.Error.WriteLine(text);
        // Of the system itself: whoever starts the program inside an archive has no other library beside it.
        if (OperatingSystem.IsWindows() && Console.OpenStandardError() == Stream.Null)
            MessageBox(0, text, AppDomain.CurrentDomain.FriendlyName, warning);
    }

    [LibraryImport("kernel32")]
    private static partial int AttachConsole(int process);

    [LibraryImport("user32", EntryPoint = "MessageBoxW", StringMarshalling = StringMarshalling.Utf16)]
    private static partial int MessageBox(nint window, string text, string title, uint kind);
}
