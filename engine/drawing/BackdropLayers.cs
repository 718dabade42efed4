using System.Collections.Concurrent;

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

    static readonly (string Name, float Share)[] layers = [("1-sky", 0.05f), ("2-far", 0.2f), ("3-middle", 0.5f), ("4-near", 1), ("5-fore", 1.3f)];

    /// <summary>Rows that are drawn together.</summary>
    readonly record struct Strip(uint Texture, float Top, float Bottom);

    sealed class Scenery
    {
        public readonly List<Strip>[] Layers = [.. layers.Select(_ => new List<Strip>())];
        public float Sharpness;
        public int Missing = layers.Length;
        public long LastUsed;
    }

    readonly Dictionary<string, Scenery> known = new(StringComparer.OrdinalIgnoreCase);
    readonly ConcurrentQueue<(Scenery Scenery, int Layer, Pixels Pixels)> finished = new();
    long frame;

    public int Pending => known.Values.Sum(s => s.Missing);

    /// <summary>Takes in at most one layer a frame: they are large.</summary>
    public void StartFrame()
    {
        frame++;
        if (finished.TryDequeue(out var done))
        {
            done.Scenery.Missing--;
            Cut(done.Scenery, done.Layer, done.Pixels);
        }
    }

    /// <param name="first">Number of a layer, 0 to 4, up to but without <paramref name="end"/>.</param>
    public void Draw(DrawList list, string name, int first, int end, in FlatView view)
    {
        if (name.Length == 0)
            return;
        if (!known.TryGetValue(name, out var scenery) || scenery.Sharpness != list.Sharpness)
            scenery = Load(name, list.Sharpness);
        scenery.LastUsed = frame;
        list.Place = Matrix3x2.Identity;
        for (int i = first; i < end; i++)
            foreach (var strip in scenery.Layers[i])
                Draw(list, strip, layers[i].Share, view);
    }

    static void Draw(DrawList list, in Strip strip, float share, FlatView view)
    {
        float half = ScreenSpace.Width / 2, zoom = view.Zoom;
        // Zooming keeps the ground in its place; a shake moves near layers more than far ones.
        float Height(float row) => FlatView.Ground + (ScreenSpace.Height / 2 - row - FlatView.Ground) * zoom - view.Shake * view.Unit * share;
        // In the layer's own units: the drawing's left edge stands in the middle of the world's left end.
        float left = share * FlatView.RestingUnit * (view.CameraX + 10) + 640 - half / zoom;
        var area = new Rect(-half, Height(strip.Bottom), half * 2, Height(strip.Top) - Height(strip.Bottom));
        float from = 0, to = 1;
        // What ends at the rim of the picture goes on beyond it: shaking shows no gap.
        if (strip.Bottom >= ScreenSpace.Height && area.Y > -ScreenSpace.Height / 2)
        {
            to = 1 + (area.Y + ScreenSpace.Height / 2) / area.Height;
            area = new Rect(area.X, -ScreenSpace.Height / 2, area.Width, area.Top + ScreenSpace.Height / 2);
        }
        if (strip.Top <= 0 && area.Top < ScreenSpace.Height / 2)
        {
            float height = area.Height / (to - from);
            from = -(ScreenSpace.Height / 2 - area.Top) / height;
            area = area with { Height = ScreenSpace.Height / 2 - area.Y };
        }
        left -= MathF.Floor(left / Period) * Period;
        list.Texture(strip.Texture, area, new Vector2(left / Period, from), new Vector2((left + 2 * half / zoom) / Period, to));
    }

    Scenery Load(string name, float sharpness)
    {
        foreach (var (old, scenery) in known)
            if (old.Equals(name, StringComparison.OrdinalIgnoreCase) || scenery.LastUsed < frame - 1 && scenery.Missing == 0)
                Forget(old, scenery);
        var fresh = known[name] = new Scenery { Sharpness = sharpness };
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
            ThreadPool.UnsafeQueueUserWorkItem(_ => finished.Enqueue((fresh, layer, Rasteriser.DrawSafely(art, sharpness))), null);
        }
        return fresh;
    }

    void Forget(string name, Scenery scenery)
    {
        foreach (var strip in scenery.Layers.SelectMany(l => l))
            textures.DeleteTexture(strip.Texture);
        known.Remove(name);
    }

    void Cut(Scenery scenery, int layer, Pixels pixels)
    {
        using var freed = pixels;
        if (!known.ContainsValue(scenery))
            return;
        bool Empty(int row) => !pixels.Rows(row, 1).ContainsAnyExcept((byte)0);
        for (int row = 0; row < pixels.Height;)
        {
            while (row < pixels.Height && Empty(row))
                row++;
            int top = row, end = row;
            for (; row < pixels.Height && row - end < WorthCutting * scenery.Sharpness; row++)
                if (!Empty(row))
                    end = row + 1;
            if (end > top)
                scenery.Layers[layer].Add(new Strip(
                    textures.MakeTexture(pixels.Width, end - top, pixels.Rows(top, end - top), repeat: true),
                    top / scenery.Sharpness, end / scenery.Sharpness));
        }
    }
}
