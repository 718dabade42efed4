/*
 * Shows a won or lost conquest stage and starts the countdown in either case. LeadOn isn't
 * overridden, so without a touch the base class returns to the last normal stage. ResetCtrl calls
 * ShowReward only after a win; there the potential of the item decides which of two groups
 * appears.
 */
namespace Lanternfall;

/// <summary>How a conquest stage has ended, and whether it has opened the potential of the item that it asks for.</summary>
public class G_UIConquestResultViewCtrl : G_UIRunResultCtrl
{
    protected Panel m_vPanel;
    protected SceneObject m_vClearGroup;
    protected SceneObject m_vFailedGroup;
    protected SceneObject m_vObject_normal_group;
    protected SceneObject m_vObject_potential_group;
    protected Table m_vRewardTable_NormalGroup;
    protected Table m_vRewardTable_PotentialGroup;
    protected G_UILootItemCtrl m_vPotentialTargetItemCtrl;
    protected Label[] m_vLabels_world_name;

    public void ResetCtrl(bool bClear, G_StageData vStage)
    {
        Open(bClear, "conquest_stage_result_open");
        m_vClearGroup.SetActive(bClear);
        m_vFailedGroup.SetActive(!bClear);
        // After a loss the reward groups and their tables aren't touched; only the group for
        // failure is switched on.
        if (bClear)
            ShowReward(vStage);
        foreach (var vLabel in m_vLabels_world_name)
            ResetUILabelText(vLabel, "text_key_title_clear_stage", G_Calculator.GetFieldSubTypeToName(vStage.a_eSubType), vStage.a_iGroup, vStage.a_iStageNumber);
        StartCountdown();
    }

    void ShowReward(G_StageData vStage)
    {
        bool bPotential = G_Calculator.GetIsReleasePotential(vStage);
        m_vObject_normal_group.SetActive(!bPotential);
        m_vObject_potential_group.SetActive(bPotential);
        if (bPotential)
            m_vPotentialTargetItemCtrl.ResetCtrl(m_vPanel.Depth, vStage.a_eEnterConditionEquipItemType, vStage.a_iEnterConditionEquipItemID);
        List<int>? vLoots = [];
        G_Calculator.GetDisplayLootList(vStage.a_iDisplayReward, ref vLoots);
        // The table has to belong to the group activated above, or the cells would land in the
        // hidden one.
        ShowLoots(bPotential ? m_vRewardTable_PotentialGroup : m_vRewardTable_NormalGroup, vLoots!, (vCell, iID) => vCell.ResetCtrl(m_vPanel.Depth, iID, true));
    }
}
