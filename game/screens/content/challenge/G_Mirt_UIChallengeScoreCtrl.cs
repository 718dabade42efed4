/*
 * Shows damage and score during a challenge and moves a ladder of reward rungs along with the
 * score. InitCtrl comes first: it fills the labels, builds the rungs once and starts a scroll
 * reset, whose end measures the table and focuses the first rung. From then on UpdateHitDamage
 * finds the band of each new score and lets Focus move the ladder when the band has changed.
 */
namespace Lanternfall;

/// <summary>What the blows of a challenge add up to, and the ladder of what that wins.</summary>
public class G_Mirt_UIChallengeScoreCtrl : G_UIBase
{
    const string m_strRecordColor = "FFB505";

    /// <summary>Screen units from rung to rung.</summary>
    const float m_fRowHeight = 53;

    /// <summary>Whose ladder it is.</summary>
    protected GT_FieldSubType m_eFieldSubType;

    protected Label m_vLabel_hit_damage;
    protected Label m_vLabel_current_score_title;
    protected Label m_vLabel_current_score;
    protected Label m_vLabel_best_score_title;
    protected Label m_vLabel_best_score;
    protected G_PlayParticle m_vRankupVFX;
    protected ScrollView m_vScrollView;
    protected Table m_vRewardTable;

    /// <summary>
    /// In the order of G_ScoreBand.Of. UpdateHitDamage takes a band's a_iID less one as the index
    /// here, so the ids must run from 1 in that same order.
    /// </summary>
    readonly List<G_UIChallengeRewardInfoItemCtrl> m_vScoreItemList = [];
    /// <summary>
    /// Index of the lit rung, or -1 until the scroll reset has finished.
    /// </summary>
    int m_iTarget;
    int m_iBestScore;
    /// <summary>
    /// Height of the table with the first rung on top; Focus counts its offsets from here.
    /// </summary>
    float m_fInitGridPos;

    internal bool a_bPlayed => G_GameMGR.a_instance.a_eSubType == m_eFieldSubType;

    public void InitCtrl()
    {
        bool bKept = m_eFieldSubType == GT_FieldSubType.Dungeon_TreasureHouse;
        m_iBestScore = bKept ? Player.a_vUserRankingData.m_vTreasureHouseData_AllTime.m_iScore : 0;
        m_vLabel_best_score.Object.SetActive(bKept);
        m_vLabel_best_score_title.Object.SetActive(bKept);
        m_vLabel_best_score.Text = G_Calculator.GetCommaNumberText(m_iBestScore);
        m_vLabel_best_score_title.Text = G_Text.Get("text_key_best_score");
        m_vLabel_current_score_title.Text = G_Text.Get("text_key_current_score");
        m_vLabel_current_score.Text = "0";
        // Rungs outlive a run, so a second InitCtrl only puts their focus out.
        if (m_vScoreItemList.Count == 0)
            foreach (var vBand in G_ScoreBand.Of(m_eFieldSubType))
                if (CreateUI<G_UIChallengeRewardInfoItemCtrl>(G_Constant.m_strMirtChallengeRewardInfoItemCtrl, m_vRewardTable.Object) is { } vRow)
                {
                    vRow.ResetCtrl(vBand);
                    m_vScoreItemList.Add(vRow);
                }
        foreach (var vRow in m_vScoreItemList)
            vRow.SetFocus(false);
        // Keeps UpdateHitDamage from moving the ladder before m_fInitGridPos has been measured.
        m_iTarget = -1;
        G_GameMGR.a_instance.StartRoutine(ResetScroll(m_vScrollView, vTable: m_vRewardTable, vOnFinish: () =>
        {
            m_fInitGridPos = m_vRewardTable.Object.LocalPosition.Y;
            Focus(0);
        }));
    }

    public void UpdateHitDamage(BigInteger iDamage, int iScore)
    {
        ResetUILabelText(m_vLabel_hit_damage, "text_key_accumulate_damage", G_Calculator.GetLargeValue(iDamage));
        string strScore = G_Calculator.GetCommaNumberText(iScore);
        // A tie counts as a record too. m_iBestScore itself stays as InitCtrl read it; only the
        // label follows the score.
        if (m_eFieldSubType == GT_FieldSubType.Dungeon_TreasureHouse && iScore >= m_iBestScore)
        {
            m_vLabel_current_score_title.Text = $"[{m_strRecordColor}]{G_Text.Get("text_key_current_score")}[-]";
            m_vLabel_current_score.Text = $"[{m_strRecordColor}]{strScore}[-]";
            m_vLabel_best_score.Text = strScore;
        }
        else
        {
            m_vLabel_current_score.Text = strScore;
        }
        // Band 3 is row 2: with row 1 lit, the ladder moves on and the particle plays.
        if (m_iTarget >= 0 && G_ScoreBand.Find(m_eFieldSubType, iScore) is { } vBand && vBand.a_iID - 1 != m_iTarget)
        {
            Focus(vBand.a_iID - 1);
            m_vRankupVFX.PlayParticle();
        }
    }

    /// <summary>Brings a rung to the top.</summary>
    void Focus(int iRow)
    {
        // The cast turns a negative row into a huge number, so one test covers both ends.
        if ((uint)iRow >= m_vScoreItemList.Count)
            return;
        if (m_iTarget >= 0)
            m_vScoreItemList[m_iTarget].SetFocus(false);
        m_iTarget = iRow;
        m_vScoreItemList[iRow].SetFocus(true);
        // Row 2 puts the table at the measured height plus 106.
        m_vRewardTable.Object.LocalPosition = m_vRewardTable.Object.LocalPosition with { Y = m_fInitGridPos + iRow * m_fRowHeight };
    }
}
