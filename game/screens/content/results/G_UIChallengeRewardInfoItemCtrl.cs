namespace Lanternfall;

/// <summary>A rung of the ladder of a challenge: how much it takes, and what it gives.</summary>
public class G_UIChallengeRewardInfoItemCtrl : G_UIBase
{
    protected Label m_vLabel_rank;
    protected Label m_vLabel_score;
    protected Sprite m_vSprite_reward;
    protected Label m_vLabel_reward_count;

    /// <summary>Marks the rung on which the score stands.</summary>
    protected SceneObject m_vFocusObj;

    public void ResetCtrl(G_ScoreBand? vBand)
    {
        if (vBand is null)
            return;
        m_vLabel_rank.Text = vBand.a_strRank;
        m_vLabel_score.Text = G_Calculator.GetCommaNumberText(vBand.a_iScore);
        m_vSprite_reward.Picture = G_Calculator.GetCurrencySpriteIcon(vBand.a_eCurrencyType);
        m_vLabel_reward_count.Text = $"x {G_Calculator.GetCommaNumberText(vBand.a_iCount)}";
        SetFocus(false);
    }

    public void SetFocus(bool bState) => m_vFocusObj.SetActive(bState);
}
