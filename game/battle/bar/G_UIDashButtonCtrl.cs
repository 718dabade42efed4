/*
 * Runs the dash button as a cycle of rest and readiness, driven by SelfUpdate in fixed time steps.
 * Initialize begins with a full rest; once that is used up, UseDash is tried at intervals, and a
 * dash that the hero accepts starts the next rest. CoolTimeSetting switches the pictures between
 * the two states.
 */
namespace Lanternfall;

/// <summary>Resting after a dash, then ready. A ready dash begins by itself after a moment, and again until it succeeds.</summary>
public class G_UIDashButtonCtrl : G_UIBase
{
    const float m_fAutoTime = 1.2f;
    static readonly Color m_vRestingColor = new(0.5f, 0.5f, 0.5f);

    /// <summary>Shown and counting.</summary>
    protected bool m_bInitialize;
    protected bool m_bCooltimeState;

    /// <summary>Seconds since the rest was over, or since the last try.</summary>
    protected float m_fAutoTimer;
    protected float m_fCurrentCoolTime;

    protected SceneObject m_vFrame_active;
    protected SceneObject m_vFrame_inactive;
    protected Sprite m_vSprite_icon;
    protected Sprite m_vSprite_cooltime;
    protected Label m_vLabel_cooltime;

    int m_iShownTime;

    public override void Initialize()
    {
        Rest();
        m_bInitialize = true;
        EnableObject();
    }

    void Rest()
    {
        m_fCurrentCoolTime = G_Constant.m_fDashCooltime;
        CoolTimeSetting(true);
    }

    /// <summary>
    /// Ends the rest as well as hiding the button, so the next Initialize finds the state off and
    /// its CoolTimeSetting(true) really switches the pictures.
    /// </summary>
    public void HideUI()
    {
        m_fCurrentCoolTime = 0;
        CoolTimeSetting(false);
        m_bInitialize = false;
        DisableObject();
    }

    public override void SelfUpdate()
    {
        if (!m_bInitialize)
            return;
        if (m_fCurrentCoolTime > 0)
        {
            m_fCurrentCoolTime -= Time.FixedStep;
        }
        else
        {
            CoolTimeSetting(false);
            if (Due(ref m_fAutoTimer, m_fAutoTime))
                UseDash();
        }
        // Asked again because the time may have changed in this step: the subtraction can take it
        // to zero or below, and a successful UseDash fills it up again.
        if (m_fCurrentCoolTime > 0)
            ShowCoolTime();
    }

    void ShowCoolTime()
    {
        m_vSprite_cooltime.FillAmount = m_fCurrentCoolTime / G_Constant.m_fDashCooltime;
        // Rounded up, so 2.3 seconds show as 3 and 0.1 as 1; the label does not read 0 while time
        // is left.
        int iTime = (int)MathF.Ceiling(m_fCurrentCoolTime);
        if (iTime == m_iShownTime)
            return;
        m_iShownTime = iTime;
        m_vLabel_cooltime.Text = $"{iTime}";
    }

    public void UseDash()
    {
        // Without a hero, or when StartDash refuses, no rest begins and the button stays ready for
        // another try.
        if (G_GameFieldMGR.a_vCharUnit is { } vCharacter && vCharacter.StartDash())
            Rest();
    }

    public void CoolTimeSetting(bool bState)
    {
        // SelfUpdate calls this in each step while the button is ready, so an unchanged state must
        // cost nothing.
        if (m_bCooltimeState == bState)
            return;
        m_bCooltimeState = bState;
        m_vFrame_active.SetActive(!bState);
        m_vFrame_inactive.SetActive(bState);
        m_vSprite_icon.Color = bState ? m_vRestingColor : Color.White;
        m_vSprite_cooltime.Object.SetActive(bState);
        m_vLabel_cooltime.Object.SetActive(bState);
    }
}
