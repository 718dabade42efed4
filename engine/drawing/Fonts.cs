using System.Text;

namespace Lanternfall.Engine;

/// <summary>Words and sentences are set in one face; numbers, prices, times and grade letters in another.</summary>
public enum FontFace { Words, Numbers }

/// <summary>How much room letters take, as shares of the font size.</summary>
public interface IFontMetrics
{
    /// <summary>From the start of this letter to the start of the next.</summary>
    float Advance(FontFace face, Rune letter);

    /// <summary>Height of capital letters above the base line: centre text by half of it.</summary>
    float CapHeight(FontFace face);
}

/// <summary>The fonts of the system, with a chain of others for the letters that the two faces lack.</summary>
public static class Fonts
{
    public static IFontMetrics Metrics { get; } = new PlainMetrics();

    /// <summary>Width of a line of plain text in the unit of <paramref name="size"/>.</summary>
    public static float Measure(string text, FontFace face, float size)
    {
        float width = 0;
        foreach (var letter in text.EnumerateRunes())
            width += Metrics.Advance(face, letter);
        return width * size;
    }

    sealed class PlainMetrics : IFontMetrics
    {
        public float Advance(FontFace face, Rune letter) => letter.Value < 0x1100 ? 0.55f : 1;
        public float CapHeight(FontFace face) => 0.7f;
    }
}
