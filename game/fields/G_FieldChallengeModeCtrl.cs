namespace Lanternfall;

/// <summary>
/// One boss that can't fall and little time: what counts is the damage, weighed by its number of digits. Every run
/// costs a ticket and wins something.
/// </summary>
public class G_FieldChallengeModeCtrl : G_FieldModeBaseCtrl
{
    const float m_fScoreInterval = 0.5f;

    float m_fTimer, m_fChallengeTimer;
    BigInteger m_iHitDamage;
    double m_dLogScore;

    static G_UIFieldChallengeModeCtrl? a_vUICtrl => G_GameMGR.a_vGameSceneCtrl?.m_vChallengeModeUI;

    /// <summary>A thousand for each digit after the first.</summary>
    int a_iScore => (int)(m_dLogScore * 1000);

    public override void InitMode() => ResetMode();

    public override void ResetMode()
    {
        base.ResetMode();
        m_iHitDamage = 0;
        m_dLogScore = 0;
        // The first score is shown at once.
        m_fChallengeTimer = m_fScoreInterval;
    }

    public void StartMode(GT_FieldSubType eSubType)
    {
        ResetMode();
        GoTo(G_StageData.GetFirstDungeonStageID(eSubType));
    }

    protected override IEnumerator ChangeFieldStage(int iStageID)
    {
        yield return base.ChangeFieldStage(iStageID);
        if (m_vCurrentStageData is not { } vStage)
            yield break;
        m_fTimer = vStage.a_fTimeLimit;
        G_GameMGR.a_vGameSceneCtrl?.m_vBatterySaveModeSystem.UpdateStageInfo(vStage.a_iID);
        if (Row<G_MonsterData>(vStage.a_iBossID) is { } vBoss && m_vFieldCtrl is { a_vBossPoint: { } vPoint })
            SpawnMonster(vBoss, vPoint.Position, null, 0, false);
    }

    public void OnAddTotalDamage(BigInteger iDamage)
    {
        if (a_bStageEnd)
            return;
        m_iHitDamage += iDamage;
        if (!m_iHitDamage.IsZero)
            m_dLogScore = Log10(m_iHitDamage);
    }

    /// <summary>Exact for 1000 and its like, where BigInteger.Log10 is a hair below and would cost a point.</summary>
    static double Log10(BigInteger iValue)
    {
        int iCut = Math.Max(0, (int)BigInteger.Log10(iValue) - 15);
        return iCut + Math.Log10((double)(iValue / BigInteger.Pow(10, iCut)));
    }

    public override void UpdateMode()
    {
        m_fTimer = MathF.Max(0, m_fTimer - Time.FixedStep);
        a_vUICtrl?.UpdateRemainTime(m_fTimer, m_vCurrentStageData!.a_fTimeLimit);
        if (Due(ref m_fChallengeTimer, m_fScoreInterval))
            a_vUICtrl?.UpdateHitDamage(m_iHitDamage, a_iScore);
        if (m_fTimer == 0)
            StartRoutine(ProcessChallengeResult());
    }

    /// <summary>Only the clock ends a challenge.</summary>
    public override IEnumerator? EndByDeath() => null;

    public IEnumerator ProcessChallengeResult()
    {
        if (a_bStageEnd || m_vCurrentStageData is not { } vStage)
            yield break;
        a_bStageEnd = true;
        int iVisit = a_iVisit;
        foreach (var vUnit in a_vFieldMGR.m_vEnemyList.Append(G_GameFieldMGR.a_vCharUnit))
            if (vUnit != null)
            {
                vUnit.a_bAIUpdate = false;
                vUnit.SetState(GT_STATE.IDLE);
            }
        var (iDamage, iScore) = (m_iHitDamage, a_iScore);
        a_vUICtrl?.UpdateHitDamage(iDamage, iScore);
        bool bRecord = vStage.a_eSubType == GT_FieldSubType.Dungeon_TreasureHouse && KeepBestScore(iScore);
        // In the same save, or who leaves now has paid for nothing.
        G_Calculator.SubDungeonTicket(vStage.a_eSubType);
        var vBand = G_ScoreBand.Find(vStage.a_eSubType, iScore);
        if (vBand is not null)
            Player.a_vUserCurrencyData.UpdateCurrency(vBand.a_eCurrencyType, vBand.a_iCount, GT_UIContentsType.All, null, true);
        if (vStage.a_eSubType == GT_FieldSubType.Dungeon_TreasureHouse)
            Player.a_vUserMissionData.Report(GT_MissionType.Play_SpecialDungeon_1, 1, vStage.a_iID);
        yield return Wait.Seconds(0.5f);

        if (iVisit == a_iVisit)
            a_vUICtrl?.OnShowResult(vStage, iDamage, iScore, bRecord, vBand);
        G_ServerLogger.Insert_Mirt_StageClear(vStage);
        LogResult(vStage);
    }

    /// <summary>The rankings of the treasure house.</summary>
    /// <returns>Whether the player was never better.</returns>
    static bool KeepBestScore(int iScore)
    {
        var vRanking = Player.a_vUserRankingData;
        bool bWeek = Keep(vRanking.m_vTreasureHouseData_Weekly, GT_RankingType.ZorevuRaveWeekly);
        bool bEver = Keep(vRanking.m_vTreasureHouseData_AllTime, GT_RankingType.ZorevuRaveAllTime);
        if (bWeek || bEver)
            Player.SaveUserRankingData();
        // The week's best may be of a season that has ended meanwhile: the server knows.
        if (!bWeek)
            Server.GetAroundRankings(GT_RankingType.ZorevuRaveWeekly, 0, _ =>
            {
                if (Keep(Player.a_vUserRankingData.m_vTreasureHouseData_Weekly, GT_RankingType.ZorevuRaveWeekly))
                    Player.SaveUserRankingData();
            });
        return bEver;

        bool Keep(G_UserRanking_TreasureHouse vBest, GT_RankingType eRanking)
        {
            if (vBest.m_iScore >= iScore)
                return false;
            (vBest.m_iScore, vBest.m_strBestDamage) = (iScore, G_Calculator.GetLargeValue(iScore));
            Server.UpdateUserRankingData(eRanking);
            return true;
        }
    }
}
