namespace Lanternfall.Engine;

/// <summary>
/// Looks at the world. Its pose and clip planes are values for the game; the picture is drawn flat, with
/// the scale that <see cref="FieldOfView"/> gives, see <see cref="FlatView"/>.
/// </summary>
public class Camera : Component
{
    /// <summary>Vertical, in degrees.</summary>
    public float FieldOfView { get; set; } = 30;

    /// <summary>The field of view at which one unit of the world is drawn 77.7 screen units long; each map has its own.</summary>
    public float RestingFieldOfView { get; set; } = 30;
    public float Near { get; set; } = 0.3f;
    public float Far { get; set; } = 1000;

    /// <summary>Bits of the layers that it draws, see <see cref="Layers.Mask"/>.</summary>
    public int Mask { get; set; } = -1;

    /// <summary>Where a point of the world stands in the picture: 0,0 lower left to 1,1 upper right.</summary>
    public Vector2 WorldToViewport(Vector3 point) =>
        FlatView.Of(this, Object.DrawnPosition).ToScreen(point) / new Vector2(ScreenSpace.Width, ScreenSpace.Height) + new Vector2(0.5f);
}
