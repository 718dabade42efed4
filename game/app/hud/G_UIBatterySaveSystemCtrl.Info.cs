/*
 * Fills the stage lines and the loot grid of the battery save screen. ShowDropInfo adds up loot by
 * type and subtype, with m_vDropInfoList as its index of the cells in the grid.
 * ChangeBatterySaveModeState empties both through ClearDropInfo, so the counts start anew with
 * each switch. UpdateStageInfo picks either the two-line or the single-line group by the kind of
 * stage.
 */
namespace Lanternfall;

// Where the hero is meanwhile, and what he finds.
public partial class G_UIBatterySaveSystemCtrl
{
    const float m_fLootScale = 1.3f;

    readonly List<SceneObject> m_vDropInfoList = [];

    protected SceneObject m_vObject_world_stage_info;
    protected Label m_vLabel_world;
    protected Label m_vLabel_stage;
    protected SceneObject m_vObject_single_stage_info;
    protected Label m_vLabel_single_stage;
    protected Panel m_vUIPanel;
    protected Grid m_vGrid;

    void ClearDropInfo()
    {
        // Grid and list are emptied together; a cell left in the list would go on taking counts
        // after its object was deleted.
        DeleteAllChildInGrid(m_vGrid);
        m_vDropInfoList.Clear();
    }

    /// <summary>All of a kind in one cell: gold to gold, but also ring to sword.</summary>
    public void ShowDropInfo(G_UILootInfoClass vLoot)
    {
        if (vLoot.a_eType == GT_FieldLootType.Exp)
            return;
        // The first cell with the same type and subtype takes the loot and ends the search, so a
        // second drop of a kind raises a count instead of adding a cell.
        foreach (var vObject in m_vDropInfoList)
            if (vObject.GetComponent<G_UILootItemCtrl>() is { a_vLootInfo: { } vShown } vCell
                && vShown.a_eType == vLoot.a_eType && vShown.a_iSubType == vLoot.a_iSubType)
            {
                vCell.AddCount(vLoot);
                return;
            }
        if (CreateUI(G_Constant.m_strMirtBatterySaveModeLootItemCtrl, m_vGrid.Object) is not { } vNew)
            return;
        vNew.LocalScale = new Vector3(m_fLootScale, m_fLootScale, 1);
        if (vNew.GetComponent<G_UILootItemCtrl>() is { } vCtrl)
        {
            // Only a cell with its control enters the list, since the search above reads the loot
            // from that control.
            vCtrl.ResetCtrl(m_vUIPanel.Depth, vLoot);
            m_vDropInfoList.Add(vNew);
        }
        m_vGrid.LayOutLater();
    }

    /// <summary>
    /// An unknown stage, or a subtype that no case names, leaves the former text standing.
    /// </summary>
    public void UpdateStageInfo(int iStageID)
    {
        if (Row<G_StageData>(iStageID) is not { } vStage)
            return;
        string strName = G_Text.Get(vStage.a_strNameKey);
        switch (vStage.a_eSubType)
        {
            case GT_FieldSubType.Stage_Normal:
                ShowStage(strName);
                ResetUILabelText(m_vLabel_stage, "text_key_world_by_stage", vStage.a_iGroup, vStage.a_iStageNumber);
                break;
            case GT_FieldSubType.Stage_Conquest:
                ShowStage($"[{G_Text.Get("text_key_conquest")}] {strName}");
                ResetUILabelText(m_vLabel_stage, "text_key_world_by_stage", vStage.a_iGroup, vStage.a_iStageNumber);
                break;
            // Has to stand before the range below, whose upper end is Dungeon_HallOfTrials.
            case GT_FieldSubType.Dungeon_TreasureHouse or GT_FieldSubType.Dungeon_HallOfTrials:
                ShowLines(false);
                m_vLabel_single_stage.Text = strName;
                break;
            // The range follows the order of the enum's values: one inserted between these two
            // would be shown as a dungeon with two lines. A stage named "Cave" with number 3 gives
            // "Cave - 3" below.
            case >= GT_FieldSubType.Wing_Trial and <= GT_FieldSubType.Dungeon_HallOfTrials:
                ShowStage(G_Calculator.Fill("text_key_stage_info_dungeon", strName));
                m_vLabel_stage.Text = $"{strName} - {vStage.a_iStageNumber}";
                break;
        }
    }

    /// <summary>
    /// Writes the upper line only; the caller fills m_vLabel_stage.
    /// </summary>
    void ShowStage(string strWorld)
    {
        ShowLines(true);
        m_vLabel_world.Text = strWorld;
    }

    void ShowLines(bool bTwo)
    {
        m_vObject_world_stage_info.SetActive(bTwo);
        m_vObject_single_stage_info.SetActive(!bTwo);
    }
}
