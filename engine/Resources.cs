namespace Lanternfall.Engine;

/// <summary>Files that the game loads by path, without extension, below one or more folders.</summary>
public sealed class Resources(params string[] folders)
{
    /// <summary>The first folder that has it wins.</summary>
    public string? FindFile(string path)
    {
        foreach (var folder in folders)
            if (Path.Combine(folder, path) is var file && File.Exists(file))
                return file;
        return null;
    }

    /// <summary>A text file by path with extension; null when there is none.</summary>
    public string? Text(string path) => FindFile(path) is { } file ? File.ReadAllText(file) : null;

    public byte[]? Bytes(string path) => FindFile(path) is { } file ? File.ReadAllBytes(file) : null;

    public IReadOnlyList<string> Folders => folders;
}
