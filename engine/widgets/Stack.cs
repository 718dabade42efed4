namespace Lanternfall.Engine;

public enum Direction { Row, Column }

/// <summary>
/// Children in a row from left to right or a column from top to bottom, a gap apart; across it they stand in
/// the middle. Templates make one from the attribute layout="row" or "column".
/// </summary>
public class Stack : Layout
{
    Direction direction;
    float spacing;
    bool share;

    public Direction Direction
    {
        get => direction;
        set => Change(ref direction, value);
    }

    public float Spacing
    {
        get => spacing;
        set => Change(ref spacing, value);
    }

    /// <summary>Stretches or shrinks the items, so that they fill the whole length in equal parts.</summary>
    public bool Share
    {
        get => share;
        set => Change(ref share, value);
    }

    /// <summary>An edge along the line takes a child out of it.</summary>
    internal override bool Takes(SceneObject item) =>
        item.GetComponent<Anchor>() is not { } anchor || !(IsRow ? anchor.HoldsX : anchor.HoldsY);

    bool IsRow => direction == Direction.Row;

    private protected override Vector2 Measure(List<SceneObject> items, float? width, float? height)
    {
        if (share && (IsRow ? width : height) is { } whole)
            ShareOut(items, whole);
        float length = spacing * Math.Max(0, items.Count - 1), breadth = 0;
        foreach (var item in items)
        {
            var box = Widget.BoxOf(item);
            length += IsRow ? box.Width : box.Height;
            breadth = MathF.Max(breadth, IsRow ? box.Height : box.Width);
        }
        return IsRow ? new Vector2(length, breadth) : new Vector2(breadth, length);
    }

    void ShareOut(List<SceneObject> items, float whole)
    {
        float part = (whole - spacing * (items.Count - 1)) / items.Count;
        foreach (var item in items)
            if (item.GetComponent<Widget>() is { } widget)
                widget.SizeInLayout(IsRow ? part : null, IsRow ? null : part);
    }

    private protected override void Place(List<SceneObject> items, Rect room, Vector2 needed)
    {
        var at = CornerIn(room, needed);
        at = IsRow ? at with { Y = room.Center.Y } : at with { X = room.Center.X };
        foreach (var item in items)
        {
            Put(item, at, IsRow ? new Vector2(0, 0.5f) : new Vector2(0.5f, 1));
            var box = Widget.BoxOf(item);
            at += IsRow ? new Vector2(box.Width + spacing, 0) : new Vector2(0, -box.Height - spacing);
        }
    }
}
