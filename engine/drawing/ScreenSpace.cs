namespace Lanternfall.Engine;

/// <summary>
/// The screen is 720 units high, x = 0 in the middle and y up; objects of the user interface stand in the
/// world with the screen 2 high around the origin.
/// </summary>
public static class ScreenSpace
{
    public const float Height = 720;
    public const float UnitsPerWorld = Height / 2;

    /// <summary>At least 1280; more in wider windows.</summary>
    public static float Width => MathF.Max(Height * Host.Current.Device.Aspect, 1280);

    /// <summary>All that the window shows.</summary>
    public static Rect Area => new(-Width / 2, -Height / 2, Width, Height);

    /// <summary>Where an object of the user interface must stand to be seen there: 0,0 lower left to 1,1 upper right.</summary>
    public static Vector3 FromViewport(Vector2 point) => new((point - new Vector2(0.5f)) * new Vector2(Width, Height) / UnitsPerWorld, 0);

    /// <summary>A point of the screen in the object's own space; null when the object has no extent there.</summary>
    public static Vector2? InSpaceOf(SceneObject thing, Vector2 point) =>
        Matrix3x2.Invert(PlaceOf(thing), out var back) ? Vector2.Transform(point, back) : null;

    /// <summary>Takes points of the object's own space to the screen.</summary>
    public static Matrix3x2 PlaceOf(SceneObject thing)
    {
        var m = thing.WorldMatrix;
        return new Matrix3x2(m.M11, m.M12, m.M21, m.M22, m.M41, m.M42) * UnitsPerWorld;
    }
}
