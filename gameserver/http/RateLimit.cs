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

    public bool Allows(string who, long now)
    {
        lock (records)
        {
            if (!records.TryGetValue(who, out var record))
                records.Add(who, record = new Record());
            while (record.Times.TryPeek(out var time) && time <= now - window.TotalMilliseconds)
                record.Times.Dequeue();
            if (record.Times.Count >= count && record.PausedUntil <= now)
                record.PausedUntil = now + (long)pause.TotalMilliseconds;
            if (record.Times.Count >= count || record.PausedUntil > now)
                return false;
            record.Times.Enqueue(now);
            return true;
        }
    }
}
