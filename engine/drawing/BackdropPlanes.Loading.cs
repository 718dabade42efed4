using System.Collections.Concurrent;
using System.Diagnostics;

namespace Lanternfall.Engine;

// Getting backdrops: their planes are drawn in the background, and taken in as textures piece by piece.
internal sealed partial class BackdropPlanes
{
    /// <summary>Empty rows between two parts of a plane that are worth leaving out.</summary>
    const int WorthCutting = 40;

    /// <summary>Sides of the squares, in pixels, of which the empty ones are left out and the solid ones hide what lies behind.</summary>
    const int Square = 64;

    /// <summary>Rows of one texture. A new texture may cost more than a frame where the processor draws.</summary>
    const int MostRows = 256;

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

    /// <summary>Rows of a plane that come as one texture, and what is drawn of them, in pixels.</summary>
    /// <param name="First">Of the rows in the texture, which has one of each neighbour: else their border would show between two pixels.</param>
    readonly record struct Part(int First, int Last, List<Area> Areas);

    readonly record struct Area(int Left, int Top, int Right, int Bottom, bool Solid);

    /// <summary>A plane that has been drawn, and as much of it as has been taken in.</summary>
    sealed record DrawnPlane(Painting Painting, int Number, Pixels Pixels, Queue<Part> Parts)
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
                finished.Enqueue(new DrawnPlane(painting, plane, pixels, new Queue<Part>(PartsOf(pixels, sharpness))));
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
                int to = Math.Min(from + MostRows, end), whole = Math.Clamp(solid, from, to);
                var areas = AreasOf(pixels, from, whole);
                if (whole < to)
                    areas.Add(new Area(0, whole, pixels.Width, to, true));
                yield return new Part(Math.Max(from - 1, top), Math.Min(to + 1, end), areas);
            }
        }
    }

    /// <summary>Solid areas first: they are drawn in one go.</summary>
    static List<Area> AreasOf(Pixels pixels, int top, int end)
    {
        int columns = (pixels.Width + Square - 1) / Square, rows = (end - top + Square - 1) / Square;
        // Null when there is nothing, or no longer.
        var solid = new bool?[rows, columns];
        for (int row = 0; row < rows; row++)
            for (int column = 0; column < columns; column++)
                solid[row, column] = Look(pixels, column * Square, top + row * Square, end);
        var areas = new List<Area>();
        for (int row = 0; row < rows; row++)
            for (int column = 0; column < columns; column++)
                if (solid[row, column] is { } kind)
                {
                    // As many of its neighbours as are like it: to the right, then down.
                    int right = column + 1, bottom = row + 1;
                    while (right < columns && solid[row, right] == kind)
                        right++;
                    while (bottom < rows && Enumerable.Range(column, right - column).All(c => solid[bottom, c] == kind))
                        bottom++;
                    for (int r = row; r < bottom; r++)
                        for (int c = column; c < right; c++)
                            solid[r, c] = null;
                    areas.Add(new Area(column * Square, top + row * Square, Math.Min(right * Square, pixels.Width), Math.Min(top + bottom * Square, end), kind));
                }
        return [.. areas.OrderByDescending(a => a.Solid)];
    }

    /// <summary>Whether a square is solid; null when it is empty. Between two pixels its neighbours shine in, so they count, too.</summary>
    static bool? Look(Pixels pixels, int left, int top, int end)
    {
        int from = Math.Max(left - 1, 0), to = Math.Min(left + Square + 1, pixels.Width);
        bool empty = true, solid = left > 0 && to < pixels.Width;
        for (int row = Math.Max(top - 1, 0); row < Math.Min(Math.Min(top + Square, end) + 1, pixels.Height) && (empty || solid); row++)
        {
            var line = pixels.Rows(row, 1)[(from * 4)..(to * 4)];
            empty = empty && !line.ContainsAnyExcept((byte)0);
            solid = solid && Solid(line);
        }
        return empty ? null : solid;
    }

    List<Piece> Take(Pixels pixels, in Part part, float sharpness)
    {
        int first = part.First, rows = part.Last - first;
        uint texture = textures.MakeTexture(pixels.Width, rows, pixels.Rows(first, rows), repeat: true);
        return [.. part.Areas.Select(a => new Piece(texture, a.Left / sharpness, a.Top / sharpness, a.Right == pixels.Width ? Period : a.Right / sharpness, a.Bottom / sharpness,
            (a.Top - first) / (float)rows, (a.Bottom - first) / (float)rows, a.Solid))];
    }

    static bool Solid(ReadOnlySpan<byte> pixels)
    {
        for (int i = 3; i < pixels.Length; i += 4)
            if (pixels[i] < 255)
                return false;
        return true;
    }
}
