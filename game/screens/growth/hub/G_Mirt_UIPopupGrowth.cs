/*
 * Hosts the growth tabs and passes changes of money, level, locks and quest on to the views
 * concerned. A touch on a tab leads to OnTouchedTabButton, which stores the tab, lets go of the
 * chosen costume and opens either the runes or a view beside the hero. Stats and properties share
 * one list: ResetList rebuilds it, and m_dicGrowthItems keeps its rows so that later updates reach
 * them without a rebuild. Closing sets the tab back to None, which the next opening relies on.
 */
namespace Lanternfall;

/// <summary>
/// All that makes the hero himself stronger, in five tabs: stats, properties, talents, runes and costumes. Each
/// hosted view is optional.
/// </summary>
public class G_Mirt_UIPopupGrowth : G_PopupBase
{
    /// <summary>The quest for which a hand was hung on a tab already.</summary>
    GT_UIShortcutType m_eGuideShortcut;
    /// <summary>
    /// Its number is also the one that the tab button passes in. None while the popup is closed.
    /// </summary>
    GT_UIGrowthTabType m_eTab;

    /// <summary>Stays from one opening to the next.</summary>
    GT_EnhanceUnitType m_eEnhanceUnit = GT_EnhanceUnitType.Enhance_1;
    /// <summary>
    /// Holds the rows of the open stat or property list by stat. Add throws on a duplicate, so a
    /// stat may occur only once in a list.
    /// </summary>
    readonly Dictionary<GT_BaseStatType, G_Mirt_UIGrowthItem> m_dicGrowthItems = [];

    /// <summary>A costume; 0 for none.</summary>
    int m_iSelectedItemID;

    protected Panel m_vMainPanel;
    protected G_UITabGroupCtrl m_vTabGroupCtrl;
    protected G_Mirt_UICharacterPreviewCtrl? m_vCharacterPreview;
    protected ScrollView m_vScrollView;
    protected Table m_vTable;
    protected G_UITabGroupCtrl m_vEnhanceUnitGroupCtrl;
    protected G_Mirt_UIMyRankingCtrl? m_vMyRankingCtrl;
    protected G_Mirt_UIGrowthAbilityView? m_vAbilityView;
    protected G_Mirt_UIGrowthCostumeListView? m_vCostumeView;
    protected G_Mirt_UIGrowthDetailView? m_vDetailInfoView;

    /// <summary>Shown on every tab but that of the runes, which need all the room.</summary>
    protected SceneObject[] m_arrayCommonMenuViews = [];
    protected G_Mirt_UIGrowthRuneView? m_vRuneView;
    protected List<G_Mirt_UIContentsLockCtrl> m_arrayContentsLocks = [];

    bool a_bStats => m_eTab is GT_UIGrowthTabType.Status or GT_UIGrowthTabType.Property;

    public override void ResetPopup(Action? vOnClose, GT_UIShortcutType eShortcutType = GT_UIShortcutType.None)
    {
        base.ResetPopup(vOnClose, eShortcutType);
        G_GameFieldMGR.a_vCharUnit?.UpdateCameraState(false);
        // The handler has to be set before the start tab is touched, since that touch is what
        // opens the view.
        m_vTabGroupCtrl.ResetCtrl(OnTouchedTabButton);
        // The shortcut is cast straight to a tab, so the numbers of both enums must agree.
        // Growth_Status and shortcuts of other screens lead to the stats.
        m_vTabGroupCtrl.OnButtonTouched(eShortcutType is > GT_UIShortcutType.Growth_Status and <= GT_UIShortcutType.Growth_Costume
            ? (int)eShortcutType : (int)GT_UIGrowthTabType.Status);
        m_vEnhanceUnitGroupCtrl.ResetCtrl(OnTouchedEnhanceButton);
        // Marks the button of the remembered unit. OnTouchedEnhanceButton returns early for a unit
        // that hasn't changed, so the rows just built aren't drawn again.
        m_vEnhanceUnitGroupCtrl.OnButtonTouched((int)m_eEnhanceUnit);
        if (m_vMyRankingCtrl != null)
            m_vMyRankingCtrl.ResetCtrl();
        // Forgets the tab pointed at before, so that the next call can hang the hand there again.
        HideMenuButtonHelper();
        UpdateMenuButtonHelper();
        UpdateContentsLock();
    }

    public void OnTouchedTabButton(int iTab)
    {
        // A touch on the open tab only refreshes numbers; the list isn't rebuilt and a chosen
        // costume stays chosen.
        if (iTab == (int)m_eTab)
        {
            if (a_bStats)
                UpdateList();
            return;
        }
        m_eTab = (GT_UIGrowthTabType)iTab;
        ReleaseCostume();
        foreach (var vView in m_arrayCommonMenuViews)
            vView.SetActive(m_eTab != GT_UIGrowthTabType.Rune);
        m_vEnhanceUnitGroupCtrl.Object.SetActive(a_bStats);
        Show(m_vDetailInfoView, false);
        // A number outside the known tabs opens no view.
        if (m_eTab == GT_UIGrowthTabType.Rune)
            OpenRunes();
        else if (m_eTab is >= GT_UIGrowthTabType.Status and <= GT_UIGrowthTabType.Costume)
            OpenBesideHero();
        SetCurrencyGroup();
    }

    void OpenRunes()
    {
        if (m_vRuneView == null)
            return;
        m_vRuneView.EnableObject();
        m_vRuneView.ResetCtrl();
    }

    /// <summary>The tabs that leave the hero in view.</summary>
    void OpenBesideHero()
    {
        if (m_vCharacterPreview != null)
        {
            m_vCharacterPreview.ResetCtrl();
            m_vCharacterPreview.UpdateButtonHelp(a_bStats ? GT_UIContentsType.None : a_eContents);
            m_vCharacterPreview.EnableObject();
        }
        // The parent is switched rather than the scroll view, so whatever else lies under it
        // appears and disappears along with the list.
        m_vScrollView.Object.Parent!.SetActive(a_bStats);
        Show(m_vAbilityView, m_eTab == GT_UIGrowthTabType.Ability);
        Show(m_vCostumeView, m_eTab == GT_UIGrowthTabType.Costume);
        if (m_vRuneView != null)
            m_vRuneView.CloseMenu();
        if (a_bStats)
            ResetList();
        else if (m_eTab == GT_UIGrowthTabType.Ability && m_vAbilityView != null)
            m_vAbilityView.ResetCtrl();
        else if (m_eTab == GT_UIGrowthTabType.Costume && m_vCostumeView != null)
            m_vCostumeView.ResetCtrl(OnTouchedCostumeItem);
    }

    /// <summary>
    /// Counts from Status: the tab two places after it gives Growth_Status + 2. A tab below Status
    /// is raised to 0 and so gives Growth_Status itself.
    /// </summary>
    GT_UIContentsType a_eContents => GT_UIContentsType.Growth_Status + Math.Max((int)m_eTab - (int)GT_UIGrowthTabType.Status, 0);

    public void SetCurrencyGroup() => ResetCurrencyGroup(a_eContents);

    // Stats and properties

    public void ResetList()
    {
        // Widgets and dictionary are emptied together. Rows left in the dictionary would make Add
        // throw when the same stat comes again.
        DeleteAllChildInTable(m_vTable);
        m_dicGrowthItems.Clear();
        List<G_StatData>? vRows = null;
        if (m_eTab == GT_UIGrowthTabType.Status)
            G_BaseStatData.GetStatList(ref vRows);
        else if (m_eTab == GT_UIGrowthTabType.Property)
            G_PropertyStatData.GetStatList(ref vRows);
        foreach (var vRow in vRows ?? [])
        {
            // Rows switched off for the screen get no item, and neither does one whose widget
            // can't be made.
            if (!vRow.a_bUIOnoffType || CreateUI<G_Mirt_UIGrowthItem>(G_Constant.m_strMirtUIGrowthItemCtrl, m_vTable.Object) is not { } vItem)
                continue;
            // The cast needs Status and Property to have the same numbers in GT_GrowthType as in
            // the tab enum.
            vItem.ResetCtrl(vRow, (GT_GrowthType)m_eTab, m_eEnhanceUnit);
            m_dicGrowthItems.Add(vRow.a_eType, vItem);
        }
        ShowOneByOne(m_vTable);
        G_GameMGR.a_instance.StartRoutine(ResetScroll(m_vScrollView, vTable: m_vTable));
    }

    public void UpdateList()
    {
        foreach (var vItem in m_dicGrowthItems.Values)
            vItem.UpdateUserData(m_eEnhanceUnit);
    }

    public void UpdateLockState()
    {
        foreach (var vItem in m_dicGrowthItems.Values)
            vItem.UpdateLockState();
    }

    public override void UpdateCurrency(GT_CurrencyType eType)
    {
        base.UpdateCurrency(eType);
        // The rows aren't filtered by currency; each checks its own and returns early if nothing
        // has changed for it.
        foreach (var vItem in m_dicGrowthItems.Values)
            vItem.UpdateAffordable();
        if (m_vRuneView != null && m_vRuneView.Object.ActiveInHierarchy)
            m_vRuneView.SetCostInfo();
    }

    public void OnTouchedEnhanceButton(int iUnit)
    {
        if (iUnit == (int)m_eEnhanceUnit)
            return;
        m_eEnhanceUnit = (GT_EnhanceUnitType)iUnit;
        UpdateList();
    }

    // The hero beside the tabs

    /// <summary>The account has gained a level.</summary>
    public void LevelupProcess()
    {
        if (m_vAbilityView != null && m_vAbilityView.Object.ActiveInHierarchy)
            m_vAbilityView.NotifyLevelup();
        if (m_vCharacterPreview != null)
            m_vCharacterPreview.UpdateAccountLevel();
    }

    public void UpdateCharacterPreview()
    {
        if (m_vCharacterPreview != null)
            m_vCharacterPreview.ResetCtrl();
    }

    public void UpdateCharacterPreviewBattlePower()
    {
        if (m_vCharacterPreview != null)
            m_vCharacterPreview.UpdateBattlePower();
    }

    // Costumes

    public void OnTouchedCostumeItem(int iCostumeID)
    {
        // A second touch on the chosen costume does nothing until ReleaseCostume has set the id
        // back to 0.
        if (m_vDetailInfoView == null || m_vCostumeView == null || iCostumeID == m_iSelectedItemID)
            return;
        // The old focus is removed first, so that no two costumes are marked. If the new one can't
        // take the focus, none is chosen.
        ReleaseCostume();
        if (!m_vCostumeView.SetFocus(iCostumeID, true))
            return;
        m_iSelectedItemID = iCostumeID;
        // His wings would look out behind the curtains.
        Show(m_vCharacterPreview, false);
        m_vDetailInfoView.EnableObject();
        // The callback brings the hero back and then releases the costume, without which the same
        // one couldn't be opened again.
        m_vDetailInfoView.ResetCtrl(GT_UIGrowthTabType.Costume, iCostumeID, () =>
        {
            Show(m_vCharacterPreview, true);
            UpdateCharacterPreview();
            ReleaseCostume();
        });
    }

    /// <summary>
    /// Also runs when nothing is chosen, and then passes id 0 to the costume list.
    /// </summary>
    void ReleaseCostume()
    {
        if (m_vCostumeView != null)
            m_vCostumeView.SetFocus(m_iSelectedItemID, false);
        m_iSelectedItemID = 0;
    }

    public void SetEquipStateCostume(int iCostumeID, bool bEquipped)
    {
        if (m_vCostumeView != null)
            m_vCostumeView.UpdateEquipState(iCostumeID, bEquipped);
    }

    // The guide quest and locks

    public void UpdateMenuButtonHelper()
    {
        if (!Player.a_vUserOptionData.m_bShowQuestGuide)
        {
            HideGuideHelper();
            return;
        }
        // Without a quest the hints stay as they are; only the option above hides them.
        if (G_GuideQuest.a_vQuest is not { } vQuest)
            return;
        var eShortcut = vQuest.a_eShortcutType;
        // The tab is remembered only if PointAtTab succeeds, so a failed try is repeated at the
        // next call. The index starts at 0 for Growth_Status.
        if (eShortcut != m_eGuideShortcut && eShortcut is >= GT_UIShortcutType.Growth_Status and <= GT_UIShortcutType.Growth_Costume
            && G_GuideQuest.PointAtTab(m_vTabGroupCtrl, eShortcut - GT_UIShortcutType.Growth_Status, m_vMainPanel))
            m_eGuideShortcut = eShortcut;
        // At most one of these three is updated, the first that is visible. The detail view is
        // asked separately, because it can be open together with the costume list.
        if (m_vAbilityView != null && m_vAbilityView.Object.ActiveInHierarchy)
            m_vAbilityView.UpdateGuideHelper();
        else if (m_vRuneView != null && m_vRuneView.Object.ActiveInHierarchy)
            m_vRuneView.UpdateGuideHelper();
        else if (m_vCostumeView != null && m_vCostumeView.Object.ActiveInHierarchy)
            m_vCostumeView.UpdateGuideHelper();
        if (m_vDetailInfoView != null && m_vDetailInfoView.Object.ActiveInHierarchy)
            m_vDetailInfoView.UpdateGuideHelper();
    }

    public void HideGuideHelper()
    {
        HideMenuButtonHelper();
        // Redrawing a row ends in its own UpdateGuideHelper, which is how the hints on the rows
        // are brought up to date.
        UpdateList();
        if (m_vAbilityView != null)
            m_vAbilityView.HideGuideHelper();
        if (m_vRuneView != null)
            m_vRuneView.HideGuideHelper();
        if (m_vCostumeView != null)
            m_vCostumeView.HideGuideHelper();
        if (m_vDetailInfoView != null)
            m_vDetailInfoView.HideGuideHelper();
    }

    public void HideMenuButtonHelper() => m_eGuideShortcut = GT_UIShortcutType.None;

    public void UpdateContentsLock()
    {
        foreach (var vLock in m_arrayContentsLocks)
            if (vLock != null)
                vLock.ResetCtrl();
    }

    public override void OnBtnClose()
    {
        // If the tab were kept, opening the popup on it again would count as a touch on the open
        // tab, and its view wouldn't be set up.
        m_eTab = GT_UIGrowthTabType.None;
        if (m_vRuneView != null)
            m_vRuneView.CloseMenu();
        if (m_vCostumeView != null)
            m_vCostumeView.CloseMenu();
        base.OnBtnClose();
    }
}
