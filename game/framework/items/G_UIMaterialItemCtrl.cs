namespace Lanternfall;

/// <summary>A material with what the player has of it and what is needed: red while it is short.</summary>
public class G_UIMaterialItemCtrl : G_UIAddTooltipOption
{
    protected Sprite m_vSprite_item_icon;
    protected Label m_vLabel_count;
    protected Label? m_vLabel_grade;
    protected Sprite? m_vSprite_border_grade;
    protected SceneObject m_vDisableObj;

    public void ResetCtrl(string strIconName, int iCurrentCount, int iNeedCount)
    {
        m_vSprite_item_icon.Picture = strIconName;
        bool bShort = iCurrentCount < iNeedCount;
        m_vLabel_count.Text = $"[{(bShort ? "FF0000" : "00FF00")}]{iCurrentCount}/{iNeedCount}[-]";
        m_vDisableObj.SetActive(bShort);
    }

    /// <summary>A material of a wing's awakening. Spare copies count; the one in use doesn't.</summary>
    public void ResetCtrl(GT_WingWakeupResourceType eType, int iID, int iNeedCount)
    {
        var vLook = eType switch
        {
            GT_WingWakeupResourceType.None => new G_ItemLook(""),
            GT_WingWakeupResourceType.Skill => G_ItemLook.OfSkillMaterial(iID),
            GT_WingWakeupResourceType.SupportUnit => G_ItemLook.OfPet(iID),
            _ => G_ItemLook.OfEquipment(iID),
        };
        if (vLook is null)
            return;
        SetTooltip(vLook);
        Write(m_vLabel_grade, vLook.a_eGrade == GT_Grade.None ? "" : G_Calculator.GetGradeToText(vLook.a_eGrade));
        if (m_vSprite_border_grade != null)
            m_vSprite_border_grade.Color = BBCodeToColor32(vLook.a_eGrade == GT_Grade.None ? "" : G_Calculator.GetGradeColorCode(vLook.a_eGrade));
        ResetCtrl(vLook.a_strIcon ?? "", G_Calculator.GetSpareCount(eType, iID) ?? 0, iNeedCount);
    }
}
