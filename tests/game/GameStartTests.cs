/*
 * Starts the real game as a program of its own and judges it by its exit code, its complaints and
 * a picture it takes of itself. One test runs the built assembly, the other publishes the game
 * into a temporary folder and runs it there; both go through Draws, which adds the arguments and
 * checks the picture. Run starts a program and waits for its end.
 */
using System.Diagnostics;
using SkiaSharp;
using Xunit;

namespace Lanternfall.Tests.Game;

public sealed class GameStartTests : IDisposable
{
    readonly string folder;

    public GameStartTests()
    {
        // Comes before the folder: if it throws, nothing is left behind, since xunit disposes of
        // no object whose constructor failed.
        RealScreen.Need();
        folder = Directory.CreateTempSubdirectory("lanternfall-start").FullName;
    }

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void The_real_game_opens_its_window_and_draws_without_a_word_of_complaint() =>
        Draws(new ProcessStartInfo("dotnet", [typeof(StartOptions).Assembly.Location]));

    /// <summary>As players have it, apart from the sources. Their .NET is left out: it would have to be fetched.</summary>
    [Fact]
    public void The_published_game_needs_nothing_but_its_own_folder_and_leaves_that_as_it_was()
    {
        // The tests lie in a folder like bin/Debug/net, so the parent's name is the configuration.
        // Publishing with --no-build needs the one that was built.
        string published = Path.Combine(folder, "lanternfall"), configuration = new DirectoryInfo(AppContext.BaseDirectory).Parent!.Name;
        Assert.Equal((0, ""), Run(new ProcessStartInfo("dotnet", ["publish", Path.Combine(TestFolders.Root, "game"), "--no-build", "-c", configuration, "-o", published, "-v", "quiet", "-nodeReuse:false"])));
        string[] files = Files();
        Draws(new ProcessStartInfo("dotnet", [Path.Combine(published, "Lanternfall.dll")]) { WorkingDirectory = folder });
        Assert.Equal(files, Files());

        string[] Files() => [.. Directory.EnumerateFiles(published, "*", SearchOption.AllDirectories).Order()];
    }

    void Draws(ProcessStartInfo start)
    {
        string picture = Path.Combine(folder, "shot.png");
        // Data and picture go into the temporary folder, beside the published game and not into
        // it.
        foreach (string word in new[] { "--data", Path.Combine(folder, "data"), "--shot", picture, "--after", "5" })
            start.ArgumentList.Add(word);
        Assert.Equal((0, ""), Run(start));
        using var drawn = SKBitmap.Decode(picture);
        Assert.Equal((1280, 720), (drawn.Width, drawn.Height));
        Assert.True(drawn.Pixels.Distinct().Count() > 500, "the picture is all but blank");
    }

    /// <summary>How it ended, and its complaints.</summary>
    static (int, string) Run(ProcessStartInfo start)
    {
        start.RedirectStandardError = true;
        using var program = Process.Start(start)!;
        // Read before waiting: a program that fills the pipe would otherwise stand still, and so
        // would the test.
        string said = program.StandardError.ReadToEnd();
        program.WaitForExit();
        return (program.ExitCode, said);
    }
}
