using System.Collections.Concurrent;
using System.Text;
using SkiaSharp;

namespace Lanternfall.Engine;

/// <summary>Words and sentences are set in one face; numbers, prices, times and grade letters in another.</summary>
public enum FontFace { Words, Numbers }

/// <summary>Whose way of writing Han: many that share a number look different in China, Taiwan and Japan.</summary>
public enum Han { Chinese, Taiwanese, Japanese }

/// <summary>The fonts of the game or else of the system, with a chain of others for the letters that the two faces lack.</summary>
public static class Fonts
{
    static readonly string[][] families =
    [
        ["BM JUA", "BM JUA_TTF", "Arial Rounded MT Bold", "Malgun Gothic", "DejaVu Sans"],
        ["BM DoHyeon", "BM DOHYEON", "Arial Rounded MT Bold", "Malgun Gothic", "DejaVu Sans"],
    ];

    /// <summary>What a published game brings along: few systems have the two faces.</summary>
    static readonly string[] files = ["BMJUA_ttf.ttf", "BMDOHYEON_ttf.ttf"];

    // Kana, Han and accented Latin: round and heavy, as far as the system has such faces.
    static readonly string[] others = ["WenQuanYi Micro Hei", "Noto Sans CJK KR", "Microsoft YaHei", "Yu Gothic", "PingFang SC"];
    static readonly string[] taiwanese = ["Noto Sans CJK TC", "Microsoft JhengHei", "PingFang TC", .. others];
    static readonly string[] japanese = ["MotoyaLMaru", "Noto Sans CJK JP", "Yu Gothic", "Hiragino Maru Gothic ProN", .. others];

    // Asked for before a host runs, these two fail, and are there when it does.
    static readonly Lazy<SKTypeface[]> faces = new(() => [.. families.Select((names, face) => Load(files[face]) ?? First(names) ?? SKTypeface.Default)], LazyThreadSafetyMode.PublicationOnly);
    static readonly Lazy<float[]> capHeights = new(() => [.. faces.Value.Select(CapHeightOf)], LazyThreadSafetyMode.PublicationOnly);
    static readonly Lazy<SKTypeface[][]> further = new(() => [.. new[] { others, taiwanese, japanese }.Select(names => names.Select(name => Match(name, SKFontStyle.Normal)).OfType<SKTypeface>().ToArray())]);
    static readonly ConcurrentDictionary<(FontFace, int, Han), Glyph> glyphs = new();

    /// <summary>Follows the player's language.</summary>
    public static Han Han { get; set; }

    /// <summary>From the start of this letter to the start of the next, as a share of the font size.</summary>
    public static float Advance(FontFace face, Rune letter) => Find(face, letter).Advance;

    /// <summary>
    /// Centre text by half of it. The height of capital letters above the base line, less what reaches below:
    /// in some faces all letters do. As a share of the font size.
    /// </summary>
    public static float CapHeight(FontFace face) => capHeights.Value[(int)face];

    /// <summary>Of a line of plain text, in the unit of <paramref name="size"/>.</summary>
    public static float Width(string text, FontFace face, float size)
    {
        float width = 0;
        foreach (var letter in text.EnumerateRunes())
            width += Advance(face, letter);
        return width * size;
    }

    /// <summary>Where a letter is drawn in the fonts that stand in for a face.</summary>
    /// <param name="Accent">A mark to add, see <see cref="Accents"/>; 0 for none.</param>
    /// <param name="Left">Room before the letter that it goes without, as a share of the font size.</param>
    internal readonly record struct Glyph(SKTypeface Typeface, ushort Index, float Advance, bool Blank, bool Embolden, char Accent = '\0', float Left = 0);

    internal static Glyph Find(FontFace face, Rune letter)
    {
        var key = (face, letter.Value, Han);
        return glyphs.TryGetValue(key, out var glyph) ? glyph : glyphs.GetOrAdd(key, Search(face, letter, key.Han));
    }

    static Glyph Search(FontFace face, Rune letter, Han han)
    {
        var own = faces.Value[(int)face];
        if (Rune.IsWhiteSpace(letter) || Rune.IsControl(letter))
            return GlyphIn(own, new Rune(' '), false) with { Blank = true };
        // The Korean faces have a few kana and wide commas, which don't sit well among Han.
        if (letter.Value is not (>= 0x3000 and < 0x3100 or >= 0xFF00 and < 0xFFF0))
            foreach (var typeface in (ReadOnlySpan<SKTypeface>)[own, faces.Value[1 - (int)face]])
                if (GlyphIn(typeface, letter, false) is { Blank: false } found)
                    return found;
        if (Accents.Take(letter) is var (mark, plain) && GlyphIn(own, plain, false) is { Blank: false } bare)
            return bare with { Accent = mark };
        foreach (var typeface in further.Value[(int)han])
            if (GlyphIn(typeface, letter, true) is { Blank: false } found)
                return found;
        var match = SKFontManager.Default.MatchCharacter(letter.Value);
        return match is null ? GlyphIn(own, new Rune(' '), false) with { Blank = true } : GlyphIn(match, letter, true);
    }

    /// <summary>Some faces have empty drawings for signs they lack: those count as blank too.</summary>
    static Glyph GlyphIn(SKTypeface typeface, Rune letter, bool embolden)
    {
        using var font = new SKFont(typeface, 1000) { Embolden = embolden };
        ushort index = font.GetGlyph(letter.Value);
        using var outline = index == 0 ? null : font.GetGlyphPath(index);
        var glyph = new Glyph(typeface, index, font.MeasureText([index]) / 1000, outline is null || outline.IsEmpty, embolden);
        return letter.Value == '\'' && !glyph.Blank ? Tighten(glyph, outline!.TightBounds) : glyph;
    }

    /// <summary>Our faces keep an apostrophe three times as far from its neighbours as letters are: "can 't" looked like two words.</summary>
    static Glyph Tighten(in Glyph glyph, SKRect box)
    {
        const float room = 0.05f;
        float left = MathF.Max(0, box.Left / 1000 - room), right = MathF.Max(0, glyph.Advance - box.Right / 1000 - room);
        return glyph with { Advance = glyph.Advance - left - right, Left = left };
    }

    static SKTypeface? Load(string file) =>
        Host.Current.Resources.Bytes($"fonts/{file}") is { } font ? SKTypeface.FromData(SKData.CreateCopy(font)) : null;

    static SKTypeface? First(string[] names)
    {
        // The two faces themselves are heavy as they are; what stands in for them has to be asked for it.
        foreach (var name in names)
            if (Match(name, name.StartsWith("BM ", StringComparison.Ordinal) ? SKFontStyle.Normal : SKFontStyle.Bold) is { } face)
                return face;
        return null;
    }

    /// <summary>macOS gives any face rather than none. Elsewhere a face may tell its name in the player's language.</summary>
    static SKTypeface? Match(string name, SKFontStyle style) =>
        SKFontManager.Default.MatchFamily(name, style) is { } face && (!OperatingSystem.IsMacOS() || face.FamilyName.Contains(name, StringComparison.OrdinalIgnoreCase)) ? face : null;

    static float CapHeightOf(SKTypeface typeface)
    {
        using var font = new SKFont(typeface, 1000);
        using var outline = font.GetGlyphPath(font.GetGlyph('H'));
        return outline is null || outline.IsEmpty ? 0.7f : -(outline.TightBounds.Top + outline.TightBounds.Bottom) / 1000;
    }
}
