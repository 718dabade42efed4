using System.Runtime.InteropServices;

namespace Lanternfall.Engine;

/// <summary>
/// The memory outside the managed heap. Drawing vector pictures on all cores leaves many free pieces that the
/// C library of Linux keeps for itself: after a new scenery some 50 MB.
/// </summary>
internal static partial class NativeHeap
{
    static bool unknown = !OperatingSystem.IsLinux();

    /// <summary>
    /// Textures and backdrops get memory of their own, which is the system's again as soon as they are gone. Left to
    /// itself, the library soon puts them between small things, and each new size of the window would cost some 30 MB.
    /// </summary>
    public static void KeepLargePiecesApart()
    {
        const int mapFrom = -3;
        if (!unknown)
            Try(static () => mallopt(mapFrom, 1 << 20));
    }

    /// <summary>Hands what is free back to the system, in the background.</summary>
    public static void GiveBack()
    {
        if (!unknown)
            ThreadPool.UnsafeQueueUserWorkItem(static _ => Try(static () => malloc_trim(0)), null);
    }

    /// <summary>Other C libraries don't know these calls.</summary>
    static void Try(Func<int> call)
    {
        try
        {
            call();
        }
        catch (Exception fault) when (fault is EntryPointNotFoundException or DllNotFoundException)
        {
            unknown = true;
        }
    }

    [LibraryImport("libc")]
    private static partial int malloc_trim(nuint keep);

    [LibraryImport("libc")]
    private static partial int mallopt(int what, int value);
}
