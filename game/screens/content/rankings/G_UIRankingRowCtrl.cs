/*
 * Holds the parts that rows of different rankings have in common: rank with its frame, name, face,
 * and the choice between an active and a disabled look. Deriving rows call SetRank from their own
 * reset and write the score label themselves.
 */
namespace Lanternfall;

/// <summary>One ranked player in a list.</summary>
public abstract class G_UIRankingRowCtrl : G_UIBase
{
    /// <summary>Better ranks have the golden frame.</summary>
    const int m_iFirstNormalRank = 4;

    protected SceneObject m_vFrame_gold;
    protected SceneObject m_vFrame_normal;
    protected Sprite m_vSprite_icon_character;
    protected Label m_vLabel_ranking_count;
    protected Label m_vLabel_nickname;
    protected Label m_vLabel_score_value;
    protected SceneObject m_vObject_active;

    /// <summary>For who isn't ranked.</summary>
    protected SceneObject m_vObject_disable;

    protected void SetRank(int iRank)
    {
        m_vLabel_ranking_count.Text = $"{iRank}";
        // The two conditions are opposites, so one frame shows at a time: rank 3 is golden, rank 4
        // normal.
        m_vFrame_gold.SetActive(iRank < m_iFirstNormalRank);
        m_vFrame_normal.SetActive(iRank >= m_iFirstNormalRank);
    }

    public void SetUserName(string strName) => m_vLabel_nickname.Text = strName;

    public void SetCharacterIcon(int iCostumeID)
    {
        // An unknown costume leaves the picture as it was.
        if (Row<G_CostumeData>(iCostumeID) is { } vCostume)
            m_vSprite_icon_character.Picture = vCostume.GetFaceIconName();
    }

    public void SetDisable(bool bDisable)
    {
        m_vObject_active.SetActive(!bDisable);
        m_vObject_disable.SetActive(bDisable);
    }
}
