/*
 * Holds two tabs, each with a view for summoning and a list of artifacts to raise or sell. A
 * touched tab goes to OnTouchedTabButton, which swaps views and trunks and lets ResetList build
 * the cells; UpdateList later redraws the same cells in place. m_eTab decides which artifacts
 * a_vRows yields, so it must be set before the list is built. Sales, whether of one cell or of the
 * whole tab, go through Sell.
 */
namespace Lanternfall;

/// <summary>Artifacts: two trunks from which they are summoned, and the lists in which they are raised and sold.</summary>
public class G_Mirt_UIPopupArtifact : G_PopupBase
{
    /// <summary>
    /// The numbers serve as tab indexes and are cast to GT_ArtifactType, so the order here has to
    /// match both. None means that no tab is open yet.
    /// </summary>
    public enum GT_Mirt_UIPopupTab { None, Normal_Artifact, Advanced_Artifact }

    GT_Mirt_UIPopupTab m_eTab;
    /// <summary>
    /// Cells of the open tab by artifact ID, filled by ResetList.
    /// </summary>
    readonly Dictionary<int, G_Mirt_UIArtifactGrowthItem> m_dicArtifactItems = [];

    protected G_UITabGroupCtrl m_vTabGroupCtrl;
    protected ScrollView m_vScrollView;
    protected Table m_vTable;
    protected G_Mirt_UICharacterPreview m_vCharacterPreview;
    protected G_Mirt_UIArtifactNormalSpawnView m_vNormalView;
    protected G_Mirt_UIArtifactAdvancedSpawnView m_vAdvancedView;

    /// <summary>The trunks beside the hero.</summary>
    protected SceneObject m_vObject_normal_trunk;
    protected SceneObject m_vObject_advanced_trunk;

    GT_ArtifactType a_eArtifactType => (GT_ArtifactType)m_eTab;

    public override void ResetPopup(Action? vOnClose, GT_UIShortcutType eShortcutType = GT_UIShortcutType.None)
    {
        base.ResetPopup(vOnClose, eShortcutType);
        G_GameFieldMGR.a_vCharUnit?.UpdateCameraState(false);
        m_vTabGroupCtrl.ResetCtrl(OnTouchedTabButton);
        // Opens the first tab as a touch would, so the handler has to be registered before. m_eTab
        // is None at this point, so the touch counts as a change of tab and the list is built.
        m_vTabGroupCtrl.OnButtonTouched((int)GT_Mirt_UIPopupTab.Normal_Artifact);
        m_vCharacterPreview.ResetCtrl(true);
    }

    public void OnTouchedTabButton(int iIndex)
    {
        // A touch on the open tab redraws the cells but neither rebuilds the list nor moves the
        // scroll.
        if (iIndex == (int)m_eTab)
        {
            UpdateList();
            return;
        }
        m_eTab = (GT_Mirt_UIPopupTab)iIndex;
        bool bNormal = m_eTab == GT_Mirt_UIPopupTab.Normal_Artifact;
        ShowView(m_vNormalView, bNormal);
        ShowView(m_vAdvancedView, !bNormal);
        m_vObject_normal_trunk.SetActive(bNormal);
        m_vObject_advanced_trunk.SetActive(!bNormal);
        ResetList();
    }

    /// <summary>
    /// Resets a view each time it is shown, so the normal one comes back with its tenfold toggle
    /// off.
    /// </summary>
    static void ShowView(G_UIArtifactSpawnView vView, bool bShow)
    {
        if (!bShow)
        {
            vView.CloseMenu();
            return;
        }
        vView.EnableObject();
        vView.ResetCtrl();
    }

    /// <summary>The artifacts of the open tab, in the order of the table.</summary>
    IEnumerable<G_ArtifactData> a_vRows
    {
        get
        {
            List<int>? vIDs = null;
            G_ArtifactData.GetArtifactGroupByType(a_eArtifactType, ref vIDs);
            // A null list counts as empty, and OfType drops the nulls of IDs that have no row.
            return (vIDs ?? []).Select(iID => Row<G_ArtifactData>(iID)).OfType<G_ArtifactData>();
        }
    }

    public void ResetList()
    {
        DeleteAllChildInTable(m_vTable);
        // Cleared together with the table; otherwise UpdateList would go on redrawing cells that
        // have been deleted.
        m_dicArtifactItems.Clear();
        foreach (var vRow in a_vRows)
            if (CreateUI<G_Mirt_UIArtifactGrowthItem>(G_Constant.m_strMirtArtifactGwowthItemCtrl, m_vTable.Object) is { } vItem)
            {
                vItem.ResetCtrl(vRow);
                m_dicArtifactItems[vRow.a_iID] = vItem;
            }
        G_GameMGR.a_instance.StartRoutine(ResetScroll(m_vScrollView, vTable: m_vTable));
    }

    /// <summary>
    /// Enough when levels or copies change, as after a draw, because the tab still lists the same
    /// artifacts. A change of tab needs ResetList.
    /// </summary>
    public void UpdateList()
    {
        foreach (var vItem in m_dicArtifactItems.Values)
            vItem.UpdateUserData();
    }

    /// <summary>Sells what the artifacts at their highest level no longer need.</summary>
    public void OnTouchedSaleAll()
    {
        // Left before anything is sold, since the scene is needed to show the gains.
        if (G_GameMGR.a_vGameSceneCtrl is not { } vScene)
            return;
        Dictionary<int, BigInteger> dicSold = [];
        List<G_UIRewardInfoClass>? vGains = [];
        foreach (var vRow in a_vRows)
        {
            var iCopies = Player.a_vUserCurrencyData.GetCurrency(vRow.a_eCostType);
            // Below the highest level copies are still needed for raising. With a maximum of 30,
            // an artifact at level 29 keeps its 5 copies, while one at level 30 sells all 5.
            if (Player.a_vUserStatData.GetArtifactStatValue(vRow.a_iID) < vRow.a_iMaxLevel || iCopies < 1)
                continue;
            dicSold.Add(vRow.a_iID, iCopies);
            // The same list goes through all the sales, so that one popup shows the gains
            // together.
            Sell(vRow, iCopies, ref vGains);
        }
        if (dicSold.Count == 0)
        {
            ShowToast("text_key_not_enough_sale_item", 1);
            return;
        }
        vScene.ShowPublicRewardPopup(null, vGains, G_Text.Get("text_key_sale_result"));
        UpdateList();
        G_ServerLogger.InsertAllSaleArtifact(a_eArtifactType, dicSold);
    }

    /// <param name="vGains">Gets what they have brought.</param>
    internal static void Sell(G_ArtifactData vRow, BigInteger iCopies, ref List<G_UIRewardInfoClass>? vGains)
    {
        // Four copies at 25 bring 100. iCopies must be above zero and within the balance; both
        // callers pass the whole balance.
        var iGain = iCopies * vRow.a_iSellPrice;
        Player.a_vUserCurrencyData.UpdateCurrency(vRow.a_eCostType, -iCopies, GT_UIContentsType.Artifact, null, true);
        Player.a_vUserCurrencyData.UpdateCurrency(vRow.a_eSellCurrency, iGain, GT_UIContentsType.All, null, true);
        G_Calculator.AddUIRewardInfoClassList(GT_RewardType.Currency, GT_EquipmentType.None, (int)vRow.a_eSellCurrency, iGain, ref vGains);
    }

    /// <summary>What is sold brings pieces, and "all" then means more of them.</summary>
    public override void UpdateCurrency(GT_CurrencyType eType)
    {
        base.UpdateCurrency(eType);
        if (eType == GT_CurrencyType.ArtifactPiece)
            m_vAdvancedView.UpdateExchangeInfo();
        // Both views are told, open or not; each ignores a currency that is not its own.
        m_vNormalView.UpdateCurrency(eType);
        m_vAdvancedView.UpdateCurrency(eType);
    }

    public override void OnBtnClose()
    {
        // Without this the next opening would take the normal tab for one already open, and would
        // refresh old cells instead of building the list.
        m_eTab = GT_Mirt_UIPopupTab.None;
        base.OnBtnClose();
    }
}
