namespace Lanternfall;

/// <summary>The trial for a pair of wings: a single boss against the clock.</summary>
public class G_FieldWingTrialModeCtrl : G_FieldModeBaseCtrl
{
    const float m_fBossDistance = 5.12f;

    /// <summary>What the clear has given.</summary>
    List<G_UILootInfoClass>? m_vLootItemList;

    static G_UIFieldWingTrialModeCtrl? a_vUICtrl => G_GameMGR.a_vGameSceneCtrl?.m_vWingTrialModeUI;
    protected override G_UIFieldBossCtrl? a_vBossUI => a_vUICtrl;

    public override void InitMode() => ResetMode();

    public void StartMode(int iStageID)
    {
        ResetMode();
        if (Row<G_StageData>(iStageID) is { } vStage)
            a_vUICtrl?.UpdateWingTrialInfo(vStage);
        GoTo(iStageID);
    }

    protected override IEnumerator ChangeFieldStage(int iStageID)
    {
        yield return base.ChangeFieldStage(iStageID);
        if (m_vCurrentStageData is not { } vStage)
            yield break;
        AnnounceStage(vStage, $"{G_Text.Get("text_key_name_wing_trial")} - {vStage.a_iStageNumber}");
        CallBoss();
    }

    public override void UpdateMode()
    {
        if (m_bBossFight)
            UpdateBossTime(m_vCurrentStageData!);
    }

    protected override float GetBossDistance(G_CharacterUnit vCharacter) => -m_fBossDistance;

    protected override void GiveReward(G_StageData vStage)
    {
        m_vLootItemList = null;
        ApplyReward(vStage.a_iClearReward, ref m_vLootItemList, false);
        Player.a_vUserMissionData.Report(GT_MissionType.Clear_Dungeon_Wing_First, 1, vStage.a_iID, bAdd: false);
        G_ServerLogger.Insert_Mirt_StageClear(vStage);
        if (Row<G_StageData>(vStage.a_iID + 1) is not { } vNext || Player.a_vUserContentsStageData.m_iWingTestStageID >= vNext.a_iID)
            return;
        Player.a_vUserContentsStageData.m_iWingTestStageID = vNext.a_iID;
        Player.SaveAndFlagStages();
    }

    protected override IEnumerator EndStage(G_StageData vStage, bool bClear, Func<bool> vStaying)
    {
        if (vStaying())
            a_vUICtrl?.ShowResultView(bClear, bClear ? m_vLootItemList ?? [] : []);
        LogResult(vStage);
        yield break;
    }
}
