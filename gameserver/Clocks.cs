namespace Lanternfall.GameServer;

/// <summary>Stands still until it is moved.</summary>
public sealed class SettableClock(DateTimeOffset start) : TimeProvider
{
    public DateTimeOffset Now { get; set; } = start;

    public override DateTimeOffset GetUtcNow() => Now;
}

/// <summary>Runs as the system's clock does, some time ahead of it.</summary>
public sealed class ShiftedClock(TimeSpan ahead) : TimeProvider
{
    public override DateTimeOffset GetUtcNow() => base.GetUtcNow() + ahead;
}

/// <summary>Server time in Unix milliseconds. It never runs backwards, whatever happens to the clock behind it.</summary>
sealed class ServerClock(TimeProvider source)
{
    readonly Lock turn = new();
    long latest;

    public long Now
    {
        get
        {
            lock (turn)
                return latest = Math.Max(latest, source.GetUtcNow().ToUnixTimeMilliseconds());
        }
    }
}
