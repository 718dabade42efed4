namespace Lanternfall;

/// <summary>A button that is on or off. The first action it gets stays with it.</summary>
public class G_UIToggleButtonCtrl : G_UIBase
{
    bool m_bState;
    Action? m_vTouchedCallback;

    protected GT_ToggleButtonType m_eToggleType;
    protected Sprite? m_vSprite_on;
    protected Sprite? m_vSprite_off;
    protected SceneObject? m_vObject_on_frame;
    protected SceneObject? m_vObject_off_frame;
    protected Label? m_vLabel_button;
    protected string m_strContentOn = "";
    protected string m_strContentOff = "";

    public bool GetState() => m_bState;

    /// <param name="vTouchedCallback">Called after each touch, with the new state in place.</param>
    public void ResetCtrl(Action? vTouchedCallback) => m_vTouchedCallback ??= vTouchedCallback;

    public void UpdateState(bool bState)
    {
        m_bState = bState;
        if (!UpdateSprites())
            return;
        Show(m_vObject_on_frame, bState);
        Show(m_vObject_off_frame, !bState);
        Write(m_vLabel_button, bState ? m_strContentOn : m_strContentOff);
    }

    /// <summary>False, with a line in the log, when the template lacks a sprite that the type needs.</summary>
    bool UpdateSprites()
    {
        if (m_eToggleType == GT_ToggleButtonType.None)
            return true;
        bool bChange = m_eToggleType == GT_ToggleButtonType.TwoSprite_Change;
        if (m_vSprite_on == null || bChange && m_vSprite_off == null)
        {
            EditorLog("G_UIToggleButton :: ResetCtrl :: m_vSprite_on is null");
            return false;
        }
        m_vSprite_on.Object.SetActive(m_bState);
        Show(m_vSprite_off, bChange && !m_bState);
        return true;
    }

    public void OnTouched()
    {
        UpdateState(!m_bState);
        m_vTouchedCallback?.Invoke();
    }
}
