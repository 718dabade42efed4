namespace Lanternfall;

// Kills on a stage fill the gauge that calls its boss.
public partial class G_CharacterUnit
{
    protected int m_iCurrentBossChallengePoint;
    protected int m_iBossGaugeGetValue, m_iBossGaugeMaxValue;

    public int a_iBossGaugeMaxValue => m_iBossGaugeMaxValue;
    public int a_iCurrentBossChallengePoint => m_iCurrentBossChallengePoint;

    /// <param name="iGetValue">For each kill.</param>
    public void SetBossChallengePointValue(int iMaxValue, int iGetValue)
    {
        m_iBossGaugeMaxValue = iMaxValue;
        m_iBossGaugeGetValue = iGetValue;
    }

    public void AddBossChalllengePoint()
    {
        if (G_GameMGR.a_instance.a_eGameMode != GT_FieldType.Stage || m_iBossGaugeMaxValue == 0
            || m_iCurrentBossChallengePoint >= m_iBossGaugeMaxValue)
            return;
        m_iCurrentBossChallengePoint = Math.Min(m_iCurrentBossChallengePoint + m_iBossGaugeGetValue, m_iBossGaugeMaxValue);
        ShowBossGauge();
    }

    public void ClearBossChallengePoint()
    {
        m_iCurrentBossChallengePoint = 0;
        ShowBossGauge();
    }

    public bool PossibleBossChallenge() => m_iBossGaugeMaxValue != 0 && m_iCurrentBossChallengePoint >= m_iBossGaugeMaxValue;

    void ShowBossGauge() => G_GameFieldMGR.a_instance.a_vMode?.ShowBossGauge(m_iCurrentBossChallengePoint, m_iBossGaugeMaxValue);
}
