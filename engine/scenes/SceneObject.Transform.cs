namespace Lanternfall.Engine;

public sealed partial class SceneObject
{
    Vector3 localPosition;
    Vector3 localEuler;
    Vector3 localScale = Vector3.One;
    Quaternion localRotation = Quaternion.Identity;
    Matrix4x4 world = Matrix4x4.Identity;
    bool worldKnown;
    Vector3 positionBeforeStep;
    int movedInStep = -1;

    public Vector3 LocalPosition
    {
        get => localPosition;
        set
        {
            if (value == localPosition)
                return;
            if (Tree.InStep && movedInStep != Tree.StepNumber)
            {
                movedInStep = Tree.StepNumber;
                positionBeforeStep = localPosition;
            }
            localPosition = value;
            MoveChanged();
        }
    }

    /// <summary>Degrees; turns about z, then x, then y.</summary>
    public Vector3 LocalEuler
    {
        get => localEuler;
        set
        {
            if (value == localEuler)
                return;
            localEuler = value;
            const float radians = MathF.PI / 180;
            localRotation = Quaternion.CreateFromYawPitchRoll(value.Y * radians, value.X * radians, value.Z * radians);
            MoveChanged();
        }
    }

    public Vector3 LocalScale
    {
        get => localScale;
        set
        {
            if (value == localScale)
                return;
            localScale = value;
            MoveChanged();
        }
    }

    public Quaternion LocalRotation
    {
        get => localRotation;
        set
        {
            localRotation = Quaternion.Normalize(value);
            localEuler = ToEuler(localRotation);
            MoveChanged();
        }
    }

    /// <summary>The place in the world.</summary>
    public Vector3 Position
    {
        get => WorldMatrix.Translation;
        set
        {
            if (Parent is null)
                LocalPosition = value;
            else if (Matrix4x4.Invert(Parent.WorldMatrix, out var inverse))
                LocalPosition = Vector3.Transform(value, inverse);
        }
    }

    public Quaternion Rotation
    {
        get => Parent is null ? localRotation : Quaternion.Normalize(Parent.Rotation * localRotation);
        set => LocalRotation = Parent is null ? value : Quaternion.Inverse(Parent.Rotation) * value;
    }

    /// <summary>The product of all scales down to this object.</summary>
    public Vector3 WorldScale => Parent is null ? localScale : Parent.WorldScale * localScale;

    /// <summary>Takes points of this object's own space into the world.</summary>
    public Matrix4x4 WorldMatrix
    {
        get
        {
            if (worldKnown)
                return world;
            world = Matrix4x4.CreateScale(localScale) * Matrix4x4.CreateFromQuaternion(localRotation);
            world.Translation = localPosition;
            if (Parent is not null)
                world *= Parent.WorldMatrix;
            worldKnown = true;
            return world;
        }
    }

    /// <summary>Moves the picture of this object and of all below it, in units of the world, and nothing else.</summary>
    public Vector3 Aside { get; set; }

    /// <summary>
    /// Where to draw the object: between its places before and after the last fixed step, so that
    /// movement is smooth at any frame rate. A jump of more than two units shows at once.
    /// </summary>
    public Vector3 DrawnPosition
    {
        get
        {
            var shift = DrawnShift;
            return shift == default ? Position : Position + shift;
        }
    }

    Vector3 DrawnShift
    {
        get
        {
            var shift = Parent is null ? Aside : Parent.DrawnShift + Aside;
            if (movedInStep != Tree.StepNumber)
                return shift;
            var step = positionBeforeStep - localPosition;
            if (step.LengthSquared() > 4)
                return shift;
            if (Parent is not null)
                step = Vector3.TransformNormal(step, Parent.WorldMatrix);
            return shift + step * (1 - Tree.Clock.StepShare);
        }
    }

    void MoveChanged()
    {
        // Places are worked out from above: below an unknown one nothing is known.
        if (!worldKnown)
            return;
        worldKnown = false;
        foreach (var child in children)
            child.MoveChanged();
    }

    static Vector3 ToEuler(Quaternion q)
    {
        float sinX = 2 * (q.W * q.X - q.Y * q.Z);
        float x = MathF.Asin(Math.Clamp(sinX, -1, 1));
        float y, z;
        if (MathF.Abs(sinX) > 0.99999f)
        {
            y = MathF.Atan2(2 * (q.W * q.Y - q.X * q.Z), 1 - 2 * (q.Y * q.Y + q.Z * q.Z));
            z = 0;
        }
        else
        {
            y = MathF.Atan2(2 * (q.X * q.Z + q.W * q.Y), 1 - 2 * (q.X * q.X + q.Y * q.Y));
            z = MathF.Atan2(2 * (q.X * q.Y + q.W * q.Z), 1 - 2 * (q.X * q.X + q.Z * q.Z));
        }
        return new Vector3(x, y, z) * (180 / MathF.PI);
    }
}
