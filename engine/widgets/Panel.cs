namespace Lanternfall.Engine;

/// <summary>
/// A layer of widgets, drawn by depth, then by age. Without a depth of its own it lies 1 above the panel
/// around it. With a view size it cuts off what reaches over it, nested panels included.
/// </summary>
public class Panel : Component
{
    int? depth;

    public int Depth
    {
        get => depth ?? (Object.Parent is { } above && above.GetComponentAbove<Panel>() is { } around ? around.Depth + 1 : 0);
        set => depth = value;
    }

    public float Alpha { get; set; } = 1;

    /// <summary>0 for no cutting.</summary>
    public float ViewWidth { get; set; }
    public float ViewHeight { get; set; }
}
