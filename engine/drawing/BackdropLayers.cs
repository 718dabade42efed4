using System.Collections.Concurrent;
using System.Diagnostics;

namespace Lanternfall.Engine;

/// <summary>
/// Draws backdrops. Each layer moves with its own share of the camera and repeats itself sideways without
/// end; only the rows that it fills are kept and drawn.
/// </summary>
internal sealed class BackdropLayers(ITextures textures)
{
    /// <summary>Units after which a layer repeats itself.</summary>
    const float Period = 2048;

    /// <summary>Empty rows between two parts of a layer that are worth leaving out.</summary>
    const int WorthCutting = 40;

    /// <summary>Rows of one texture. A new texture may cost more than a frame where the processor draws.</summary>
    const int MostRows = 256;

    /// <summary>Longest time a frame spends on taking in scenery, if one piece of it takes no longer.</summary>
    const double MostMilliseconds = 5;

    static readonly (string Name, float Share)[] layers = [("1-sky", 0.05f), ("2-far", 0.2f), ("3-middle", 0.5f), ("4-near", 1), ("5-fore", 1.3f)];

    /// <summary>Rows that are drawn together, and where they lie in the texture as shares of its height.</summary>
    /// <param name="Solid">Hides all that lies behind.</param>
    readonly record struct Strip(uint Texture, float Top, float Bottom, float From, float To, bool Solid);

    /// <summary>Rows of a layer that hold something; from <paramref name="Solid"/> on they hide all that lies behind.</summary>
    /// <param name="First">Of the rows in the texture, which has one of each neighbour: else their border would show between two pixels.</param>
    readonly record struct Part(int Top, int Solid, int End, int First, int Last);

    sealed record Drawn(Scenery Scenery, int Layer, Pixels Pixels, Queue<Part> Parts)
    {
        public readonly List<Strip> Strips = [];
    }

    sealed class Scenery
    {
        public readonly List<Strip>[] Layers = [.. layers.Select(_ => new List<Strip>())];
        public float Sharpness;
        public int Missing = layers.Length;
        public long LastUsed;

        /// <summary>The same in another size: seen until all of this one is there.</summary>
        public Scenery? Before;
    }

    readonly Dictionary<string, Scenery> known = new(StringComparer.OrdinalIgnoreCase);
    readonly ConcurrentQueue<Drawn> finished = new();
    Drawn? coming;
    long frame;

    public int Pending => known.Values.Sum(s => s.Missing);

    /// <summary>Takes in what has been drawn, piece by piece. A layer is seen when all of it is there.</summary>
    public void StartFrame()
    {
        frame++;
        for (long start = Stopwatch.GetTimestamp(); Stopwatch.GetElapsedTime(start).TotalMilliseconds < MostMilliseconds;)
        {
            if (coming is null && !finished.TryDequeue(out coming))
                return;
            if (coming.Parts.TryDequeue(out var part))
                coming.Strips.AddRange(StripsOf(coming.Pixels, part, coming.Scenery.Sharpness));
            else
                Finish(coming);
        }
    }

    void Finish(Drawn drawn)
    {
        coming = null;
        drawn.Pixels.Dispose();
        drawn.Scenery.Missing--;
        drawn.Scenery.Layers[drawn.Layer].AddRange(drawn.Strips);
        if (drawn.Scenery is { Missing: 0, Before: { } before })
        {
            Delete(before);
            drawn.Scenery.Before = null;
        }
        // One in a former size is seen until the next is there, also when it is still on its way itself.
        if (!known.Values.Any(s => s == drawn.Scenery || s.Before == drawn.Scenery))
            Delete(drawn.Scenery);
    }

    /// <param name="first">Number of a layer, 0 to 4, up to but without <paramref name="end"/>.</param>
    public void Draw(DrawList list, string name, int first, int end, in FlatView view)
    {
        if (name.Length == 0)
            return;
        if (!known.TryGetValue(name, out var scenery) || scenery.Sharpness != list.Sharpness)
            scenery = Load(name, list.Sharpness);
        scenery.LastUsed = frame;
        var shown = (scenery.Before ?? scenery).Layers;
        Span<float> hidden = stackalloc float[layers.Length];
        FindHidden(shown, view, hidden);
        list.Place = Matrix3x2.Identity;
        for (int i = first; i < end; i++)
            foreach (var strip in shown[i])
                Draw(list, strip, layers[i].Share, hidden[i], view);
    }

    /// <summary>Up to which height each layer lies behind the solid rows of nearer ones, which reach down to the rim of the picture.</summary>
    static void FindHidden(List<Strip>[] shown, in FlatView view, Span<float> hidden)
    {
        float top = -ScreenSpace.Height / 2;
        for (int i = layers.Length - 1; i >= 0; i--)
        {
            hidden[i] = top;
            for (int j = shown[i].Count - 1; j >= 0; j--)
                if (shown[i][j] is { Solid: true } strip && (strip.Bottom >= ScreenSpace.Height || HeightOf(strip.Bottom, layers[i].Share, view) <= top))
                    top = MathF.Max(top, HeightOf(strip.Top, layers[i].Share, view));
        }
    }

    /// <summary>Zooming keeps the ground in its place; a shake moves near layers more than far ones.</summary>
    static float HeightOf(float row, float share, in FlatView view) =>
        FlatView.Ground + (ScreenSpace.Height / 2 - row - FlatView.Ground) * view.Zoom - view.Shake * view.Unit * share;

    static void Draw(DrawList list, in Strip strip, float share, float hidden, in FlatView view)
    {
        var half = new Vector2(ScreenSpace.Width, ScreenSpace.Height) / 2;
        float zoom = view.Zoom;
        // In the layer's own units: the drawing's left edge stands in the middle of the world's left end.
        float left = share * FlatView.RestingUnit * (view.CameraX + 10) + 640 - half.X / zoom;
        float bottom = HeightOf(strip.Bottom, share, view);
        var area = new Rect(-half.X, bottom, half.X * 2, HeightOf(strip.Top, share, view) - bottom);
        float from = strip.From, to = strip.To, texel = (to - from) / area.Height;
        // What ends at the rim of the picture goes on beyond it: shaking shows no gap.
        if (strip.Bottom >= ScreenSpace.Height && area.Y > -half.Y)
        {
            to += (area.Y + half.Y) * texel;
            area = new Rect(area.X, -half.Y, area.Width, area.Top + half.Y);
        }
        if (strip.Top <= 0 && area.Top < half.Y)
        {
            from -= (half.Y - area.Top) * texel;
            area = area with { Height = half.Y - area.Y };
        }
        // One unit more is drawn, so that no gap can open between the two.
        float cut = hidden - 1 - area.Y;
        if (cut >= area.Height)
            return;
        if (cut > 0)
        {
            to -= cut * texel;
            area = area with { Y = area.Y + cut, Height = area.Height - cut };
        }
        // Piece by piece up to where the drawing repeats itself.
        for (float x = -half.X, at = left - MathF.Floor(left / Period) * Period; x < half.X; at = 0)
        {
            float width = MathF.Min(half.X - x, (Period - at) * zoom);
            list.Texture(strip.Texture, area with { X = x, Width = width }, new Vector2(at / Period, from), new Vector2((at + width / zoom) / Period, to), strip.Solid);
            x += width;
        }
    }

    Scenery Load(string name, float sharpness)
    {
        Scenery? before = null;
        if (known.Remove(name, out var other))
        {
            before = other.Before ?? other;
            other.Before = null;
            if (before != other)
                Delete(other);
        }
        foreach (var (old, scenery) in known)
            if (scenery.LastUsed < frame - 1 && scenery.Missing == 0)
                Forget(old, scenery);
        var fresh = known[name] = new Scenery { Sharpness = sharpness, Before = before };
        var folder = Host.Current.Resources;
        for (int i = 0; i < layers.Length; i++)
        {
            if (folder.FindFile($"backdrops/{name.ToLowerInvariant()}-{layers[i].Name}.svg") is not { } file)
            {
                Log.Once(LogLevel.Warning, $"No backdrop \"{name}-{layers[i].Name}\"");
                fresh.Missing--;
                continue;
            }
            var art = new Artwork(file, () => File.ReadAllText(file)) { Whole = true };
            int layer = i;
            ThreadPool.UnsafeQueueUserWorkItem(_ =>
            {
                var pixels = Rasteriser.DrawSafely(art, sharpness);
                finished.Enqueue(new Drawn(fresh, layer, pixels, new Queue<Part>(PartsOf(pixels, sharpness))));
            }, null);
        }
        return fresh;
    }

    void Forget(string name, Scenery scenery)
    {
        Delete(scenery);
        known.Remove(name);
    }

    void Delete(Scenery scenery)
    {
        foreach (uint texture in scenery.Layers.SelectMany(l => l).Select(s => s.Texture).Distinct())
            textures.DeleteTexture(texture);
        foreach (var layer in scenery.Layers)
            layer.Clear();
        if (scenery.Before is { } before)
            Delete(before);
    }

    static IEnumerable<Part> PartsOf(Pixels pixels, float sharpness)
    {
        bool Empty(int row) => !pixels.Rows(row, 1).ContainsAnyExcept((byte)0);
        for (int row = 0; row < pixels.Height;)
        {
            while (row < pixels.Height && Empty(row))
                row++;
            int top = row, end = row;
            for (; row < pixels.Height && row - end < WorthCutting * sharpness; row++)
                if (!Empty(row))
                    end = row + 1;
            if (end == top)
                continue;
            int solid = end;
            while (solid > top && Solid(pixels.Rows(solid - 1, 1)))
                solid--;
            // Its first row takes something from the row above when it lies between two pixels.
            if (solid > top && solid < end)
                solid++;
            for (int from = top; from < end; from += MostRows)
            {
                int to = Math.Min(from + MostRows, end);
                yield return new Part(from, Math.Clamp(solid, from, to), to, Math.Max(from - 1, top), Math.Min(to + 1, end));
            }
        }
    }

    /// <summary>What is solid down to its end is drawn apart: nothing behind it needs to be.</summary>
    IEnumerable<Strip> StripsOf(Pixels pixels, Part part, float sharpness)
    {
        int rows = part.Last - part.First;
        uint texture = textures.MakeTexture(pixels.Width, rows, pixels.Rows(part.First, rows), repeat: true);
        Strip Cut(int from, int to, bool hides) =>
            new(texture, from / sharpness, to / sharpness, (from - part.First) / (float)rows, (to - part.First) / (float)rows, hides);

        if (part.Solid > part.Top)
            yield return Cut(part.Top, part.Solid, false);
        if (part.Solid < part.End)
            yield return Cut(part.Solid, part.End, true);
    }

    static bool Solid(ReadOnlySpan<byte> pixels)
    {
        for (int i = 3; i < pixels.Length; i += 4)
            if (pixels[i] < 255)
                return false;
        return true;
    }
}
