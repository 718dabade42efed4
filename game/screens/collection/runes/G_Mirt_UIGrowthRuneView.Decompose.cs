/*
 * Deletes spare runes from the bag and pays out the teardown value of their rows. Both ways end in
 * Decompose once the player has confirmed: OnTouchedDecomposition hands it the chosen rune's key,
 * OnTouchedApplyBatchDecomposition the keys gathered in m_vDecomposeTarget. That list is filled
 * rune by rune in ChooseForDecomposition and by grade in OnTouchedDecomposeGrade. FindSpare guards
 * both and is asked again at deletion.
 */
namespace Lanternfall;

// Runes that nobody needs are taken apart, one by one or many at once.
public partial class G_Mirt_UIGrowthRuneView
{
    /// <summary>What the four switches stand for.</summary>
    static readonly GT_Grade[] m_arrayGrades = [GT_Grade.C, GT_Grade.B, GT_Grade.A, GT_Grade.S];

    protected G_UIButtonDisableCtrl m_vButton_decompose;
    protected SceneObject m_vButton_batch_decomposition_mode;

    /// <summary>The buttons of the chosen rune; they rest while many are chosen.</summary>
    protected SceneObject m_vObject_detail_bottom_group;
    protected SceneObject m_vObject_batch_decompose_group;
    protected SceneObject m_vBatch_decompose_mode;
    protected List<G_UIToggleButtonCtrl> m_vButton_grade_switchs = [];
    protected Label m_vLabel_gain_rune_piece_count;

    /// <summary>
    /// Keys of the runes chosen in batch mode, each at most once.
    /// </summary>
    readonly List<string> m_vDecomposeTarget = [];
    bool m_bBatchDecomposeMode;

    public void OnTouchedDecomposition()
    {
        if (m_vUserData is not { } vRune)
            return;
        if (vRune.m_bIsLocked)
            ShowToast("text_key_cannot_decomposition_at_lockstate");
        else if (IsLoadedAnywhere(vRune.m_strPK, vRune.m_iID))
            ShowToast("text_key_cannot_decomposition_at_equippedstate");
        else
            Ask("text_key_popup_title_notice", "text_key_popup_content_confirm_decompose_extragear", () =>
            {
                Decompose([vRune.m_strPK]);
                UpdateCoreExtraLoadItemList();
                ResetLoadExtraPartsItemList();
            });
    }

    /// <summary>Takes apart what is still there and free, and shows what came out.</summary>
    void Decompose(IEnumerable<string> vKeys)
    {
        // Each key is checked again here, because time passes between choosing and confirming. The
        // row has to be found before the rune is deleted, since the lookup goes by the owned rune;
        // a key that fails either step pays nothing.
        List<G_UIRewardInfoClass>? vGains = [];
        foreach (string strPK in vKeys)
            if (FindSpare(strPK) is { } vRow && Owned.DeleteExtraData(strPK))
                G_Calculator.AddUIRewardInfoClassList(GT_RewardType.Currency, GT_EquipmentType.None, (int)vRow.a_eTeardownGetCurrencyType, vRow.a_iTeardownGetValue, ref vGains);
        foreach (var vGain in vGains!)
            Player.a_vUserCurrencyData.UpdateCurrency((GT_CurrencyType)vGain.a_iValue, vGain.a_iAmount, GT_UIContentsType.Growth_Status, null, true);
        Player.SaveAndFlagGrowth();
        Player.SaveAndFlagEquipment();
        // The chosen rune may be among the deleted ones, so the selection goes before the bag is
        // rebuilt.
        SetEmptySelectItem(true);
        ResetRuneInventory();
        if (vGains.Count > 0)
            G_GameMGR.a_vGameSceneCtrl?.ShowPublicRewardPopup(null, vGains, G_Text.Get("text_key_decomposition_result"));
    }

    /// <summary>The row of an owned rune that is neither locked nor at work anywhere.</summary>
    static G_ExtragearData? FindSpare(string strPK) =>
        G_Calculator.FindRune(strPK) is var (vRune, vRow) && !vRune.m_bIsLocked && !IsLoadedAnywhere(strPK, vRow.a_iID) ? vRow : null;

    // Many at once

    public void OpenBatchDecomposition()
    {
        // Starts with no rune chosen and the switches off, so the count begins at 0.
        m_vDecomposeTarget.Clear();
        ShowBatchMode(true);
        InitializeCheckGradeButtons();
        UpdateGainPieceCount();
    }

    /// <summary>
    /// Closing by itself leaves the chosen keys in the list; the next opening clears them.
    /// </summary>
    public void CloseBatchDecomposition() => ShowBatchMode(false);

    void ShowBatchMode(bool bOn)
    {
        // Set before the refreshes below, because FocusInBag and OnLoadChanged go by this flag.
        m_bBatchDecomposeMode = bOn;
        m_vBatch_decompose_mode.SetActive(bOn);
        m_vObject_batch_decompose_group.SetActive(bOn);
        m_vButton_batch_decomposition_mode.SetActive(!bOn);
        m_vObject_detail_bottom_group.SetActive(!bOn);
        m_vButton_locked.Object.SetActive(!bOn);
        DisableFocusCoreItem();
        DisableFocusLoadItem();
        DisableFocusListItem();
        UpdateItemDetailInfo();
        UpdateListBatchDecompositionMode(bOn);
    }

    /// <summary>Among many, whatever is loaded anywhere is marked: it can't be chosen.</summary>
    public void UpdateListBatchDecompositionMode(bool bOn)
    {
        if (!bOn)
            UpdateListItemsEquipState();
        else
            foreach (var (strPK, vCell) in m_dicInven)
                ShowLoaded(strPK, vCell, IsLoadedAnywhere);
    }

    public void InitializeCheckGradeButtons()
    {
        foreach (var vSwitch in m_vButton_grade_switchs)
            vSwitch.UpdateState(false);
    }

    void ChooseForDecomposition(string strPK)
    {
        // Locked or loaded runes, and keys without a cell in the bag, are ignored without a
        // message.
        if (!m_dicInven.TryGetValue(strPK, out var vCell) || FindSpare(strPK) is null)
            return;
        SetListItemFocus(m_strSelectedInvenPK, false);
        // Remove reports whether the rune was in the list, so one touch chooses it and the next
        // one lets it go.
        if (m_vDecomposeTarget.Remove(strPK))
        {
            vCell.SetSelected(false);
            SetEmptySelectItem(true);
        }
        else
        {
            vCell.SetSelected(true);
            m_vDecomposeTarget.Add(strPK);
            m_strSelectedInvenPK = strPK;
            SetEmptySelectItem(false);
            UpdateItemDetailInfo();
            vCell.SetFocus(true);
        }
        UpdateGainPieceCount();
    }

    /// <summary>A switch has been touched. Switching off takes nothing back: single runes may have been added since.</summary>
    public void OnTouchedDecomposeGrade()
    {
        // Goes by the state of all switches, not just the touched one. Runes already in the list
        // are passed over, since a second entry would count twice: a rune worth 10 would show a
        // gain of 20 but pay 10.
        foreach (var vRune in Owned.m_vExtras)
            if (!m_vDecomposeTarget.Contains(vRune.m_strPK) && m_dicInven.TryGetValue(vRune.m_strPK, out var vCell)
                && FindSpare(vRune.m_strPK) is { } vRow && IsGradeOn(vRow.a_eGrade))
            {
                vCell.SetSelected(true);
                m_vDecomposeTarget.Add(vRune.m_strPK);
            }
        UpdateGainPieceCount();
    }

    bool IsGradeOn(GT_Grade eGrade)
    {
        // The position in m_arrayGrades is the position of the switch: grade A gives 2 and needs
        // at least three switches. A grade without a switch gives -1 and counts as off.
        int iSwitch = Array.IndexOf(m_arrayGrades, eGrade);
        return iSwitch >= 0 && iSwitch < m_vButton_grade_switchs.Count && m_vButton_grade_switchs[iSwitch].GetState();
    }

    public void UpdateGainPieceCount()
    {
        BigInteger iGain = 0;
        // A rune that can't be found any more adds 0, so values of 5 and 7 beside a missing one
        // show 12.
        foreach (string strPK in m_vDecomposeTarget)
            iGain += G_Calculator.FindRune(strPK)?.Row.a_iTeardownGetValue ?? 0;
        m_vLabel_gain_rune_piece_count.Text = G_Calculator.GetCommaNumberText(iGain);
    }

    public void OnTouchedApplyBatchDecomposition()
    {
        if (m_vDecomposeTarget.Count > 0)
            Ask("text_key_popup_title_notice", "text_key_popup_content_confirm_decompose_extragear", () =>
            {
                Decompose(m_vDecomposeTarget);
                // Cleared only now, because Decompose walks through this very list.
                m_vDecomposeTarget.Clear();
                UpdateGainPieceCount();
                // The mode stays open, so the bag that Decompose has reset needs its marks for
                // loaded runes again.
                UpdateListBatchDecompositionMode(true);
            });
    }
}
