using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Lanternfall.Engine;

/// <summary>
/// Where the program speaks when it has no window. Windows gives a program with a window no terminal: it speaks in the one
/// that it was started from, or else in a box.
/// </summary>
public static unsafe partial class Terminal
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
        Console.Error.WriteLine(text);
        if (OperatingSystem.IsWindows() && Console.OpenStandardError() == Stream.Null)
            SDL_ShowSimpleMessageBox(SDL_MessageBoxFlags.SDL_MESSAGEBOX_WARNING, AppDomain.CurrentDomain.FriendlyName, text, null);
    }

    [LibraryImport("kernel32")]
    private static partial int AttachConsole(int process);
}
