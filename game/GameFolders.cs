namespace Lanternfall;

/// <summary>Where the game's own files lie: beside the program, or in the sources it was built from.</summary>
public static class GameFolders
{
    /// <summary>Drawn and written files first, then those that the build makes.</summary>
    public static string Resources { get; } = $"{Find("resources")}{Path.PathSeparator}{Path.Combine(Find("out"), "content")}";

    static string Find(string folder)
    {
        for (var at = new DirectoryInfo(AppContext.BaseDirectory); at is not null; at = at.Parent)
            if (Path.Combine(at.FullName, folder) is var found && Directory.Exists(found))
                return found;
        return Path.Combine(AppContext.BaseDirectory, folder);
    }
}
