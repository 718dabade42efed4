/*
 * Supplies the shared detail view with everything particular to skills: row, owned amounts,
 * missions, and how levels and copies are written. SetTarget stores just the ID, and the
 * properties look the rest up from it at each read, so they follow changes in the player's data.
 * Decomposing and equipping happen in popups, whose callbacks bring this view and its parent up to
 * date.
 */
namespace Lanternfall;

/// <summary>The touched skill, and all that can be done with it.</summary>
public class G_Mirt_UISkillDetail : G_UICollectionDetailView
{
    int m_iSkillID;

    protected G_Mirt_UIPopupSkill m_vParent;
    protected G_UISkillListItemCtrl m_vSkillCtrl;
    protected Label m_vLabel_useinfo_value;
    protected G_UIButtonDisableCtrl m_vButton_decomposition;

    static G_UserSkillOwnedData Skills => Player.a_vUserSkillOwnedData;
    /// <summary>
    /// Null for an ID without a row; the buttons for decomposing and equipping then do nothing.
    /// </summary>
    G_SkillData? m_vBaseData => Row<G_SkillData>(m_iSkillID);

    protected override G_OwnedData? a_vRow => m_vBaseData;
    protected override string a_strNameKey => m_vBaseData?.a_strNameKey ?? "";
    /// <summary>
    /// A skill that the player does not have yields the default value instead of an error.
    /// </summary>
    protected override Owned a_vOwned => Skills.m_dicHasSkillList.GetValueOrDefault(m_iSkillID) is { } v ? new(v.m_iLevel, v.m_iOverLevel, v.m_iCount) : default;
    protected override G_UICollectionCellCtrl a_vPicture => m_vSkillCtrl;
    protected override G_UICollectionPopup a_vPopup => m_vParent;
    protected override (GT_MissionType, GT_MissionType, GT_MissionType, GT_MissionType) a_vMissions =>
        (GT_MissionType.Levelup_Skill, GT_MissionType.Complete_Level_Skill, GT_MissionType.Overlevelup_Skill, GT_MissionType.Equipped_Skill);
    public override GT_UIContentsType a_ePaymentContents => GT_UIContentsType.All;
    public override GT_UIContentsType a_eReleaseContents => GT_UIContentsType.Skill;

    protected override void SetTarget(int iID) => m_iSkillID = iID;

    public void UpdateSkillDetailInfo() => UpdateDetailInfo();

    protected override void UpdateDetailInfo()
    {
        // The base fills the common details first; what follows adds the parts that differ between
        // active and passive skills.
        base.UpdateDetailInfo();
        bool bPassive = m_vBaseData?.a_eApplyType == GT_SkillApplyType.Passive;
        ResetUILabelText(m_vLabel_useinfo_value, bPassive ? "text_key_always_at_work" : "text_key_cooltime_info", G_Calculator.GetSkillCoolTime(m_iSkillID));
        // It would do no more in a slot than out of it.
        m_vButton_equip.Object.SetActive(!bPassive);
        // Without material the button stays visible but disabled, with the reason as its text.
        m_vButton_decomposition.SetDisable(a_vOwned.Material == 0 ? "text_key_not_enough_material_for_decomposition" : null);
    }

    protected override void SetLevel(int iLevel)
    {
        Skills.UpdateSkillLevel(m_iSkillID, iLevel);
        // The level feeds the effects of owned skills, so they are updated at once if the hero has
        // a status.
        G_GameFieldMGR.a_vCharStatus?.m_vHoldingEffectStatus.UpdateSkill();
    }

    protected override void SetOverlevel(int iOverlevel, int iCopies)
    {
        // Copies come in as a positive number and are taken away: 5 copies spent add -5 to the
        // count.
        Skills.AddSkillCount(m_iSkillID, -iCopies);
        Skills.UpdateSkillOverlevel(m_iSkillID, iOverlevel);
    }

    public override void SaveLevel() => Player.SaveAndFlagSkills();

    protected override void UpdateOverlevelTotal(G_OverlevelEffectData vTotals) => vTotals.UpdateSkillInfo();

    public void OnTouchedDecomposition()
    {
        if (m_vBaseData is not null)
            Hud?.ShowDecompositionPopup(GT_UIType.Skill, m_iSkillID, OnDecomposed);
    }

    void OnDecomposed(string strResult)
    {
        // Any other result means that nothing was taken apart, so the view is left alone.
        if (strResult != G_Constant.POPUP_RETURN_CONFIRM)
            return;
        ShowToast("text_key_complete_decompose");
        UpdateAfterDeed();
    }

    public void OnTouchedEquip()
    {
        // The popup's result is ignored: its changes hold as they are made, so the view and the
        // preview slots have to be refreshed however it is closed.
        if (m_vBaseData is not null)
            Hud?.ShowSkillSettingPopup(m_iSkillID, _ =>
            {
                UpdateAfterEquip();
                m_vParent.UpdateRepSkillSlots();
            });
    }
}
