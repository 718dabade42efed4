using System.Runtime.InteropServices;

namespace Lanternfall.Engine;

/// <summary>
/// The memory outside the managed heap. Drawing vector pictures on all cores leaves many free pieces that the
/// C library of Linux keeps for itself: after a new scenery some 50 MB.
/// </summary>
internal static partial class NativeHeap
{
    static bool unknown = !OperatingSystem.IsLinux();

    /// <summary>Hands what is free back to the system, in the background.</summary>
    public static void GiveBack()
    {
        if (!unknown)
            ThreadPool.UnsafeQueueUserWorkItem(static _ => Trim(), null);
    }

    static void Trim()
    {
        try
        {
            malloc_trim(0);
        }
        catch (Exception fault) when (fault is EntryPointNotFoundException or DllNotFoundException)
        {
            unknown = true;
        }
    }

    [LibraryImport("libc")]
    private static partial int malloc_trim(nuint keep);
}
