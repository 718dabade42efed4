namespace Lanternfall.Engine;

/// <summary>
/// How the world comes onto the screen: seen from the side, with depth as a small step up that never leaves
/// the lane, however far something roams.
/// </summary>
/// <param name="CameraX">The place of the world in the middle of the picture.</param>
/// <param name="Shake">How far the camera has been shaken up, in units of the world.</param>
/// <param name="Unit">Screen units a unit of the world.</param>
internal readonly record struct FlatView(float CameraX, float Shake, float Unit)
{
    public const float RestingUnit = 77.7f;

    /// <summary>The height of the ground at depth 0, in screen units from the middle.</summary>
    public const float Ground = ScreenSpace.Height / 2 - 482;

    /// <summary>How far the deepest place stands above it.</summary>
    const float Depth = 33;

    /// <summary>The farthest that a shake throws the picture, in units of the world: beyond it nobody can follow the fight.</summary>
    const float MostShake = 0.3f;

    /// <summary>Shakes below it hardly show: they come with every swing, and a picture that never rests tires the eye.</summary>
    const float LightShake = 0.15f;

    /// <summary>1 at rest, more when the camera is near.</summary>
    public float Zoom => Unit / RestingUnit;

    /// <param name="place">Where the camera stands in the world. Its own shift against its anchor is a shake.</param>
    public static FlatView Of(Camera camera, Vector3 place)
    {
        static float Slope(float degrees) => MathF.Tan(degrees * MathF.PI / 360);
        // Without an anchor it stands where it should.
        float aside = camera.Object.Parent is null ? 0 : camera.Object.LocalPosition.X;
        return new FlatView(place.X - aside + Felt(aside), Felt(camera.Object.LocalPosition.Y), RestingUnit * Slope(camera.RestingFieldOfView) / Slope(camera.FieldOfView));
    }

    static float Felt(float shake) => Soft(shake * MathF.Abs(shake) / (MathF.Abs(shake) + LightShake), MostShake);

    /// <summary>Small values as they are, large ones never beyond the limit.</summary>
    public static float Soft(float value, float limit) => limit * MathF.Tanh(value / limit);

    public Vector2 ToScreen(Vector3 point) =>
        new((point.X - CameraX) * Unit, Ground + (point.Y - Shake) * Unit + Depth * Zoom * point.Z / (1 + MathF.Abs(point.Z)));
}
