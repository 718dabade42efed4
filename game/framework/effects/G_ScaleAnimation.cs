namespace Lanternfall;

/// <summary>One pulse: there, a while, and back.</summary>
public class G_ScaleAnimation : G_Object
{
    protected Tween m_vTweenScale;

    /// <summary>Seconds from the start of the way there to the start of the way back.</summary>
    protected float m_fDuration;

    public void StartAnimation() => StartRoutine(Pulse());

    IEnumerator Pulse()
    {
        m_vTweenScale.ResetToStart();
        m_vTweenScale.PlayForward();
        yield return Wait.Seconds(m_fDuration);
        m_vTweenScale.PlayReverse();
    }
}
