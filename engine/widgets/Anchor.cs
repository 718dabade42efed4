namespace Lanternfall.Engine;

/// <summary>
/// Holds the widget beside it at edges of the widget around it, at a distance in screen units. Two opposite
/// edges stretch it; without an edge in a direction it stays in the middle, moved by <see cref="Shift"/>.
/// Templates make one from the attributes left, top, right, bottom, margin and shift.
/// </summary>
public class Anchor : Component
{
    float? left, top, right, bottom;
    Vector2 shift;

    public float? Left
    {
        get => left;
        set => Change(ref left, value);
    }

    public float? Top
    {
        get => top;
        set => Change(ref top, value);
    }

    public float? Right
    {
        get => right;
        set => Change(ref right, value);
    }

    public float? Bottom
    {
        get => bottom;
        set => Change(ref bottom, value);
    }

    /// <summary>All four edges at once.</summary>
    [NotCopied]
    public Margins Margin
    {
        get => new(Left ?? 0, Top ?? 0, Right ?? 0, Bottom ?? 0);
        set => (Left, Top, Right, Bottom) = (value.Left, value.Top, value.Right, value.Bottom);
    }

    /// <summary>Screen units, y up.</summary>
    public Vector2 Shift
    {
        get => shift;
        set => Change(ref shift, value);
    }

    internal bool HoldsX => left is not null || right is not null;
    internal bool HoldsY => top is not null || bottom is not null;

    protected override void OnCreated()
    {
        // A plain object is held like an empty group.
        if (Object.GetComponent<Widget>() is null)
            Object.AddComponent<Group>();
    }

    void Change<T>(ref T field, T value)
    {
        field = value;
        if (Object is not null && Object.GetComponent<Widget>() is { } widget)
            widget.Unsettle();
    }

    /// <summary>Null unless both edges are held.</summary>
    internal float? WidthIn(Rect around) => left + right is { } edges ? MathF.Max(0, around.Width - edges) : null;

    internal float? HeightIn(Rect around) => top + bottom is { } edges ? MathF.Max(0, around.Height - edges) : null;

    /// <param name="size">As drawn around the widget, its own scale included.</param>
    /// <param name="freeX">Nobody else decides about this direction: without an edge it is the middle.</param>
    internal Vector3 PlaceIn(Rect around, Vector2 size, Vector2 pivot, Vector3 at, bool freeX, bool freeY)
    {
        if (left is { } fromLeft)
            at.X = around.X + fromLeft + pivot.X * size.X;
        else if (right is { } fromRight)
            at.X = around.Right - fromRight - (1 - pivot.X) * size.X;
        else if (freeX)
            at.X = around.Center.X + (pivot.X - 0.5f) * size.X;
        if (bottom is { } fromBottom)
            at.Y = around.Y + fromBottom + pivot.Y * size.Y;
        else if (top is { } fromTop)
            at.Y = around.Top - fromTop - (1 - pivot.Y) * size.Y;
        else if (freeY)
            at.Y = around.Center.Y + (pivot.Y - 0.5f) * size.Y;
        return at + new Vector3(freeX ? shift.X : 0, freeY ? shift.Y : 0, 0);
    }
}
