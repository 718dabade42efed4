namespace Lanternfall;

/// <summary>The screen of a wing trial: a pair of wings carries its name, below it the boss.</summary>
public class G_UIFieldWingTrialModeCtrl : G_UIFieldBossBarCtrl
{
    protected Label m_vLabel_stage_info;
    protected G_UIWingTrialResultViewCtrl m_vResultCtrl;

    protected override G_FieldModeBaseCtrl? a_vFieldMode => G_GameFieldMGR.a_instance.m_vFieldWingTrialCtrl;

    public override void ResetCtrl()
    {
        base.ResetCtrl();
        HideResultView();
    }

    public void UpdateWingTrialInfo(G_StageData vStage) => m_vLabel_stage_info.Text = $"{G_Text.Get(vStage.a_strNameKey)} - {vStage.a_iStageNumber}";

    /// <summary>Here the last second also stays on the bar.</summary>
    public override void UpdateBossRemainTime(float fRemainTime, float fLimitTime)
    {
        if (fRemainTime > 0)
            base.UpdateBossRemainTime(fRemainTime, fLimitTime);
    }

    protected override string TimeText(int iSeconds) => $"{iSeconds / 60}:{iSeconds % 60}";

    public void ShowResultView(bool bClear, List<G_UILootInfoClass> vLoots) => m_vResultCtrl.ResetCtrl(bClear, vLoots);

    public void HideResultView() => m_vResultCtrl.HideCtrl();

    public void OnTouchedExit() => AskToGiveUp("text_key_really_give_up_dungeon", "text_key_already_dungeon_end");
}
