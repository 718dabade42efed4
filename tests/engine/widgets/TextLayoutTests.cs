/*
 * Checks how a text is broken into lines, shrunk, cut and colored. Broken sends it through the
 * three steps of one TextLayout, Read, Break and Place, and turns the placed letters back into a
 * string such as "20|carry the|lantern": the font size, then a bar before each line. Expected
 * widths are measured with the same font through Width, so the tests name the words that fit and
 * not numbers.
 */
using System.Text;
using Lanternfall.Engine;
using Xunit;

namespace Lanternfall.Tests.Engine;

public class TextLayoutTests : EngineTest
{
    readonly TextLayout layout = new();

    /// <summary>The lines as they would be drawn, with the letters' font size in front.</summary>
    string Broken(string text, float fontSize, float width, float height = float.PositiveInfinity, bool wrap = true, bool literal = false, bool balance = false)
    {
        // The order matters: Break works on what Read took in, and Place on the lines and the font
        // size that Break chose.
        layout.Read(text, FontFace.Words, literal);
        layout.Break(fontSize, width, height, 1.5f, wrap, balance);
        var lines = new StringBuilder($"{layout.FontSize}");
        // NaN differs from any height, so the first letter opens a line and gets its bar, too.
        float y = float.NaN;
        float right = 0;
        foreach (var letter in layout.Place(new Rect(0, 0, width, 0), default, 1.5f, 0.5f, Color.White, int.MaxValue))
        {
            // Place hands out no letter for a space. A line is known by a new height, and a space
            // by a gap of more than 0.1 after the last letter's right edge; the 0.1 leaves room
            // for rounding.
            if (letter.At.Y != y)
                lines.Append('|');
            else if (letter.At.X > right + 0.1f)
                lines.Append(' ');
            lines.Append(letter.Rune);
            y = letter.At.Y;
            right = letter.At.X + Fonts.Advance(FontFace.Words, letter.Rune) * layout.FontSize;
        }
        return lines.ToString();
    }

    static float Width(string text, float size = 20) => Fonts.Width(text, FontFace.Words, size);

    [Fact]
    public void Text_breaks_between_words_and_between_kana_and_han()
    {
        // The room ends inside "lantern", so the whole word moves down.
        Assert.Equal("20|carry the|lantern", Broken("carry the lantern", 20, Width("carry the lan")));
        Assert.Equal("20|등불을|들고", Broken("등불을 들고", 20, Width("등불을 들")));
        // No stop begins a line, no bracket ends one.
        Assert.Equal("20|夜はあな|た。", Broken("夜はあなた。", 20, Width("夜はあなた")));
        Assert.Equal("20|夜は|「あな", Broken("夜は「あな", 20, Width("夜は「")));
        Assert.Equal("20|monsters|(3 / 10)", Broken("monsters (3 / 10)", 20, Width("monsters (3 / ")));
        Assert.Equal("20|one|two", Broken("one\n\ntwo", 20, 500));
        // The empty line has no letter and doesn't show in the string, but it counts.
        Assert.Equal(3, layout.LineCount);
        // A word with no place to break is cut where the room ends; the 1 keeps rounding from
        // pushing out the b.
        Assert.Equal("20|ab|cd", Broken("abcd", 20, Width("ab") + 1));
    }

    /// <summary>
    /// The second string is what would fit, the third what is expected. In the first row レベル still
    /// has room, but the line ends after 攻撃力を so that レベル5にする stays whole.
    /// </summary>
    [Theory]
    [InlineData("攻撃力をレベル5にする", "攻撃力をレベル", "攻撃力を|レベル5にする")]
    [InlineData("毎日、お日さまが手伝います", "毎日、お日さまが手", "毎日、お日さまが|手伝います")]
    [InlineData("攻撃力の150%のダメージ", "攻撃力の150%の", "攻撃力の150%の|ダメージ")]
    [InlineData("擊敗很多怪物300隻", "擊敗很多怪物300", "擊敗很多怪物|300隻")]
    [InlineData("傷害越高，分數和獎勵就越多。", "傷害越高，分數和獎", "傷害越高，|分數和獎勵就越多。")]
    [InlineData("傷害越高，分數和獎勵就越多。", "傷害越高，分數和", "傷害越高，分數和|獎勵就越多。")]
    // A phrase that is longer than the line breaks as it did.
    [InlineData("ここではつかえません", "ここではつか", "ここではつか|えません")]
    public void Lines_end_where_a_phrase_does(string text, string room, string lines) => Assert.Equal($"20|{lines}", Broken(text, 20, Width(room) + 1));

    /// <summary>
    /// The number is the share of the text's whole width that a line may take. At 0.8 two lines are
    /// needed anyway, so the break can move to the sentence's start at no cost. In the last row
    /// "Mr." ends no sentence and stays with its name.
    /// </summary>
    [Theory]
    [InlineData("하나 걸었다. 이제 남은 등불은 몇 개?", 0.8f, "하나 걸었다.|이제 남은 등불은 몇 개?")]
    [InlineData("まだです。もう少しお待ちください。", 0.8f, "まだです。|もう少しお待ちください。")]
    [InlineData("Gone! All of it. Who has seen the thief?", 0.7f, "Gone! All of it.|Who has seen the thief?")]
    // A line more, or one for a single word: that isn't worth it.
    [InlineData("Who has seen the thief? Gone!", 0.6f, "Who has seen|the thief? Gone!")]
    [InlineData("Yields Star and Heart Sigils. Here the books read you.", 0.45f, "Yields Star and|Heart Sigils. Here|the books read you.")]
    [InlineData("Shaking hands with Mr. Cactus hurts.", 0.8f, "Shaking hands with|Mr. Cactus hurts.")]
    public void In_the_middle_a_sentence_begins_a_line_if_there_are_enough(string text, float room, string lines) =>
        Assert.Equal($"20|{lines}", Broken(text, 20, Width(text) * room, balance: true));

    [Fact]
    public void Too_long_a_text_gets_smaller_then_a_second_line_then_dots()
    {
        // Wide enough for these two words at size 20 but not at the 22 asked for.
        float width = Width("critical damage", 20) + 1;
        Assert.Equal("20|critical damage", Broken("critical damage", 22, width, 60, wrap: false));
        // A height of 60 has room for a second line, so the size stops at 20. With the 30 of the
        // next checks there is one line, and the size goes down to 16.
        Assert.Equal("20|critical damage|of bosses", Broken("critical damage of bosses", 22, width, 60, wrap: false));
        Assert.Equal("16|critical damage of", Broken("critical damage of", 22, Width("critical damage of", 16) + 1, 30, wrap: false));
        // At 16 it shrinks no further; what is still too long ends in dots, be it several words or
        // a single one.
        Assert.Matches(@"^16\|critical damage.*…$", Broken("critical damage of bosses at night", 22, width, 30, wrap: false));
        Assert.Matches(@"^16\|Durch.*…$", Broken("Durchdringungskraft", 22, Width("Durchdring", 16), 30, wrap: false));
        // A number is never cut.
        Assert.Equal("16|842,100,000", Broken("842,100,000", 22, 30, 30, wrap: false));
    }

    /// <summary>
    /// Six hex digits in brackets open a color and [-] goes back to the one before: in the second
    /// row c is red again after the green b. Five digits or a g make no tag and stay as text, while
    /// [] and a [-] with nothing to close vanish.
    /// </summary>
    [Theory]
    [InlineData("[ff0000]a[-]b", "ab", "a")]
    [InlineData("x[ff0000]a[00ff00]b[-]c[-]d", "xabcd", "ac")]
    [InlineData("[[FF0000]S[-]] name", "[S]name", "S")]
    [InlineData("[]name[-] [No.7] [-]", "name[No.7]", "")]
    [InlineData("[ff000]a[gg0000]b", "[ff000]a[gg0000]b", "")]
    [InlineData("[ff0000]open", "open", "open")]
    public void Tags_color_what_they_enclose_and_other_brackets_are_text(string text, string shown, string red)
    {
        layout.Read(text, FontFace.Words, literal: false);
        layout.Break(20, 1000, 1000, 1.5f, false, false);
        var letters = layout.Place(new Rect(0, 0, 1000, 30), default, 1.5f, 0.5f, Color.White, int.MaxValue).ToArray();
        Assert.Equal(shown, string.Concat(letters.Select(l => l.Rune)));
        Assert.Equal(red, string.Concat(letters.Where(l => l.Color == new Color(1, 0, 0)).Select(l => l.Rune)));
        // Read literally, tags are letters like others. The rows are plain ASCII, so the count
        // equals the string's length; spaces are counted here although Place leaves them out.
        layout.Read(text, FontFace.Words, literal: true);
        Assert.Equal(text.Length, layout.Count);
    }
}
