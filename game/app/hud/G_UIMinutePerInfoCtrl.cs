/*
 * Turns kills and gold gathered on a stage into rates per minute. Other code raises the counts
 * through their properties; ResetCtrl zeroes them and registers AlwaysUpdate by name with the game
 * scene. AlwaysUpdate then counts seconds and rewrites the labels, even while the box is hidden.
 */
namespace Lanternfall;

/// <summary>What the normal stage yields a minute, counted from when it was entered.</summary>
public class G_UIMinutePerInfoCtrl : G_UIBase
{
    /// <summary>Seconds between two looks at the counts.</summary>
    const float m_fRefreshTime = 1;

    protected bool m_bShowState;
    BigInteger m_iKillCount;
    BigInteger m_iGoldCount;
    BigInteger m_iTotalTimer; // whole seconds
    float m_fTimer;

    protected SceneObject m_vInfoBox;
    protected Label m_vKillPerMinLabel;
    protected Label m_vGoldPerMinLabel;

    public BigInteger a_iKillCount { get => m_iKillCount; set => m_iKillCount = value; }
    public BigInteger a_iGoldCount { get => m_iGoldCount; set => m_iGoldCount = value; }
    public BigInteger a_iTotalTimer => m_iTotalTimer;

    static bool OnStage => G_GameMGR.a_instance.a_eGameMode == GT_FieldType.Stage;

    public void ResetCtrl()
    {
        // Off a stage the box closes and stays closed until ChangeState opens it; from stage to
        // stage it stays as it was.
        m_bShowState &= OnStage;
        ShowBox();
        m_iKillCount = m_iGoldCount = m_iTotalTimer = 0;
        m_fTimer = 0;
        ShowValues(0, 0);
        G_GameMGR.a_vGameSceneCtrl?.UpdateAlways(this, nameof(AlwaysUpdate));
    }

    public void ChangeState()
    {
        m_bShowState = !m_bShowState;
        ShowBox();
    }

    void ShowBox()
    {
        m_vInfoBox.SetActive(m_bShowState);
    }

    public void AlwaysUpdate()
    {
        if (!OnStage || !Due(ref m_fTimer, m_fRefreshTime))
            return;
        // Raised before the divisions, so the divisor is at least 1. Rates are rounded down: 50
        // kills in 90 seconds give 3000 / 90 = 33.
        m_iTotalTimer++;
        ShowValues(m_iKillCount * 60 / m_iTotalTimer, m_iGoldCount * 60 / m_iTotalTimer);
    }

    void ShowValues(BigInteger iKills, BigInteger iGold)
    {
        ResetUILabelText(m_vKillPerMinLabel, "text_key_kill_per_min", iKills);
        ResetUILabelText(m_vGoldPerMinLabel, "text_key_gold_per_min", G_Calculator.GetLargeValue(iGold));
    }
}
