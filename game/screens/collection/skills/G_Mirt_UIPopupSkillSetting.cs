/*
 * Edits one preset at a time: a touch on a filled slot releases its skill, and a touch on an empty
 * open slot places the target skill there. Both ways end in ShowChange, which saves, redraws the
 * slots and informs the skill bar. Choosing a tab here changes which preset is edited, not which
 * one the hero uses.
 */
namespace Lanternfall;

/// <summary>Places one skill into the presets and takes skills out of them. Each change holds at once.</summary>
public class G_Mirt_UIPopupSkillSetting : G_PopupBase
{
    /// <summary>The preset that is shown, from 0; the fight may use another.</summary>
    int m_iSelectedPreset;

    protected G_Mirt_UISkillSlot m_vTargetSkillIcon;
    protected G_UITabGroupCtrl m_vPresetButtonGroupCtrl;
    protected G_Mirt_UISkillSlot[] m_arraySkillSlotCtrls = [];
    protected SceneObject? m_vObject_guide_helper;
    protected Label? m_vLabel_guide_helper;

    /// <summary>A hand for each slot.</summary>
    protected List<SceneObject> m_vButton_helpers = [];

    static G_UserSkillEquippedData Presets => Player.a_vUserSkillEquippedData;

    public override void ResetPopup(int iID, Action<string>? vOnClose)
    {
        base.ResetPopup(iID, vOnClose);
        if (Row<G_SkillData>(iID) is not { } vSkill)
        {
            EditorLog($"G_Mirt_UIPopupSkillSetting :: ResetPopup :: Not found skill id : {iID}");
            return;
        }
        m_vTargetSkillIcon.ResetCtrl(G_UISkillSlotCtrl.GT_UISkillSlotApplyType.UISkillSetting_TargetSkill, null, vSkill);
        m_vPresetButtonGroupCtrl.ResetCtrl(OnTouchedPresetButton);
        // Tabs count from 1 and presets from 0, so preset 2 is tab 3, and OnTouchedPresetButton
        // takes the 1 off again. The handler is registered first because this touch has to reach
        // it to fill the slots.
        m_vPresetButtonGroupCtrl.OnButtonTouched(Presets.m_iSelectedPresetID + 1);
        // Runs after the slots are filled, since ShowGuide reads which of them are locked.
        UpdateGuideHelper();
    }

    public int GetSelectedPresetIndex() => m_iSelectedPreset;

    public void OnTouchedPresetButton(int iTab)
    {
        m_iSelectedPreset = iTab - 1;
        UpdateSkillSlots();
    }

    public void UpdateSkillSlots()
    {
        if (!Presets.GetPresetList(m_iSelectedPreset, out var vSkills))
            return;
        // Stops at the shorter of the two lists. An ID without a row gives null, which shows as an
        // empty slot.
        for (int i = 0; i < m_arraySkillSlotCtrls.Length && i < vSkills!.Count; i++)
            m_arraySkillSlotCtrls[i].ResetCtrl(G_UISkillSlotCtrl.GT_UISkillSlotApplyType.UISkillSetting, OnTouchedSkillSlot, Row<G_SkillData>(vSkills[i]));
    }

    public bool IsDuplicateSkill(int iSkillID) => Presets.IsDuplicateSkillInPreset(m_iSelectedPreset, iSkillID);

    public void OnTouchedSkillSlot(G_Mirt_UISkillSlot vSlot)
    {
        if (vSlot.a_vSkillData is { } vPlaced)
            Release(vPlaced);
        else if (!vSlot.a_bIsLocked && m_vTargetSkillIcon.a_vSkillData is { } vTarget)
            Place(vTarget, vSlot.GetSlotNumber());
    }

    void Release(G_SkillData vSkill)
    {
        if (Presets.ReleasePreset(m_iSelectedPreset, vSkill.a_iID))
            ShowChange(vSkill);
    }

    /// <summary>
    /// A skill that already sits in an open slot is not moved but refused. With the skill in open
    /// slot 1, a touch on slot 3 brings the toast; if its slot is locked, it is released first and
    /// then placed in 3.
    /// </summary>
    void Place(G_SkillData vSkill, int iSlot)
    {
        // Nobody can take a skill out of a slot that an update has closed: it comes along.
        if (Presets.GetPresetList(m_iSelectedPreset, out var vSkills) && vSkills!.IndexOf(vSkill.a_iID) is >= 0 and var iOther && !G_Calculator.IsLockedSkillSlot(iOther))
            Presets.ReleasePreset(m_iSelectedPreset, vSkill.a_iID);
        // Checked after the release above, so a skill freed from a locked slot passes.
        if (IsDuplicateSkill(vSkill.a_iID))
        {
            ShowToast("text_key_already_in_skill_preset");
            return;
        }
        if (!Presets.SetPreset(m_iSelectedPreset, iSlot, vSkill.a_iID))
            return;
        ShowChange(vSkill);
        // The mission counts placements that succeeded; releasing a skill reports nothing.
        Player.a_vUserMissionData.Report(GT_MissionType.Equipped_Skill, 1);
    }

    void ShowChange(G_SkillData vSkill)
    {
        Player.SaveAndFlagSkillPresets();
        UpdateSkillSlots();
        G_GameMGR.a_vGameSceneCtrl?.m_vSkillSystemUI.UpdateUserSkillPreset(m_iSelectedPreset);
        // Active skills need no more than the steps above. A passive one changes the hero's
        // effects, which can be updated only where there is a status.
        if (vSkill.a_eApplyType != GT_SkillApplyType.Passive || G_GameFieldMGR.a_vCharStatus is not { } vStatus)
            return;
        // The status is updated before the news, so that a listener who reads the power finds the
        // new effects in it.
        vStatus.m_vEquipEffectStatus.UpdateStatus();
        News.BattlePowerChanged();
    }

    public void OnTouchedTargetSkillSlot(G_Mirt_UISkillSlot vSlot)
    {
        // Details open only for a skill with at least one copy in the player's possession.
        if (vSlot.a_vSkillData is { a_iID: var iID } && Player.a_vUserSkillOwnedData.m_dicHasSkillList.GetValueOrDefault(iID) is { m_iCount: > 0 })
            Hud?.ShowSkillDetailPopup(iID, null);
    }

    public void UpdateGuideHelper() => ShowGuide(G_GuideQuest.a_vQuest?.a_eType == GT_MissionType.Equipped_Skill);

    public void HideGuideHelper() => ShowGuide(false);

    void ShowGuide(bool bShow)
    {
        G_GuideQuest.ShowLine(m_vObject_guide_helper, m_vLabel_guide_helper, bShow);
        // Locked slots get no hand, as nothing can be placed there.
        for (int i = 0; i < m_vButton_helpers.Count && i < m_arraySkillSlotCtrls.Length; i++)
            G_GuideQuest.Point(m_vButton_helpers[i], bShow && !m_arraySkillSlotCtrls[i].a_bIsLocked);
    }
}
