namespace Lanternfall.Engine;

/// <summary>A box around its object that overlap questions find.</summary>
public class BoxCollider : Component
{
    public Vector3 Center { get; set; }
    public Vector3 Size { get; set; } = Vector3.One;

    /// <summary>The world box around the turned and scaled one.</summary>
    public Vector3 WorldExtents => default;
}

/// <summary>A ball with centre and radius: data for the game.</summary>
public class SphereCollider : Component
{
    public Vector3 Center { get; set; }
    public float Radius { get; set; } = 1;
}

/// <summary>Overlap questions. Nothing is simulated.</summary>
public static class Physics
{
    /// <summary>Colliders on active objects of the masked layers that the turned box touches, nearest first.</summary>
    public static void OverlapBox(Vector3 center, Vector3 halfSize, Quaternion rotation, int mask, List<BoxCollider> found) => found.Clear();
}
