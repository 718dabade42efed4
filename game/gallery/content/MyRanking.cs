/*
 * Turns the ranking pages of a player who was given a rank only for stages.
 */
namespace Lanternfall.Gallery;

/// <summary>The player's own places, one after the other.</summary>
sealed class MyRanking : PlayerScene
{
    protected override void Fill()
    {
        Player.a_vUserRankingData.m_vStageData.m_iRank = 1204;
        var vRanking = Open<G_Mirt_UIMyRankingCtrl>("my_ranking");
        vRanking.ResetCtrl();
        Check("no place this week", () => Text(vRanking, "m_vLabel_ranking_count") == "-");
        Step("to the stages", () =>
        {
            // The stages are two pages to the right of the one shown first, whose missing rank
            // reads as a dash.
            vRanking.OnTouchedPageRight();
            vRanking.OnTouchedPageRight();
        });
        Check("tells the place", () => Text(vRanking, "m_vLabel_ranking_count")!.Contains("1,204"));
    }
}
