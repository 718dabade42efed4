namespace Lanternfall;

/// <summary>Switches automatic skills. It shows what the skill bar has accepted, which may refuse.</summary>
public class G_UIAutoButtonCtrl : G_UIBase
{
    protected bool m_bState;
    Action? m_vTouchedCallback;

    // Shown while it is on.
    protected SceneObject m_vOnFrame;
    protected SceneObject? m_vOnEffect;

    public void ResetCtrl(Action? vCallback) => m_vTouchedCallback = vCallback ?? m_vTouchedCallback;

    public void OnTouched()
    {
        SetState(!m_bState);
        m_vTouchedCallback?.Invoke();
    }

    public void SetState(bool bState)
    {
        m_bState = bState;
        m_vOnFrame.SetActive(bState);
        Show(m_vOnEffect, bState);
    }
}
