namespace Lanternfall.Engine;

/// <summary>
/// Children of their own sizes, one after the other; each takes its size and twice the padding. A column is
/// as wide as its widest item, a line as high as its highest.
/// </summary>
public class Table : Layout
{
    readonly List<float> widths = [], heights = [];
    int columns;
    Vector2 padding;

    /// <summary>Items a line; 0 for a single line.</summary>
    public int Columns
    {
        get => columns;
        set => Change(ref columns, value);
    }

    public Vector2 Padding
    {
        get => padding;
        set => Change(ref padding, value);
    }

    private protected override Vector2 Measure(List<SceneObject> items, float? width, float? height)
    {
        widths.Clear();
        heights.Clear();
        int across = columns > 0 ? Math.Min(columns, items.Count) : items.Count;
        for (int i = 0; i < items.Count; i++)
        {
            var box = Widget.BoxOf(items[i]);
            Widen(widths, i % across, box.Width + 2 * padding.X);
            Widen(heights, i / across, box.Height + 2 * padding.Y);
        }
        return new Vector2(Sum(widths), Sum(heights));
    }

    private protected override void Place(List<SceneObject> items, Rect room, Vector2 needed)
    {
        var corner = CornerIn(room, needed);
        var at = corner;
        for (int i = 0; i < items.Count; i++)
        {
            int column = i % widths.Count, line = i / widths.Count;
            Put(items[i], at + new Vector2(padding.X, -heights[line] / 2), new Vector2(0, 0.5f));
            at = column == widths.Count - 1 ? new Vector2(corner.X, at.Y - heights[line]) : at with { X = at.X + widths[column] };
        }
    }

    static void Widen(List<float> lanes, int index, float size)
    {
        if (index == lanes.Count)
            lanes.Add(size);
        else
            lanes[index] = MathF.Max(lanes[index], size);
    }

    static float Sum(List<float> lanes)
    {
        float sum = 0;
        foreach (float lane in lanes)
            sum += lane;
        return sum;
    }
}
