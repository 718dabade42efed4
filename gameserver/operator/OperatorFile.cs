namespace Lanternfall.GameServer;

/// <summary>The files that the operator may change.</summary>
sealed class OperatorFiles(DataFolder folder, Action<string> log)
{
    readonly List<Action> looks = [];

    public OperatorFile<T> Open<T>(string name, T missing, Func<string, T> read)
    {
        var file = new OperatorFile<T>(folder.At(name), missing, read, log);
        looks.Add(() => _ = file.Value);
        return file;
    }

    /// <summary>Reads what has changed, also what no player asks for now: the operator should hear of a slip at once, not when the season ends.</summary>
    public void Look() => looks.ForEach(look => look());
}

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
    bool isHeld, wasSound;

    /// <summary>False when the file has never been sound since the start: nobody knows what should be in force.</summary>
    public bool IsKnown { get; private set; } = true;

    public T Value
    {
        get
        {
            var file = new FileInfo(path);
            var state = file.Exists ? (true, file.LastWriteTimeUtc, file.Length) : default;
            lock (turn)
            {
                bool isNew = state != known;
                known = state;
                if (isNew || isHeld)
                    Load(isNew);
                return value;
            }
        }
    }

    void Load(bool isNew)
    {
        try
        {
            value = known.Exists ? read(OperatorJson.TextOf(path)) : missing;
            (IsKnown, wasSound, isHeld) = (true, true, false);
        }
        catch (Exception fault)
        {
            IsKnown = wasSound;
            // It can become readable without a change.
            isHeld = fault is IOException or UnauthorizedAccessException;
            if (isNew)
                log($"{path} stays without effect: {fault.Message}");
        }
    }
}
