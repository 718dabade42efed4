namespace Lanternfall.Engine;

/// <summary>
/// Rows of a drawn plane that come as one texture, and the areas that are drawn of them, in pixels. What is empty is left
/// out, and what is solid is known: it hides whatever lies behind.
/// </summary>
/// <param name="First">Of the rows in the texture, which has one of each neighbour: else their border would show between two pixels.</param>
internal readonly record struct PlanePart(int First, int Last, List<PlanePart.Area> Areas)
{
    /// <summary>Empty rows between two parts that are worth leaving out.</summary>
    const int WorthCutting = 40;

    /// <summary>Sides of the squares, in pixels, that are looked at as a whole.</summary>
    const int Square = 64;

    /// <summary>Rows of one texture. A new texture may cost more than a frame where the processor draws.</summary>
    const int MostRows = 256;

    public readonly record struct Area(int Left, int Top, int Right, int Bottom, bool Solid);

    /// <summary>Those of a whole plane, from above.</summary>
    public static IEnumerable<PlanePart> Cut(Pixels pixels, float sharpness)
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
                yield return new PlanePart(Math.Max(from - 1, top), Math.Min(to + 1, end), areas);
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

    static bool Solid(ReadOnlySpan<byte> pixels)
    {
        for (int i = 3; i < pixels.Length; i += 4)
            if (pixels[i] < 255)
                return false;
        return true;
    }
}
