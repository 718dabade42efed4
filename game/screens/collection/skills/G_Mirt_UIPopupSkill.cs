namespace Lanternfall;

/// <summary>All skills, the six that the hero carries, and the chosen one.</summary>
public class G_Mirt_UIPopupSkill : G_UICollectionPopup
{
    public enum GT_Mirt_UIPopupTab { None, Active, Passive }

    protected G_Mirt_UISkillCharacterPreviewCtrl m_vCharacterPreview;

    protected override string a_strCellTemplate => G_Constant.m_strMirtUISkillListItemCtrl;
    protected override GT_UIShortcutType a_eShortcut => GT_UIShortcutType.Skill;
    protected override GT_UIOverlevelEffectType a_eOverlevelEffect => GT_UIOverlevelEffectType.Skill;

    protected override IReadOnlyList<int> GetIDs()
    {
        List<int>? vIDs = null;
        G_SkillData.GetSkillApplyTypeList((GT_Mirt_UIPopupTab)m_iTab switch
        {
            GT_Mirt_UIPopupTab.Active => GT_SkillApplyType.Active,
            GT_Mirt_UIPopupTab.Passive => GT_SkillApplyType.Passive,
            _ => GT_SkillApplyType.None,
        }, ref vIDs);
        return vIDs ?? [];
    }

    protected override void ShowTab()
    {
        base.ShowTab();
        // It counts the breakthroughs of active skills only.
        if (m_vOverlevelEffectCtrl != null)
            m_vOverlevelEffectCtrl.Object.SetActive((GT_Mirt_UIPopupTab)m_iTab == GT_Mirt_UIPopupTab.Active);
    }

    /// <summary>The hero carries active skills.</summary>
    public override bool OpenUsed(int iID)
    {
        if (Row<G_SkillData>(iID) is not null)
            m_vTabGroupCtrl.OnButtonTouched((int)GT_Mirt_UIPopupTab.Active);
        return base.OpenUsed(iID);
    }

    protected override void ResetPreview() => m_vCharacterPreview.ResetCtrl();

    /// <summary>A level may open a slot.</summary>
    public void UpdateAccountLevel()
    {
        m_vCharacterPreview.UpdateAccountLevel();
        m_vCharacterPreview.UpdateSkillSlots();
    }

    public void UpdateRepSkillSlots() => m_vCharacterPreview.UpdateSkillSlots();

    /// <summary>It opens with the active skills each time.</summary>
    public override void OnBtnClose()
    {
        m_iTab = 0;
        base.OnBtnClose();
    }
}
