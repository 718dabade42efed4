namespace Lanternfall;

/// <summary>Finds the numbers over a crowd places where they cover no others. All lengths are those of the numbers' template.</summary>
public class G_DamageRoom
{
    /// <summary>Seconds until a number begins to fade, and how fast it rises until then.</summary>
    const float m_fStayTime = 0.5f, m_fSpeed = 120;
    const float m_fHalfScreen = 960, m_fDigit = 24, m_fLine = 46, m_fHitDistance = 70, m_fCriticalSize = 1.35f;

    /// <summary>Where there may be room: so many widths away from the hero, so many lines up.</summary>
    static readonly Vector2[] m_arrayPlace = [new(0, 0), new(0, 1), new(1, 0), new(0, 2), new(1, 1), new(-1, 0), new(1, 2), new(2, 0), new(-1, 1), new(2, 1), new(3, 0)];

    readonly List<(Vector2 Place, Vector2 Size, double Since)> m_vTaken = [];

    /// <param name="vPlace">Where the lowest number would stand.</param>
    /// <param name="fMiddle">Of the screen, where the hero is.</param>
    /// <returns>How far the numbers of this attack step aside.</returns>
    public Vector2 StepAside(Vector2 vPlace, float fMiddle, List<GT_AttackDamageType> vTypes, List<BigInteger> vDamages)
    {
        m_vTaken.RemoveAll(v => Time.Now - v.Since > m_fStayTime);
        var vSize = new Vector2(m_fDigit * G_Calculator.GetLargeValue(vDamages.Max()).Length, m_fLine + m_fHitDistance * (vDamages.Count - 1));
        if (vTypes.Max() > GT_AttackDamageType.Normal)
            vSize *= m_fCriticalSize;
        var vStep = new Vector2(vPlace.X < fMiddle ? -vSize.X : vSize.X, m_fLine);
        var vAside = Array.Find(m_arrayPlace, v => MathF.Abs(vPlace.X + v.X * vStep.X - fMiddle) + vSize.X / 2 < m_fHalfScreen && IsFree(vPlace + v * vStep, vSize)) * vStep;
        m_vTaken.Add((vPlace + vAside, vSize, Time.Now));
        return vAside;
    }

    bool IsFree(Vector2 vPlace, Vector2 vSize)
    {
        foreach (var (vOther, vOtherSize, dSince) in m_vTaken)
        {
            float fAbove = vOther.Y + m_fSpeed * (float)(Time.Now - dSince) - vPlace.Y;
            if (MathF.Abs(vPlace.X - vOther.X) < (vSize.X + vOtherSize.X) / 2 && fAbove < vSize.Y && -fAbove < vOtherSize.Y)
                return false;
        }
        return true;
    }
}
