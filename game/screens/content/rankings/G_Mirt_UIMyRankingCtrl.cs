/*
 * Pages through the player's own rank in four rankings. Show sets the type, then the arrows, the
 * title and the rank known so far, and starts a request; when that has run, the rank is written
 * again. The type field is shared by all these steps.
 */
namespace Lanternfall;

/// <summary>The player's own place in one of the four rankings, above what makes him climb.</summary>
public class G_Mirt_UIMyRankingCtrl : G_UIBase
{
    GT_RankingType m_eRankingType;
    Routine? m_vRefresh;

    /// <summary>Left and right.</summary>
    protected G_UIButtonDisableCtrl[] m_arraySelectDirects;
    protected Label m_vLabel_title;
    protected Label m_vLabel_ranking_count;

    /// <summary>Answers that only say that the player isn't ranked yet.</summary>
    protected int[] m_arrayExceptErrorCode = [];

    /// <summary>Each time the popup around it opens.</summary>
    public void ResetCtrl() => Show(GT_RankingType.ZorevuRaveWeekly);

    /// <summary>
    /// Paging is arithmetic on the enum: the four rankings must stay adjacent, with
    /// ZorevuRaveWeekly first and BattlePowerAllTime last. A new ranking needs a place between them
    /// and a title in SetTitle.
    /// </summary>
    public void OnTouchedPageLeft()
    {
        if (m_eRankingType > GT_RankingType.ZorevuRaveWeekly)
            Show(m_eRankingType - 1);
    }

    public void OnTouchedPageRight()
    {
        if (m_eRankingType < GT_RankingType.BattlePowerAllTime)
            Show(m_eRankingType + 1);
    }

    void Show(GT_RankingType eType)
    {
        // Must come first, as everything below reads the type from this field.
        m_eRankingType = eType;
        SetDirection();
        SetTitle();
        // What is known stands there until the server has answered.
        SetRanking();
        G_RankingBoard.Ask(ref m_vRefresh, GetRankingData());
    }

    IEnumerator GetRankingData()
    {
        yield return G_RankingBoard.RefreshOwn(m_eRankingType, false, m_arrayExceptErrorCode);
        // Reads the type afresh, so the rank written belongs to the page now open.
        SetRanking();
    }

    void SetTitle() => m_vLabel_title.Text = m_eRankingType switch
    {
        GT_RankingType.ZorevuRaveWeekly => G_Text.Get("text_key_characterview_ranking_title_treasurehouse_weekly"),
        GT_RankingType.ZorevuRaveAllTime => G_Text.Get("text_key_characterview_ranking_title_treasurehouse_alltime"),
        GT_RankingType.StageAllTime => G_Text.Get("text_key_characterview_ranking_title_stage"),
        GT_RankingType.BattlePowerAllTime => G_Text.Get("text_key_characterview_ranking_title_battlepower"),
        _ => "",
    };

    void SetRanking()
    {
        // A rank of 0 or less means unranked and shows a dash.
        if (Player.a_vUserRankingData.GetRank(m_eRankingType) is > 0 and var iRank)
            ResetUILabelText(m_vLabel_ranking_count, "text_key_unit_ranking", G_Calculator.GetCommaNumberText(iRank));
        else
            m_vLabel_ranking_count.Text = G_Text.Get("-");
    }

    /// <summary>
    /// Each arrow is disabled at its own end, matching the bounds in the two touch handlers.
    /// </summary>
    void SetDirection()
    {
        m_arraySelectDirects[0].SetDisable(m_eRankingType == GT_RankingType.ZorevuRaveWeekly);
        m_arraySelectDirects[1].SetDisable(m_eRankingType == GT_RankingType.BattlePowerAllTime);
    }
}
