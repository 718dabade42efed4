using System.Collections.Concurrent;
using System.Diagnostics;

namespace Lanternfall.Engine;

// Getting backdrops: their layers are drawn in the background, and taken in as textures piece by piece.
internal sealed partial class BackdropLayers
{
    /// <summary>Empty rows between two parts of a layer that are worth leaving out.</summary>
    const int WorthCutting = 40;

    /// <summary>Rows of one texture. A new texture may cost more than a frame where the processor draws.</summary>
    const int MostRows = 256;

    /// <summary>Longest time a frame spends on taking in scenery, if one piece of it takes no longer.</summary>
    const double MostMilliseconds = 5;

    /// <summary>All layers of a scenery in one size; those that aren't there yet are empty.</summary>
    sealed class Painting(float sharpness)
    {
        public readonly float Sharpness = sharpness;
        public readonly List<Strip>[] Layers = [.. layers.Select(_ => new List<Strip>())];
        public int Missing = layers.Length;

        /// <summary>What still comes of it is thrown away.</summary>
        public bool Dropped;
    }

    /// <summary>What is seen of a scenery. Only while it comes in another size is that not the wanted one.</summary>
    sealed class Scenery(Painting first)
    {
        public Painting Seen = first, Wanted = first;
        public long LastUsed;
    }

    /// <summary>Rows of a layer that hold something; from <paramref name="Solid"/> on they hide all that lies behind.</summary>
    /// <param name="First">Of the rows in the texture, which has one of each neighbour: else their border would show between two pixels.</param>
    readonly record struct Part(int Top, int Solid, int End, int First, int Last);

    /// <summary>A layer that has been drawn, and as much of it as has been taken in.</summary>
    sealed record DrawnLayer(Painting Painting, int Number, Pixels Pixels, Queue<Part> Parts)
    {
        public readonly List<Strip> Strips = [];
    }

    readonly Dictionary<string, Scenery> known = new(StringComparer.OrdinalIgnoreCase);
    readonly ConcurrentQueue<DrawnLayer> finished = new();
    DrawnLayer? coming;
    long frame;

    /// <summary>Layers that are still being drawn or taken in.</summary>
    public int Pending { get; private set; }

    /// <summary>
    /// What can be seen of a scenery now. In a new size it stays as it was until all of it is there. For a large screen
    /// a coarse one comes first: nobody should fight in the dark meanwhile.
    /// </summary>
    Painting Find(string name, float sharpness)
    {
        if (!known.TryGetValue(name, out var scenery))
            known[name] = scenery = new Scenery(Load(name, sharpness < 2 ? sharpness : sharpness / 3));
        scenery.LastUsed = frame;
        if (scenery.Wanted.Sharpness != sharpness)
        {
            if (scenery.Wanted != scenery.Seen)
                Drop(scenery.Wanted);
            scenery.Wanted = Load(name, sharpness);
        }
        if (scenery.Wanted != scenery.Seen && scenery.Wanted.Missing == 0)
        {
            Drop(scenery.Seen);
            scenery.Seen = scenery.Wanted;
        }
        return scenery.Seen;
    }

    Painting Load(string name, float sharpness)
    {
        DropUnused();
        var painting = new Painting(sharpness);
        var folder = Host.Current.Resources;
        for (int i = 0; i < layers.Length; i++)
        {
            if (folder.FindFile($"backdrops/{name.ToLowerInvariant()}-{layers[i].Name}.svg") is not { } file)
            {
                Log.Once(LogLevel.Warning, $"No backdrop \"{name}-{layers[i].Name}\"");
                painting.Missing--;
                continue;
            }
            var art = new Artwork(file, () => File.ReadAllText(file)) { Whole = true };
            int layer = i;
            Pending++;
            ThreadPool.UnsafeQueueUserWorkItem(_ =>
            {
                var pixels = Rasteriser.DrawSafely(art, sharpness);
                finished.Enqueue(new DrawnLayer(painting, layer, pixels, new Queue<Part>(PartsOf(pixels, sharpness))));
            }, null);
        }
        return painting;
    }

    /// <summary>Takes in what has been drawn, piece by piece. A layer is seen when all of it is there.</summary>
    public void StartFrame()
    {
        frame++;
        for (long start = Stopwatch.GetTimestamp(); Stopwatch.GetElapsedTime(start).TotalMilliseconds < MostMilliseconds;)
        {
            if (coming is null && !finished.TryDequeue(out coming))
                return;
            if (coming.Parts.TryDequeue(out var part))
                coming.Strips.AddRange(StripsOf(coming.Pixels, part, coming.Painting.Sharpness));
            else
            {
                Finish(coming);
                coming = null;
            }
        }
    }

    void Finish(DrawnLayer drawn)
    {
        drawn.Pixels.Dispose();
        Pending--;
        var painting = drawn.Painting;
        painting.Layers[drawn.Number].AddRange(drawn.Strips);
        painting.Missing--;
        if (painting.Dropped)
            Drop(painting);
    }

    void DropUnused()
    {
        foreach (var (name, scenery) in known)
            if (scenery.LastUsed < frame - 1 && scenery.Wanted.Missing == 0)
            {
                Drop(scenery.Seen);
                Drop(scenery.Wanted);
                known.Remove(name);
            }
    }

    void Drop(Painting painting)
    {
        painting.Dropped = true;
        foreach (uint texture in painting.Layers.SelectMany(l => l).Select(s => s.Texture).Distinct())
            textures.DeleteTexture(texture);
        foreach (var layer in painting.Layers)
            layer.Clear();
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
