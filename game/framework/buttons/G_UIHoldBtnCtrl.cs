namespace Lanternfall;

/// <summary>
/// A button that steps once a tap and, held down, goes on by itself.
/// Idle → Held (press) → Repeating (after 0.7 s of fixed steps) → Idle (release, or the button disappears).
/// The step is told whether it repeats; after repeats one more action saves and reports them together.
/// </summary>
public class G_UIHoldBtnCtrl : G_UIBase
{
    const float m_fHoldDelay = 0.7f;
    const float m_fRepeatInterval = 0.03f;

    Action<bool>? m_vBtnInvoke;
    Action? m_vOnInvokeComplete;
    bool m_bPress;
    bool m_bAutoLevelUp;
    float m_fPressTimer;

    public void ResetBtn(Action<bool>? vOnInvoke, Action? vOnInvokeComplete)
    {
        m_vBtnInvoke = vOnInvoke;
        m_vOnInvokeComplete = vOnInvokeComplete;
    }

    public void OnBtnInvoke(bool bAuto) => m_vBtnInvoke?.Invoke(bAuto);

    public void OnBtnPress()
    {
        m_fPressTimer = 0;
        m_bPress = true;
        m_bAutoLevelUp = false;
    }

    protected override void OnFixedStep()
    {
        base.OnFixedStep();
        if (!m_bPress || !Due(ref m_fPressTimer, m_bAutoLevelUp ? m_fRepeatInterval : m_fHoldDelay))
            return;
        if (m_bAutoLevelUp)
            OnBtnInvoke(true);
        else
            m_bAutoLevelUp = true;
    }

    /// <summary>Screens call it too, when the next step can't be paid.</summary>
    public void OnBtnRelease()
    {
        bool bRepeated = m_bAutoLevelUp;
        m_bPress = m_bAutoLevelUp = false;
        m_fPressTimer = 0;
        if (bRepeated)
            m_vOnInvokeComplete?.Invoke();
    }

    /// <summary>A window that closes under the finger lets go of the button, or it would go on at its next opening.</summary>
    protected override void OnDisabled() => OnBtnRelease();

    public override string ToString() => $"{base.ToString()}, state {(m_bAutoLevelUp ? "Repeating" : m_bPress ? "Held" : "Idle")}";
}
