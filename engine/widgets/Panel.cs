namespace Lanternfall.Engine;

/// <summary>
/// A layer of widgets, drawn by depth, then by age. Without a depth of its own it lies 1 above the panel
/// around it. With a view size it cuts off what reaches over it, nested panels included.
/// </summary>
public class Panel : Component
{
    /// <summary>Null to follow the panel around.</summary>
    public int? OwnDepth { get; set; }

    [NotCopied]
    public int Depth
    {
        get => OwnDepth ?? (Object.Parent is { } above && above.GetComponentAbove<Panel>() is { } around ? around.Depth + 1 : 0);
        set => OwnDepth = value;
    }

    public float Alpha { get; set; } = 1;

    /// <summary>0 for no cutting.</summary>
    public float ViewWidth { get; set; }
    public float ViewHeight { get; set; }
}
