namespace Lanternfall;

/// <summary>What the next wing trial asks for, how much of it is done, and the way in.</summary>
public class G_UIWingChallengeConditionView : G_UIBase
{
    Action<int>? m_vOnTouchedEnterStage;

    /// <summary>The next pair to win; null after the last.</summary>
    G_WingData? m_vBaseData;

    /// <summary>Wing stat levels since the pair before it; both 0 when nothing is asked for.</summary>
    int m_iMaxValue, m_iCurrentValue;

    protected Label m_vLabel_condition;
    protected ProgressBar m_vGauge;
    protected Label m_vLabel_gauge;
    protected Label m_vLabel_button_challenge;

    /// <param name="vEnter">Gets the wing. The first one stays.</param>
    public void ResetCtrl(Action<int>? vEnter)
    {
        m_vOnTouchedEnterStage ??= vEnter;
        m_vBaseData = Row<G_WingData>(G_Calculator.GetTestTargetWingID());
        (m_iCurrentValue, m_iMaxValue) = (0, 0);
        m_vLabel_button_challenge.Text = G_Text.Get(m_vBaseData is null ? "text_key_button_challenge_wing_test_complete" : "text_key_button_challenge_wing_test");
        if (m_vBaseData is not { a_iGetConditionWingStatLevel: > 1 } vWing)
        {
            m_vLabel_condition.Text = G_Text.Get(m_vBaseData is null ? "text_key_wing_stat_max_level_complete" : "text_key_possible_challenge");
            (m_vGauge.Value, m_vLabel_gauge.Text) = (1, "MAX");
            return;
        }
        ResetUILabelText(m_vLabel_condition, "text_key_wing_stat_max_level_in_challenge_view", vWing.a_iGetConditionWingStatLevel);
        if (Row<G_WingData>(vWing.a_iReqWingID) is not { } vBefore)
            return;
        m_iMaxValue = G_Calculator.GetWingStatCount() * (vWing.a_iGetConditionWingStatLevel - vBefore.a_iGetConditionWingStatLevel);
        m_iCurrentValue = m_iMaxValue - G_Calculator.GetWingStatShortfall(vWing);
        m_vGauge.Value = m_iMaxValue > 0 ? (float)m_iCurrentValue / m_iMaxValue : 0;
        m_vLabel_gauge.Text = $"{G_Calculator.GetCommaNumberText(m_iCurrentValue)} / {G_Calculator.GetCommaNumberText(m_iMaxValue)}";
    }

    public void OnTouchedChallenge()
    {
        if (m_vBaseData is not { a_iID: var iWingID })
            ShowToast("text_key_all_clear_wing_trial_stage");
        else if (m_iCurrentValue < m_iMaxValue)
            ShowToast(G_Calculator.Fill("text_key_desc_wing_trial_no_enter", m_iMaxValue));
        else
            G_GameMGR.a_vGameSceneCtrl?.CreateMessageBox(false, G_Text.Get("text_key_popup_title_notice"), G_Text.Get("text_key_start_challenge_wing_test"), () => m_vOnTouchedEnterStage?.Invoke(iWingID), null);
    }
}
