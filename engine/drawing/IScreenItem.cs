namespace Lanternfall.Engine;

/// <summary>
/// What a panel draws: widgets, and the figures and particles that stand below a panel. The others belong
/// to the world.
/// </summary>
public interface IScreenItem
{
    SceneObject Object { get; }

    /// <summary>Order within the panel; equal ones draw in the order of the tree.</summary>
    int Depth { get; }

    /// <summary>Drawn right after that widget instead of at its own place in the order.</summary>
    Widget? DrawnAfter { get; }

    /// <summary>The caller has set place, opacity and clip for the item's object.</summary>
    void Draw(DrawList list);
}
