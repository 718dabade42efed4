namespace Lanternfall.Engine;

/// <summary>
/// Files that the game loads by path, without extension, below one or more folders. A text may name several,
/// parted as in PATH.
/// </summary>
public sealed class Resources
{
    readonly string[] folders;

    public Resources(params string[] folders)
    {
        this.folders = [.. folders.SelectMany(f => f.Split(Path.PathSeparator))];
        StandIns = new StandIns(this.folders.Select(folder => Path.Combine(folder, "stand-ins.tsv")).Where(File.Exists).SelectMany(File.ReadLines));
    }

    /// <summary>What to take for things that aren't there yet.</summary>
    public StandIns StandIns { get; }

    /// <summary>The first folder that has it wins; what none has may have a stand-in.</summary>
    public string? FindFile(string path)
    {
        foreach (var name in StandIns.Follow(path))
            foreach (var folder in folders)
                if (Path.Combine(folder, name) is var file && File.Exists(file))
                    return file;
        return null;
    }

    /// <summary>A text file by path with extension; null when there is none.</summary>
    public string? Text(string path) => FindFile(path) is { } file ? File.ReadAllText(file) : null;

    public byte[]? Bytes(string path) => FindFile(path) is { } file ? File.ReadAllBytes(file) : null;

    public IReadOnlyList<string> Folders => folders;
}
