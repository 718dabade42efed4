namespace Lanternfall.GameServer;

/// <summary>Runs as the system's clock does, some time ahead of it.</summary>
public sealed class ShiftedClock(TimeSpan ahead) : TimeProvider
{
    public override DateTimeOffset GetUtcNow() => base.GetUtcNow() + ahead;
}

/// <summary>
/// Server time in Unix milliseconds. It never runs backwards: when the clock behind it is turned back, it goes on by itself
/// until that one has caught up. A day that comes twice would pay twice.
/// </summary>
sealed class ServerClock(TimeProvider source)
{
    const long Second = 1000;

    /// <summary>
    /// No time zone is further off. A clock that was is believed when it is put right, or until then no day would begin
    /// and no time away would count.
    /// </summary>
    static readonly long longestLead = (long)TimeSpan.FromDays(2).TotalMilliseconds;

    /// <summary>Older than the game: a computer that has just started and not yet heard the time.</summary>
    static readonly long unset = new DateTimeOffset(2024, 1, 1, 0, 0, 0, TimeSpan.Zero).ToUnixTimeMilliseconds();

    readonly Lock turn = new();
    long latest, asked = source.GetTimestamp();

    long Source => source.GetUtcNow().ToUnixTimeMilliseconds();

    public long Now
    {
        get
        {
            lock (turn)
            {
                long passed = (long)source.GetElapsedTime(asked).TotalMilliseconds, now = Source;
                asked = source.GetTimestamp();
                return latest = now < latest - Second ? latest + passed : Math.Max(latest, now);
            }
        }
    }

    /// <summary>Goes on from the last save before the start.</summary>
    public async Task GoOn(IStore store, Action<string> log)
    {
        long saved = await store.Read(data => data.First($"SELECT coalesce(max(updated), 0) FROM documents", row => row.GetInt64(0)));
        long now = Source;
        if (now >= unset && saved - now > longestLead)
            // Or the clock would jump ahead again as soon as it came near them.
            await store.Write(data => data.Run($"UPDATE documents SET updated = {now} WHERE updated > {now}"));
        else
        {
            lock (turn)
                latest = Math.Max(latest, saved);
            if (TimeSpan.FromMilliseconds(saved - now) is { TotalMinutes: > 1 } lead)
                log($"The server's clock stays {lead.TotalHours:0.#} hours ahead: days that had begun must not pay twice.");
        }
    }
}
