/*
 * Shows the hero with the pets of a preset and switches between presets. ResetCtrl fills
 * everything from the player's data; after that OnTouchedPresetButton does most of the work. It
 * notes what the old pets gave, stores the new preset, and then redraws slots, list, leader, stats
 * and field, which depend on the stored preset. The preview type, 0 for standing beside the leader
 * and 1 for riding, is kept apart in the local data.
 */
namespace Lanternfall;

/// <summary>The hero with the pets of the preset in use, which is chosen here.</summary>
public class G_Mirt_UIPetCharacterViewCtrl : G_UIBase
{
    /// <summary>From 0.</summary>
    int m_iSelectedPreset;

    /// <summary>What the pets of the preset gave that is being left.</summary>
    readonly List<GT_BaseStatType> m_vPresetEffectList = [];

    protected G_Mirt_UIPopupPet m_vParent;
    protected Label m_vLabel_account_level;
    protected Label m_vLabel_nickname;

    /// <summary>Standing beside the leader, or riding it.</summary>
    protected SceneObject? m_vObject_preview_option;
    protected G_UIToggleButtonCtrl? m_vButton_preview_option;
    protected G_Mirt_UIEquipInfoSlot? m_vRepSlot;
    protected G_Mirt_UICharacterPreview m_vCharacterPreview;
    protected G_UITabGroupCtrl m_vPresetButtonGroupCtrl;

    /// <summary>The first one leads.</summary>
    protected G_Mirt_UIEquipPetSlot[] m_arrayPetSlots = [];

    static G_UserGrowthData Growth => Player.a_vUserGrowthData;

    public void ResetCtrl()
    {
        UpdatePreview();
        UpdateEquipSlot(true);
        m_vLabel_nickname.Text = Player.a_vUserBaseData.m_strNickname;
        UpdateAccountLevel();
        m_vPresetButtonGroupCtrl.ResetCtrl(OnTouchedPresetButton);
        m_iSelectedPreset = Growth.m_iSUPresetID;
        // Buttons count from 1 and presets from 0, so preset 2 is button 3. OnTouchedPresetButton
        // takes the 1 off again.
        m_vPresetButtonGroupCtrl.SetButtonTouched(m_iSelectedPreset + 1);
        UpdatePetSlots();
        if (m_vButton_preview_option != null)
            m_vButton_preview_option.ResetCtrl(OnTouchedPreviewOption);
    }

    public void UpdatePreview()
    {
        m_vCharacterPreview.ResetCtrl(true);
        UpdateLeader();
    }

    /// <summary>
    /// Kept apart from UpdatePreview so that a change of preset can redraw the pet without
    /// resetting the whole preview.
    /// </summary>
    void UpdateLeader()
    {
        m_vCharacterPreview.UpdatePetSkeleton();
        m_vCharacterPreview.UpdateViewPetSkeleton();
        UpdatePreviewOptionObject();
    }

    public void UpdateEquipSlot(bool bInitialize)
    {
        if (m_vRepSlot == null)
            return;
        if (bInitialize)
            m_vRepSlot.ResetCtrl();
        else
            m_vRepSlot.UpdateSlot(false);
    }

    public void UpdateAccountLevel() => m_vLabel_account_level.Text = $"Lv.{Player.a_vUserAccountData.m_iLevel}";

    public void UpdatePetSlots()
    {
        // Emptied first, because a slot for which the list brings no pet would otherwise keep the
        // one of the former preset.
        foreach (var vSlot in m_arrayPetSlots)
            vSlot.Initialize();
        List<G_NEData>? vPets = null;
        Growth.GetNEList(GT_EquipmentType.SupportUnit, m_iSelectedPreset, ref vPets);
        // The cast to uint turns -1 into 4294967295, so one comparison refuses negative and too
        // large slots. With 3 slots, 0 to 2 pass, while -1 and 3 are skipped.
        foreach (var vPet in vPets ?? [])
            if ((uint)vPet.m_iSlotID < m_arrayPetSlots.Length)
                m_arrayPetSlots[vPet.m_iSlotID].ResetCtrl(Row<G_SupportUnitData>(vPet.m_iID));
    }

    /// <summary>Without a leader there is nothing to ride.</summary>
    public void UpdatePreviewOptionObject()
    {
        if (m_vObject_preview_option == null)
            return;
        // A leader ID without a row counts as no leader.
        bool bLeader = Row<G_SupportUnitData>(Growth.GetCurrentPresetLeaderPet()) is not null;
        m_vObject_preview_option.SetActive(bLeader);
        // Saved as well as set, so a choice of riding does not come back by itself with the next
        // leader.
        if (!bLeader)
            SetPreviewType(0);
        if (m_vButton_preview_option != null)
            m_vButton_preview_option.UpdateState(Player.a_vUserLocalData.m_iPetPreviewType == 1);
        // Comes last, because the type may just have been set back to 0.
        m_vCharacterPreview.UpdateViewPetSkeleton();
    }

    static void SetPreviewType(int iType)
    {
        Player.a_vUserLocalData.m_iPetPreviewType = iType;
        Player.SaveUserLocalData();
    }

    public void OnTouchedPreviewOption()
    {
        SetPreviewType(Player.a_vUserLocalData.m_iPetPreviewType == 0 ? 1 : 0);
        m_vCharacterPreview.UpdateViewPetSkeleton();
    }

    public void OnTouchedPresetButton(int iButton)
    {
        // Refused before anything is changed; m_iSelectedPreset still holds the old preset, and so
        // the right button can be marked again.
        if (G_GameFieldMGR.a_vCharUnit is { m_eTransformType: GT_TransformType.Riding })
        {
            ShowToast("text_key_cannot_change_preset_on_riding");
            m_vPresetButtonGroupCtrl.SetButtonTouched(m_iSelectedPreset + 1);
            return;
        }
        m_iSelectedPreset = iButton - 1;
        // Has to come before m_iSUPresetID changes. On a switch from preset 0 to 1 it notes the
        // stats that preset 0 gave, and UpdateStats needs them to refresh what those pets no
        // longer add.
        G_Calculator.GetPresetPetStatData(Growth.m_iSUPresetID, m_vPresetEffectList);
        // Stored before the redraws, since UpdateLeader asks the growth data for the leader of the
        // current preset.
        Growth.m_iSUPresetID = m_iSelectedPreset;
        Player.SaveAndFlagGrowth();
        UpdatePetSlots();
        m_vParent.UpdateList();
        UpdateLeader();
        UpdateEquipSlot(false);
        UpdateStats();
        UpdateField();
    }

    void UpdateStats()
    {
        if (G_GameFieldMGR.a_vCharStatus is { } vStatus)
        {
            // The equip effects are renewed first, and then the stats that the former pets
            // touched.
            vStatus.m_vEquipEffectStatus.UpdatePet();
            foreach (var eStat in m_vPresetEffectList)
                vStatus.UpdateStatus(eStat);
        }
        // Sent even when there is no hero on the field whose status could be updated.
        News.BattlePowerChanged();
    }

    /// <summary>The new leader walks beside the hero at once.</summary>
    static void UpdateField()
    {
        G_GameMGR.a_vGameSceneCtrl?.m_vSubMenuSystemUI.UpdatePetRideActive(true);
        G_GameFieldMGR.a_vCharUnit?.UpdateTransformShape();
        if (G_GameFieldMGR.a_instance.m_vPetUnit is { } vPet && vPet != null)
            vPet.UpdatePetShape();
    }
}
