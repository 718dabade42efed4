using System.Text;

namespace Lanternfall.Engine;

public sealed partial class DrawList
{
    /// <summary>Letters at their places; shadow and outlines lie under all fills.</summary>
    public void Text(ReadOnlySpan<Letter> letters, in TextStyle style)
    {
        // Half pixels are fine enough: in between, letters are drawn a little larger or smaller.
        float scale = RestingScale * Sharpness, size = MathF.Max(1, MathF.Round(style.Size * scale * 2) / 2);
        float outline = MathF.Round(style.Outline * scale * 4) / 4;
        if (style.Shadow != default)
            Letters(letters, style, size, 0, style.Shadow, style.EffectColor);
        if (outline > 0)
            Letters(letters, style, size, outline, default, style.EffectColor);
        Letters(letters, style, size, 0, default, null);
    }

    void Letters(ReadOnlySpan<Letter> letters, in TextStyle style, float size, float outline, Vector2 shift, Color? color)
    {
        // Units of the caller to one pixel of the atlas.
        float unit = style.Size / size;
        bool exact = IsUpright && MathF.Abs(toPixels.M11 * unit - 1) < 0.05f;
        if (exact)
            unit = 1 / toPixels.M11;
        uint effect = color is { } own ? Pack(own) : 0;
        foreach (ref readonly var letter in letters)
        {
            if (atlas.Find(Fonts.Find(style.Face, letter.Rune), size, outline) is not { Page: not null } glyph)
                continue;
            var start = letter.At + shift;
            if (exact)
                start = Snap(start);
            var from = start + new Vector2(glyph.Corner.X, -glyph.Corner.Y) * unit;
            Piece(glyph, from, from + new Vector2(glyph.Size.X, -glyph.Size.Y) * unit, glyph.From, glyph.To, color is null ? Pack(letter.Color) : effect, 0);
        }
    }
}

/// <summary>One letter; <paramref name="At"/> is where it starts on its base line, y up.</summary>
public readonly record struct Letter(Rune Rune, Vector2 At, Color Color);

/// <param name="Size">Font size in the units of the letters' places.</param>
/// <param name="Outline">Width of the line around the letters; 0 for none.</param>
/// <param name="Shadow">Where the shadow falls; 0,0 for none.</param>
/// <param name="EffectColor">Of outline and shadow.</param>
public readonly record struct TextStyle(FontFace Face, float Size, float Outline = 0, Vector2 Shadow = default, Color EffectColor = default);
