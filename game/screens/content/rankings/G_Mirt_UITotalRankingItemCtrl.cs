/*
 * Fills one row of a total ranking, where the text of the score depends on the kind of ranking.
 * ResetCtrl has to run first, because both public ways of setting a score read the kind that it
 * stores. SetScore takes target and value from a server entry, SetMyScore from the player's own
 * record, and both end in the private SetScore, which alone writes the label.
 */
using System.Text.Json.Nodes;

namespace Lanternfall;

/// <summary>One of the best players of a ranking, or the player himself.</summary>
public class G_Mirt_UITotalRankingItemCtrl : G_UIRankingRowCtrl
{
    GT_RankingType m_eRankingType;

    public void ResetCtrl(GT_RankingType eType, int iRank)
    {
        m_eRankingType = eType;
        SetRank(iRank);
    }

    public void SetScore(JsonNode? vEntry)
    {
        // The value is the sixth field of the note. Stage rankings carry five fields, so the
        // pattern fails for them and the text stays empty; the stage is then read from the target
        // alone.
        string strValue = G_RankingBoard.GetInfo(m_eRankingType, vEntry) is { Length: 6 } arrayInfo ? arrayInfo[5] : "";
        SetScore(G_RankingBoard.GetTarget(vEntry), strValue);
    }

    /// <summary>From the player's own record.</summary>
    public void SetMyScore()
    {
        var vRanking = Player.a_vUserRankingData;
        // Battle power passes 0 as its target, since its text uses only the value; a stage passes
        // no value for the opposite reason.
        switch (m_eRankingType)
        {
            case GT_RankingType.BattlePowerAllTime:
                SetScore(0, vRanking.a_vBattlePowerData.m_strBattlePower);
                break;
            case GT_RankingType.StageAllTime:
                SetScore(vRanking.a_vStageData.m_iStageID, "");
                break;
            case GT_RankingType.ZorevuRaveAllTime:
                SetScore(vRanking.a_vTreasureHouseData_AllTime.m_iScore, vRanking.a_vTreasureHouseData_AllTime.m_strBestDamage);
                break;
            default:
                SetScore(0, "");
                break;
        }
    }

    /// <param name="iTarget">The stage or the score.</param>
    /// <param name="strValue">Battle power or the best damage.</param>
    void SetScore(int iTarget, string strValue) => m_vLabel_score_value.Text = m_eRankingType switch
    {
        GT_RankingType.BattlePowerAllTime when strValue.Length > 0 => G_Calculator.Fill("text_key_ranking_battlepower_title", strValue),
        GT_RankingType.StageAllTime when Row<G_StageData>(iTarget) is { } vStage =>
            G_Calculator.Fill("text_key_world_by_stage", vStage.a_iGroup, vStage.a_iStageNumber),
        GT_RankingType.ZorevuRaveAllTime =>
            G_Calculator.Fill("text_key_ranking_treasurehouse_alltime_title", G_Calculator.GetCommaNumberText(iTarget), strValue),
        _ => "",
    };
}
