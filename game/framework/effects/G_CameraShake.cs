namespace Lanternfall;

/// <summary>Shakes its camera about the place where it rests. The scene controller runs the routines.</summary>
public class G_CameraShake : Component
{
    Vector3 originPos;
    int m_iShaking;

    protected override void OnCreated() => UpdateOriginPos();

    /// <summary>Takes the present place as the rest; during a shake that one stays.</summary>
    public void UpdateOriginPos()
    {
        if (m_iShaking == 0)
            originPos = Object.LocalPosition;
    }

    public IEnumerator Shake(float _amount, float _duration, float fDelay = 0) =>
        Shake(_duration, fDelay, () => new Vector3(Chance.InsideCircle() * _amount, 0));

    /// <summary>Only jumps up.</summary>
    public IEnumerator ShakeY(float _amount, float _duration, float fDelay = 0) =>
        Shake(_duration, fDelay, () => new Vector3(0, Chance.Range(0, _amount), 0));

    IEnumerator Shake(float fDuration, float fDelay, Func<Vector3> vShift)
    {
        if (fDelay != 0)
            yield return Wait.Seconds(fDelay);
        m_iShaking++;
        try
        {
            for (float fTimer = 0; fTimer <= fDuration && this != null; fTimer += Time.Delta)
            {
                Object.LocalPosition = originPos + vShift();
                yield return null;
            }
        }
        finally
        {
            // Also when the routine is ended from outside.
            m_iShaking--;
            if (this != null)
                Object.LocalPosition = originPos;
        }
    }
}
