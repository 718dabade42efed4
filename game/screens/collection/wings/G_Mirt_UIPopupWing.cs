/*
 * Runs the wing screen: a tab of wing cells, a tab of growth items for the wing stats, and a
 * preview of the hero. ResetPopup picks the tab, ShowTab switches the containers, and the update
 * methods pass changes on to the cells, the stat items or the preview. At most one wing is tried
 * on at a time, and m_iSelectedPreviewWingID links the cell's lit button with what the hero shows.
 * ChallengeTestWing checks whether a trial may start and leaves the start to a routine that also
 * closes the popup.
 */
namespace Lanternfall;

/// <summary>The hero above the clouds, beside all wings; the second tab raises the wing stats that their trials ask for.</summary>
public class G_Mirt_UIPopupWing : G_UICollectionPopup
{
    public enum GT_Mirt_UIPopupTab { None, Wing, Status }

    /// <summary>
    /// Empty until the stat tab is first shown; after that its items are refreshed, not built
    /// again.
    /// </summary>
    readonly Dictionary<GT_BaseStatType, G_Mirt_UIGrowthItem> m_dicGrowthItems = [];

    /// <summary>Tried on; 0 while the hero wears his own.</summary>
    int m_iSelectedPreviewWingID;

    /// <summary>Around the list of wings, and around that of stats.</summary>
    protected SceneObject m_vObject_wings;
    protected SceneObject m_vObject_status;
    protected Table m_vTable;
    protected G_Mirt_UIWingCharacterPreviewCtrl m_vCharacterPreview;

    /// <summary>Hands that point at the way into a trial.</summary>
    protected SceneObject[] m_vChallenge_guide_helper = [];

    GT_Mirt_UIPopupTab a_eTab => (GT_Mirt_UIPopupTab)m_iTab;

    protected override string a_strCellTemplate => G_Constant.m_strMirtUIWingListItemCtrl;

    /// <summary>The guide leads to either tab.</summary>
    protected override GT_UIShortcutType a_eShortcut =>
        G_GuideQuest.a_vQuest?.a_eShortcutType == GT_UIShortcutType.Wing_Status ? GT_UIShortcutType.Wing_Status : GT_UIShortcutType.Wing_Wing;

    protected override GT_UIOverlevelEffectType a_eOverlevelEffect => GT_UIOverlevelEffectType.Wing;

    protected override IReadOnlyList<int> GetIDs() => [.. Rows<G_WingData>().Select(v => v.a_iID)];

    protected override void ResetPreview() => m_vCharacterPreview.ResetCtrl();

    public override void ResetPopup(Action? vOnClose, GT_UIShortcutType eShortcutType = GT_UIShortcutType.None)
    {
        base.ResetPopup(vOnClose, eShortcutType);
        // A shortcut other than Wing_Status, None included, leads to the wing tab.
        Open(eShortcutType == GT_UIShortcutType.Wing_Status ? (int)GT_Mirt_UIPopupTab.Status : (int)GT_Mirt_UIPopupTab.Wing);
    }

    protected override void ShowTab()
    {
        bool bWings = a_eTab == GT_Mirt_UIPopupTab.Wing;
        m_vObject_wings.SetActive(bWings);
        m_vObject_status.SetActive(!bWings);
        Show(m_vOverlevelEffectCtrl, bWings);
        if (!bWings)
        {
            ResetStatList();
            return;
        }
        base.ShowTab();
        // The buttons are set from the ID being tried on, so a list that is shown again still
        // marks the right wing.
        foreach (var vCell in Cells)
            vCell.ResetPreviewButton(OnTouchedItemPreview, vCell.a_iShownID == m_iSelectedPreviewWingID);
    }

    IEnumerable<G_Mirt_UIWingItem> Cells => m_dicItems.Values.Cast<G_Mirt_UIWingItem>();

    void ResetStatList()
    {
        if (m_dicGrowthItems.Count > 0)
        {
            // This refreshes the stat items and not the wings, because ShowTab comes here only
            // when the tab isn't Wing.
            UpdateList();
            return;
        }
        // Only rows with a_bUIOnoffType set get an item, and a row for which CreateUI returns
        // nothing is left out.
        foreach (var vRow in Rows<G_WingStatData>())
            if (vRow.a_bUIOnoffType && CreateUI<G_Mirt_UIGrowthItem>(G_Constant.m_strMirtUIGrowthItemCtrl, m_vTable.Object) is { } vItem)
            {
                vItem.ResetCtrl(vRow, GT_GrowthType.Wing, GT_EnhanceUnitType.Enhance_1);
                m_dicGrowthItems[vRow.a_eType] = vItem;
            }
    }

    public override void UpdateList()
    {
        if (a_eTab == GT_Mirt_UIPopupTab.Wing)
            base.UpdateList();
        else
            foreach (var vItem in m_dicGrowthItems.Values)
                vItem.UpdateUserData(GT_EnhanceUnitType.Enhance_1);
    }

    public override void UpdateCurrency(GT_CurrencyType eType)
    {
        base.UpdateCurrency(eType);
        // The stat items are updated whichever tab is open; before the first visit to their tab
        // there are none to go through.
        foreach (var vItem in m_dicGrowthItems.Values)
            vItem.UpdateAffordable();
    }

    // Called by the stats when they have risen.

    public void UpdateChallegeInfo() => m_vCharacterPreview.UpdateChallengeInfo();

    public void UpdateLockState()
    {
        if (a_eTab == GT_Mirt_UIPopupTab.Status)
            foreach (var vItem in m_dicGrowthItems.Values)
                vItem.UpdateLockState();
    }

    public void UpdateAccountLevel() => m_vCharacterPreview.UpdateAccountLevel();

    // Trying on

    protected override void OnItemSelected() => EndPreview();

    /// <summary>
    /// Toggles a try-on. The comparison has to come before EndPreview, which sets the ID back to 0.
    /// With wing 3 tried on, touching 3 again stops after EndPreview, while touching 5 releases the
    /// button of 3, gives the hero his own wings back and then shows 5.
    /// </summary>
    public void OnTouchedItemPreview(int iWingID)
    {
        bool bAgain = iWingID == m_iSelectedPreviewWingID;
        EndPreview();
        if (bAgain || !m_dicItems.ContainsKey(iWingID))
            return;
        m_iSelectedPreviewWingID = iWingID;
        // It would hide the hero.
        CloseDetail();
        m_vCharacterPreview.SetWingPreview(iWingID);
    }

    /// <summary>
    /// Does nothing without a try-on, so selecting and closing can call it freely. The cell is
    /// found by the ID, so its button must be released before the ID is cleared.
    /// </summary>
    void EndPreview()
    {
        if (m_iSelectedPreviewWingID == 0)
            return;
        if (m_dicItems.GetValueOrDefault(m_iSelectedPreviewWingID) is G_Mirt_UIWingItem vCell)
            vCell.ReleaseButtonPreview();
        m_iSelectedPreviewWingID = 0;
        m_vCharacterPreview.UpdatePreview();
    }

    /// <summary>The hero wears his own again.</summary>
    public void UpdateCharacterPreview() => m_vCharacterPreview.UpdatePreview();

    public override void OnBtnClose()
    {
        EndPreview();
        base.OnBtnClose();
    }

    // The trial

    public void ChallengeTestWing(int iWingID)
    {
        // Only the wing that G_Calculator names as the next target gets further; another ID, or
        // one without a row, ends here without a message.
        if (iWingID != G_Calculator.GetTestTargetWingID() || Row<G_WingData>(iWingID) is not { } vWing)
            return;
        if (G_Calculator.GetIsPossibleTestOfWing())
            // On the manager: the popup closes on the way.
            G_GameMGR.a_instance.StartRoutine(EnterWingTest(vWing.a_iGetConditionClearStageID));
        else
            ShowToast(G_Calculator.Fill("text_key_desc_wing_trial_no_enter", G_Calculator.GetConditionForChallengeTestOfWing()));
    }

    IEnumerator EnterWingTest(int iStageID)
    {
        if (Row<G_StageData>(iStageID) is not { } vStage)
            yield break;
        G_GameMGR.a_instance.StartGameMode(vStage);
        // The road then opens this popup again.
        G_GameMGR.a_instance.a_ePrevSubType = vStage.a_eSubType;
        // The popup stays for 0.3 seconds of real time after the game mode has been started, and
        // only then closes.
        yield return Wait.RealSeconds(0.3f);
        OnBtnClose();
    }

    // The guide

    protected override bool PointAtTabs() => G_GuideQuest.PointAtTab(m_vTabGroupCtrl, a_eShortcut == GT_UIShortcutType.Wing_Status ? 1 : 0, m_vMainPanel);

    public override void UpdateMenuButtonHelper()
    {
        base.UpdateMenuButtonHelper();
        // The hands show only while the current quest has this type; without a quest the
        // comparison is false and hides them.
        ShowChallengeHelpers(G_GuideQuest.a_vQuest?.a_eType == GT_MissionType.Clear_Dungeon_Wing_First);
    }

    public override void HideGuideHelper()
    {
        base.HideGuideHelper();
        ShowChallengeHelpers(false);
    }

    void ShowChallengeHelpers(bool bShow)
    {
        foreach (var vHelper in m_vChallenge_guide_helper)
            G_GuideQuest.Point(vHelper, bShow);
    }
}
