using System.Runtime.InteropServices;

namespace Lanternfall.Engine;

/// <summary>Keeps the screen and the computer awake on Windows, which would send both to sleep under a game that plays on its own.</summary>
internal static partial class ScreenSaver
{
    const uint FromNowOn = 0x80000000, Computer = 1, Screen = 2;

    static bool held;

    /// <summary>Until the calling thread says otherwise, or ends.</summary>
    public static void HoldOff(bool hold)
    {
        if (hold == held)
            return;
        held = hold;
        if (OperatingSystem.IsWindows())
            SetThreadExecutionState(hold ? FromNowOn | Computer | Screen : FromNowOn);
    }

    [LibraryImport("kernel32")]
    private static partial uint SetThreadExecutionState(uint state);
}
