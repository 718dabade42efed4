namespace Lanternfall.GameServer;

/// <summary>Lets everybody do something so many times within a window. Who tries more often waits until the pause is over.</summary>
sealed class RateLimit(int count, TimeSpan window, TimeSpan pause)
{
    sealed class Record
    {
        public readonly Queue<long> Times = [];
        public long PausedUntil;
    }

    readonly Dictionary<string, Record> records = [];
    long tidied;

    public bool Allows(string who, long now)
    {
        lock (records)
        {
            Tidy(now);
            if (!records.TryGetValue(who, out var record))
                records.Add(who, record = new Record());
            while (record.Times.TryPeek(out var time) && IsOver(time, now))
                record.Times.Dequeue();
            if (record.Times.Count >= count && record.PausedUntil <= now)
                record.PausedUntil = now + (long)pause.TotalMilliseconds;
            if (record.Times.Count >= count || record.PausedUntil > now)
                return false;
            record.Times.Enqueue(now);
            return true;
        }
    }

    bool IsOver(long time, long now) => time <= now - window.TotalMilliseconds;

    /// <summary>Forgets, once a window, those for whom nothing counts any more: a server that runs for months meets many.</summary>
    void Tidy(long now)
    {
        if (!IsOver(tidied, now))
            return;
        tidied = now;
        foreach (var (who, record) in records)
            if (record.PausedUntil <= now && record.Times.All(time => IsOver(time, now)))
                records.Remove(who);
    }
}
