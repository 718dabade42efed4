namespace Lanternfall;

/// <summary>An effect with all that shows and pulses along with it.</summary>
public class G_PlayParticle : G_Object
{
    protected Particles? m_vParticle;
    protected SceneObject[] m_arrayOtherEffects = [];
    protected G_ScaleAnimation? m_vScaleAnimation;

    Action? m_vOnFinish;
    Routine? m_enumeratorOnFinishProcess;

    public void PlayParticle()
    {
        if (m_vParticle == null)
            return;
        PlayParticle(m_vParticle);
        foreach (var vEffect in m_arrayOtherEffects)
        {
            vEffect.SetActive(true);
            if (m_vScaleAnimation != null)
                m_vScaleAnimation.StartAnimation();
        }
    }

    public void StopParticle()
    {
        if (m_vParticle == null)
            return;
        m_vParticle.Clear();
        m_vParticle.Stop();
        foreach (var vEffect in m_arrayOtherEffects)
            vEffect.SetActive(false);
    }

    /// <summary>Calls back after a time of the game, also when this effect has been switched off by then.</summary>
    public void ResetOnFinish(float fDelay, Action? vOnFinish)
    {
        m_vOnFinish = vOnFinish;
        m_enumeratorOnFinishProcess = G_GameFieldMGR.a_instance.StartRoutine(ProcessOnFinish(fDelay));
    }

    IEnumerator ProcessOnFinish(float fDelay)
    {
        yield return Wait.Seconds(fDelay);
        m_vOnFinish?.Invoke();
        m_enumeratorOnFinishProcess = null;
    }

    /// <summary>Calls back now instead; the action stays and may be forced again.</summary>
    public void ForceInvokeOnFinish()
    {
        m_enumeratorOnFinishProcess?.Stop();
        m_enumeratorOnFinishProcess = null;
        m_vOnFinish?.Invoke();
    }

    /// <summary>Draws the effect right above a widget instead of in the world.</summary>
    public void ResetRenderQueue(Widget? vViewBack) => DrawAfter(vViewBack, 0);

    /// <summary>The same, above what else is drawn after that widget.</summary>
    public void ResetRenderQueueOnTop(Widget? vViewBack) => DrawAfter(vViewBack, 3);

    void DrawAfter(Widget? vViewBack, int iOrder)
    {
        if (vViewBack == null || m_vParticle == null)
            return;
        foreach (var vParticle in m_vParticle.Object.GetComponentsBelow<Particles>(inactiveToo: true))
            vParticle.DrawAfter(vViewBack, iOrder);
    }

    /// <summary>For the ends of animations, which hand over what they moved.</summary>
    public void CompleteClipAnimation(SceneObject? obj)
    {
        if (obj != null)
            obj.SetActive(false);
    }

    public void UpdateSpeed(float fValue) { }
}
