/*
 * Fills one place of the podium from a ranking entry. ResetCtrl must run first, because SetPreview
 * reads the entry according to the type stored there. Name and figure are decided separately, so a
 * named player can still stand there as a question mark.
 */
using System.Text.Json.Nodes;

namespace Lanternfall;

/// <summary>A ranked player on his step of the podium, as he looks in the game.</summary>
public class G_Mirt_UIRankingCharacterPreviewCtrl : G_UIBase
{
    GT_RankingType m_eRankingType;

    /// <summary>Only over the first.</summary>
    protected Label? m_vLabel_ranking_title;
    protected Label m_vLabel_nickname;
    protected SceneObject? m_vLabel_has_no_ranking_rows;

    /// <summary>Stands there for a look that nobody knows.</summary>
    protected SceneObject m_vLabel_question_mark;
    protected G_Mirt_UICharacterPreview m_vCharacterPreview;

    public void ResetCtrl(GT_RankingType eType)
    {
        m_eRankingType = eType;
        if (m_vLabel_ranking_title != null)
            m_vLabel_ranking_title.Text = eType switch
            {
                GT_RankingType.ZorevuRaveAllTime => G_Text.Get("text_key_ranking_title_treasurehouse"),
                GT_RankingType.StageAllTime => G_Text.Get("text_key_ranking_title_stage"),
                GT_RankingType.BattlePowerAllTime => G_Text.Get("text_key_ranking_title_battlepower"),
                _ => "",
            };
    }

    /// <summary>
    /// An empty name marks an empty place: the name is hidden and the notice for no ranking takes
    /// over, where this place has one.
    /// </summary>
    public void SetNickname(string strName)
    {
        m_vLabel_nickname.Text = strName;
        m_vLabel_nickname.Object.SetActive(strName.Length > 0);
        Show(m_vLabel_has_no_ranking_rows, strName.Length == 0);
    }

    public void SetPreview(JsonNode? vEntry)
    {
        string[]? arrayInfo = G_RankingBoard.GetInfo(m_eRankingType, vEntry);
        int Number(int iField) => G_RankingBoard.GetInfoNumber(arrayInfo, iField);
        // The first two numbers must both be positive to draw a figure; 5 and 0, for example, give
        // the question mark. The other three may be zero.
        bool bKnown = Number(0) > 0 && Number(1) > 0;
        m_vCharacterPreview.Object.SetActive(bKnown);
        m_vLabel_question_mark.SetActive(!bKnown);
        if (bKnown)
            m_vCharacterPreview.UpdateRankingSkeleton(Number(0), Number(1), Number(2), Number(3) > 0, Number(4));
    }

    /// <summary>
    /// Empties the place: without an entry the question mark shows.
    /// </summary>
    public void SetPreview() => SetPreview(null);
}
