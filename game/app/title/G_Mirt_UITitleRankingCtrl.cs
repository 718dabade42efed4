/*
 * Fills one row of the title's ranking with place and name and picks its frame.
 */
namespace Lanternfall;

/// <summary>One of the ten who came furthest.</summary>
public class G_Mirt_UITitleRankingCtrl : G_UIBase
{
    const int m_iLastGold = 3;

    protected SceneObject m_vFrame_gold;
    protected SceneObject m_vFrame_normal;
    protected Label m_vLabel_ranking_count;
    protected Label m_vLabel_nickname;

    public void ResetCtrl(int iRank, string strNickname)
    {
        m_vLabel_ranking_count.Text = iRank.ToString();
        m_vLabel_nickname.Text = strNickname;
        // Place 3 still gets the gold frame and place 4 the normal one, never both.
        m_vFrame_gold.SetActive(iRank <= m_iLastGold);
        m_vFrame_normal.SetActive(iRank > m_iLastGold);
    }
}
