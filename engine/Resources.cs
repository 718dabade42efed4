namespace Lanternfall.Engine;

/// <summary>
/// Files that the game loads by path, without extension, below one or more folders. A text may name several,
/// parted as in PATH.
/// </summary>
public sealed class Resources
{
    readonly string[] folders;

    public Resources(params string[] folders) => this.folders = [.. folders.SelectMany(f => f.Split(Path.PathSeparator))];

    /// <summary>The first folder that has it wins.</summary>
    public string? FindFile(string path) => folders.Select(folder => Path.Combine(folder, path)).FirstOrDefault(File.Exists);

    /// <summary>A text file by path with extension; null when there is none.</summary>
    public string? Text(string path) => FindFile(path) is { } file ? File.ReadAllText(file) : null;

    public byte[]? Bytes(string path) => FindFile(path) is { } file ? File.ReadAllBytes(file) : null;

    public IReadOnlyList<string> Folders => folders;
}
