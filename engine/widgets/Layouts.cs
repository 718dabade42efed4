namespace Lanternfall.Engine;

/// <summary>Places its active children; again by itself when children come, go or are switched.</summary>
public abstract class Layout : Component
{
    /// <summary>Lays out within the call.</summary>
    public void LayOutNow() { }

    /// <summary>Lays out in this frame's layout pass, or the next one's.</summary>
    public void LayOutLater() { }

    public IReadOnlyList<SceneObject> Items => Object.Children;

    /// <summary>Removes all children at once.</summary>
    public void Clear()
    {
        while (Object.ChildCount > 0)
            Object.Child(Object.ChildCount - 1).Remove();
    }
}

/// <summary>Equal cells in lines.</summary>
public class Grid : Layout
{
    public float CellWidth { get; set; } = 100;
    public float CellHeight { get; set; } = 100;

    /// <summary>Cells a line; 0 for a single line.</summary>
    public int PerLine { get; set; }
}

/// <summary>Children of their own sizes, one after the other; each takes its size and twice the padding.</summary>
public class Table : Layout
{
    /// <summary>Items a line; 0 for a single line.</summary>
    public int Columns { get; set; }
    public Vector2 Padding { get; set; }
}
