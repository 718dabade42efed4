namespace Lanternfall;

// From the first defeated monster to the result: gauge, call, entrance, fight.
public partial class G_UIFieldNormalModeCtrl
{
    protected G_UIToggleButtonCtrl m_vAutoSummon;

    /// <summary>What stands in the place of the boss's bars while there is none.</summary>
    protected SceneObject m_vStageInfoGroup;
    protected G_UIStageResultViewCtrl m_vResultCtrl;

    protected override G_FieldModeBaseCtrl? a_vFieldMode => a_vMode;
    protected override bool a_bAutoSummon => Player.a_vUserLocalData.m_bAutoSummonBoss;
    protected override int a_iCamPositions => 2;
    static G_FieldNormalModeCtrl? a_vMode => G_GameFieldMGR.a_instance.m_vFieldNormalCtrl is { Alive: true } vMode ? vMode : null;

    public override void ChangeInfoState(bool bBoss)
    {
        base.ChangeInfoState(bBoss);
        m_vStageInfoGroup.SetActive(!bBoss);
    }

    public override void UpdateStageLevel(string strNameKey, int iWorld, int iStage)
    {
        base.UpdateStageLevel(strNameKey, iWorld, iStage);
        // Between the call and the menu: it depends on the stage and on who calls the boss.
        G_GuideQuest.MoveHands();
    }

    public void UpdateAutoSummonState()
    {
        m_vAutoSummon.UpdateState(Player.a_vUserLocalData.m_bAutoSummonBoss);
    }

    public void OnBtnAutoSummonState()
    {
        var vLocal = Player.a_vUserLocalData;
        vLocal.m_bAutoSummonBoss = !vLocal.m_bAutoSummonBoss;
        Player.SaveUserLocalData();
        UpdateAutoSummonState();
        G_GuideQuest.MoveHands();
        if (vLocal.m_bAutoSummonBoss && G_GameFieldMGR.a_vCharUnit?.PossibleBossChallenge() == true)
            OnTouchedSummonBoss();
    }

    public void OnTouchedSurrenderBoss()
    {
        if (a_vMode is { m_bBossFight: true })
            AskToGiveUp("text_key_surrender_field_boss", "text_key_already_stage_end");
    }

    public void ShowResultView(bool bClear, G_StageData vStage)
    {
        // The fight is over, and the result takes the place of its bars.
        m_vBossInfoGroup.SetActive(false);
        m_vResultCtrl.ResetCtrl(bClear, vStage);
        if (bClear)
            G_GameMGR.a_vGameSceneCtrl?.m_vSkillSystemUI.PlayBlackOut(1);
    }

    public void HideResultView()
    {
        m_vResultCtrl.HideCtrl();
        CloseQuestion();
    }

    public bool GetActiveStateResultView() => m_vResultCtrl.Object.ActiveInHierarchy;
}
