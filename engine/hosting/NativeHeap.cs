using System.Runtime.InteropServices;

namespace Lanternfall.Engine;

/// <summary>
/// The memory outside the managed heap. Drawing vector pictures on all cores leaves many free pieces that the
/// C library of Linux keeps for itself: after a new scenery some 50 MB.
/// </summary>
internal static unsafe partial class NativeHeap
{
    /// <summary>
    /// Bytes of a piece that gets pages of its own, which are the system's again as soon as it is gone. Between small pieces the
    /// C library would keep them: each new size of the window cost 15 MB.
    /// </summary>
    const int Large = 1 << 18;

    static bool GetsPages(int bytes) => OperatingSystem.IsLinux() && bytes >= Large;

    /// <summary>So many empty bytes.</summary>
    public static byte* Take(int bytes)
    {
        if (!GetsPages(bytes))
            return (byte*)NativeMemory.AllocZeroed((nuint)bytes);
        // Without a file, and all there at once: to fetch them one by one takes longer.
        const int readAndWrite = 3, ownAndThere = 0x8022, noFile = -1;
        nint start = mmap(0, (nuint)bytes, readAndWrite, ownAndThere, noFile, 0);
        return start != -1 ? (byte*)start : throw new OutOfMemoryException();
    }

    /// <param name="bytes">As many as were taken.</param>
    public static void Return(byte* start, int bytes)
    {
        if (!GetsPages(bytes))
            NativeMemory.Free(start);
        else if (start != null)
            munmap((nint)start, (nuint)bytes);
    }

    /// <summary>Hands what is free back to the system, in the background.</summary>
    public static void GiveBack()
    {
        if (OperatingSystem.IsLinux())
            ThreadPool.UnsafeQueueUserWorkItem(static _ => Trim(), null);
    }

    static void Trim()
    {
        try
        {
            malloc_trim(0);
        }
        catch (EntryPointNotFoundException)
        {
            // Some C libraries keep nothing.
        }
    }

    [LibraryImport("libc")]
    private static partial int malloc_trim(nuint keep);

    [LibraryImport("libc")]
    private static partial nint mmap(nint at, nuint bytes, int access, int kind, int file, nint from);

    [LibraryImport("libc")]
    private static partial int munmap(nint start, nuint bytes);
}
