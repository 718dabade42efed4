namespace Lanternfall;

/// <summary>
/// A place that has to be won by night, once and in one go. A full gauge calls its lord without asking; his fall
/// opens the way to the next place.
/// </summary>
public class G_FieldConquestModeCtrl : G_FieldStageModeCtrl
{
    static G_UIFieldConquestModeCtrl? a_vUICtrl => G_GameMGR.a_vGameSceneCtrl?.m_vConquestModeUI;

    protected override GT_FieldSubType a_eStages => GT_FieldSubType.Stage_Conquest;
    protected override bool a_bSpawnFX => false;
    protected override G_UIFieldBossCtrl? a_vBossUI => a_vUICtrl;

    protected override void ShowStageLevel(string strNameKey, int iWorld, int iStage) => a_vUICtrl?.UpdateStageLevel(strNameKey, iWorld, iStage);

    public override void ShowBossGauge(int iPoints, int iMax) => a_vUICtrl?.UpdateBossChallengePoint(iPoints, iMax);

    protected override void OnArrive(G_StageData vStage)
    {
        Player.a_vUserLocalData.m_iLastConquestContentsID = vStage.a_iID;
        Player.SaveUserLocalData();
        AnnounceStage(vStage, $"[{G_Text.Get("text_key_conquest")}] {vStage.a_iGroup} - {vStage.a_iStageNumber}");
    }

    protected override IEnumerator EndStage(G_StageData vStage, bool bClear, Func<bool> vStaying)
    {
        if (bClear)
            ClearStage(vStage);
        if (vStaying())
        {
            if (bClear)
                G_GameFieldMGR.a_vCharUnit?.ClearBossChallengePoint();
            a_vUICtrl?.UpdateBossSummonButton(true);
            a_vUICtrl?.ShowResultView(bClear, vStage);
        }
        LogResult(vStage);
        yield break;
    }

    void ClearStage(G_StageData vStage)
    {
        G_ServerLogger.Insert_Mirt_StageClear(vStage);
        List<G_UILootInfoClass>? vLoots = null;
        ApplyReward(vStage.a_iClearReward, ref vLoots, false);
        G_StageData? vNext = null;
        G_Calculator.GetNextConquestStageData(vStage, ref vNext);
        if (vNext is not null && G_Calculator.CompareStages(vNext, vStage) <= 0)
            return;
        Player.a_vUserContentsStageData.a_iConquestStageID = vNext?.a_iID ?? G_Constant.m_iAllClearConquestStageID;
        Player.SaveAndFlagStages();
        if (vNext is null)
            Server.a_bSaveFlag = true;
    }
}
