using System.Runtime.InteropServices;

namespace Lanternfall.Engine;

/// <summary>The system of windows on Linux.</summary>
static partial class X11
{
    /// <summary>Whether a window could be opened.</summary>
    public static bool HasScreen
    {
        get
        {
            nint display = XOpenDisplay(0);
            if (display != 0)
                XCloseDisplay(display);
            return display != 0;
        }
    }

    /// <param name="name">0 for the one that DISPLAY names.</param>
    [LibraryImport("libX11.so.6")]
    private static partial nint XOpenDisplay(nint name);

    [LibraryImport("libX11.so.6")]
    private static partial int XCloseDisplay(nint display);
}
