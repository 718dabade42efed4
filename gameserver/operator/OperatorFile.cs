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

    /// <summary>Not read yet, or held by somebody: it can become readable without a change.</summary>
    bool isUnread = true;

    /// <summary>What the operator has heard about it as it is now.</summary>
    string? told;

    /// <summary>False until the file was sound, or not there, for once: nobody knows what should be in force.</summary>
    public bool IsKnown { get; private set; }

    public T Value
    {
        get
        {
            var file = new FileInfo(path);
            var state = file.Exists ? (true, file.LastWriteTimeUtc, file.Length) : default;
            lock (turn)
            {
                if (state != known)
                    (known, isUnread, told) = (state, true, null);
                if (isUnread)
                    Load();
                return value;
            }
        }
    }

    void Load()
    {
        try
        {
            value = known.Exists ? read(OperatorJson.TextOf(path)) : missing;
            (IsKnown, isUnread) = (true, false);
        }
        catch (Exception fault)
        {
            isUnread = fault is IOException or UnauthorizedAccessException;
            if (fault.Message != told)
                log($"{path} stays without effect: {told = fault.Message}");
        }
    }
}
