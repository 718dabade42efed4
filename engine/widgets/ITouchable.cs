namespace Lanternfall.Engine;

/// <summary>What stops a finger: it gets the touch, or nobody does.</summary>
internal interface ITouchable
{
    SceneObject Object { get; }

    /// <summary>Order within the panel.</summary>
    int TouchDepth { get; }

    /// <param name="point">On the screen.</param>
    /// <param name="exactly">False counts the margin that small things have around them.</param>
    bool Covers(Vector2 point, bool exactly);
}

/// <summary>Takes the movements of the finger that pressed it for itself.</summary>
internal interface IDraggable
{
    /// <param name="first">The press itself.</param>
    void DragTo(Vector2 point, bool first);
}
