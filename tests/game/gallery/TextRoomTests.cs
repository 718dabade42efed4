/*
 * Starts the game once per language with a text-checking option, all six processes at the same
 * time, and joins what they report into one string that has to be empty.
 */
using System.Diagnostics;
using Xunit;

namespace Lanternfall.Tests.Game;

public class TextRoomTests
{
    /// <summary>Each language in a process of its own: the game's managers exist once, and processors many times.</summary>
    [Fact]
    public async Task Every_text_of_the_gallery_has_room_in_every_language_and_window()
    {
        string[] said = await Task.WhenAll(new[] { "ko-KR", "en-US", "ja-JP", "zh-TW", "zh-CN", "id-ID" }.Select(Check));
        Assert.Equal("", string.Concat(said));
    }

    static async Task<string> Check(string language)
    {
        using var game = Process.Start(new ProcessStartInfo("dotnet", [typeof(StartOptions).Assembly.Location, "--check-texts", "--language", language])
            { RedirectStandardOutput = true, RedirectStandardError = true })!;
        // Reading errors starts before output is awaited, so a full error pipe can't block the
        // child.
        var errors = game.StandardError.ReadToEndAsync();
        string faults = await game.StandardOutput.ReadToEndAsync();
        await game.WaitForExitAsync();
        // Errors are a fallback for a run that failed without printing any fault.
        return game.ExitCode == 0 ? "" : faults.Length > 0 ? faults : await errors;
    }
}
