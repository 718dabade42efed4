namespace Lanternfall.Engine;

/// <summary>
/// Where things are drawn that fade as one: first together onto this sheet, then as one picture.
/// The sheet is drawn in one go before the window.
/// </summary>
internal sealed class FadeSheet(Target target)
{
    int x, y, rowHeight;

    public QuadBuffer Quads { get; } = new();
    public Target Target => target;

    public void Start()
    {
        Quads.Clear();
        x = y = rowHeight = 0;
    }

    /// <summary>Room on the sheet until the next frame; null when it is full.</summary>
    public Scissor? Reserve(int wide, int high)
    {
        if (x + wide > target.Width)
            (x, y, rowHeight) = (0, y + rowHeight + 1, 0);
        if (wide > target.Width || y + high > target.Height)
            return null;
        var place = new Scissor(x, y, wide, high);
        x += wide + 1;
        rowHeight = Math.Max(rowHeight, high);
        return place;
    }
}
