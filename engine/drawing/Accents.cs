using System.Text;
using SkiaSharp;

namespace Lanternfall.Engine;

/// <summary>
/// Marks over and under Latin letters. Our faces have none, and a letter from another face would stand out in
/// a word: so the mark is drawn onto the plain letter.
/// </summary>
internal static class Accents
{
    /// <param name="Marked">The letters with the mark, and in the same order the plain ones below them.</param>
    /// <param name="Line">In tenths of the font size from a point over the middle of the letter, y down.</param>
    sealed record Accent(char Mark, string Marked, string Plain, string Line);

    static readonly Accent[] accents =
    [
        new('`', "ÀÈÌÒÙàèìòù", "AEIOUaeıou", "M-1 -.7L.5 .2"),
        new('´', "ÁÉÍÓÚÝĆŃŚŹáéíóúýćńśź", "AEIOUYCNSZaeıouycnsz", "M1 -.7L-.5 .2"),
        new('^', "ÂÊÎÔÛâêîôû", "AEIOUaeıou", "M-1.1 .2L0 -.7L1.1 .2"),
        new('~', "ÃÕÑãõñ", "AONaon", "M-1.3 .1C-.6 -1 .5 .7 1.3 -.4"),
        new('¨', "ÄËÏÖÜŸäëïöüÿ", "AEIOUYaeıouy", "M-1 -.1H-.9M.9 -.1H1"),
        new('ˇ', "ČĎĚŇŘŠŽčěňřšž", "CDENRSZcenrsz", "M-1.1 -.7L0 .2L1.1 -.7"),
        new('°', "ÅŮåů", "AUau", "M-.8 -.5A.8 .8 0 1 1 .8 -.5A.8 .8 0 1 1 -.8 -.5"),
        new('˘', "ĂĞăğ", "AGag", "M-1.1 -.7C-.8 .5 .8 .5 1.1 -.7"),
        new('˙', "ŻİĖżė", "ZIEze", "M0 -.1H.1"),
        new('¸', "ÇŞçş", "CScs", "M.1 0V.6C1.2 .8 .8 2 -.6 1.6"),
    ];

    /// <summary>Null for a letter without a mark.</summary>
    public static (char Mark, Rune Plain)? Take(Rune letter)
    {
        foreach (var accent in accents)
            if (letter.IsBmp && accent.Marked.IndexOf((char)letter.Value) is >= 0 and var at)
                return (accent.Mark, new Rune(accent.Plain[at]));
        return null;
    }

    /// <param name="size">Font size in pixels.</param>
    public static SKPath Add(SKPath letter, char mark, float size)
    {
        var box = letter.TightBounds;
        using var line = SKPath.ParseSvgPathData(Array.Find(accents, a => a.Mark == mark)!.Line)!;
        line.Transform(SKMatrix.CreateScaleTranslation(size / 10, size / 10, box.MidX, mark == '¸' ? box.Bottom : box.Top - 0.13f * size));
        using var pen = new SKPaint
        {
            Style = SKPaintStyle.Stroke,
            StrokeWidth = (mark is '¨' or '˙' ? 0.14f : 0.09f) * size,
            StrokeCap = SKStrokeCap.Round,
            StrokeJoin = SKStrokeJoin.Round,
        };
        using var shape = pen.GetFillPath(line)!;
        return letter.Op(shape, SKPathOp.Union)!;
    }
}
