namespace Lanternfall;

/// <summary>A line that slides in for a drop and fades. It belongs to a pool: each showing sets everything anew.</summary>
public class G_UIFieldLootInfoCtrl : G_UIBase
{
    /// <summary>Seconds from the start of the slide to the start of the fade.</summary>
    const float m_fStayTime = 0.35f;

    /// <summary>Where the slide begins.</summary>
    const float m_fStartX = -250;

    Action? m_vOnFinish;
    Routine? m_vProcess;

    protected Sprite m_vIconSprite;
    protected Sprite m_vExpSprite;
    protected Label m_vLabel_grade;
    protected Sprite m_vSprite_border_grade;
    protected Label m_vLabel_amount;
    protected Tween m_vTweenPosition;
    protected Tween m_vTweenAlpha;

    /// <summary>Nothing of an earlier showing may move it any more.</summary>
    public override void Initialize()
    {
        m_vProcess?.Stop();
        m_vTweenPosition.Stop();
        m_vTweenAlpha.Stop();
        m_vOnFinish = null;
    }

    public void ResetCtrl(G_UILootInfoClass vLoot, Action? vOnFinish)
    {
        Initialize();
        m_vOnFinish = vOnFinish;
        ShowPicture(vLoot);
        m_vLabel_amount.Text = $"x {G_Calculator.GetLargeValue(vLoot.a_iAmount)}";
        var vPlace = Object.LocalPosition;
        m_vTweenPosition.Position = (vPlace with { X = m_fStartX }, vPlace);
        m_vTweenPosition.Restart();
        m_vTweenAlpha.ResetToStart();
        m_vProcess = G_GameMGR.a_instance.StartRoutine(ProcessHide());
    }

    void ShowPicture(G_UILootInfoClass vLoot)
    {
        var vLook = vLoot.a_eType switch
        {
            GT_FieldLootType.Currency => G_ItemLook.OfCurrency((GT_CurrencyType)vLoot.a_iSubType),
            GT_FieldLootType.Item when (GT_ProbTargetType)vLoot.a_iSubType is GT_ProbTargetType.Mount or GT_ProbTargetType.Extragear =>
                G_ItemLook.OfTarget((GT_ProbTargetType)vLoot.a_iSubType, vLoot.a_iID),
            _ => null,
        };
        m_vExpSprite.Object.SetActive(vLoot.a_eType == GT_FieldLootType.Exp);
        m_vIconSprite.Object.SetActive(vLoot.a_eType is GT_FieldLootType.Currency or GT_FieldLootType.Item);
        m_vIconSprite.Picture = vLook?.a_strIcon ?? "";
        var eGrade = vLoot.a_eType == GT_FieldLootType.Item ? vLook?.a_eGrade ?? GT_Grade.None : GT_Grade.None;
        m_vLabel_grade.Object.SetActive(eGrade != GT_Grade.None);
        if (eGrade != GT_Grade.None)
            m_vLabel_grade.Text = G_Calculator.GetGradeToText(eGrade);
        // What has no grade is a currency, better known by its picture alone.
        m_vSprite_border_grade.Object.SetActive(eGrade != GT_Grade.None);
        m_vSprite_border_grade.Color = eGrade == GT_Grade.None ? Color.White : BBCodeToColor32(G_Calculator.GetGradeColorCode(eGrade));
    }

    public IEnumerator ProcessHide()
    {
        yield return Wait.Seconds(m_fStayTime);
        m_vTweenAlpha.PlayForward();
    }

    /// <summary>The end of the fade.</summary>
    public void OnFinish() => m_vOnFinish?.Invoke();
}
