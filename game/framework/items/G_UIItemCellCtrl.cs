namespace Lanternfall;

/// <summary>
/// A square cell: picture, frame in the colour of the grade, grade, rarity and count. What a cell is filled
/// with decides which of them it shows.
/// </summary>
public abstract class G_UIItemCellCtrl : G_UIAddTooltipOption
{
    /// <summary>Counts below are written in full, from here on with a letter.</summary>
    const int m_iFirstLetterCount = 10000;

    protected Panel? m_vPanel;
    protected Sprite? m_vSprite_icon;
    protected Label? m_vLabel_count;
    protected Label? m_vLabel_grade;
    protected SceneObject? m_vObject_rarity;
    protected Label? m_vLabel_rarity;
    protected Sprite? m_vSprite_back_frame;

    protected abstract SceneObject? GradeBadge { get; }

    public override void Initialize()
    {
        if (m_vSprite_back_frame != null)
            m_vSprite_back_frame.Color = Color.White;
    }

    /// <param name="iDepth">Depth of the list: its cells draw above it.</param>
    protected void SetDepth(int iDepth)
    {
        if (m_vPanel != null)
            m_vPanel.Depth = iDepth + 5;
    }

    /// <summary>Picture and tooltip; an unknown thing has no tooltip and leaves the picture as it is.</summary>
    protected void SetIcon(G_ItemLook? vLook)
    {
        if (m_vSprite_icon != null && vLook is not null)
            m_vSprite_icon.Picture = vLook.a_strIcon ?? "";
        SetTooltip(vLook);
    }

    protected void SetGrade(GT_Grade eGrade) =>
        SetGrade(eGrade == GT_Grade.None ? "" : G_Calculator.GetGradeToText(eGrade), eGrade == GT_Grade.None ? "" : G_Calculator.GetGradeColorCode(eGrade));

    protected void SetGrade(string strText, string strColorCode)
    {
        Write(m_vLabel_grade, strColorCode.Length == 0 ? strText : LightenCode(strText, strColorCode));
        if (m_vSprite_back_frame != null)
            m_vSprite_back_frame.Color = BBCodeToColor32(strColorCode);
        ShowGrade(true);
    }

    protected void HideGrade() => ShowGrade(false);

    void ShowGrade(bool bShow)
    {
        Show(GradeBadge, bShow);
        Show(m_vSprite_back_frame, bShow);
    }

    public void SetRarity(GT_Rarity eRarity)
    {
        if (m_vLabel_rarity != null && eRarity != GT_Rarity.None)
            m_vLabel_rarity.Text = G_Calculator.GetRarityText(eRarity);
        Show(m_vObject_rarity, eRarity != GT_Rarity.None);
    }

    /// <param name="strFormat">"x {0}" where the amount is what one gets.</param>
    protected void SetCount(BigInteger iCount, string strFormat = "{0}")
    {
        if (m_vLabel_count == null)
            return;
        m_vLabel_count.Text = string.Format(strFormat, G_Calculator.GetShortAmount(iCount, m_iFirstLetterCount));
        m_vLabel_count.Object.SetActive(true);
    }

    protected void SetCountOrHide(BigInteger iCount, string strFormat = "{0}")
    {
        if (iCount.IsZero)
            HideCount();
        else
            SetCount(iCount, strFormat);
    }

    protected void HideCount()
    {
        Show(m_vLabel_count, false);
    }
}
