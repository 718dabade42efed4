/*
 * Checks that each sound the game asks for really plays and that music loops smoothly. Names come
 * from three places: literals in the game's sources, the skill table and the composed list. The
 * loop test works on the raw samples of the music files instead.
 */
using System.Text.RegularExpressions;
using Lanternfall.Engine;
using Lanternfall.Tests.Game;
using Xunit;

namespace Lanternfall.Tests.Content;

public partial class SoundTests() : GameTest(TestFolders.Content)
{
    /// <summary>Names that the game puts together or keeps in fields, where the search below doesn't see them.</summary>
    static readonly string[] composed =
    [
        "BGM_TITLE", .. Enumerable.Range(0, 11).Select(group => $"BGM_FIELD_{group:D2}"), "BGM_아레나",
        .. Enumerable.Range(1, 3).SelectMany(place => new[] { $"BGM_DUNGEON_NORMAL_{place:D2}", $"BGM_DUNGEON_SPECIAL_{place:D2}" }),
        .. Enumerable.Range(1, 4).Select(grade => $"summon_reward_{grade}"), "stage_fail",
    ];

    [Fact]
    public void Everything_that_the_game_plays_is_heard()
    {
        // Finds only literals that directly follow the bracket; a name that is put together or
        // held in a variable belongs in composed.
        var code = Directory.EnumerateFiles(Path.Combine(TestFolders.Root, "game"), "*.cs", SearchOption.AllDirectories).SelectMany(file => Played().Matches(File.ReadAllText(file)));
        var skills = new TableFiles(GT_ServerIndex.KR).Rows<G_SkillShapeData>().Select(shape => shape.a_strUseSoundKey);
        string[] names = [.. code.Select(match => match.Groups[1].Value).Concat(skills).Concat(composed).Distinct()];

        var sounds = G_SoundManager.a_instance;
        // Written with the player's switches: both are on.
        G_SoundManager.muteBGM = G_SoundManager.muteSFX = true;
        // The filter is lazy: Assert.Empty draws the names one by one, and each is looked for
        // among the speakers right after its own Play.
        var silent = names.Where(name =>
        {
            sounds.Play(name);
            return !sounds.Object.GetComponentsBelow<G_SoundSpeaker>().Any(speaker => speaker.IsPlaying && speaker.lastAssetId == name);
        });
        Assert.Empty(silent);
    }

    /// <summary>The turn from the last sample to the first is no sharper than others in the piece.</summary>
    [Fact]
    public void Music_goes_round_without_a_click()
    {
        var pieces = Directory.GetFiles(Path.Combine(TestFolders.Content, "Sound"), "BGM_*.wav").Select(file => SoundClip.Load("Sound/" + Path.GetFileName(file))!).ToList();
        Assert.NotEmpty(pieces);
        Assert.All(pieces, piece =>
        {
            var samples = piece.Samples;
            var bends = Enumerable.Range(0, piece.Frames).Select(Bend).ToList();
            // Both bends at the seam must be within the lowest 99 percent: of 1000 sorted bends,
            // neither may exceed the one at index 990.
            Assert.True(Math.Max(bends[0], bends[^1]) <= bends.Order().ElementAt((int)(0.99 * bends.Count)), piece.Path);

            // The second difference: 0 on a straight line, large where the wave turns sharply.
            int Bend(int frame) => Math.Abs(Sample(frame - 1) - 2 * Sample(frame) + Sample(frame + 1));
            // Wraps round the ends: of 1000 frames, -1 is 999 and 1000 is 0. Multiplying by the
            // channels picks each frame's first channel.
            int Sample(int frame) => samples[(frame + piece.Frames) % piece.Frames * piece.Channels];
        });
    }

    /// <summary>
    /// Takes Play and PlayOnGame, and captures the name between the quotes.
    /// </summary>
    [GeneratedRegex("G_SoundManager\\.a_instance\\.Play(?:OnGame)?\\(\"([^\"]+)\"")]
    private static partial Regex Played();
}
