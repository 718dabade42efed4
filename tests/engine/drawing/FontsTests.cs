/*
 * Looks up one sample each of Latin, Hangul, kana, Han, an accented letter and two symbols in
 * every font face, so that a face without a drawing for it fails with the letter and the face
 * named.
 */
using Lanternfall.Engine;
using Xunit;

namespace Lanternfall.Tests.Engine;

public class FontsTests : EngineTest
{
    [Theory]
    [InlineData("A")]
    [InlineData("가")]
    [InlineData("カ")]
    [InlineData("に")]
    [InlineData("灯")]
    [InlineData("é")]
    [InlineData("▲")]
    [InlineData("√")]
    public void Every_script_of_the_game_has_a_drawn_letter(string letter)
    {
        foreach (var face in Enum.GetValues<FontFace>())
        {
            var glyph = Fonts.Find(face, letter.EnumerateRunes().First());
            Assert.False(glyph.Blank, $"{letter} in {face}");
            Assert.InRange(glyph.Advance, 0.2f, 1.3f);
        }
    }
}
