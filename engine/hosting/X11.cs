using System.Runtime.InteropServices;

namespace Lanternfall.Engine;

/// <summary>The system of windows on Linux.</summary>
static partial class X11
{
    /// <summary>
    /// Whether a window can be opened. The connection stays: a screen whose only program leaves starts anew, and turns
    /// away the window that comes meanwhile.
    /// </summary>
    public static bool HasScreen { get; } = XOpenDisplay(0) != 0;

    /// <param name="name">0 for the one that DISPLAY names.</param>
    [LibraryImport("libX11.so.6")]
    private static partial nint XOpenDisplay(nint name);
}
