using System.Collections.Concurrent;
using System.Diagnostics;
using SkiaSharp;

namespace Lanternfall.Engine;

/// <summary>
/// Pictures and letters, drawn when they are first needed: pictures on all cores in the background, letters
/// at once. When its pages are full, the one that was out of sight for longest is cleared; one that is in sight
/// first lends its pictures until they are drawn anew elsewhere.
/// </summary>
/// <param name="ahead">
/// Textures that are made in the first frames, one in each, and used again and again: without a graphics card a new one
/// may cost more than a frame.
/// </param>
/// <param name="before">Lends its pictures until this one has its own, and goes then.</param>
internal sealed class Atlas(ITextures textures, int pageSize, int mostPages, int ahead, Atlas? before = null) : IDisposable
{
    /// <summary>Longest time a frame spends on waiting for new pictures and taking them in.</summary>
    const double MostMilliseconds = 6;

    /// <summary>Pixels of a picture that isn't there in time.</summary>
    const float Large = 1e6f;

    /// <summary>Two scales that differ by less than this share need only one picture.</summary>
    const float SameSize = 0.02f;

    readonly record struct GlyphKey(SKTypeface Typeface, ushort Index, char Accent, float Size, float Outline);

    readonly Dictionary<Artwork, List<Raster>> artworks = [];
    readonly Dictionary<GlyphKey, Raster> glyphs = [];
    readonly ConcurrentQueue<(Raster Raster, Pixels Pixels)> finished = new();
    readonly List<AtlasPage> pages = [];

    // Full, and in sight like all others: each goes when nothing is drawn from it any more.
    readonly List<AtlasPage> leaving = [];

    // Of cleared pages. The frame that clears one may have drawn from it before.
    readonly List<uint> unused = [];
    readonly Queue<uint> empty = [];
    int made;
    readonly Raster white = new() { Scale = 1 };
    long frame;
    int underWay;
    bool asked;
    volatile bool gone;

    // Sizes that this frame and the last one would have liked for pictures that are there in another one.
    HashSet<(Artwork, float)> wishes = [], lastWishes = [];

    /// <summary>Pictures that are being drawn in the background, or will be unless they go on growing.</summary>
    public int Pending => underWay + wishes.Count;

    /// <summary>A plain white spot, for rectangles without a picture.</summary>
    public Raster White
    {
        get
        {
            if (white.Page is null || leaving.Contains(white.Page))
                Place(white, new Pixels(4, 4, default, canvas => canvas.Clear(SKColors.White)));
            white.Page!.LastUsed = frame;
            return white;
        }
    }

    /// <summary>
    /// Takes in what has been drawn since the last frame. What the last frame asked for is waited for a little:
    /// most pictures are there before anybody misses them.
    /// </summary>
    public void StartFrame()
    {
        if (frame > 0 && Pending == 0)
            ForgetBefore();
        frame++;
        (wishes, lastWishes) = (lastWishes, wishes);
        wishes.Clear();
        for (int i = leaving.Count - 1; i >= 0; i--)
            if (leaving[i].LastUsed < frame - 1)
                Clear(leaving[i]);
        PrepareTextures();
        long start = Stopwatch.GetTimestamp();
        while (Stopwatch.GetElapsedTime(start).TotalMilliseconds < MostMilliseconds)
        {
            if (finished.TryDequeue(out var done))
            {
                underWay--;
                Place(done.Raster, done.Pixels);
            }
            else if (asked && underWay > 0)
                Thread.Sleep(0);
            else
                break;
        }
        asked = false;
    }

    /// <summary>
    /// The drawing at that size; while that is being made, at the nearest size there is. Null as long as there
    /// is none. What grows or shrinks is made anew when it has come to rest.
    /// </summary>
    /// <param name="scale">Pixels a drawing unit.</param>
    public Raster? Find(Artwork art, float scale)
    {
        if (!artworks.TryGetValue(art, out var sizes))
            artworks[art] = sizes = [];
        Raster? best = null;
        float bestMiss = float.MaxValue;
        bool coming = false;
        foreach (var raster in sizes)
        {
            float miss = MathF.Abs(MathF.Log(raster.Scale / scale));
            if (!raster.Ready)
                coming |= miss < SameSize;
            else if (miss < bestMiss || miss < SameSize && leaving.Contains(best!.Page!))
                (best, bestMiss) = (raster, miss);
        }
        bool leaves = best is not null && leaving.Contains(best.Page!);
        if ((bestMiss >= SameSize || leaves) && !coming)
        {
            if (sizes.Count == 0 || leaves || lastWishes.Contains((art, scale)))
                Request(art, scale, sizes);
            else
                wishes.Add((art, scale));
        }
        if (best is null)
            return before?.Nearest(art, scale);
        best.Page!.LastUsed = frame;
        return best;
    }

    Raster? Nearest(Artwork art, float scale) =>
        artworks.GetValueOrDefault(art)?.Where(r => r.Ready).MinBy(r => MathF.Abs(MathF.Log(r.Scale / scale)));

    /// <summary>Who lends pictures to the next one: this, or the one before as long as that is needed. The other goes.</summary>
    public Atlas HandOver()
    {
        if (before is not { } whole)
            return this;
        before = null;
        Dispose();
        return whole;
    }

    /// <summary>Its pictures are needed no longer.</summary>
    public void ForgetBefore()
    {
        before?.Dispose();
        before = null;
    }

    void Request(Artwork art, float scale, List<Raster> sizes)
    {
        // The sky behind a window takes many frames on a large screen. A coarse one, there at once, stands in for it.
        if (sizes.Count == 0 && art.Size.X * art.Size.Y * scale * scale > Large && before?.Nearest(art, scale) is null)
            Request(art, scale / 4, sizes);
        var raster = new Raster { Scale = scale };
        sizes.Add(raster);
        underWay++;
        asked = true;
        ThreadPool.UnsafeQueueUserWorkItem(_ =>
        {
            // While a window is being resized, much is asked for in vain.
            if (!gone)
                finished.Enqueue((raster, Rasteriser.DrawSafely(art, scale, pageSize)));
        }, null);
    }

    /// <summary>A letter in white, or with <paramref name="outline"/> the line around it; sizes in pixels.</summary>
    public Raster? Find(in Fonts.Glyph glyph, float size, float outline)
    {
        if (glyph.Blank)
            return null;
        var key = new GlyphKey(glyph.Typeface, glyph.Index, glyph.Accent, size, outline);
        if (!glyphs.TryGetValue(key, out var raster) || raster.Page is not null && leaving.Contains(raster.Page))
        {
            glyphs[key] = raster = new Raster { Scale = 1 };
            Place(raster, GlyphPixels.Draw(glyph, size, outline));
        }
        if (raster.Page is not null)
            raster.Page.LastUsed = frame;
        return raster;
    }

    void Place(Raster raster, Pixels pixels)
    {
        using var freed = pixels;
        int x = 0, y = 0;
        var page = pages.Find(p => p.TryPlace(pixels.Width, pixels.Height, out x, out y));
        if (page is null)
        {
            page = AddPage();
            if (!page.TryPlace(pixels.Width, pixels.Height, out x, out y))
            {
                Log.Once(LogLevel.Warning, $"A picture of {pixels.Width} x {pixels.Height} pixels is too large for the atlas");
                return;
            }
        }
        textures.Update(page.Texture, x, y, pixels.Width, pixels.Height, pixels.All);
        raster.Corner = pixels.Corner;
        raster.Size = new Vector2(pixels.Width, pixels.Height) / pixels.Scale;
        raster.From = new Vector2(x, y) / page.Size;
        raster.To = new Vector2(x + pixels.Width, y + pixels.Height) / page.Size;
        raster.Page = page;
    }

    AtlasPage AddPage()
    {
        if (pages.Count == mostPages)
        {
            var oldest = pages.MinBy(p => p.LastUsed)!;
            if (oldest.LastUsed >= frame - 1)
            {
                pages.Remove(oldest);
                leaving.Add(oldest);
            }
            else
                Clear(oldest);
        }
        var page = new AtlasPage(empty.TryDequeue(out uint texture) ? texture : MakeEmpty(), pageSize);
        pages.Add(page);
        return page;
    }

    uint MakeEmpty()
    {
        made++;
        uint texture = textures.MakeTexture(pageSize, pageSize, [], repeat: false);
        // Between the pictures there must be nothing.
        textures.Wipe(texture);
        return texture;
    }

    void PrepareTextures()
    {
        foreach (uint texture in unused)
            if (made > ahead)
            {
                textures.DeleteTexture(texture);
                made--;
            }
            else
            {
                textures.Wipe(texture);
                empty.Enqueue(texture);
            }
        unused.Clear();
        if (made < ahead)
            empty.Enqueue(MakeEmpty());
    }

    void Clear(AtlasPage page)
    {
        pages.Remove(page);
        leaving.Remove(page);
        foreach (var sizes in artworks.Values)
            sizes.RemoveAll(r => r.Page == page);
        foreach (var (key, raster) in glyphs)
            if (raster.Page == page)
                glyphs.Remove(key);
        if (white.Page == page)
            white.Page = null;
        unused.Add(page.Texture);
    }

    public void Dispose()
    {
        gone = true;
        while (finished.TryDequeue(out var late))
            late.Pixels.Dispose();
        ForgetBefore();
        foreach (var page in pages.Concat(leaving).ToArray())
            Clear(page);
        foreach (uint texture in unused.Concat(empty))
            textures.DeleteTexture(texture);
    }
}
