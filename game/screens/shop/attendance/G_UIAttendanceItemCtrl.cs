/*
 * Draws one day of an attendance track: its number, the look and count of one reward, and marks
 * for taken and for due. The book calls ResetCtrl first and then sets the two marks from the
 * progress.
 */
namespace Lanternfall;

/// <summary>A day of the calendar, with the first of its rewards.</summary>
public class G_UIAttendanceItemCtrl : G_UIItemCellCtrl
{
    protected SceneObject? m_vObject_grade;
    protected Label m_vLabel_day;

    /// <summary>Taken.</summary>
    protected SceneObject? m_vObject_complete;

    /// <summary>To be had now.</summary>
    protected SceneObject? m_vObject_focus;

    protected override SceneObject? GradeBadge => m_vObject_grade;

    public void ResetCtrl(GT_AttendanceType eType, int iDepth, int iDay, G_RewardData vReward)
    {
        SetDepth(iDepth);
        ResetUILabelText(m_vLabel_day, "text_key_days", iDay);
        // Only the first days bring things.
        var vLook = vReward.a_eType switch
        {
            GT_RewardType.Currency => G_ItemLook.OfCurrency((GT_CurrencyType)vReward.a_iValue),
            GT_RewardType.Item when eType == GT_AttendanceType.First && vReward.a_eDetailType is not (GT_EquipmentType.Extra or GT_EquipmentType.Wing) =>
                G_ItemLook.OfItem(vReward.a_eDetailType, vReward.a_iValue),
            _ => null,
        };
        // Null for what the switch does not cover, such as an item outside the first track, or an
        // Extra or Wing item on it.
        SetIcon(vLook);
        SetRarity(GT_Rarity.None);
        // On the first track an item without a look still takes this branch, with the grade None;
        // currency hides the badge.
        if (vReward.a_eType == GT_RewardType.Item && eType == GT_AttendanceType.First)
            SetGrade(vLook?.a_eGrade ?? GT_Grade.None);
        else
            HideGrade();
        SetCountOrHide(vReward.a_iCount, "x {0}");
    }

    public void SetComplete(bool bState)
    {
        Show(m_vObject_complete, bState);
    }

    public void SetFocus(bool bState)
    {
        Show(m_vObject_focus, bState);
    }
}
