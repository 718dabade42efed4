namespace Lanternfall.Engine;

/// <summary>A box in the world: centre, three directions of length 1 and half its size along them.</summary>
internal readonly struct TurnedBox
{
    public readonly Vector3 Center, X, Y, Z, Half;

    public TurnedBox(Vector3 center, Vector3 half, Quaternion rotation)
    {
        (Center, Half) = (center, Vector3.Abs(half));
        X = Vector3.Transform(Vector3.UnitX, rotation);
        Y = Vector3.Transform(Vector3.UnitY, rotation);
        Z = Vector3.Transform(Vector3.UnitZ, rotation);
    }

    /// <param name="world">Takes the box's own space into the world.</param>
    public TurnedBox(in Matrix4x4 world, Vector3 center, Vector3 size)
    {
        Center = Vector3.Transform(center, world);
        var x = new Vector3(world.M11, world.M12, world.M13);
        var y = new Vector3(world.M21, world.M22, world.M23);
        var z = new Vector3(world.M31, world.M32, world.M33);
        var scale = new Vector3(x.Length(), y.Length(), z.Length());
        Half = Vector3.Abs(size) / 2 * scale;
        // Flat in a direction: any axis will do for a length of 0.
        X = scale.X > 0 ? x / scale.X : Vector3.UnitX;
        Y = scale.Y > 0 ? y / scale.Y : Vector3.UnitY;
        Z = scale.Z > 0 ? z / scale.Z : Vector3.UnitZ;
    }

    /// <summary>
    /// Two boxes are apart exactly if their shadows on one of 15 lines are: the directions of both, and
    /// those upright on one of each.
    /// </summary>
    public bool Touches(in TurnedBox other)
    {
        var between = other.Center - Center;
        return !(Apart(X, between, other) || Apart(Y, between, other) || Apart(Z, between, other)
            || Apart(other.X, between, other) || Apart(other.Y, between, other) || Apart(other.Z, between, other)
            || ApartAcross(X, between, other) || ApartAcross(Y, between, other) || ApartAcross(Z, between, other));
    }

    bool ApartAcross(Vector3 own, Vector3 between, in TurnedBox other) =>
        Apart(Vector3.Cross(own, other.X), between, other)
        || Apart(Vector3.Cross(own, other.Y), between, other)
        || Apart(Vector3.Cross(own, other.Z), between, other);

    bool Apart(Vector3 line, Vector3 between, in TurnedBox other)
    {
        // Parallel directions give no line of their own.
        if (line.LengthSquared() < 1e-6f)
            return false;
        return MathF.Abs(Vector3.Dot(between, line)) > Shadow(line) + other.Shadow(line) + 1e-5f;
    }

    float Shadow(Vector3 line) =>
        Half.X * MathF.Abs(Vector3.Dot(X, line)) + Half.Y * MathF.Abs(Vector3.Dot(Y, line)) + Half.Z * MathF.Abs(Vector3.Dot(Z, line));
}
