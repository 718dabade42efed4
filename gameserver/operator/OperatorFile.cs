namespace Lanternfall.GameServer;

/// <summary>
/// A file that the operator may change at any time; it is read again when it has changed. A file that can't be read is
/// reported, and its last sound content stays in force.
/// </summary>
sealed class OperatorFile<T>(string path, T missing, Func<string, T> read, Action<string> log)
{
    readonly Lock turn = new();
    (bool Exists, DateTime Changed, long Length) known;
    readonly T missing = missing;
    T value = missing;

    public T Value
    {
        get
        {
            var file = new FileInfo(path);
            var state = file.Exists ? (true, file.LastWriteTimeUtc, file.Length) : default;
            lock (turn)
            {
                if (state != known)
                {
                    known = state;
                    Load();
                }
                return value;
            }
        }
    }

    void Load()
    {
        try
        {
            value = known.Exists ? read(File.ReadAllText(path)) : missing;
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException or JsonException or FormatException or InvalidOperationException)
        {
            log($"{path} stays without effect: {fault.Message}");
        }
    }
}
