/*
 * Shows the hero with equipment, name and level, and the skill slots of the preset in use. Unlike
 * the setting popup, a tab touched here changes the preset that the hero fights with: the handler
 * asks the skill bar for leave, stores and saves the choice, then refreshes slots, bar and parent
 * list.
 */
namespace Lanternfall;

/// <summary>The hero among the skills of the preset that he uses, which is chosen here.</summary>
public class G_Mirt_UISkillCharacterPreviewCtrl : G_UIBase
{
    /// <summary>From 0.</summary>
    int m_iSelectedPreset;

    protected G_Mirt_UIPopupSkill m_vParent;
    protected Label m_vLabel_account_level;
    protected Label m_vLabel_nickname;
    protected G_Mirt_UIEquipInfoSlot[] m_arrayEquipSlots = [];
    protected G_Mirt_UICharacterPreview m_vCharacterPreview;
    protected G_UITabGroupCtrl m_vPresetButtonGroupCtrl;
    protected G_Mirt_UIEquipSkillSlot[] m_arraySkillSlots = [];

    public void ResetCtrl()
    {
        UpdatePreview();
        UpdateEquipSlots(true);
        m_vLabel_nickname.Text = Player.a_vUserBaseData.m_strNickname;
        UpdateAccountLevel();
        m_vPresetButtonGroupCtrl.ResetCtrl(OnTouchedPresetButton);
        m_iSelectedPreset = Player.a_vUserSkillEquippedData.m_iSelectedPresetID;
        // Preset 0 is tab 1. The slots are filled by the direct call below, without going through
        // the handler, which would save and make the bar change.
        m_vPresetButtonGroupCtrl.SetButtonTouched(m_iSelectedPreset + 1);
        UpdateSkillSlots();
    }

    public void UpdatePreview() => m_vCharacterPreview.ResetCtrl(true);

    public void UpdateEquipSlots(bool bInitialize)
    {
        // True builds the slots anew on opening; false just updates what they already show.
        foreach (var vSlot in m_arrayEquipSlots)
            if (bInitialize)
                vSlot.ResetCtrl();
            else
                vSlot.UpdateSlot(false);
    }

    public void UpdateAccountLevel() => m_vLabel_account_level.Text = $"Lv.{Player.a_vUserAccountData.m_iLevel}";

    public void UpdateSkillSlots()
    {
        if (!Player.a_vUserSkillEquippedData.GetPresetList(m_iSelectedPreset, out var vSkills))
            return;
        // Slots beyond the preset's list are left as they are, and an ID without a row is passed
        // on as null.
        for (int i = 0; i < m_arraySkillSlots.Length && i < vSkills!.Count; i++)
            m_arraySkillSlots[i].ResetCtrl(Row<G_SkillData>(vSkills[i]));
    }

    /// <summary>The skill bar knows whether the fight allows it, and tells the player why not.</summary>
    public void OnTouchedPresetButton(int iTab)
    {
        if (G_GameMGR.a_vGameSceneCtrl?.m_vSkillSystemUI is not { } vBar || vBar == null)
            return;
        if (vBar.IsPresetRefused())
        {
            // The touched tab is already marked, so the mark goes back to the preset that stays in
            // use.
            m_vPresetButtonGroupCtrl.SetButtonTouched(m_iSelectedPreset + 1);
            return;
        }
        m_iSelectedPreset = iTab - 1;
        // Stored before the save and before the bar is told, because UpdateSkillPresetByChange is
        // not given the number of the preset.
        Player.a_vUserSkillEquippedData.m_iSelectedPresetID = m_iSelectedPreset;
        Player.SaveAndFlagSkillPresets();
        UpdateSkillSlots();
        vBar.UpdateSkillPresetByChange();
        m_vParent.UpdateList();
    }
}
