namespace Lanternfall;

/// <summary>The screen of a challenge: few seconds, and a ladder of scores that climbs with every blow.</summary>
public class G_UIFieldChallengeModeCtrl : G_UIBase
{
    int m_iShownSeconds = -1;

    protected Label m_vLabel_remain_time;
    protected ProgressBar m_vRemainTimeProgress;
    protected G_Mirt_UIChallengeScoreCtrl m_vTreasureHouseScoreCtrl;
    protected G_Mirt_UIChallengeScoreCtrl m_vHallOfTrialScoreCtrl;
    protected G_UIChallengeResultViewCtrl m_vResultCtrl;

    /// <summary>Plays the hall of trials again and again, as long as there are tickets.</summary>
    public bool a_bAutoRetryStage { get; set; }

    /// <summary>Each time a challenge is entered.</summary>
    public void InitCtrl()
    {
        m_vResultCtrl.HideCtrl();
        foreach (var vPanel in (ReadOnlySpan<G_Mirt_UIChallengeScoreCtrl>)[m_vTreasureHouseScoreCtrl, m_vHallOfTrialScoreCtrl])
        {
            vPanel.Object.SetActive(vPanel.a_bPlayed);
            if (vPanel.a_bPlayed)
                vPanel.InitCtrl();
        }
    }

    public void UpdateRemainTime(float fTime, float fLimit)
    {
        m_vRemainTimeProgress.Value = fLimit > 0 ? fTime / fLimit : 0;
        // Asked on each fixed step, written once a second.
        if ((int)fTime == m_iShownSeconds)
            return;
        m_iShownSeconds = (int)fTime;
        m_vLabel_remain_time.Text = $"{m_iShownSeconds}s";
    }

    public void UpdateHitDamage(BigInteger iDamage, int iScore)
    {
        if (m_vTreasureHouseScoreCtrl.a_bPlayed)
            m_vTreasureHouseScoreCtrl.UpdateHitDamage(iDamage, iScore);
        else
            m_vHallOfTrialScoreCtrl.UpdateHitDamage(iDamage, iScore);
    }

    public void OnShowResult(G_StageData vStage, BigInteger iDamage, int iScore, bool bNewRecord, G_ScoreBand? vBand) =>
        m_vResultCtrl.ResetCtrl(vStage, iDamage, iScore, bNewRecord, vBand);
}
