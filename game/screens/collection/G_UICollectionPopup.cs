namespace Lanternfall;

/// <summary>
/// All things of a kind, owned or not, beside a view of what the hero uses of them, which makes room for the detail
/// view of a touched one.
/// </summary>
public abstract class G_UICollectionPopup : G_PopupBase
{
    /// <summary>0 before the first opening.</summary>
    protected int m_iTab;
    protected int m_iSelectedID;
    protected readonly Dictionary<int, G_UICollectionCellCtrl> m_dicItems = [];

    /// <summary>The quest for which a hand was hung on the tab already.</summary>
    GT_UIShortcutType m_eGuideShortcut;

    protected Panel m_vMainPanel;
    protected G_UITabGroupCtrl m_vTabGroupCtrl;
    protected ScrollView? m_vScrollView;
    protected Grid m_vGrid;
    protected G_Mirt_UIMyRankingCtrl? m_vMyRankingCtrl;
    protected G_UICollectionDetailView m_vDetailInfoView;
    protected G_Mirt_UIOverlevelEffectCtrl? m_vOverlevelEffectCtrl;

    protected SceneObject? m_vObject_guide_helper;
    protected Label? m_vLabel_guide_helper;

    protected abstract string a_strCellTemplate { get; }
    protected abstract GT_UIShortcutType a_eShortcut { get; }
    protected abstract GT_UIOverlevelEffectType a_eOverlevelEffect { get; }

    /// <summary>What the open tab lists, in the order of the tables.</summary>
    protected abstract IReadOnlyList<int> GetIDs();

    /// <summary>What the hero uses of the open tab: a long list opens there.</summary>
    protected virtual int a_iUsedID => 0;

    protected abstract void ResetPreview();

    public override void ResetPopup(Action? vOnClose)
    {
        base.ResetPopup(vOnClose);
        Open(1);
    }

    /// <param name="iTab">From 1.</param>
    protected void Open(int iTab)
    {
        G_GameFieldMGR.a_vCharUnit?.UpdateCameraState(false);
        m_vTabGroupCtrl.ResetCtrl(OnToucehdTabButton);
        m_vTabGroupCtrl.OnButtonTouched(iTab);
        if (m_vMyRankingCtrl != null)
            m_vMyRankingCtrl.ResetCtrl();
        ResetPreview();
        UpdateOverlevelEffect();
        m_eGuideShortcut = GT_UIShortcutType.None;
        UpdateMenuButtonHelper();
    }

    public void OnToucehdTabButton(int iTab)
    {
        if (iTab == m_iTab)
        {
            UpdateList();
            return;
        }
        CloseDetail();
        m_iTab = iTab;
        ShowTab();
    }

    protected virtual void ShowTab()
    {
        if (m_vOverlevelEffectCtrl != null)
            m_vOverlevelEffectCtrl.ResetCtrl(a_eOverlevelEffect);
        ResetList();
    }

    /// <summary>One cell for each thing; those that stand there are used again.</summary>
    public void ResetList()
    {
        SelectItem(0);
        m_dicItems.Clear();
        var vIDs = GetIDs();
        while (m_vGrid.Items.Count > vIDs.Count)
            m_vGrid.Items[^1].Remove();
        for (int i = 0; i < vIDs.Count; i++)
        {
            var vCell = i < m_vGrid.Items.Count
                ? m_vGrid.Items[i].GetComponent<G_UICollectionCellCtrl>()
                : CreateUI<G_UICollectionCellCtrl>(a_strCellTemplate, m_vGrid.Object);
            if (vCell == null)
                return;
            vCell.Initialize();
            vCell.ResetCtrl(vIDs[i], GT_UIListItemType.ListItem, OnTouchedListItem);
            m_dicItems[vIDs[i]] = vCell;
        }
        int iPerLine = Math.Max(m_vGrid.PerLine, 1), iUsedLine = vIDs.Index().FirstOrDefault(v => v.Item == a_iUsedID).Index / iPerLine;
        // One line more: there is what he may use next.
        StartRoutine(ResetScroll(m_vScrollView, vOnFinish: () =>
            ResetScrollCenterOnChild(true, m_vScrollView, iUsedLine + 1, (vIDs.Count + iPerLine - 1) / iPerLine, m_vGrid.CellHeight)));
    }

    public virtual void UpdateList()
    {
        foreach (var vCell in m_dicItems.Values)
            vCell.UpdateUserData();
    }

    public void UpdateListItem(int iID) => m_dicItems.GetValueOrDefault(iID)?.UpdateUserData();

    /// <summary>Something has come into this cell by the player's doing.</summary>
    public void LightUpListItem(int iID) => m_dicItems.GetValueOrDefault(iID)?.PlayLevelupVFX();

    public void OnTouchedListItem(int iID)
    {
        if (iID == m_iSelectedID || !m_dicItems.ContainsKey(iID))
            return;
        SelectItem(iID);
        OnItemSelected();
        m_vDetailInfoView.EnableObject();
        m_vDetailInfoView.ResetCtrl(iID, OnDetailClosed);
    }

    /// <summary>What the hero uses of these things. False for nothing, and for what another screen lists.</summary>
    public virtual bool OpenUsed(int iID)
    {
        OnTouchedListItem(iID);
        return m_dicItems.ContainsKey(iID);
    }

    /// <summary>What he wears in this place; the list may have a tab for it, also while it is empty.</summary>
    public virtual bool OpenPlace(GT_EquipmentType ePlace, int iID) => OpenUsed(iID);

    protected virtual void OnItemSelected() { }

    void SelectItem(int iID)
    {
        m_dicItems.GetValueOrDefault(m_iSelectedID)?.SetFocus(false);
        m_iSelectedID = iID;
        m_dicItems.GetValueOrDefault(iID)?.SetFocus(true);
    }

    /// <summary>The hero is back, and what he uses may have grown.</summary>
    void OnDetailClosed()
    {
        SelectItem(0);
        ResetPreview();
    }

    protected void CloseDetail()
    {
        if (m_vDetailInfoView.Object.ActiveSelf)
            m_vDetailInfoView.OnTouchedClose();
    }

    /// <summary>Money comes in with every kill, and may pay for what couldn't be bought.</summary>
    public override void UpdateCurrency(GT_CurrencyType eType)
    {
        base.UpdateCurrency(eType);
        if (m_vDetailInfoView.Object.ActiveInHierarchy)
            m_vDetailInfoView.SetCostInfo();
    }

    public void UpdateOverlevelEffect()
    {
        if (m_vOverlevelEffectCtrl != null)
            m_vOverlevelEffectCtrl.UpdateUserData();
    }

    public virtual void UpdateMenuButtonHelper()
    {
        if (G_GuideQuest.a_vQuest is not { } vQuest)
        {
            HideGuideHelper();
            return;
        }
        bool bLeadsHere = vQuest.a_eShortcutType == a_eShortcut;
        if (bLeadsHere && m_eGuideShortcut != a_eShortcut && PointAtTabs())
            m_eGuideShortcut = a_eShortcut;
        G_GuideQuest.ShowLine(m_vObject_guide_helper, m_vLabel_guide_helper, bLeadsHere);
        m_vDetailInfoView.UpdateGuideHelper(vQuest);
    }

    /// <summary>Hangs hands on the tabs that lead on.</summary>
    protected virtual bool PointAtTabs() => G_GuideQuest.PointAtTab(m_vTabGroupCtrl, 0, m_vMainPanel);

    public virtual void HideGuideHelper()
    {
        m_eGuideShortcut = GT_UIShortcutType.None;
        G_GuideQuest.ShowLine(m_vObject_guide_helper, m_vLabel_guide_helper, false);
        m_vDetailInfoView.HideGuideHelper();
    }

    public override void OnBtnClose()
    {
        CloseDetail();
        base.OnBtnClose();
    }
}
