/*
 * Keeps one record for each of four rankings and turns it into server values and back.
 * G_UserRankingData picks the record by ranking type and passes the call on; for a type without a
 * record, reads give 0 or an empty text and writes do nothing. A record reads two shapes of reply:
 * its own table row, which brings the row's id, and a ranking entry, which brings the rank.
 * GetRankingLoadType tells them apart, so it takes one load of each shape to fill both id and
 * rank.
 */
using System.Text.Json.Nodes;

namespace Lanternfall;

/// <summary>The player's own rows in the four rankings: their ids and what was last sent.</summary>
public class G_UserRankingData
{
    public G_UserRanking_TreasureHouse m_vTreasureHouseData_Weekly = new();
    public G_UserRanking_TreasureHouse m_vTreasureHouseData_AllTime = new();
    public G_UserRanking_BattlePower m_vBattlePowerData = new();
    public G_UserRanking_Stage m_vStageData = new();

    public G_UserRanking_TreasureHouse a_vTreasureHouseData_Weekly => m_vTreasureHouseData_Weekly;
    public G_UserRanking_TreasureHouse a_vTreasureHouseData_AllTime => m_vTreasureHouseData_AllTime;
    public G_UserRanking_BattlePower a_vBattlePowerData => m_vBattlePowerData;
    public G_UserRanking_Stage a_vStageData => m_vStageData;

    public void Clear()
    {
        m_vTreasureHouseData_Weekly.Clear();
        m_vTreasureHouseData_AllTime.Clear();
        m_vBattlePowerData.Clear();
        m_vStageData.Clear();
    }

    /// <summary>
    /// The one place that ties a type to its record; a new ranking needs a case here and in
    /// GetValue. The weekly and all-time records share a class but not an object, so loading one
    /// leaves the other alone.
    /// </summary>
    G_UserRankingBaseData? Row(GT_RankingType eType) => eType switch
    {
        GT_RankingType.ZorevuRaveWeekly => m_vTreasureHouseData_Weekly,
        GT_RankingType.ZorevuRaveAllTime => m_vTreasureHouseData_AllTime,
        GT_RankingType.StageAllTime => m_vStageData,
        GT_RankingType.BattlePowerAllTime => m_vBattlePowerData,
        _ => null,
    };

    /// <summary>
    /// Sends the values without an id. The caller has to pass a dictionary, as the records write
    /// into it and don't create one.
    /// </summary>
    public void GetSendServerData_Insert(GT_RankingType eType, ref SortedDictionary<string, object> vRetList) =>
        Row(eType)?.GetServerSendData(ref vRetList);

    public void GetSendServerData_Update(GT_RankingType eType, ref SortedDictionary<string, object> vRetList)
    {
        // The id tells which row to update. It is what SetPrimaryKey or the last load of the own
        // row stored, and is empty after Clear.
        Row(eType)?.GetPrimaryKey(ref vRetList);
        Row(eType)?.GetServerSendData(ref vRetList);
    }

    /// <summary>From 1; 0 while the player has no place.</summary>
    public int GetRank(GT_RankingType eType) => Row(eType)?.m_iRank ?? 0;

    public void SetPrimaryKey(GT_RankingType eType, string strKey)
    {
        if (Row(eType) is { } vRow)
            vRow.m_strInDate = strKey;
    }

    public string GetPrimaryKey(GT_RankingType eType) => Row(eType)?.m_strInDate ?? "";

    /// <summary>What the ranking goes by.</summary>
    public int GetValue(GT_RankingType eType) => eType switch
    {
        GT_RankingType.StageAllTime => m_vStageData.m_iStageID,
        GT_RankingType.BattlePowerAllTime => m_vBattlePowerData.m_iScore,
        GT_RankingType.ZorevuRaveWeekly => m_vTreasureHouseData_Weekly.m_iScore,
        GT_RankingType.ZorevuRaveAllTime => m_vTreasureHouseData_AllTime.m_iScore,
        _ => 0,
    };

    /// <summary>
    /// A null reply is dropped inside the record, so the last known values stay.
    /// </summary>
    public void SetRankingData(GT_RankingType eType, ref JsonNode? vJsonData) => Row(eType)?.SetRankingData(ref vJsonData);
}

public class G_UserRankingBaseData
{
    public int m_iRank;
    public string m_strInDate = "";

    /// <summary>
    /// Clear is virtual, so a subclass's override already runs here. C# runs the subclass's field
    /// initializers before this constructor but its constructor body after it, so an override must
    /// not depend on that body.
    /// </summary>
    public G_UserRankingBaseData() => Clear();

    public virtual void Clear()
    {
        m_iRank = 0;
        m_strInDate = "";
    }

    /// <summary>Adds the row's values to what is sent.</summary>
    public virtual void GetServerSendData(ref SortedDictionary<string, object> vRetList) { }

    /// <summary>
    /// Only saves. Overrides call it last, so that the new values are in place, and return before
    /// it when there was no reply.
    /// </summary>
    public virtual void SetRankingData(ref JsonNode? vData) => Player.SaveUserRankingData();

    public void GetPrimaryKey(ref SortedDictionary<string, object> vRetList)
    {
        if (vRetList is not null)
            vRetList[G_Constant.m_strColumn_ID] = m_strInDate;
    }

    /// <summary>
    /// Besides naming the shape it stores what that shape brings: the id or the rank. The id is
    /// tested first, so a reply that has both counts as the own row and its rank isn't read.
    /// </summary>
    protected GT_RankingLoadType GetRankingLoadType(ref JsonNode? vData)
    {
        if (vData is null)
            return GT_RankingLoadType.None;
        if (vData.Text(G_Constant.m_strColumn_ID) is { } strID)
        {
            m_strInDate = strID;
            return GT_RankingLoadType.TableLoad;
        }
        vData.Read(G_Constant.m_strColumn_Ranking_Rank, ref m_iRank);
        return GT_RankingLoadType.RankingLoad;
    }

    /// <summary>What others see of the player: costume, weapon, wing, whether it is awake, leading pet.</summary>
    protected static string GetEquipmentInfo()
    {
        var vGrowth = Player.a_vUserGrowthData;
        // Start values for the ref call; they go out as they are if it doesn't write them.
        int iWingID = 0;
        bool bWakeup = false;
        G_Calculator.GetCurrentWingData(ref iWingID, ref bWakeup);
        // Five fields. The treasure house and battle power records append one more, which GetSixth
        // expects at index 5, so a field added here has to be matched there.
        return string.Join('^', vGrowth.GetSEID(GT_EquipmentType.Costume), vGrowth.GetSEID(GT_EquipmentType.Weapon),
            iWingID, G_ServerText.Flag(bWakeup), vGrowth.GetCurrentPresetLeaderPet());
    }

    /// <summary>The sixth field of an info text; null when it has another number of fields.</summary>
    protected static string? GetSixth(string? strInfo) =>
        strInfo?.Split('^') is { Length: 6 } arrayFields ? arrayFields[5] : null;
}

public class G_UserRanking_TreasureHouse : G_UserRankingBaseData
{
    public int m_iScore;
    public string m_strBestDamage = "0";

    public int a_iScore { get => m_iScore; set => m_iScore = value; }
    public string a_strBestDamage { get => m_strBestDamage; set => m_strBestDamage = value; }

    public override void Clear()
    {
        base.Clear();
        m_iScore = 0;
        m_strBestDamage = "0";
    }

    public override void GetServerSendData(ref SortedDictionary<string, object> vRetList)
    {
        vRetList[G_Constant.m_strColumn_Ranking_Score] = m_iScore;
        vRetList[G_Constant.m_strColumn_Ranking_BestDamage] = $"{GetEquipmentInfo()}^{m_strBestDamage}";
    }

    public override void SetRankingData(ref JsonNode? vData)
    {
        var eType = GetRankingLoadType(ref vData);
        if (eType == GT_RankingLoadType.None)
            return;
        bool bOwnRow = eType == GT_RankingLoadType.TableLoad;
        // The same value has another column name in each shape: Score in the own row, Target in a
        // ranking entry.
        vData.Read(bOwnRow ? G_Constant.m_strColumn_Ranking_Score : G_Constant.m_strColumn_Ranking_Target, ref m_iScore);
        // A missing text, or one without exactly six fields, keeps the damage known so far.
        m_strBestDamage = GetSixth(vData.Text(bOwnRow ? G_Constant.m_strColumn_Ranking_BestDamage : G_Constant.m_strColumn_Ranking_Note)) ?? m_strBestDamage;
        // A text that ends in '^' has an empty sixth field, which becomes "0" here. A score of 0
        // resets the damage too, whatever the text said.
        if (m_iScore == 0 || m_strBestDamage.Length == 0)
            m_strBestDamage = "0";
        base.SetRankingData(ref vData);
    }
}

public class G_UserRanking_Stage : G_UserRankingBaseData
{
    public int m_iStageID;

    public int a_iStageID { get => m_iStageID; set => m_iStageID = value; }

    public override void Clear()
    {
        base.Clear();
        m_iStageID = 0;
    }

    public override void GetServerSendData(ref SortedDictionary<string, object> vRetList)
    {
        vRetList[G_Constant.m_strColumn_Ranking_Stage] = m_iStageID;
        // The stage stands in its own column, so the info keeps to five fields and isn't read back
        // in SetRankingData.
        vRetList[G_Constant.m_strColumn_Ranking_SimpleInfo] = GetEquipmentInfo();
    }

    public override void SetRankingData(ref JsonNode? vData)
    {
        var eType = GetRankingLoadType(ref vData);
        if (eType == GT_RankingLoadType.None)
            return;
        vData.Read(eType == GT_RankingLoadType.TableLoad ? G_Constant.m_strColumn_Ranking_Stage : G_Constant.m_strColumn_Ranking_Target, ref m_iStageID);
        base.SetRankingData(ref vData);
    }
}

public class G_UserRanking_BattlePower : G_UserRankingBaseData
{
    public int m_iScore;
    public string m_strBattlePower = "";

    public int a_iScore { get => m_iScore; set => m_iScore = value; }
    public string a_strBattlePower { get => m_strBattlePower; set => m_strBattlePower = value; }

    public override void GetServerSendData(ref SortedDictionary<string, object> vRetList)
    {
        // Taken from the live character at the moment of sending; without a character status the
        // power counts as 0.
        var iPower = G_GameFieldMGR.a_vCharStatus?.a_iBattlePower ?? 0;
        // Kept as well as sent, so that GetValue gives the score that went out.
        m_iScore = GetScore(iPower);
        vRetList[G_Constant.m_strColumn_Ranking_Score] = m_iScore;
        vRetList[G_Constant.m_strColumn_Ranking_BattlePower] = $"{GetEquipmentInfo()}^{G_Calculator.GetLargeValue(iPower)}";
    }

    /// <summary>A thousand points for each digit; a plain double can't hold the larger powers.</summary>
    public static int GetScore(BigInteger iPower)
    {
        // A logarithm needs a value above 0. A power of 1 gives 0 as well, since its logarithm is
        // 0.
        if (iPower <= 0)
            return 0;
        double dPower = (double)iPower;
        // The cast cuts off the fraction: 1,000,000 gives 6000 and 2,500,000, with a logarithm of
        // 6.39794, gives 6397. Above roughly 1.8e308 the double is infinite, and BigInteger.Log10
        // takes over.
        return (int)((double.IsFinite(dPower) ? Math.Log10(dPower) : BigInteger.Log10(iPower)) * 1000);
    }

    public override void SetRankingData(ref JsonNode? vData)
    {
        var eType = GetRankingLoadType(ref vData);
        if (eType == GT_RankingLoadType.None)
            return;
        bool bOwnRow = eType == GT_RankingLoadType.TableLoad;
        // Holds only until the next send, which works the score out anew from the character.
        vData.Read(bOwnRow ? G_Constant.m_strColumn_Ranking_Score : G_Constant.m_strColumn_Ranking_Target, ref m_iScore);
        m_strBattlePower = GetSixth(vData.Text(bOwnRow ? G_Constant.m_strColumn_Ranking_BattlePower : G_Constant.m_strColumn_Ranking_Note)) ?? m_strBattlePower;
        base.SetRankingData(ref vData);
    }
}
