/*
 * Fills one reusable panel from a tooltip record and moves it to the given position. Title and
 * description are looked up by key, while SetGrade and SetRarity also switch their badges on or
 * off, so a cell without them doesn't show those of the cell before.
 */
namespace Lanternfall;

/// <summary>The scene's one panel that explains the cell which the player touches.</summary>
public class G_UITooltipCtrl : G_UIHintCtrl
{
    protected Label m_vLabel_title;
    protected Label m_vLabel_desc;
    protected Sprite m_vSprite_icon;
    protected SceneObject m_vObject_grade;
    protected Label m_vLabel_grade;
    protected SceneObject m_vObject_rarity;
    protected Label m_vLabel_rarity;
    protected Sprite m_vSprite_back_frame;

    /// <param name="x">World units, as y and z: the screen is 2 high.</param>
    public void ResetCtrl(G_TooltipInfoClass? vData, float x, float y, float z)
    {
        // Without data the panel keeps its last content and place; it is not hidden here.
        if (vData is null)
            return;
        m_vSprite_icon.Picture = vData.a_strSpriteKey;
        m_vLabel_title.Text = G_Text.Get(vData.a_strTitleKey);
        m_vLabel_desc.Text = G_Text.Get(vData.a_strDescKey);
        SetGrade(vData.a_eGrade);
        SetRarity(vData.a_eRarity);
        Object.Position = new Vector3(x, y, z);
    }

    public void SetGrade(GT_Grade eGrade)
    {
        bool bShow = eGrade != GT_Grade.None;
        m_vObject_grade.SetActive(bShow);
        // The tinted frame belongs to the grade, so an ungraded cell loses both together.
        m_vSprite_back_frame.Object.SetActive(bShow);
        if (!bShow)
            return;
        m_vLabel_grade.Text = G_Calculator.GetGradeToText(eGrade);
        m_vSprite_back_frame.Color = BBCodeToColor32(G_Calculator.GetGradeColorCode(eGrade));
    }

    public void SetRarity(GT_Rarity eRarity)
    {
        m_vObject_rarity.SetActive(eRarity != GT_Rarity.None);
        if (eRarity != GT_Rarity.None)
            m_vLabel_rarity.Text = G_Calculator.GetRarityText(eRarity);
    }
}
