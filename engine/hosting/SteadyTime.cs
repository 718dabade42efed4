using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Lanternfall.Engine;

/// <summary>Goes on while the computer sleeps, whatever its clock is set to.</summary>
internal static partial class SteadyTime
{
    /// <summary>CLOCK_BOOTTIME of Linux, CLOCK_MONOTONIC_RAW of macOS. The stopwatch stands still there during a sleep, on Windows it doesn't.</summary>
    static readonly int clock = OperatingSystem.IsLinux() ? 7 : 4;

    public static TimeSpan Now
    {
        get
        {
            if (OperatingSystem.IsWindows())
                return Stopwatch.GetElapsedTime(0);
            _ = clock_gettime(clock, out var passed);
            return TimeSpan.FromSeconds(passed.Seconds);
        }
    }

    [LibraryImport("libc")]
    private static partial int clock_gettime(int clock, out Passed passed);

    struct Passed
    {
        public nint Seconds, Nanoseconds;
    }
}
