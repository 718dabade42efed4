/*
 * Fits pets into the shared detail view of a collection. The base class reads the row and the
 * owned numbers through the overrides and changes them through SetLevel, SetOverlevel and
 * SaveLevel. They work on m_iPetID, which SetTarget must have set; row and numbers are looked up
 * at each read, so no copy of them can go stale here.
 */
namespace Lanternfall;

/// <summary>The chosen pet, and what can be done with it.</summary>
public class G_Mirt_UIPetDetailView : G_UICollectionDetailView
{
    int m_iPetID;

    protected G_Mirt_UIPopupPet m_vParent;
    protected G_Mirt_UIPetItem m_vPetCtrl;

    static G_UserEquipmentData Items => Player.a_vUserEquipmentData;
    G_SupportUnitData? m_vBaseData => Row<G_SupportUnitData>(m_iPetID);

    protected override G_OwnedData? a_vRow => m_vBaseData;
    protected override string a_strNameKey => m_vBaseData?.a_strNameTextKey ?? "";
    /// <summary>
    /// A pet that has no entry gives the default of Owned.
    /// </summary>
    protected override Owned a_vOwned => Items.m_dicSupportUnits.GetValueOrDefault(m_iPetID) is { } v ? new(v.m_iLevel, v.m_iOverLevel, v.m_iCount) : default;
    protected override G_UICollectionCellCtrl a_vPicture => m_vPetCtrl;
    protected override G_UICollectionPopup a_vPopup => m_vParent;
    /// <summary>
    /// The order counts: all four have the same type, so a swap would build and report the wrong
    /// mission.
    /// </summary>
    protected override (GT_MissionType, GT_MissionType, GT_MissionType, GT_MissionType) a_vMissions =>
        (GT_MissionType.Levelup_SupportUnit, GT_MissionType.Complete_Level_SupportUnit, GT_MissionType.Overlevelup_Extra, GT_MissionType.Equip_Leader_Pet);
    public override GT_UIContentsType a_eReleaseContents => GT_UIContentsType.SupportUnit;

    protected override void SetTarget(int iID) => m_iPetID = iID;

    public void UpdatePetDetailInfo() => UpdateDetailInfo();

    protected override void SetLevel(int iLevel)
    {
        Items.UpdateSupportUnitLevel(m_iPetID, iLevel);
        // The level is stored by now; without a hero on the field there are just no effects to
        // renew.
        if (G_GameFieldMGR.a_vCharStatus is not { } vStatus)
            return;
        vStatus.m_vHoldingEffectStatus.UpdatePet();
        vStatus.m_vEquipEffectStatus.UpdatePet();
    }

    /// <summary>
    /// Takes the copies by adding a negative count: for overlevel 3 at 5 copies the count falls by
    /// 5 and the overlevel becomes 3. Saving is left to SaveLevel.
    /// </summary>
    protected override void SetOverlevel(int iOverlevel, int iCopies)
    {
        Items.AddSupportUnitCount(m_iPetID, -iCopies);
        Items.UpdateSupportUnitOverlevel(m_iPetID, iOverlevel);
    }

    public override void SaveLevel() => Player.SaveAndFlagEquipment();

    protected override void UpdateOverlevelTotal(G_OverlevelEffectData vTotals) => vTotals.UpdatePetInfo();

    public void OnTouchedEquip()
    {
        // The refresh is passed along as an action, so it can follow the choice made in the popup.
        if (m_vBaseData is not null)
            Hud?.ShowSupportUnitSettingPopup(m_iPetID, () =>
            {
                UpdateAfterEquip();
                m_vParent.UpdateRepPetSlots();
            });
    }
}
