namespace Lanternfall.Engine;

/// <summary>Equal cells in lines, each child in the middle of its own.</summary>
public class Grid : Layout
{
    float cellWidth = 100, cellHeight = 100;
    int perLine;

    /// <summary>From the middle of a cell to the middle of the next.</summary>
    public float CellWidth
    {
        get => cellWidth;
        set => Change(ref cellWidth, value);
    }

    /// <inheritdoc cref="CellWidth"/>
    public float CellHeight
    {
        get => cellHeight;
        set => Change(ref cellHeight, value);
    }

    /// <summary>Cells a line; 0 for a single line.</summary>
    public int PerLine
    {
        get => perLine;
        set => Change(ref perLine, value);
    }

    int Across(int count) => perLine > 0 ? Math.Min(perLine, count) : count;

    private protected override Vector2 Measure(List<SceneObject> items, float? width, float? height)
    {
        int across = Across(items.Count);
        return across == 0 ? default : new Vector2(across * cellWidth, (items.Count + across - 1) / across * cellHeight);
    }

    private protected override void Place(List<SceneObject> items, Rect room, Vector2 needed)
    {
        int across = Across(items.Count);
        var corner = CornerIn(room, needed);
        for (int i = 0; i < items.Count; i++)
            Put(items[i], corner + new Vector2((i % across + 0.5f) * cellWidth, -(i / across + 0.5f) * cellHeight), new Vector2(0.5f, 0.5f));
    }
}
