/*
 * Shows an icon with a count, and a grade if there is one; ResetCtrl sets the picture, SetCount
 * the amount.
 */
namespace Lanternfall;

public class G_UIDecomposeSlotCtrl : G_UIBase
{
    protected SceneObject m_vGradeObject;
    protected Label m_vLabel_grade;
    protected Sprite? m_vSprite_back_frame;
    protected Sprite m_vSprite_Icon;
    protected Label m_vLabel_count;

    public void ResetCtrl(GT_Grade eGrade, string strIcon)
    {
        // GT_Grade.None hides the grade, as for a currency.
        m_vGradeObject.SetActive(eGrade != GT_Grade.None);
        if (eGrade != GT_Grade.None)
            ShowGrade(eGrade, m_vLabel_grade, m_vSprite_back_frame);
        m_vSprite_Icon.Picture = strIcon;
    }

    public void SetCount(BigInteger iCount) => m_vLabel_count.Text = G_Calculator.GetLargeValue(iCount);
}
