using SkiaSharp;

namespace Lanternfall.Engine;

/// <summary>Draws single letters.</summary>
internal static class GlyphPixels
{
    /// <summary>Our two faces hang this share of the font size below the base line; letters that stand in for theirs must too.</summary>
    const float Drop = 0.1f;

    /// <param name="size">Font size in pixels.</param>
    /// <param name="outline">Pixels around the letter; 0 for the letter itself.</param>
    public static Pixels Draw(in Fonts.Glyph glyph, float size, float outline)
    {
        using var font = new SKFont(glyph.Typeface, size) { Embolden = glyph.Embolden };
        using var plain = font.GetGlyphPath(glyph.Index);
        if (plain is null || plain.IsEmpty)
            return Pixels.None;
        using var marked = glyph.Accent == 0 ? null : Accents.Add(plain, glyph.Accent, size);
        var shape = marked ?? plain;
        shape.Transform(SKMatrix.CreateTranslation(-glyph.Left * size, glyph.Embolden ? Drop * size : 0));
        var box = shape.TightBounds;
        box.Inflate(outline + 1, outline + 1);
        var corner = new Vector2(MathF.Floor(box.Left), MathF.Floor(box.Top));
        int width = (int)MathF.Ceiling(box.Right - corner.X), height = (int)MathF.Ceiling(box.Bottom - corner.Y);
        return new Pixels(width, height, corner, canvas =>
        {
            canvas.Translate(-corner.X, -corner.Y);
            using var paint = new SKPaint { IsAntialias = true, Color = SKColors.White };
            if (outline > 0)
            {
                paint.Style = SKPaintStyle.StrokeAndFill;
                paint.StrokeWidth = outline * 2;
                paint.StrokeJoin = SKStrokeJoin.Round;
            }
            canvas.DrawPath(shape, paint);
        });
    }
}
