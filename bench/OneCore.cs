using System.Diagnostics;
using System.Security.Cryptography;
using Lanternfall.Engine;

namespace Lanternfall.Bench;

/// <summary>Runs the game without a window on a single core.</summary>
static class OneCore
{
    const double GameSeconds = 600;

    public static void Use()
    {
        if (OperatingSystem.IsLinux() || OperatingSystem.IsWindows())
            Process.GetCurrentProcess().ProcessorAffinity = 1;
    }

    /// <summary>Lets what has been set up go on for ten minutes of the game, and prints what they cost.</summary>
    public static void Measure(HeadlessHost host, string what)
    {
        host.Run(GameSeconds / 4);

        long garbage = GC.GetAllocatedBytesForCurrentThread();
        var watch = Stopwatch.StartNew();
        host.Run(GameSeconds);
        double seconds = watch.Elapsed.TotalSeconds;
        garbage = GC.GetAllocatedBytesForCurrentThread() - garbage;
        Console.WriteLine($"{what} on one core: {GameSeconds / seconds:N0} times real time, {seconds / GameSeconds / 50 * 1e6:N1} µs a step");
        Console.WriteLine($"garbage: {garbage / GameSeconds / 1024:N1} KB a second of play, budget 50");
        Console.WriteLine($"hashing 10 KB takes {Hashing() * 1e6:N1} µs here");
    }

    /// <summary>The same work on every machine, to compare figures between them.</summary>
    static double Hashing()
    {
        const int rounds = 1000;
        var bytes = new byte[10_000];
        var watch = Stopwatch.StartNew();
        for (int round = 0; round < rounds; round++)
            SHA256.HashData(bytes, bytes);
        return watch.Elapsed.TotalSeconds / rounds;
    }
}
