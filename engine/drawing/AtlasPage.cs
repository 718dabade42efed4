namespace Lanternfall.Engine;

/// <summary>
/// One large texture that holds many pictures. Room is given out along a skyline: each picture stands where
/// its lower edge comes to lie lowest.
/// </summary>
internal sealed class AtlasPage(uint texture, int size)
{
    /// <summary>Empty pixels after each picture, so that neighbours don't bleed into it.</summary>
    const int Gap = 1;

    readonly List<(int X, int Y, int Width)> skyline = [(0, 0, size)];

    public uint Texture => texture;
    public int Size => size;

    /// <summary>The last frame that drew from this page.</summary>
    public long LastUsed { get; set; }

    public bool TryPlace(int width, int height, out int x, out int y)
    {
        (x, y) = (0, 0);
        int best = -1, bestTop = int.MaxValue;
        width += Gap;
        height += Gap;
        for (int i = 0; i < skyline.Count; i++)
            if (TopAt(i, width) is var top && top + height <= size && top < bestTop)
                (best, bestTop) = (i, top);
        if (best < 0)
            return false;
        (x, y) = (skyline[best].X, bestTop);
        skyline.Insert(best, (x, y + height, width));
        // What the new stretch covers falls away.
        for (int next = best + 1; next < skyline.Count;)
        {
            var piece = skyline[next];
            int covered = x + width - piece.X;
            if (covered <= 0)
                break;
            if (covered < piece.Width)
            {
                skyline[next] = (piece.X + covered, piece.Y, piece.Width - covered);
                break;
            }
            skyline.RemoveAt(next);
        }
        return true;
    }

    /// <summary>How high a picture would stand that starts at this stretch; beyond the page when it is too wide.</summary>
    int TopAt(int start, int width)
    {
        if (skyline[start].X + width > size)
            return size;
        int top = 0;
        for (int i = start; width > 0; width -= skyline[i++].Width)
            top = Math.Max(top, skyline[i].Y);
        return top;
    }
}
