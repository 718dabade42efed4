namespace Lanternfall.Engine;

/// <summary>A box around its object that overlap questions find.</summary>
public class BoxCollider : Component
{
    public Vector3 Center { get; set; }
    public Vector3 Size { get; set; } = Vector3.One;

    /// <summary>Half the size of the upright world box around the turned and scaled one.</summary>
    public Vector3 WorldExtents
    {
        get
        {
            var box = Box;
            return Vector3.Abs(box.X) * box.Half.X + Vector3.Abs(box.Y) * box.Half.Y + Vector3.Abs(box.Z) * box.Half.Z;
        }
    }

    internal TurnedBox Box => new(Object.WorldMatrix, Center, Size);

    protected override void OnEnabled() => Object.Tree.Colliders.Add(this);
    protected override void OnDisabled() => Object.Tree.Colliders.Remove(this);
}
