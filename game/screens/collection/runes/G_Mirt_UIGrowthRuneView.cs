/*
 * Fills the bag with one cell per shown rune and keeps one rune chosen by its key, from which the
 * detail panel is drawn. A touch on a cell comes to OnTouchedInvenItem, which moves the focus and
 * calls UpdateItemDetailInfo. A touch in the lantern enters through FocusingListItem, which
 * touches the matching cell and so takes the same path, with m_bSelectedEquippedSlot raised to
 * keep the lantern's focus. Cells are found through m_dicInven, so ResetRuneInventory has to run
 * before a rune can be chosen or shown. While runes are being picked for batch decomposition, the
 * same touch marks a rune instead of choosing it.
 */
namespace Lanternfall;

/// <summary>
/// The rune tab of the growth screen: the bag, the chosen rune, and the lantern that it goes into. Parts glow in the
/// lantern's glass and weigh, cores sit in its foot and carry.
/// </summary>
public partial class G_Mirt_UIGrowthRuneView : G_UIBase
{
    // The bag
    protected ScrollView m_vInventoryScrollView;
    protected Grid m_vInventoryGrid;
    protected SceneObject m_vObject_empty_bag;
    protected Label m_vLabel_current_inventory_count;
    protected Label m_vLabel_max_inventory_count;

    // The chosen rune
    protected SceneObject m_vObject_disable;
    protected G_UIExtraListItemCtrl m_vItemIconCtrl;
    protected Label m_vLabel_name;
    protected SceneObject m_vEquippedIcon;
    protected Label m_vLabel_enchant_value;
    protected Label m_vLabel_overlevel_value;
    protected G_UIExtraDetailInfoCtrl m_vDetailInfoCtrl;
    protected G_UIButtonDisableCtrl m_vButton_equip;
    protected SceneObject m_vButton_release;

    protected Color m_vColor_normalweight = Color.White;
    protected Color m_vColor_overweight = Color.White;

    protected SceneObject m_vObject_guide_helper;
    protected Label m_vLabel_guide_helper;
    protected SceneObject m_vObject_helper_enhance;
    protected SceneObject m_vObject_helper_equip;

    /// <summary>Cells of the bag by the keys of their runes.</summary>
    readonly Dictionary<string, G_Mirt_UIRuneListItemCtrl> m_dicInven = [];

    /// <summary>Key of the chosen rune; empty for none.</summary>
    string m_strSelectedInvenPK = "";
    /// <summary>
    /// Row and user data of the rune in the panel. UpdateItemDetailInfo fills both together and
    /// SetEmptySelectItem(true) clears both with the key.
    /// </summary>
    G_ExtragearData? m_vBaseData;
    G_EquipmentExtra? m_vUserData;

    /// <summary>The rune is chosen by a touch on its place in the lantern, which stays focused.</summary>
    bool m_bSelectedEquippedSlot;

    static G_UserGrowthData Growth => Player.a_vUserGrowthData;
    static G_UserEquipmentData Owned => Player.a_vUserEquipmentData;

    /// <summary>
    /// Limits how many runes get a cell. The count label is not cut to it, so it can show more than
    /// the capacity.
    /// </summary>
    static int a_iCapacity => (int)Variable(GT_GlobalVariable.EXTRA_GEAR_INVENTORY_CAPACITY);

    /// <summary>Each time the tab is opened.</summary>
    public void ResetCtrl()
    {
        m_vLevelup.ResetUploadTime();
        m_vOverPresetList.Clear();
        DisableFocusCoreItem();
        DisableFocusLoadItem();
        CloseCoreEquipMode();
        // The bag comes before the details: UpdateItemDetailInfo looks the chosen key up among the
        // cells built here, and covers the panel if it finds none.
        ResetRuneInventory();
        UpdateItemDetailInfo();
        UpdateCoreExtraLoadItemList();
        InitializePresetCtrl();
        ResetLoadExtraPartsItemList();
        UpdateWeightData(true);
        InitializeEnhanceButton();
        CloseBatchDecomposition();
    }

    /// <summary>
    /// DisableFocusListItem also forgets the chosen key, so the next ResetCtrl starts with an empty
    /// panel.
    /// </summary>
    public void CloseMenu()
    {
        DisableFocusLoadItem();
        DisableFocusListItem();
        DisableObject();
    }

    public void UpdateInventoryCount()
    {
        int iCount = Owned.GetExtraListCount(), iCapacity = a_iCapacity;
        // A bag that is exactly full already takes the overweight colour: 200 of 200 is marked,
        // 199 is not.
        m_vLabel_current_inventory_count.Text = Colored(iCount.ToString(), iCount >= iCapacity);
        m_vLabel_max_inventory_count.Text = $"/ {iCapacity}";
    }

    string Colored(string strText, bool bOver) => $"[{ColorToBBCode(bOver ? m_vColor_overweight : m_vColor_normalweight)}]{strText}[-]";

    /// <summary>Shows the owned runes in their order. Cells are used again: a full bag has hundreds.</summary>
    public void ResetRuneInventory()
    {
        m_dicInven.Clear();
        // Runes past the capacity, null entries, repeated keys and runes without a row are passed
        // over. The number of runes placed so far is the index of the next cell, so a skipped rune
        // leaves no gap: if the second of three is skipped, the third gets cell 1. The cell is
        // asked for last, so that none is created for a rune that is not shown.
        foreach (var vRune in Owned.m_vExtras.Take(a_iCapacity))
            if (vRune is not null && !m_dicInven.ContainsKey(vRune.m_strPK) && Row<G_ExtragearData>(vRune.m_iID) is not null
                && GetInventoryCell(m_dicInven.Count) is { } vCell)
            {
                // A reused cell still carries the marks of its former rune. Initialize shows it
                // empty, ResetCtrl fills it again, and focus, selection and equipped state are
                // then set anew.
                vCell.Initialize();
                vCell.ResetCtrl(vRune.m_strPK, vRune.m_iID, GT_UIListItemType.ListItem, OnTouchedInvenItem);
                vCell.SetFocus(false);
                vCell.SetSelected(false);
                vCell.SetEquippedState(IsLoaded(vRune.m_strPK, vRune.m_iID));
                m_dicInven.Add(vRune.m_strPK, vCell);
            }
        // Takes away cells left over from a fuller bag, from the end: with 40 cells and 37 runes
        // the last three go. The loop ends because Remove shortens Items.
        while (m_vInventoryGrid.Items.Count > m_dicInven.Count)
            m_vInventoryGrid.Items[^1].Remove();
        m_vObject_empty_bag.SetActive(m_dicInven.Count == 0);
        StartRoutine(ResetScroll(m_vInventoryScrollView, m_vInventoryGrid));
        UpdateInventoryCount();
    }

    /// <summary>
    /// Hands out the cell at this index and creates one only past the end. Null, when the object
    /// lacks the component, makes the caller skip the rune.
    /// </summary>
    G_Mirt_UIRuneListItemCtrl? GetInventoryCell(int iIndex) => iIndex < m_vInventoryGrid.Items.Count
        ? m_vInventoryGrid.Items[iIndex].GetComponent<G_Mirt_UIRuneListItemCtrl>()
        : CreateUI<G_Mirt_UIRuneListItemCtrl>(G_Constant.m_strMirtRuneListItemCtrl, m_vInventoryGrid.Object);

    /// <summary>Whether a rune is at work: a core in its socket, a part in the current preset.</summary>
    bool IsLoaded(string strPK, int iID) => KindOf(iID) switch
    {
        GT_ExtragearType.Core => Growth.CheckLoadCoreRune(strPK),
        GT_ExtragearType.Parts => Growth.ExistLoadPartsRune(m_iSelectedPreset, strPK),
        _ => false,
    };

    /// <summary>The same with the parts of all presets.</summary>
    static bool IsLoadedAnywhere(string strPK, int iID) => KindOf(iID) switch
    {
        GT_ExtragearType.Core => Growth.CheckLoadCoreRune(strPK),
        GT_ExtragearType.Parts => Growth.ExistAllLoadPartsRune(strPK),
        _ => false,
    };

    /// <summary>
    /// An ID without a row counts as None, so IsLoaded and IsLoadedAnywhere answer false for it.
    /// </summary>
    static GT_ExtragearType KindOf(int iID) => Row<G_ExtragearData>(iID)?.a_eExtragearType ?? GT_ExtragearType.None;

    /// <summary>
    /// Handler of the bag's cells, reached by a direct touch or through FocusingListItem.
    /// </summary>
    public void OnTouchedInvenItem(string strPK)
    {
        if (m_bBatchDecomposeMode)
        {
            ChooseForDecomposition(strPK);
            return;
        }
        // A second touch on the chosen rune changes nothing; it does not undo the choice.
        if (strPK == m_strSelectedInvenPK)
            return;
        // The core that looked for its socket is no longer the chosen rune.
        CloseCoreEquipMode();
        // Uncovers the details when there are runes; in an empty bag it covers them and clears the
        // choice.
        SetEmptySelectItem(m_dicInven.Count == 0);
        if (m_dicInven.Count == 0)
            return;
        // A choice made in the bag takes the focus off the lantern. A choice that came from the
        // lantern must keep it.
        if (!m_bSelectedEquippedSlot)
        {
            DisableFocusLoadItem();
            DisableFocusCoreItem();
        }
        // The old cell loses its focus before the key is replaced, as it could not be found by key
        // afterwards. An unknown new key leaves the old one in place, and its cell gets the focus
        // back.
        SetListItemFocus(m_strSelectedInvenPK, false);
        if (m_dicInven.ContainsKey(strPK))
            m_strSelectedInvenPK = strPK;
        SetListItemFocus(m_strSelectedInvenPK, true);
        UpdateItemDetailInfo();
        m_bSelectedEquippedSlot = false;
    }

    void SetListItemFocus(string strPK, bool bState)
    {
        if (m_dicInven.TryGetValue(strPK, out var vCell))
            vCell.SetFocus(bState);
    }

    /// <summary>Chooses the rune of a touched place in the lantern and brings it into view.</summary>
    /// <param name="iInventoryIndex">Its place among the owned runes.</param>
    public void FocusingListItem(string strPK, int iInventoryIndex)
    {
        if (!m_dicInven.TryGetValue(strPK, out var vCell))
            return;
        m_bSelectedEquippedSlot = true;
        vCell.OnTouched();
        // The touch handler can return early, for the rune already chosen or in batch mode,
        // without lowering the flag. Left up, it would make the next touch in the bag keep the
        // lantern's focus.
        m_bSelectedEquippedSlot = false;
        int iPerLine = Math.Max(m_vInventoryGrid.PerLine, 1), iLines = (m_dicInven.Count + iPerLine - 1) / iPerLine;
        // Centring waits for the end of the scroll reset, which would otherwise move the view away
        // again.
        StartRoutine(ResetScroll(m_vInventoryScrollView, m_vInventoryGrid, vOnFinish: () =>
            ResetScrollCenterOnChild(true, m_vInventoryScrollView, iInventoryIndex / iPerLine, iLines, m_vInventoryGrid.CellHeight)));
    }

    /// <summary>Shows the chosen rune as it is now.</summary>
    public void UpdateItemDetailInfo()
    {
        // The chosen rune needs both a cell in the bag and an entry that FindRune knows. If either
        // is missing, as after the rune is gone, the choice is dropped.
        if (!m_dicInven.TryGetValue(m_strSelectedInvenPK, out var vCell) || G_Calculator.FindRune(m_strSelectedInvenPK) is not var (vRune, vRow))
        {
            SetEmptySelectItem(true);
            return;
        }
        (m_vUserData, m_vBaseData) = (vRune, vRow);
        m_vLabel_name.Text = G_Text.Get(vRow.a_strNameTextKey);
        // As Representative the large picture does not answer touches.
        m_vItemIconCtrl.ResetCtrl(vRune.m_strPK, 0, vRow.a_iID, GT_UIListItemType.Representative, null);
        bool bLoaded = IsLoaded(vRune.m_strPK, vRow.a_iID), bCore = vRow.a_eExtragearType == GT_ExtragearType.Core;
        m_vEquippedIcon.SetActive(bLoaded);
        // A part shows either equip or release, depending on whether the current preset holds it.
        // A core always shows equip, disabled once it sits in a socket, and never release.
        m_vButton_equip.Object.SetActive(bCore || !bLoaded);
        m_vButton_equip.SetDisable(bCore && bLoaded ? "text_key_already_worn" : null);
        m_vButton_release.SetActive(!bCore && bLoaded);
        ResetUILabelText(m_vLabel_enchant_value, "text_key_title_level_info", vRune.m_iLevel, vRune.m_iMaxLevel);
        ResetUILabelText(m_vLabel_overlevel_value, "text_key_title_step_info", vRune.m_iOverLevel, vRow.a_iMaxOverlevelStep);
        m_vButton_locked.UpdateState(vRune.m_bIsLocked);
        m_vButton_decompose.SetDisable(vRune.m_bIsLocked ? "text_key_cannot_decomposition_at_lockstate" : null);
        m_vDetailInfoCtrl.ResetCtrl(vRune.m_strPK);
        // The cell in the bag is refreshed too, so that its level and lock agree with the panel.
        vCell.UpdateUserData();
        SetCostInfo();
    }

    /// <summary>
    /// False just takes the cover off and leaves the choice alone; true also forgets the chosen
    /// rune.
    /// </summary>
    public void SetEmptySelectItem(bool bEmpty)
    {
        m_vObject_disable.SetActive(bEmpty);
        if (bEmpty)
            (m_strSelectedInvenPK, m_vBaseData, m_vUserData) = ("", null, null);
    }

    /// <summary>
    /// Removes the marks of batch decomposition and goes back to the equipped state of the current
    /// preset.
    /// </summary>
    public void UpdateListItemsEquipState()
    {
        foreach (var (strPK, vCell) in m_dicInven)
        {
            vCell.SetSelected(false);
            ShowLoaded(strPK, vCell, IsLoaded);
        }
    }

    static void ShowLoaded(string strPK, G_Mirt_UIRuneListItemCtrl vCell, Func<string, int, bool> vIsLoaded)
    {
        // GetItemBaseData leaves this null for a cell without a row, and the cell then keeps the
        // mark it has.
        G_ExtragearData? vRow = null;
        vCell.GetItemBaseData(ref vRow);
        if (vRow is not null)
            vCell.SetEquippedState(vIsLoaded(strPK, vRow.a_iID));
    }

    public void UpdateList()
    {
        foreach (var vCell in m_dicInven.Values)
            vCell.UpdateUserData();
    }

    public void UpdateListItem(string strPK)
    {
        if (m_dicInven.TryGetValue(strPK, out var vCell))
            vCell.UpdateUserData();
    }

    /// <summary>
    /// Forgets the choice without redrawing the details; they follow at the next
    /// UpdateItemDetailInfo.
    /// </summary>
    public void DisableFocusListItem()
    {
        foreach (var vCell in m_dicInven.Values)
            vCell.SetFocus(false);
        m_strSelectedInvenPK = "";
    }

    // The guide

    public void UpdateGuideHelper()
    {
        // Without a quest the type is null, both comparisons are false and the helpers are
        // switched off.
        var eType = G_GuideQuest.a_vQuest?.a_eType;
        bool bEnhance = eType == GT_MissionType.Levelup_Extragear, bEquip = eType == GT_MissionType.Equipped_Extragear;
        G_GuideQuest.ShowLine(m_vObject_guide_helper, m_vLabel_guide_helper, bEnhance || bEquip);
        G_GuideQuest.Point(m_vObject_helper_enhance, bEnhance);
        G_GuideQuest.Point(m_vObject_helper_equip, bEquip);
    }

    public void HideGuideHelper()
    {
        foreach (var vHelper in (SceneObject[])[m_vObject_guide_helper, m_vObject_helper_enhance, m_vObject_helper_equip])
            vHelper.SetActive(false);
    }

    public void OnTouchedHelp() => Hud?.ShowHelpPopup(G_Text.Get("text_key_help_extra_gear"));
}
