namespace Lanternfall.Tests;

/// <summary>Where the sources lie, from wherever the tests run.</summary>
static class TestFolders
{
    public static string Root { get; } = FindRoot();
    public static string Resources { get; } = Path.Combine(Root, "resources");
    /// <summary>Tables, texts and sounds that the build has written.</summary>
    public static string Content { get; } = Path.Combine(Root, "out", "content");

    static string FindRoot()
    {
        var at = new DirectoryInfo(AppContext.BaseDirectory);
        while (!File.Exists(Path.Combine(at.FullName, "Lanternfall.slnx")))
            at = at.Parent ?? throw new DirectoryNotFoundException("The tests run outside the sources.");
        return at.FullName;
    }
}
