/*
 * Adapts the shared stage screen to conquest: it names the mode that can be given up, turns auto
 * summon on and adds a result view. ResetCtrl hides that view, so an old result doesn't stay over
 * the next field.
 */
namespace Lanternfall;

/// <summary>The screen of a conquest stage. Its gauge is a banner that fills with colour; full, it calls the boss by itself.</summary>
public class G_UIFieldConquestModeCtrl : G_UIFieldStageCtrl
{
    protected SceneObject m_vStageInfoGroup;
    protected G_UIConquestResultViewCtrl m_vResultCtrl;

    protected override G_FieldModeBaseCtrl? a_vFieldMode => G_GameFieldMGR.a_instance.m_vFieldConquestCtrl;
    protected override bool a_bAutoSummon => true;
    protected override int a_iCamPositions => 3;

    public override void ResetCtrl()
    {
        base.ResetCtrl();
        HideResultView();
    }

    public override void UpdateStageLevel(string strNameKey, int iWorld, int iStage)
    {
        // The base call comes first, so that the label with the conquest prefix is the one that
        // stays.
        base.UpdateStageLevel(strNameKey, iWorld, iStage);
        m_vWorldLabel.Text = $"[{G_Text.Get("text_key_conquest")}] {G_Text.Get(strNameKey)}";
    }

    public override void ChangeInfoState(bool bBoss)
    {
        base.ChangeInfoState(bBoss);
        // The opposite of the boss bars, so stage info and boss info take turns.
        m_vStageInfoGroup.SetActive(!bBoss);
    }

    public void ShowResultView(bool bClear, G_StageData vStage) => m_vResultCtrl.ResetCtrl(bClear, vStage);

    public void HideResultView() => m_vResultCtrl.HideCtrl();

    /// <summary>
    /// AskToGiveUp does nothing without a running conquest mode, and shows the second text once the
    /// stage has ended.
    /// </summary>
    public void OnTouchedExit() => AskToGiveUp("text_key_really_give_up_dungeon", "text_key_already_dungeon_end");
}
