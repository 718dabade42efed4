/*
 * Keeps one cell for each costume row, found by costume ID, and passes focus and worn marks on to
 * them. The first ResetCtrl creates the cells and gives them the touch callback; later calls only
 * refresh them. The focused ID is remembered so that DisableFocusItem can clear it when the menu
 * closes.
 */
namespace Lanternfall;

/// <summary>All costumes there are, owned or not.</summary>
public class G_Mirt_UIGrowthCostumeListView : G_IncludeScrollMainCtrl
{
    int m_iSelectedItemID;
    readonly Dictionary<int, G_Mirt_UICostumeItem> m_dicItems = [];
    protected SceneObject? m_vObject_guide_helper;
    protected Label? m_vLabel_guide_helper;

    /// <summary>The cells are made once and stay.</summary>
    public void ResetCtrl(Action<int>? vOnTouched)
    {
        if (m_vGrid == null)
            return;
        // Null makes the cells keep the callback they were created with, so vOnTouched only counts
        // while there are no cells.
        if (m_dicItems.Count > 0)
            foreach (var (iID, vItem) in m_dicItems)
                vItem.ResetCtrl(iID, null);
        else
            foreach (var vRow in Rows<G_CostumeData>())
                if (CreateUI<G_Mirt_UICostumeItem>(G_Constant.m_strMirtUICostumeItemCtrl, m_vGrid.Object) is { } vItem)
                {
                    vItem.ResetCtrl(vRow.a_iID, vOnTouched);
                    // Add throws on a second equal key, so the costume IDs must be unique.
                    m_dicItems.Add(vRow.a_iID, vItem);
                }
        ShowOneByOne(m_vGrid);
        ResetCtrl();
    }

    /// <summary>False for a costume without a cell.</summary>
    public bool SetFocus(int iID, bool bState)
    {
        // This does not take the focus off another cell. Call DisableFocusItem before moving it,
        // while the old ID is still remembered.
        if (!m_dicItems.TryGetValue(iID, out var vItem))
            return false;
        vItem.SetFocus(bState);
        if (bState)
            m_iSelectedItemID = iID;
        return true;
    }

    public void UpdateEquipState(int iID, bool bState) => m_dicItems.GetValueOrDefault(iID)?.SetEquipState(bState);

    public void DisableFocusItem()
    {
        SetFocus(m_iSelectedItemID, false);
        m_iSelectedItemID = 0;
    }

    public void CloseMenu()
    {
        DisableFocusItem();
        DisableObject();
    }

    public void UpdateGuideHelper() =>
        G_GuideQuest.ShowLine(m_vObject_guide_helper, m_vLabel_guide_helper, G_GuideQuest.a_vQuest?.a_eType == GT_MissionType.SetPotential_Costume);

    public void HideGuideHelper() => G_GuideQuest.ShowLine(m_vObject_guide_helper, m_vLabel_guide_helper, false);
}
