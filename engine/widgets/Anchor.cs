namespace Lanternfall.Engine;

/// <summary>
/// Holds the widget beside it at edges of the widget around it, at a distance in screen units. Two opposite
/// edges stretch it; without an edge in a direction it stays in the middle, moved by <see cref="Shift"/>.
/// Templates make one from the attributes left, top, right, bottom, margin and shift.
/// </summary>
public class Anchor : Component
{
    public float? Left { get; set; }
    public float? Top { get; set; }
    public float? Right { get; set; }
    public float? Bottom { get; set; }

    /// <summary>All four edges at once.</summary>
    public Margins Margin
    {
        get => new(Left ?? 0, Top ?? 0, Right ?? 0, Bottom ?? 0);
        set => (Left, Top, Right, Bottom) = (value.Left, value.Top, value.Right, value.Bottom);
    }

    /// <summary>Screen units, y up.</summary>
    public Vector2 Shift { get; set; }
}
