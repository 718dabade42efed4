using System.Collections.Concurrent;
using System.Diagnostics;

namespace Lanternfall.Engine;

// Getting backdrops: their planes are drawn in the background, and taken in as textures piece by piece.
internal sealed partial class BackdropPlanes
{
    /// <summary>Longest time a frame spends on taking in scenery, if one piece of it takes no longer.</summary>
    const double MostMilliseconds = 5;

    /// <summary>All planes of a scenery in one size; those that aren't there yet are empty.</summary>
    sealed class Painting(float sharpness)
    {
        public readonly float Sharpness = sharpness;
        public readonly List<Piece>[] Planes = [.. planes.Select(_ => new List<Piece>())];
        public int Missing = planes.Length;

        /// <summary>What still comes of it is thrown away.</summary>
        public bool Dropped;
    }

    /// <summary>What is seen of a scenery. Only while it comes in another size is that not the wanted one.</summary>
    sealed class Scenery(Painting first)
    {
        public Painting Seen = first, Wanted = first;
        public long LastUsed;
    }

    /// <summary>A plane that has been drawn, and as much of it as has been taken in.</summary>
    sealed record DrawnPlane(Painting Painting, int Number, Pixels Pixels, Queue<PlanePart> Parts)
    {
        public readonly List<Piece> Pieces = [];
    }

    readonly Dictionary<string, Scenery> known = new(StringComparer.OrdinalIgnoreCase);
    readonly ConcurrentQueue<DrawnPlane> finished = new();
    DrawnPlane? coming;
    long frame;

    /// <summary>Planes that are still being drawn or taken in.</summary>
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
        for (int i = 0; i < planes.Length; i++)
        {
            if (folder.FindFile($"backdrops/{name.ToLowerInvariant()}-{planes[i].Name}.svg") is not { } file)
            {
                Log.Once(LogLevel.Warning, $"No backdrop \"{name}-{planes[i].Name}\"");
                painting.Missing--;
                continue;
            }
            var art = new Artwork(file, () => File.ReadAllText(file)) { Whole = true };
            int plane = i;
            Pending++;
            ThreadPool.UnsafeQueueUserWorkItem(_ =>
            {
                var pixels = Rasteriser.DrawSafely(art, sharpness);
                finished.Enqueue(new DrawnPlane(painting, plane, pixels, new Queue<PlanePart>(PlanePart.Cut(pixels, sharpness))));
            }, null);
        }
        return painting;
    }

    /// <summary>Takes in what has been drawn, piece by piece. A plane is seen when all of it is there.</summary>
    public void StartFrame()
    {
        frame++;
        for (long start = Stopwatch.GetTimestamp(); Stopwatch.GetElapsedTime(start).TotalMilliseconds < MostMilliseconds;)
        {
            if (coming is null && !finished.TryDequeue(out coming))
                return;
            if (coming.Parts.TryDequeue(out var part))
                coming.Pieces.AddRange(Take(coming.Pixels, part, coming.Painting.Sharpness));
            else
            {
                Finish(coming);
                coming = null;
            }
        }
    }

    void Finish(DrawnPlane drawn)
    {
        drawn.Pixels.Dispose();
        Pending--;
        var painting = drawn.Painting;
        painting.Planes[drawn.Number].AddRange(drawn.Pieces);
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
        foreach (uint texture in painting.Planes.SelectMany(l => l).Select(s => s.Texture).Distinct())
            textures.DeleteTexture(texture);
        foreach (var plane in painting.Planes)
            plane.Clear();
    }

    List<Piece> Take(Pixels pixels, in PlanePart part, float sharpness)
    {
        int first = part.First, rows = part.Last - first;
        uint texture = textures.MakeTexture(pixels.Width, rows, pixels.Rows(first, rows), repeat: true);
        // At the rim of the drawing it has to be exactly there, whatever division loses.
        float End(int pixel, int last, float rim) => pixel == last ? rim : pixel / sharpness;
        return [.. part.Areas.Select(a => new Piece(texture, a.Left / sharpness, a.Top / sharpness, End(a.Right, pixels.Width, Period), End(a.Bottom, pixels.Height, ScreenSpace.Height),
            (a.Top - first) / (float)rows, (a.Bottom - first) / (float)rows, a.Solid))];
    }
}
