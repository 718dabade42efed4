/*
 * Shows and changes which runes the lantern holds, and weighs the parts of the preset in use
 * against what the cores can carry. Parts go in through OnTouchedEquip and out through
 * OnTouchedRelease; after the growth data has changed, OnLoadChanged rebuilds the cells, renews
 * the hero's effects and saves. A core takes a second step: OpenCoreEquipMode waits for a socket,
 * and the touch on it leads to PlaceCore. A focused socket or part also focuses its rune in the
 * bag, and only one of the two has the focus at a time.
 */
namespace Lanternfall;

// What the lantern holds: cores in its sockets, which serve all presets, and the parts of one preset.
public partial class G_Mirt_UIGrowthRuneView
{
    protected G_UITabGroupCtrl m_vPresetButtonGroupCtrl;
    protected ScrollView m_vLoadScrollView;
    protected Table m_vLoadTable;
    protected Label m_vLabel_current_weight;
    protected Label m_vLabel_max_weight;

    /// <summary>By the numbers of the sockets.</summary>
    protected G_UIExtraCoreItemCtrl[] m_vCoreEquipppedCtrls = [];

    /// <summary>Open while a core looks for its socket.</summary>
    protected SceneObject m_vView_core_equip_mode;
    protected G_UIExtraListItemCtrl? m_vCoreCandidate;
    protected Label m_vLabel_target_weight_value;

    /// <summary>What each socket carries now.</summary>
    protected Label[] m_arrayEquippedWeightValue = [];

    /// <summary>
    /// Cells of the shown preset's parts by rune key; rebuilt by ResetLoadExtraPartsItemList.
    /// </summary>
    readonly Dictionary<string, G_UIExtraListItemCtrl> m_dicLoadPartsRunes = [];
    /// <summary>
    /// Preset shown here, from 0. OnTouchedPresetButton keeps it equal to the preset in use.
    /// </summary>
    int m_iSelectedPreset;

    /// <summary>Focused socket; -1 for none.</summary>
    int m_iSelectedCoreItemIndex = -1;

    /// <summary>Focused rune in the glass; empty for none.</summary>
    string m_strSelectedLoadPartsPK = "";

    /// <summary>
    /// The first keeps the tabs from being bound twice; the second holds the result of the last
    /// weighing.
    /// </summary>
    bool m_bPresetBound, m_bIsOverWeight;

    public bool a_bIsOverWeight => m_bIsOverWeight;

    public void UpdateWeightData(bool bShowMessage)
    {
        // Capacity comes from the cores, load from the parts. The flag and the colour are renewed
        // each time, and bShowMessage only decides about the toast.
        float fCapacity = G_Calculator.GetMaxCoreRuneWeight(), fLoad = G_Calculator.GetCurrentLoadPartsWeight();
        m_bIsOverWeight = G_Calculator.IsTooHeavy(fLoad, fCapacity);
        m_vLabel_current_weight.Text = Colored($"{fLoad:N3}", m_bIsOverWeight);
        m_vLabel_max_weight.Text = $"/ {fCapacity:N3}";
        if (bShowMessage && m_bIsOverWeight)
            ShowToast("text_key_overflow_extra_load_weight");
    }

    public void UpdateCoreExtraLoadItemList()
    {
        for (int i = 0; i < m_vCoreEquipppedCtrls.Length; i++)
            m_vCoreEquipppedCtrls[i].ResetCtrl(Growth.GetCoreRunePK(i), i, OnTouchedCoreExtraItemCtrl);
        // A core that still looks for its socket sees the change.
        if (m_vView_core_equip_mode.ActiveSelf)
            OpenCoreEquipMode();
        // Another core means another capacity, so the same parts may now be too heavy.
        UpdateWeightData(true);
    }

    public void UpdateCoreRuneUserData()
    {
        foreach (var vSlot in m_vCoreEquipppedCtrls)
            vSlot.UpdateUserData();
    }

    public void ResetLoadExtraPartsItemList()
    {
        DeleteAllChildInTable(m_vLoadTable);
        m_dicLoadPartsRunes.Clear();
        List<string>? vKeys = null;
        Growth.GetPartsRuneList(m_iSelectedPreset, ref vKeys);
        // Repeated keys, runes that can't be found and cells that can't be made are skipped, but
        // the position still counts on: keys a, a, b give cells at 0 and 2. The check for repeats
        // comes before CreateUI, so no stray cell is made.
        for (int i = 0; i < (vKeys?.Count ?? 0); i++)
            if (!m_dicLoadPartsRunes.ContainsKey(vKeys![i]) && G_Calculator.FindRune(vKeys[i]) is var (vRune, _)
                && CreateUI<G_UIExtraListItemCtrl>(G_Constant.m_strMirtEquipRuneItemCtrl, m_vLoadTable.Object) is { } vCell)
            {
                vCell.Initialize();
                vCell.ResetCtrl(vRune.m_strPK, i, vRune.m_iID, GT_UIListItemType.EquipItem, OnTouchedPartsLoadItem);
                m_dicLoadPartsRunes.Add(vRune.m_strPK, vCell);
            }
        StartRoutine(ResetScroll(m_vLoadScrollView, vTable: m_vLoadTable));
    }

    public void UpdateLoadPartsRune()
    {
        foreach (var vCell in m_dicLoadPartsRunes.Values)
            vCell.UpdateUserData();
    }

    // Putting in

    public void OnTouchedEquip()
    {
        if (m_vUserData is not { } vRune || m_vBaseData is not { } vRow)
            return;
        // A core needs a socket first, so nothing is changed yet; PlaceCore does that.
        if (vRow.a_eExtragearType == GT_ExtragearType.Core)
        {
            OpenCoreEquipMode();
            return;
        }
        // Weighs the load as it would be with this rune, before anything changes: 3.5 in the
        // preset and 0.4 for the rune are tested as 3.9.
        float fLoad = G_Calculator.GetTargetPresetLoadPartsWeight(m_iSelectedPreset) + G_Calculator.GetRuneWeight(vRune.m_strPK, vRow.a_iID, 0);
        if (G_Calculator.IsTooHeavy(fLoad, G_Calculator.GetMaxCoreRuneWeight()))
        {
            ShowToast("text_key_cannot_equip_by_overflow_extra_load_weight");
            return;
        }
        Growth.InsertPartsRune(m_iSelectedPreset, vRune.m_strPK);
        Player.a_vUserMissionData.Report(GT_MissionType.Equipped_Extragear, 1);
        OnLoadChanged(false);
        // The cells have just been rebuilt, so the effect has to play on the new one, which is
        // looked up by key.
        if (m_dicLoadPartsRunes.TryGetValue(vRune.m_strPK, out var vCell))
            vCell.PlayLevelupVFX();
    }

    public void OnTouchedRelease()
    {
        if (m_vUserData is not { } vRune || m_vBaseData is not { } vRow)
            return;
        // Only parts are taken out here. For a core just the refresh below runs.
        if (vRow.a_eExtragearType != GT_ExtragearType.Core)
        {
            Growth.ExtractPartsRune(m_iSelectedPreset, vRune.m_strPK);
            m_strSelectedLoadPartsPK = "";
        }
        OnLoadChanged(true);
    }

    /// <summary>The preset holds other runes than before: the hero feels it at once, and everything here shows it.</summary>
    void OnLoadChanged(bool bShowMessage)
    {
        ResetLoadExtraPartsItemList();
        if (G_GameFieldMGR.a_vCharStatus is { } vStatus)
        {
            vStatus.m_vEquipEffectStatus.UpdatePartsRune();
            News.BattlePowerChanged();
        }
        // The marks in the bag depend on the mode: in batch mode a rune loaded in any preset is
        // marked, otherwise the usual equip state is shown.
        UpdateListBatchDecompositionMode(m_bBatchDecomposeMode);
        UpdateItemDetailInfo();
        UpdateWeightData(bShowMessage);
        Player.SaveAndFlagGrowth();
    }

    // Cores and their sockets

    public void OpenCoreEquipMode()
    {
        m_vView_core_equip_mode.SetActive(true);
        foreach (var vSlot in m_vCoreEquipppedCtrls)
            vSlot.SetEquipMode(true);
        float fCandidate = G_Calculator.GetCoreRuneWeight(m_strSelectedInvenPK);
        for (int i = 0; i < m_arrayEquippedWeightValue.Length; i++)
        {
            // Colours the sockets that PlaceCore would refuse. With a candidate of 4.000, a socket
            // carrying 5.000 is marked, but one carrying 4.000 isn't.
            float fPayload = G_Calculator.GetCoreRuneWeight(i);
            m_arrayEquippedWeightValue[i].Text = Colored($"{fPayload:N3}", fPayload > fCandidate);
        }
        m_vLabel_target_weight_value.Text = $"{fCandidate:N3}";
        if (m_vCoreCandidate != null && m_vBaseData is { } vRow)
            m_vCoreCandidate.ResetCtrl(m_strSelectedInvenPK, 0, vRow.a_iID, GT_UIListItemType.Representative, null);
    }

    public void CloseCoreEquipMode()
    {
        m_vView_core_equip_mode.SetActive(false);
        foreach (var vSlot in m_vCoreEquipppedCtrls)
            vSlot.SetEquipMode(false);
    }

    public void OnTouchedCoreExtraItemCtrl(int iSlot)
    {
        // The same touch means two things: while a core looks for its socket it places the core,
        // otherwise it moves the focus.
        if (m_vView_core_equip_mode.ActiveSelf)
            PlaceCore(iSlot);
        else if (iSlot != m_iSelectedCoreItemIndex)
            FocusCore(iSlot);
    }

    void PlaceCore(int iSlot)
    {
        // A core may only replace one that carries the same or less, so a swap doesn't lower what
        // this socket bears. Equal values pass.
        if (G_Calculator.GetCoreRuneWeight(iSlot) > G_Calculator.GetCoreRuneWeight(m_strSelectedInvenPK))
        {
            ShowToast("text_key_cannot_equip_core_rune");
            return;
        }
        Growth.UpdateCoreRune(iSlot, m_strSelectedInvenPK);
        UpdateCoreExtraLoadItemList();
        UpdateListItemsEquipState();
        UpdateItemDetailInfo();
        // While the mode is open, UpdateCoreExtraLoadItemList opens it again to redraw it, so
        // closing comes after that call.
        CloseCoreEquipMode();
        RefreshCoreEffects();
        Player.SaveAndFlagGrowth();
    }

    static void RefreshCoreEffects()
    {
        if (G_GameFieldMGR.a_vCharStatus is not { } vStatus)
            return;
        vStatus.m_vEquipEffectStatus.UpdateCoreRune();
        News.BattlePowerChanged();
    }

    void FocusCore(int iSlot)
    {
        DisableFocusLoadItem();
        DisableFocusCoreItem();
        // Set after DisableFocusCoreItem, which puts the index back to -1.
        m_iSelectedCoreItemIndex = iSlot;
        m_vCoreEquipppedCtrls[iSlot].SetFocus(true);
        FocusInBag(Growth.GetCoreRunePK(iSlot));
    }

    public void OnTouchedPartsLoadItem(string strPK)
    {
        if (strPK == m_strSelectedLoadPartsPK)
            return;
        DisableFocusCoreItem();
        DisableFocusLoadItem();
        // Set after DisableFocusLoadItem, which empties the key.
        m_strSelectedLoadPartsPK = strPK;
        if (m_dicLoadPartsRunes.TryGetValue(strPK, out var vCell))
            vCell.SetFocus(true);
        // If the bag already has this rune chosen, its focus is left alone.
        if (strPK != m_strSelectedInvenPK)
            FocusInBag(strPK);
    }

    void FocusInBag(string strPK)
    {
        int iIndex = Owned.GetExtraDataInvenIdx(strPK);
        // A key that isn't in the bag gives no usable index, and in batch mode a touch on the
        // lantern must not disturb the choice; both leave the bag as it is.
        if (iIndex >= 0 && !m_bBatchDecomposeMode)
            FocusingListItem(strPK, iIndex);
    }

    public void DisableFocusCoreItem()
    {
        foreach (var vSlot in m_vCoreEquipppedCtrls)
            vSlot.SetFocus(false);
        m_iSelectedCoreItemIndex = -1;
    }

    public void DisableFocusLoadItem()
    {
        foreach (var vCell in m_dicLoadPartsRunes.Values)
            vCell.SetFocus(false);
        m_strSelectedLoadPartsPK = "";
    }

    // Presets

    public void InitializePresetCtrl()
    {
        if (!m_bPresetBound)
            m_vPresetButtonGroupCtrl.ResetCtrl(OnTouchedPresetButton);
        m_bPresetBound = true;
        // Tabs count from 1, so preset 0 is tab 1.
        m_vPresetButtonGroupCtrl.OnButtonTouched(Growth.m_iExtraPresetID + 1);
    }

    /// <param name="iNumber">From 1.</param>
    public void OnTouchedPresetButton(int iNumber)
    {
        // Choosing a tab also puts that preset to use. This has to come first, because
        // GetCurrentLoadPartsWeight takes no preset and weighs the current one.
        m_iSelectedPreset = Growth.m_iExtraPresetID = iNumber - 1;
        // A core that has left since then may have carried it.
        if (G_Calculator.IsTooHeavy(G_Calculator.GetCurrentLoadPartsWeight(), G_Calculator.GetMaxCoreRuneWeight()))
        {
            // The whole preset is emptied rather than just the parts that are too much.
            Growth.ClearLoadPartsRune(m_iSelectedPreset);
            ShowToast("text_key_popup_reset_load_rune_by_overweight");
        }
        // Saves the new preset number as well, even if no part was removed.
        OnLoadChanged(false);
    }

    /// <summary>For presets that aren't there yet.</summary>
    public void OnTouchedLockPreset() => ShowToast("text_key_coming_update");

    public void OnTouchedResetPartsLoad() => Ask("text_key_notice", "text_key_popup_reset_preset", ResetLoadPartsRunes);

    public void OnTouchedResetCoreLoad() => Ask("text_key_notice", "text_key_popup_reset_load_core_rune", ResetLoadCoreRunes);

    static void Ask(string strTitleKey, string strTextKey, Action vConfirm)
    {
        // The action runs only if the player confirms. Without a game scene there is no question,
        // and nothing happens.
        G_GameMGR.a_vGameSceneCtrl?.CreateMessageBox(false, G_Text.Get(strTitleKey), G_Text.Get(strTextKey), vConfirm, null);
    }

    public void ResetLoadPartsRunes()
    {
        Growth.ClearLoadPartsRune(m_iSelectedPreset);
        OnLoadChanged(false);
    }

    /// <summary>Without cores nothing carries the parts, so they come down in all presets.</summary>
    public void ResetLoadCoreRunes()
    {
        // Cores and parts are both cleared before anything is refreshed.
        // UpdateCoreExtraLoadItemList weighs with the message on, so parts still loaded would be
        // held against a lantern without cores.
        Growth.ClearLoadCoreRune();
        Growth.ClearAllLoadPartsRune();
        UpdateCoreExtraLoadItemList();
        RefreshCoreEffects();
        OnLoadChanged(false);
    }
}
