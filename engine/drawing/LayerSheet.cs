namespace Lanternfall.Engine;

/// <summary>
/// Where things are drawn that fade as one layer: first together onto this sheet, then as one picture.
/// The sheet is drawn in one go before the window.
/// </summary>
internal sealed class LayerSheet(int width, int height)
{
    int x, y, rowHeight;

    public QuadBuffer Quads { get; } = new();
    public int Width => width;
    public int Height => height;

    /// <summary>Made by whoever draws.</summary>
    public Target Target { get; set; }

    public void Start()
    {
        Quads.Clear();
        x = y = rowHeight = 0;
    }

    /// <summary>Room on the sheet until the next frame; null when it is full.</summary>
    public Scissor? Reserve(int wide, int high)
    {
        if (x + wide > width)
            (x, y, rowHeight) = (0, y + rowHeight + 1, 0);
        if (wide > width || y + high > height)
            return null;
        var place = new Scissor(x, y, wide, high);
        x += wide + 1;
        rowHeight = Math.Max(rowHeight, high);
        return place;
    }
}
