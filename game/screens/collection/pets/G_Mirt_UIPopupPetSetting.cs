/*
 * Seats the pet given to ResetPopup in a slot of the shown preset, or empties a slot. A touch goes
 * through OnTouchedPetSlot, which refuses it, calls Release or calls Place; a change then reaches
 * ShowChange, which saves, redraws the slots and renews the hero's stats. Pets are read and
 * written in the preset of m_iSelectedPreset, so ResetPopup has to set it and the target pet
 * before a touch is handled. While the hero rides, neither the shown preset nor the leader can be
 * changed.
 */
namespace Lanternfall;

/// <summary>Puts one pet into the presets and takes pets out of them. Each change holds at once.</summary>
public class G_Mirt_UIPopupPetSetting : G_PopupBase
{
    /// <summary>The preset that is shown, from 0; the one in use is chosen elsewhere.</summary>
    int m_iSelectedPreset;
    int m_iTargetPetID;

    protected G_UITabGroupCtrl m_vPresetButtonGroupCtrl;
    protected G_Mirt_UISettingPetSlot[] m_arrayPetSlots = [];
    protected SceneObject? m_vObject_guide_helper;
    protected Label? m_vLabel_guide_helper;
    protected SceneObject? m_vObject_helper_leader_pet;

    static G_UserGrowthData Growth => Player.a_vUserGrowthData;
    static bool IsRiding => G_GameFieldMGR.a_vCharUnit is { m_eTransformType: GT_TransformType.Riding };

    public override void ResetPopup(int iID, Action? vOnClose)
    {
        base.ResetPopup(iID, vOnClose);
        if (Row<G_SupportUnitData>(iID) is null)
        {
            OnBtnClose();
            return;
        }
        m_iTargetPetID = iID;
        m_vPresetButtonGroupCtrl.ResetCtrl(OnTouchedPresetButton);
        m_iSelectedPreset = Growth.m_iSUPresetID;
        // Buttons count from 1 and presets from 0, so preset 2 lights button 3. The preset is set
        // first because the button's number is derived from it.
        m_vPresetButtonGroupCtrl.SetButtonTouched(m_iSelectedPreset + 1);
        UpdatePetSlots(false);
        UpdateGuideHelper();
    }

    public void OnTouchedPresetButton(int iButton)
    {
        if (IsRiding)
        {
            ShowToast("text_key_cannot_change_preset_on_riding");
            // Puts the light back on the tab of the preset that is still shown.
            m_vPresetButtonGroupCtrl.SetButtonTouched(m_iSelectedPreset + 1);
        }
        else if (iButton != m_iSelectedPreset + 1)
        {
            m_iSelectedPreset = iButton - 1;
            UpdatePetSlots(false);
        }
    }

    List<G_NEData> GetPets()
    {
        // The list may come back null; callers then get an empty one and need no check.
        List<G_NEData>? vPets = null;
        Growth.GetNEList(GT_EquipmentType.SupportUnit, m_iSelectedPreset, ref vPets);
        return vPets ?? [];
    }

    /// <param name="bLeaderChanged">The field follows: the pet beside the hero, and what he can ride.</param>
    public void UpdatePetSlots(bool bLeaderChanged)
    {
        // Slots are emptied first, since a slot without an entry in the list would otherwise keep
        // the pet of the preset shown before.
        foreach (var vSlot in m_arrayPetSlots)
            vSlot.Initialize();
        // The cast to uint turns a negative slot into a huge number, so one comparison rejects
        // both ends: with three slots, -1 and 3 are skipped.
        foreach (var vPet in GetPets())
            if ((uint)vPet.m_iSlotID < m_arrayPetSlots.Length)
                m_arrayPetSlots[vPet.m_iSlotID].ResetCtrl(vPet.m_iID);
        if (!bLeaderChanged)
            return;
        if (G_GameFieldMGR.a_vCharUnit is { } vCharacter)
            (vCharacter.m_fRidePoint, vCharacter.a_bPossibleRide) = (0, false);
        G_GameFieldMGR.a_instance.InitializePet();
        G_GameMGR.a_vGameSceneCtrl?.m_vSubMenuSystemUI.UpdatePetRideActive(true);
        G_GameFieldMGR.a_vCharUnit?.UpdateTransformShape();
    }

    /// <summary>
    /// Looks only at the shown preset, so the same pet may also stand in another one.
    /// </summary>
    public bool IsDuplicatePet(int iPetID) => GetPets().Exists(v => v.m_iID == iPetID);

    public void OnTouchedPetSlot(G_Mirt_UISettingPetSlot vSlot)
    {
        if (vSlot == null)
            return;
        // The order of these checks matters. Riding blocks slot 0 for placing and releasing alike,
        // and a filled slot is emptied rather than overwritten, so swapping a pet takes two
        // touches: the first releases, the second places.
        bool bLeader = vSlot.GetSlotNumber() == 0;
        if (bLeader && IsRiding)
            ShowToast("text_key_cannot_change_leaderpet_on_riding");
        else if (vSlot.a_vBaseData is { } vSeated)
            Release(vSeated, bLeader);
        else if (IsDuplicatePet(m_iTargetPetID))
            ShowToast("text_key_already_in_pet_preset");
        else
            Place(vSlot.GetSlotNumber());
    }

    void Place(int iSlot)
    {
        // Pets that the game no longer has aren't shown, but would fill the preset.
        foreach (var vGone in GetPets().Where(v => Row<G_SupportUnitData>(v.m_iID) is null).ToArray())
            Growth.SubNEID(GT_EquipmentType.SupportUnit, m_iSelectedPreset, vGone.m_iID);
        Growth.UpdateNEID(GT_EquipmentType.SupportUnit, m_iSelectedPreset, iSlot, m_iTargetPetID);
        ShowChange(m_iTargetPetID, iSlot == 0);
        if (iSlot == 0)
            Player.a_vUserMissionData.Report(GT_MissionType.Equip_Leader_Pet, 1);
    }

    void Release(G_SupportUnitData vPet, bool bLeader)
    {
        // Nothing is saved or redrawn unless a pet was really taken out.
        if (Growth.SubNEID(GT_EquipmentType.SupportUnit, m_iSelectedPreset, vPet.a_iID))
            ShowChange(vPet.a_iID, bLeader);
    }

    void ShowChange(int iPetID, bool bLeader)
    {
        Player.SaveAndFlagGrowth();
        UpdatePetSlots(bLeader);
        if (G_GameFieldMGR.a_vCharStatus is not { } vStatus)
            return;
        vStatus.m_vEquipEffectStatus.UpdatePet();
        // Also what only this pet gave.
        List<G_EffectStatClass>? vEffects = null;
        G_Calculator.GetPetEquipStatData(iPetID, ref vEffects);
        foreach (var vEffect in vEffects ?? [])
            vStatus.UpdateStatus(vEffect.a_eStatType);
        News.BattlePowerChanged();
    }

    /// <summary>
    /// Without a running quest the comparison is false, which hides the guide.
    /// </summary>
    public void UpdateGuideHelper() => ShowGuide(G_GuideQuest.a_vQuest?.a_eType == GT_MissionType.Equip_Leader_Pet);

    public void HideGuideHelper() => ShowGuide(false);

    void ShowGuide(bool bShow)
    {
        G_GuideQuest.ShowLine(m_vObject_guide_helper, m_vLabel_guide_helper, bShow);
        G_GuideQuest.Point(m_vObject_helper_leader_pet, bShow);
    }
}
