/*
 * Holds the loot cells and the entry step for the stage in m_vSelectedStageData, which must be set
 * before ResetLootInfo or EnterStage is called. ResetLootInfo throws the old cells away and builds
 * one for each loot id. Turning a page creates nothing: ShowLootPage switches the existing cells
 * on or off and renews title and arrows.
 */
namespace Lanternfall;

/// <summary>A place that can be entered: what the chosen stage may give, in pages, and the way in.</summary>
public abstract class G_UIPlaceViewCtrl : G_UIBase
{
    /// <summary>
    /// The views fill this with ??=, so the first callback they are given stays.
    /// </summary>
    protected Action? m_vOnTouchedEnterStage;
    protected G_StageData? m_vSelectedStageData;
    readonly List<G_UILootItemCtrl> m_vLootItemCtrls = [];

    /// <summary>From 0.</summary>
    int m_iCurrentPage;
    int m_iTotalPage;

    protected Panel m_vPanel;

    /// <summary>Cells on a page.</summary>
    protected int m_iPageUnit = 12;
    protected float m_fLootScale = 0.75f;
    protected G_UIButtonDisableCtrl[] m_vLootItemsPageDirects;
    protected G_UIButtonDisableCtrl m_vButtonEnter;
    protected Table m_vLootItemsTable;
    protected Label m_vLabel_stage_number;
    protected Label m_vLabel_gain_loot_page;

    /// <summary>Its twin for several pages ends in "_with_page".</summary>
    protected virtual string a_strLootTitle => "text_key_gainable_items";

    /// <summary>
    /// Takes the page counted from 1, unlike m_iCurrentPage. Without loot iPages is 0, which gives
    /// the plain title.
    /// </summary>
    protected virtual string GetLootTitle(int iPage, int iPages) =>
        iPages > 1 ? G_Calculator.Fill($"{a_strLootTitle}_with_page", iPage, iPages) : G_Text.Get(a_strLootTitle);

    /// <summary>
    /// Index 0 is the button back and index 1 the button further, so the array needs both in this
    /// order.
    /// </summary>
    protected static void SetDirects(G_UIButtonDisableCtrl[] arrayButton, bool bBack, bool bFurther)
    {
        arrayButton[0].SetDisable(!bBack);
        arrayButton[1].SetDisable(!bFurther);
    }

    /// <summary>Fills the cells of the chosen stage's loot, and shows the first page.</summary>
    protected void ResetLootInfo()
    {
        DeleteAllChildInTable(m_vLootItemsTable);
        m_vLootItemCtrls.Clear();
        List<int>? vIDs = [];
        G_Calculator.GetDisplayLootList(m_vSelectedStageData!.a_iDisplayReward, ref vIDs);
        foreach (int iID in vIDs ?? [])
        {
            var vCell = CreateUI<G_UILootItemCtrl>(G_Constant.m_strMirtLootItemCtrl, m_vLootItemsTable.Object);
            if (vCell == null)
                return;
            vCell.ResetCtrl(m_vPanel.Depth, iID, true);
            vCell.Object.LocalScale = new Vector3(m_fLootScale, m_fLootScale, 1);
            m_vLootItemCtrls.Add(vCell);
        }
        // Division rounded up: with 12 cells a page, 25 cells give 36 / 12 = 3 pages, 12 cells
        // give 23 / 12 = 1, and no cells give 0.
        m_iTotalPage = (m_vLootItemCtrls.Count + m_iPageUnit - 1) / m_iPageUnit;
        ShowLootPage(0);
    }

    void ShowLootPage(int iPage)
    {
        m_iCurrentPage = iPage;
        // Whole division turns a cell's index into its page: at 12 a page, cell 11 is on page 0
        // and cell 12 on page 1.
        foreach (var (i, vCell) in m_vLootItemCtrls.Index())
            vCell.Object.SetActive(i / m_iPageUnit == iPage);
        m_vLabel_gain_loot_page.Text = GetLootTitle(iPage + 1, m_iTotalPage);
        SetDirects(m_vLootItemsPageDirects, iPage > 0, iPage + 1 < m_iTotalPage);
    }

    public void OnTouchedLootPageLeft()
    {
        if (m_iCurrentPage > 0)
            ShowLootPage(m_iCurrentPage - 1);
    }

    public void OnTouchedLootPageRight()
    {
        if (m_iCurrentPage + 1 < m_iTotalPage)
            ShowLootPage(m_iCurrentPage + 1);
    }

    /// <summary>Starts the chosen stage; the popup around closes.</summary>
    protected void EnterStage()
    {
        G_GameMGR.a_instance.StartGameMode(m_vSelectedStageData!);
        m_vOnTouchedEnterStage?.Invoke();
    }
}
