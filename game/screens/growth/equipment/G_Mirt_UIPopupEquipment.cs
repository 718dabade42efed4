/*
 * Lists the equipment of one type at a time, and lets the player combine spare copies or put on
 * the best pieces in one go. The inherited tab index selects the type, and with it the listed ids
 * and the worn id. Both bulk actions change the player's data first, save it once, and then
 * refresh cells, effects and missions. UpdateOwnedEffects and UpdateWornEffects bring the fighting
 * hero up to date and skip his status while there is none.
 */
namespace Lanternfall;

/// <summary>All weapons, helmets, armor, rings and necklaces, beside the hero who wears the best of them.</summary>
public class G_Mirt_UIPopupEquipment : G_UICollectionPopup
{
    /// <summary>
    /// The values are tab numbers too, and run in step with GT_EquipmentType from Weapon on.
    /// Reordering one enum without the other would open the wrong list.
    /// </summary>
    public enum GT_Mirt_UIPopupTab { None, Weapon, Helmet, Armor, Ring, Neckless }

    /// <summary>What the last touch on "wear the best" has put on.</summary>
    readonly Dictionary<GT_EquipmentType, int> m_dicRecommendedMounts = [];

    /// <summary>Pieces whose copies the last combining has changed, each once.</summary>
    readonly List<int> m_vUpdateSynthesisItemList = [];

    protected G_UIToggleButtonCtrl m_vButton_except_overlevel_count;
    protected G_Mirt_UICharacterPreviewCtrl m_vCharacterPreview;

    static G_UserEquipmentData Items => Player.a_vUserEquipmentData;

    /// <summary>Copies that make one piece of the next kind.</summary>
    public static int SynthesisCost => (int)Variable(GT_GlobalVariable.SYSTHESIS_COST_EQUIPMENT_COUNT);

    /// <summary>
    /// Tab 1 gives Weapon + 0 and tab 3 gives Weapon + 2, the armor. Tab 0 or one past the
    /// necklaces gives None, for which GetRows returns an empty list.
    /// </summary>
    GT_EquipmentType m_eEquipmentType => (GT_Mirt_UIPopupTab)m_iTab is >= GT_Mirt_UIPopupTab.Weapon and <= GT_Mirt_UIPopupTab.Neckless
        ? GT_EquipmentType.Weapon + m_iTab - 1 : GT_EquipmentType.None;

    protected override string a_strCellTemplate => G_Constant.m_strMirtUIMountListItemCtrl;
    protected override GT_UIShortcutType a_eShortcut => GT_UIShortcutType.Equipment;
    /// <summary>
    /// A plain cast, so the tab numbers must equal those of GT_UIOverlevelEffectType.
    /// </summary>
    protected override GT_UIOverlevelEffectType a_eOverlevelEffect => (GT_UIOverlevelEffectType)m_iTab;

    protected override IReadOnlyList<int> GetIDs() => [.. GetRows(m_eEquipmentType).Select(v => v.a_iID)];

    protected override int a_iUsedID => Player.a_vUserGrowthData.GetSEID(m_eEquipmentType);

    static List<G_EquipmentData> GetRows(GT_EquipmentType eType)
    {
        List<G_EquipmentData>? vRows = null;
        if (eType != GT_EquipmentType.None)
            G_EquipmentData.GetEquipmentTypeList(eType, ref vRows);
        return vRows ?? [];
    }

    public override void ResetPopup(Action? vOnClose)
    {
        base.ResetPopup(vOnClose);
        m_vButton_except_overlevel_count.ResetCtrl(OnTouchedExceptOverlevelCount);
        m_vButton_except_overlevel_count.UpdateState(Player.a_vUserLocalData.m_bExceptOverlevelCount);
    }

    protected override void ResetPreview()
    {
        m_vCharacterPreview.ResetCtrl();
        m_vCharacterPreview.UpdateButtonHelp(GT_UIContentsType.Equipment);
    }

    /// <summary>
    /// Leaves the popup untouched and returns false for a type that has no tab here. The tab is
    /// switched before the item is touched, because the list holds only the pieces of the open tab.
    /// Weapon leads to tab 1, the type after it to tab 2.
    /// </summary>
    public override bool OpenPlace(GT_EquipmentType ePlace, int iID)
    {
        if (ePlace is < GT_EquipmentType.Weapon or > GT_EquipmentType.Neckless)
            return false;
        m_vTabGroupCtrl.OnButtonTouched(ePlace - GT_EquipmentType.Weapon + 1);
        OnTouchedListItem(iID);
        return true;
    }

    public void UpdateCharacterPreview() => m_vCharacterPreview.ResetCtrl();

    public void UpdateCharacterPreviewBattlePower()
    {
        m_vCharacterPreview.UpdateBattlePower();
        if (m_vDetailInfoView.Object.ActiveSelf)
            m_vDetailInfoView.ShowPowerChangeHere();
    }

    /// <summary>The fight goes on below, and what drops may be what the player waits for.</summary>
    public void OnGearFound(int iID)
    {
        UpdateListItem(iID);
        // The casts to G_Mirt_UIMountDetailView here and below throw if another kind of detail
        // view is attached to this popup.
        if (iID == m_iSelectedID)
            ((G_Mirt_UIMountDetailView)m_vDetailInfoView).UpdateItemDetailInfo();
    }

    /// <summary>Every tab may have what the quest asks for.</summary>
    protected override bool PointAtTabs()
    {
        bool bPointed = false;
        // The |= operator calls PointAtTab for each tab, even after one has already answered true;
        // a short-circuiting || would stop at the first. The index counts from 0 here, while
        // OpenPlace counts tabs from 1.
        for (int i = 0; i < m_vTabGroupCtrl.GetButtonCount(); i++)
            bPointed |= G_GuideQuest.PointAtTab(m_vTabGroupCtrl, i, m_vMainPanel);
        return bPointed;
    }

    /// <summary>Combining may keep the copies that pieces need to break through.</summary>
    public void OnTouchedExceptOverlevelCount()
    {
        var vLocal = Player.a_vUserLocalData;
        vLocal.m_bExceptOverlevelCount = !vLocal.m_bExceptOverlevelCount;
        Player.SaveUserLocalData();
    }

    /// <summary>Combines the spare copies of the whole tab; what comes out may be combined in the same go.</summary>
    public void OnTouchedBatchSynthesis()
    {
        m_vUpdateSynthesisItemList.Clear();
        int iMade = 0;
        bool bNew = false;
        HashSet<int> vMadeIDs = [];
        // Each row is counted when its turn comes, so copies made by an earlier row are included.
        // This chain works only as far as a piece comes before the one it turns into.
        foreach (var vRow in GetRows(m_eEquipmentType))
            if (CountSynthesis(vRow) is > 0 and var iCount)
            {
                iMade += iCount;
                // With a cost of 5, 12 spare copies make 2 pieces: 10 copies are taken and 2 stay.
                Items.AddMountCount(vRow.a_iID, -iCount * SynthesisCost);
                // Once one result was new, the flag stays true for the rest of the loop. The count
                // is raised on the entry that GetMountData hands out.
                bNew |= Items.GetMountData(vRow.a_iSynthesisGetItemID, out var vMade);
                vMade.m_iCount += iCount;
                vMadeIDs.Add(vRow.a_iSynthesisGetItemID);
                // A piece can be the result of one row and the material of the next, so the check
                // keeps its cell from being refreshed twice.
                foreach (int iID in new[] { vRow.a_iID, vRow.a_iSynthesisGetItemID })
                    if (!m_vUpdateSynthesisItemList.Contains(iID))
                        m_vUpdateSynthesisItemList.Add(iID);
            }
        if (iMade == 0)
        {
            ShowToast(G_Calculator.Fill("text_key_not_enough_material_for_batch_synthesis", SynthesisCost));
            return;
        }
        Player.SaveAndFlagEquipment();
        // More copies of a piece already owned don't lead to a new calculation of the owning
        // effects.
        if (bNew)
            UpdateOwnedEffects();
        Player.a_vUserMissionData.Report(GT_MissionType.Compose_MountItem, iMade);
        foreach (int iID in m_vUpdateSynthesisItemList)
            UpdateListItem(iID);
        foreach (int iID in vMadeIDs)
            LightUpListItem(iID);
        ShowToast(G_Calculator.Fill("text_key_combined", G_Calculator.GetCommaNumberText(iMade)));
        if (m_vUpdateSynthesisItemList.Contains(m_iSelectedID))
            ((G_Mirt_UIMountDetailView)m_vDetailInfoView).UpdateItemDetailInfo();
    }

    /// <summary>How many pieces of the next kind its spare copies make.</summary>
    static int CountSynthesis(G_EquipmentData vRow)
    {
        // A cost of zero or less would break the division below. A piece without a record, or
        // without a next kind to turn into, makes nothing.
        if (SynthesisCost <= 0 || Items.m_dicMounts.GetValueOrDefault(vRow.a_iID) is not { } vItem || Row<G_EquipmentData>(vRow.a_iSynthesisGetItemID) is null)
            return 0;
        int iSpare = vItem.GetMaterialCount();
        // With a cost of 5, 23 spare copies and 10 held back, 13 remain and make 2 pieces. If more
        // is held back than there is, the result is raised to 0.
        if (Player.a_vUserLocalData.m_bExceptOverlevelCount)
            iSpare -= G_Calculator.GetMountMaxOverlevelMaterialCount(vRow.a_iID, vItem.m_iOverLevel);
        return Math.Max(iSpare, 0) / SynthesisCost;
    }

    public void OnTouchedRemcommendedMounting()
    {
        m_dicRecommendedMounts.Clear();
        var vWorn = Player.a_vUserGrowthData;
        for (var eType = GT_EquipmentType.Weapon; eType <= GT_EquipmentType.Neckless; eType++)
        {
            int iBefore = vWorn.GetSEID(eType), iBest = Items.GetBestGradeMountID(eType);
            // The higher id counts as the better piece, so a slot is left alone if the proposed id
            // is equal to or below the worn one.
            if (iBest <= iBefore)
                continue;
            // The worn id is stored before the two cells are refreshed, since a cell compares its
            // own id with the stored one to show its mark.
            vWorn.SetSEID(eType, iBest);
            UpdateListItem(iBefore);
            UpdateListItem(iBest);
            m_dicRecommendedMounts.Add(eType, iBest);
        }
        if (m_dicRecommendedMounts.Count == 0)
        {
            ShowToast("text_key_no_equipment_to_recommend");
            return;
        }
        Player.SaveAndFlagGrowth();
        if (m_vDetailInfoView.Object.ActiveSelf)
            ((G_Mirt_UIMountDetailView)m_vDetailInfoView).UpdateEquipState();
        UpdateWornEffects(m_dicRecommendedMounts.ContainsKey(GT_EquipmentType.Weapon));
        Player.a_vUserMissionData.Report(GT_MissionType.Equipped_Mount_Item, 1);
        UpdateCharacterPreview();
        // The field itself is handed over, not a copy, together with its own Clear as the
        // callback.
        G_GameMGR.a_vGameSceneCtrl?.ShowRecommendMountingResult(m_dicRecommendedMounts.Clear, m_dicRecommendedMounts);
    }

    /// <summary>Something new gives its effect just for being owned.</summary>
    internal static void UpdateOwnedEffects()
    {
        if (G_GameFieldMGR.a_vCharStatus is not { } vStatus)
            return;
        vStatus.m_vHoldingEffectStatus.UpdateMount();
        News.BattlePowerChanged();
    }

    /// <summary>
    /// The weapon's shape belongs to the unit and the values to the status, and each may be missing
    /// by itself. The news goes out after the values are updated, so that listeners find the new
    /// ones.
    /// </summary>
    internal static void UpdateWornEffects(bool bWeapon)
    {
        if (bWeapon)
            G_GameFieldMGR.a_vCharUnit?.UpdateWeaponShape();
        if (G_GameFieldMGR.a_vCharStatus is not { } vStatus)
            return;
        vStatus.m_vEquipEffectStatus.UpdateMount();
        News.BattlePowerChanged();
    }

    /// <summary>It opens with the weapons each time.</summary>
    public override void OnBtnClose()
    {
        m_iTab = 0;
        base.OnBtnClose();
    }
}
