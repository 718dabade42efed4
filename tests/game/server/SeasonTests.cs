/*
 * Fights in the treasure house in two different weeks and checks that the weaker, later score is
 * the one in the weekly ranking.
 */
using System.Numerics;
using Xunit;

namespace Lanternfall.Tests.Game;

public class SeasonTests : SignedInGame
{
    [Fact]
    public void The_first_score_of_a_season_counts_though_the_last_week_was_better()
    {
        Fight(12);
        // Sunday, right after the treasure house has opened again. Nobody has looked at a ranking since.
        var vNow = Server.a_vServerTime;
        // Sunday counts as 0, so this leads to the next Sunday at 0:11. On a Wednesday it is 7 - 3
        // = 4 days from midnight, on a Sunday a whole week.
        Host.Leave(vNow.Date.AddDays(7 - (int)vNow.DayOfWeek).AddMinutes(11) - vNow);
        Fight(9);
        int iScore = 0;
        Server.StartRoutine(Server.GetAroundRankings(GT_RankingType.ZorevuRaveWeekly, 0, (_, vData) => iScore = vData![0]!["target"]!.GetValue<int>(), null));
        Host.Run(0.5);
        // A hit of 10^9 counts as 9000. The better 10^12 of the week before must not hold it back.
        Assert.Equal(9000, iScore);
    }

    void Fight(int iDigits)
    {
        var vStage = G_Table.Rows<G_StageData>().First(v => v.a_eSubType == GT_FieldSubType.Dungeon_TreasureHouse);
        G_GameMGR.a_instance.StartGameMode(vStage.a_eType, vStage.a_eSubType, vStage.a_iGroup, vStage.a_iStageNumber);
        Assert.True(Host.RunUntil(() => Field.a_vMode!.a_vCurrentStageData == vStage && Field.m_vEnemyList.Count == 1, 10));
        Hero.SetAIUpdateState(false);
        ((G_MonsterUnit)Field.m_vEnemyList.Single()).Hit(BigInteger.Pow(10, iDigits), true);
        Assert.True(Host.RunUntil(() => Field.a_vMode!.a_bStageEnd, 60));
        Host.Run(1);
    }
}
