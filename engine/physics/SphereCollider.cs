namespace Lanternfall.Engine;

/// <summary>A ball with centre and radius: data for the game.</summary>
public class SphereCollider : Component
{
    public Vector3 Center { get; set; }
    public float Radius { get; set; } = 1;
}
