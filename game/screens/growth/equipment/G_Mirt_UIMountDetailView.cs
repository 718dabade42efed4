/*
 * Shows the chosen piece of equipment and carries out what the player does with it: levelling,
 * synthesis, wearing, applying a skin and setting potential. The base class works through the
 * overridden members, which all start from m_iItemID, set by SetTarget. Each action changes the
 * player's records and saves them, then refreshes this view, the affected cells of the parent list
 * and, where needed, the character. UpdateDetailInfo redraws everything, UpdateEquipState only the
 * worn mark and its button.
 */
namespace Lanternfall;

/// <summary>The chosen piece of equipment, and all that can be done with it.</summary>
public class G_Mirt_UIMountDetailView : G_UICollectionDetailView
{
    int m_iItemID;

    protected G_Mirt_UIPopupEquipment m_vParent;
    protected G_UIMountListItemCtrl m_vItemCtrl;
    protected G_UIButtonDisableCtrl m_vButton_synthesis;
    protected Label m_vLabel_button_synthesis;
    protected G_UIButtonDisableCtrl m_vButton_setting_potential;
    protected G_UIToggleButtonCtrl m_vButton_apply_skin;

    /// <summary>Only weapons can be shown in place of others.</summary>
    protected SceneObject m_vObject_apply_skin;
    protected SceneObject? m_vObject_helper_compose;

    static G_UserEquipmentData Items => Player.a_vUserEquipmentData;
    /// <summary>
    /// Looked up anew on each access, so it follows m_iItemID and is null for an unknown ID.
    /// Methods take it into a local first.
    /// </summary>
    G_EquipmentData? m_vBaseData => Row<G_EquipmentData>(m_iItemID);

    protected override G_OwnedData? a_vRow => m_vBaseData;
    protected override string a_strNameKey => m_vBaseData?.a_strNameTextKey ?? "";
    /// <summary>
    /// Without a record this is the default value with a count of 0, so callers test Count and not
    /// null.
    /// </summary>
    protected override Owned a_vOwned => Items.m_dicMounts.GetValueOrDefault(m_iItemID) is { } v ? new(v.m_iLevel, v.m_iOverLevel, v.m_iCount) : default;
    protected override G_UICollectionCellCtrl a_vPicture => m_vItemCtrl;
    protected override G_UICollectionPopup a_vPopup => m_vParent;
    protected override (GT_MissionType, GT_MissionType, GT_MissionType, GT_MissionType) a_vMissions =>
        (GT_MissionType.Levelup_MountItem, GT_MissionType.Complete_Level_MountItem_or_Extragear, GT_MissionType.Overlevelup_MountItem, GT_MissionType.Equipped_Mount_Item);
    public override GT_UIContentsType a_ePaymentContents => GT_UIContentsType.All;
    public override GT_UIContentsType a_eReleaseContents => GT_UIContentsType.Equipment;

    protected override void SetTarget(int iID) => m_iItemID = iID;

    public void UpdateItemDetailInfo() => UpdateDetailInfo();

    /// <summary>
    /// Runs after each change of target and serves as the callback of the potential popup. The base
    /// part comes first; the rest needs a row.
    /// </summary>
    protected override void UpdateDetailInfo()
    {
        base.UpdateDetailInfo();
        if (m_vBaseData is not { } vRow)
            return;
        var vOwned = a_vOwned;
        bool bOwned = vOwned.Count > 0;
        int iCost = G_Mirt_UIPopupEquipment.SynthesisCost;
        ResetUILabelText(m_vLabel_button_synthesis, "text_key_button_synthesis", vOwned.Material, iCost);
        // The first reason that applies is shown: not owned comes before too little material. At a
        // cost of 5, 4 spare pieces disable the button and 5 enable it. A cost of 0 or less counts
        // as not payable.
        m_vButton_synthesis.SetDisable(!bOwned ? m_strNotOwned : iCost <= 0 || vOwned.Material < iCost ? "text_key_not_enough_material_for_synthesis" : null);
        // A piece without a potential row gets that reason even if it isn't owned, as owning it
        // would change nothing.
        m_vButton_setting_potential.SetDisable(Row<G_PotentialData>(vRow.a_iPotentialID) is null ? "text_key_only_weapons_have_potential" : !bOwned ? m_strNotOwned : null);
        m_vObject_apply_skin.SetActive(bOwned && vRow.a_eType == GT_EquipmentType.Weapon);
        m_vButton_apply_skin.ResetCtrl(OnTouchedApplySkin);
        m_vButton_apply_skin.UpdateState(Player.a_vUserOptionData.m_iWeaponSkinID == m_iItemID);
        UpdateEquipState();
    }

    public void UpdateEquipState()
    {
        // Each type has its own worn ID, so the piece is compared only with the one worn in its
        // own type.
        bool bWorn = m_vBaseData is { } vRow && Player.a_vUserGrowthData.GetSEID(vRow.a_eType) == m_iItemID;
        m_vButton_equip.SetDisable(bWorn ? "text_key_already_worn" : a_vOwned.Count == 0 ? m_strNotOwned : null);
        m_vItemCtrl.SetEquippedState(bWorn);
    }

    /// <summary>
    /// The record is updated before the two statuses, so that they can work with the new level.
    /// There may be no character status, and then only the record and the mission change. Saving is
    /// left to SaveLevel.
    /// </summary>
    protected override void SetLevel(int iLevel)
    {
        Items.UpdateMountLevel(m_iItemID, iLevel);
        if (G_GameFieldMGR.a_vCharStatus is { } vStatus)
        {
            vStatus.m_vHoldingEffectStatus.UpdateMount();
            vStatus.m_vEquipEffectStatus.UpdateMount();
        }
        Player.a_vUserMissionData.Report(GT_MissionType.Levelup_MountItem_or_Extragear, 1);
    }

    protected override void SetOverlevel(int iOverlevel, int iCopies)
    {
        // The copies are used up by adding a negative count: 3 copies add -3.
        Items.AddMountCount(m_iItemID, -iCopies);
        Items.UpdateMountOverlevel(m_iItemID, iOverlevel);
    }

    public override void SaveLevel() => Player.SaveAndFlagEquipment();

    /// <summary>
    /// Only the total of this piece's own type is worked out again; a type without a case changes
    /// nothing. The caller must have set a target with a row.
    /// </summary>
    protected override void UpdateOverlevelTotal(G_OverlevelEffectData vTotals)
    {
        switch (m_vBaseData!.a_eType)
        {
            case GT_EquipmentType.Weapon:
                vTotals.UpdateWeaponInfo();
                break;
            case GT_EquipmentType.Helmet:
                vTotals.UpdateHelmetInfo();
                break;
            case GT_EquipmentType.Armor:
                vTotals.UpdateArmorInfo();
                break;
            case GT_EquipmentType.Ring:
                vTotals.UpdateRingInfo();
                break;
            case GT_EquipmentType.Neckless:
                vTotals.UpdateNecklessInfo();
                break;
        }
    }

    /// <summary>Spare copies become one piece of the next kind.</summary>
    public void OnTouchedSynthesis()
    {
        if (m_vBaseData is not { } vRow || a_vOwned.Count == 0)
            return;
        int iCost = G_Mirt_UIPopupEquipment.SynthesisCost;
        // The conditions are tested again here, before anything is taken. A piece that has no next
        // kind gets its own message, whatever the material.
        if (Row<G_EquipmentData>(vRow.a_iSynthesisGetItemID) is null || iCost <= 0 || a_vOwned.Material < iCost)
        {
            ShowToast(Row<G_EquipmentData>(vRow.a_iSynthesisGetItemID) is null
                ? "text_key_cannot_synthesis_this_item" : "text_key_not_enough_material_for_synthesis");
            return;
        }
        // One touch makes one piece: at a cost of 5 with 7 spare, 5 are taken and the count of the
        // next kind rises by 1.
        Items.AddMountCount(m_iItemID, -iCost);
        bool bNew = Items.GetMountData(vRow.a_iSynthesisGetItemID, out var vMade);
        vMade.m_iCount++;
        Player.SaveAndFlagEquipment();
        // The owned effects are only worked out again for a kind that is new to the player, not
        // for another copy.
        if (bNew)
            G_Mirt_UIPopupEquipment.UpdateOwnedEffects();
        Player.a_vUserMissionData.Report(GT_MissionType.Compose_MountItem, 1);
        UpdateAfterDeed();
        // The new piece has its own cell in the list, which has to show the higher count before it
        // lights up.
        m_vParent.UpdateListItem(vRow.a_iSynthesisGetItemID);
        m_vParent.LightUpListItem(vRow.a_iSynthesisGetItemID);
    }

    public void OnTouchedEquip()
    {
        if (m_vBaseData is not { } vRow || a_vOwned.Count == 0)
            return;
        // Read before SetSEID overwrites it, as the cell of the piece taken off must lose its mark
        // too.
        int iBefore = Player.a_vUserGrowthData.GetSEID(vRow.a_eType);
        Player.a_vUserGrowthData.SetSEID(vRow.a_eType, m_iItemID);
        Player.SaveAndFlagGrowth();
        m_vParent.UpdateListItem(iBefore);
        m_vParent.UpdateListItem(m_iItemID);
        UpdateEquipState();
        // The argument is true only for a weapon.
        G_Mirt_UIPopupEquipment.UpdateWornEffects(vRow.a_eType == GT_EquipmentType.Weapon);
        Player.a_vUserMissionData.Report(GT_MissionType.Equipped_Mount_Item, 1);
        m_vParent.UpdateCharacterPreview();
    }

    public void OnTouchedApplySkin()
    {
        // The button's object is active only for an owned weapon, so this test also covers
        // ownership.
        if (!m_vObject_apply_skin.ActiveSelf || m_vBaseData is not { a_eType: GT_EquipmentType.Weapon })
            return;
        var vOption = Player.a_vUserOptionData;
        // 0 stands for no skin, so a second touch takes it off: with skin 12 set, touching 12
        // gives 0 and touching 15 gives 15.
        vOption.m_iWeaponSkinID = vOption.m_iWeaponSkinID == m_iItemID ? 0 : m_iItemID;
        Player.SaveUserOptionData();
        m_vButton_apply_skin.UpdateState(vOption.m_iWeaponSkinID == m_iItemID);
        m_vParent.UpdateList();
        m_vParent.UpdateCharacterPreview();
        G_GameFieldMGR.a_vCharUnit?.UpdateWeaponShape();
    }

    public void OnTouchedSettingPotential()
    {
        // The popup can change what is shown here, so it gets UpdateDetailInfo to call back.
        if (m_vBaseData is { } vRow)
            Hud?.ShowSettingPotenitalPopup(vRow.a_eType, m_iItemID, UpdateDetailInfo);
    }

    /// <summary>
    /// The base class handles the helpers it knows; only the one for synthesis is added here. Any
    /// other quest, or none, turns it off.
    /// </summary>
    public override void UpdateGuideHelper(G_MissionData? vQuest)
    {
        base.UpdateGuideHelper(vQuest);
        G_GuideQuest.Point(m_vObject_helper_compose, vQuest?.a_eType == GT_MissionType.Compose_MountItem);
    }
}
