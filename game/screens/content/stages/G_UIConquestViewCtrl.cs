/*
 * Runs the conquest on top of the world browser: the list opens at the world of the reached stage
 * with that stage chosen. ResetCtrl keeps the entry callback and fills the list. Choosing a row
 * runs UpdateStageDetailInfo, which fills the condition and the potential here and leaves loot and
 * enter button to the base. Button and entry both compare the chosen stage with what
 * GetReachedStage returns.
 */
namespace Lanternfall;

/// <summary>Stages that are conquered once, in their order, by who wears what they ask for.</summary>
public class G_UIConquestViewCtrl : G_UIWorldViewCtrl
{
    protected G_UILootItemCtrl m_vEnterItemCtrl;
    protected Label m_vLabel_condition_stage_enter;

    /// <summary>Shown when the stage wakes the potential of what it asks for.</summary>
    protected G_UIMultipleTextItemCtrl m_vRewardPotentialInfoCtrl;

    protected override GT_FieldSubType a_eSubType => GT_FieldSubType.Stage_Conquest;
    protected override int a_iFavouriteStageID => G_Calculator.GetReachedStage(a_eSubType, out _)?.a_iID ?? 0;
    protected override string a_strLootTitle => "text_key_clear_reward";

    public void ResetCtrl(Action vOnEnter)
    {
        m_vOnTouchedEnterStage ??= vOnEnter;
        // Without a reached stage the first stage of world 1 decides which world is listed; if
        // that is missing too, the view is switched off.
        var vStage = G_Calculator.GetReachedStage(a_eSubType, out _) ?? Row<G_StageData>(G_StageData.GetFirstStageID(a_eSubType, 1));
        if (vStage is null)
            DisableObject();
        else
            ResetList(vStage.a_iGroup);
    }

    protected override void UpdateStageDetailInfo(G_StageData vStage)
    {
        m_vLabel_condition_stage_enter.Text = G_Calculator.GetStageEnterConditionContent(vStage);
        m_vEnterItemCtrl.ResetCtrl(m_vPanel.Depth, vStage.a_eEnterConditionEquipItemType, vStage.a_iEnterConditionEquipItemID);
        base.UpdateStageDetailInfo(vStage);
        SetRewardPotentialCtrl(vStage);
    }

    void SetRewardPotentialCtrl(G_StageData vStage)
    {
        bool bWakes = G_Calculator.GetIsReleasePotential(vStage);
        m_vRewardPotentialInfoCtrl.Object.SetActive(bWakes);
        if (bWakes)
            m_vRewardPotentialInfoCtrl.ResetCtrl(G_Calculator.GetStageEnterConditionItem(vStage), G_Text.Get("text_key_possible_release_potential"));
    }

    protected override void SetEnterButton(G_StageData vStage)
    {
        // The first test that holds gives the reason, and null means there is none. With stage 5
        // reached, stage 4 reads as conquered, stage 6 as not yet open, and stage 5 gets its own
        // condition text until the condition is met. Once all are cleared, stage 5 reads as
        // conquered too.
        if (G_Calculator.GetReachedStage(a_eSubType, out bool bAllCleared) is { } vReached)
            m_vButtonEnter.SetDisable(bAllCleared || G_Calculator.CompareStages(vStage, vReached) < 0 ? "text_key_already_conquered"
                : vReached.a_iID != vStage.a_iID ? "text_key_stage_clear_first"
                : G_Calculator.CheckStageEnterCondition(vStage) ? null
                : G_Calculator.GetStageEnterConditionContent(vStage));
    }

    public void OnTouchedEnterStage()
    {
        if (m_vSelectedStageData is not { } vStage || !G_GameMGR.a_instance.CheckEntryContents() || G_Calculator.GetReachedStage(a_eSubType, out _) is not { } vReached)
            return;
        if (G_Calculator.CompareStages(vStage, vReached) > 0)
        {
            ShowToast("text_key_stage_clear_first");
            return;
        }
        EnterStage();
        // Who comes back finds this list again.
        G_GameMGR.a_instance.a_ePrevSubType = vStage.a_eSubType;
    }
}
