namespace Lanternfall;

static class Moves
{
    /// <summary>On the straight way by at most that far, and exactly onto the goal when it is nearer.</summary>
    public static Vector3 Towards(this Vector3 vFrom, Vector3 vGoal, float fDistance)
    {
        var vWay = vGoal - vFrom;
        float fLength = vWay.Length();
        return fLength <= fDistance ? vGoal : vFrom + vWay * (fDistance / fLength);
    }

    /// <summary>Eases to the goal as a spring does that is damped just enough never to swing past it.</summary>
    /// <param name="vVelocity">Belongs to this movement and is kept between its steps.</param>
    /// <param name="fTime">About how many seconds it takes.</param>
    public static Vector3 Ease(this Vector3 vFrom, Vector3 vGoal, ref Vector3 vVelocity, float fTime, float fStep)
    {
        float fStiffness = 2 / fTime;
        float fLeft = MathF.Exp(-fStiffness * fStep);
        var vAway = vFrom - vGoal;
        var vPull = (vVelocity + vAway * fStiffness) * fStep;
        vVelocity = (vVelocity - vPull * fStiffness) * fLeft;
        return vGoal + (vAway + vPull) * fLeft;
    }
}
