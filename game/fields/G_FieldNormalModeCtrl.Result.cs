namespace Lanternfall;

// The fight ends in a result, and the road goes on or back.
public partial class G_FieldNormalModeCtrl
{
    /// <summary>Seconds from a lost boss to the stage before it.</summary>
    const float m_fWayBack = 2;

    static readonly TimeSpan m_vStageRankingInterval = TimeSpan.FromSeconds(30);

    DateTime m_vLastStageRankUpdateTime; // UTC

    protected override IEnumerator EndStage(G_StageData vStage, bool bClear, Func<bool> vStaying)
    {
        bool bLostToBoss = m_bBossFight && !bClear;
        G_StageData? vNext = null;
        G_Calculator.GetNextNormalStageData(vStage, ref vNext);
        bool bRoadEnds = bClear && vNext is null && Player.a_vUserRankingData.a_vStageData.m_iStageID < vStage.a_iID;
        if (vStaying())
            a_vUICtrl?.ShowResultView(bClear, vStage);
        if (bClear)
            ClearStage(vStage, vNext);
        else
            FailStage();
        Server.FLAG_UPDATE_USER_CURRENCY_DATA_DB = true;
        yield return Wait.Seconds(1.8f);

        if (vStaying() && !a_vFieldMGR.a_bLoadFieldState)
        {
            a_vUICtrl?.HideResultView();
            if (!bClear)
            {
                vNext = vStage;
                G_Calculator.GetBeforeStageData(vStage, ref vNext);
            }
            GoTo((vNext ?? vStage).a_iID);
            if (!bClear && Host.Current.Services.Store.Sells && G_Calculator.CheckShowChancePackage())
                a_vUICtrl?.CheckChancePackage(true);
        }
        yield return Wait.Seconds(0.2f);
        LogResult(vStage);
        if (vStaying())
            m_bBossFight = false;
        if (!bLostToBoss && !bRoadEnds)
            yield break;
        // The result goes before its words are read: the hero has some when he is back on the road.
        yield return Wait.Seconds(m_fWayBack);
        if (G_GameMGR.a_instance.a_eSubType == GT_FieldSubType.Stage_Normal)
            G_GameMGR.a_vGameSceneCtrl?.OnShowCharMessage(G_Text.Get(bRoadEnds ? "text_key_char_road_end" : "text_key_char_random_tip_5"));
    }

    void ClearStage(G_StageData vStage, G_StageData? vNext)
    {
        G_GameFieldMGR.a_vCharUnit?.Cheer();
        Player.a_vUserMissionData.Report(GT_MissionType.Clear_FieldStage, 1);
        Player.a_vUserMissionData.Report(GT_MissionType.Clear_FieldStage_First, 1, vStage.a_iID, bAdd: false);
        G_ServerLogger.Insert_Mirt_StageClear(vStage);
        if (vNext is not null && G_Calculator.CompareStages(vNext, vStage) > 0)
            OpenStage(vNext, vStage);
        // The last stage opens none, but who has cleared it is ahead of all others.
        UpdateStageRanking(vStage.a_iID);
    }

    void OpenStage(G_StageData vNext, G_StageData vStage)
    {
        var vBest = G_Calculator.GetReachedStage(GT_FieldSubType.Stage_Normal, out _);
        bool bNewWorld = vNext.a_iGroup > vStage.a_iGroup;
        if (vBest is not null)
        {
            bNewWorld = vNext.a_iGroup > vBest.a_iGroup;
            if (G_Calculator.CompareStages(vNext, vBest) > 0)
            {
                Player.a_vUserContentsStageData.m_iNormalStageID = vNext.a_iID;
                Player.SaveAndFlagStages();
                a_vUICtrl?.OnStageOpened();
            }
        }
        if (bNewWorld)
        {
            G_PluginMGR.a_instance.FirebaseWorldArchive(vNext.a_iGroup);
            G_PluginMGR.a_instance.AttributionStageArchiveEvent(vNext.a_iGroup);
        }
    }

    void UpdateStageRanking(int iStageID)
    {
        if ((Time.UtcNow - m_vLastStageRankUpdateTime).Duration() < m_vStageRankingInterval)
            return;
        m_vLastStageRankUpdateTime = Time.UtcNow;
        var vRanking = Player.a_vUserRankingData.a_vStageData;
        if (vRanking.m_iStageID >= iStageID)
            return;
        vRanking.m_iStageID = iStageID;
        Player.SaveUserRankingData();
        Server.UpdateUserRankingData(GT_RankingType.StageAllTime);
    }

    void FailStage()
    {
        if (m_bBossFight)
            a_vUICtrl?.UpdateBossSummonButton(false);
        // Else the player would lose to the same boss again and again.
        Player.a_vUserLocalData.m_bAutoSummonBoss = false;
        Player.SaveUserLocalData();
        a_vUICtrl?.UpdateAutoSummonState();
    }
}
