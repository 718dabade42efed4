using System.Diagnostics;
using SkiaSharp;
using Xunit;

namespace Lanternfall.Tests.Game;

public class GameStartTests
{
    [Fact]
    public void The_real_game_opens_its_window_and_draws_without_a_word_of_complaint()
    {
        if (OperatingSystem.IsLinux() && Environment.GetEnvironmentVariable("DISPLAY") is null or "" && Environment.GetEnvironmentVariable("WAYLAND_DISPLAY") is null or "")
            Assert.Skip("There is no screen here; ./check brings one.");
        string folder = Directory.CreateTempSubdirectory("lanternfall-start").FullName;
        string picture = Path.Combine(folder, "shot.png");
        var start = new ProcessStartInfo("dotnet", [typeof(StartOptions).Assembly.Location, "--data", folder, "--shot", picture, "--after", "5"]) { RedirectStandardError = true };
        using var game = Process.Start(start)!;
        string said = game.StandardError.ReadToEnd();
        game.WaitForExit();
        Assert.Equal((0, ""), (game.ExitCode, said));
        using var drawn = SKBitmap.Decode(picture);
        Assert.Equal((1280, 720), (drawn.Width, drawn.Height));
        Assert.True(drawn.Pixels.Distinct().Count() > 500, "the picture is all but blank");
        Directory.Delete(folder, recursive: true);
    }
}
