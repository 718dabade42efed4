/*
 * Turns ranking and mission rows into names, colours and texts, and keeps the player's progress in
 * the stage-clear event. The ranking and text methods change no player record.
 * CheckEventMission_StageClear first asks StageClearEvent whether an event runs, then wipes old
 * progress on the first visit since its start, then completes missions whose stage already lies
 * behind the player. The two notice methods read the records afterwards to tell whether a reward
 * waits.
 */
using System.Text.Json.Nodes;

namespace Lanternfall;

// Rankings, the words of missions, and the two events.
public static partial class G_Calculator
{
    /// <summary>
    /// These names can't be derived from the table names below: ZorevuRaveAllTime is "zorevu-rave"
    /// here, but its table ends in "-alltime".
    /// </summary>
    public static string GetRankingName(GT_RankingType eType) => eType switch
    {
        GT_RankingType.ZorevuRaveWeekly => "zorevu-rave-weekly",
        GT_RankingType.ZorevuRaveAllTime => "zorevu-rave",
        GT_RankingType.StageAllTime => "stage",
        GT_RankingType.BattlePowerAllTime => "battle-power",
        _ => "",
    };

    /// <summary>The collection that holds the player's own row.</summary>
    public static string GetRankingTableName(GT_RankingType eType) => eType switch
    {
        GT_RankingType.ZorevuRaveWeekly => "game-rank-zorevu-rave-weekly",
        GT_RankingType.ZorevuRaveAllTime => "game-rank-zorevu-rave-alltime",
        GT_RankingType.StageAllTime => "game-rank-stage",
        GT_RankingType.BattlePowerAllTime => "game-rank-battle-power",
        _ => "",
    };

    /// <summary>
    /// A missing column and a text that is no whole number both give 0, so a caller can't tell them
    /// from a real 0.
    /// </summary>
    public static int GetRankingValue_Integer(in JsonNode? vRow, string strColumn) => G_ServerText.TryInt(vRow.Text(strColumn), out int iValue) ? iValue : 0;

    public static string GetRankingValue_String(in JsonNode? vRow, string strColumn) => vRow.Text(strColumn) ?? "";

    /// <summary>
    /// Both ends of a band belong to it: rank 10 is still "FFD86C", rank 11 is "0AAC00". Ranks
    /// below 1 or above 10000 fall through to white.
    /// </summary>
    public static string GetRankingNameColor(int iRank) => iRank switch
    {
        1 => "D82C20",
        >= 2 and <= 5 => "F1C716",
        >= 6 and <= 10 => "FFD86C",
        >= 11 and <= 50 => "0AAC00",
        >= 51 and <= 100 => "99E472",
        >= 101 and <= 300 => "C83D95",
        >= 301 and <= 1000 => "3049AD",
        >= 1001 and <= 5000 => "46B3F3",
        >= 5001 and <= 10000 => "D8D7BF",
        _ => "FFFFFF",
    };

    /// <summary>The first row that holds the rank; one from 0 to 0 holds every rank.</summary>
    public static void GetRankingRewardData(GT_RankRewardContentsType eType, int iRank, ref G_RankRewardData? vRetData)
    {
        List<int>? vIDs = null;
        G_RankRewardData.GetListByContents(eType, ref vIDs);
        // The list's order decides, since the first match ends the search. With rows 1 to 1, 2 to
        // 10 and 0 to 0, rank 50 fails the first two and takes the third, but only if the caller
        // passed null. Without a match the caller's value stays as it was.
        foreach (int iID in vIDs ?? [])
            if (Row<G_RankRewardData>(iID) is { } vRow
                && (vRow.a_iBeginRank <= iRank && iRank <= vRow.a_iEndRank || vRetData is null && vRow is { a_iBeginRank: 0, a_iEndRank: 0 }))
            {
                vRetData = vRow;
                return;
            }
    }

    public static string GetMissionConditionText(in G_MissionData? vMission)
    {
        if (vMission is null)
            return "";
        int iValue = vMission.a_iConditionValue;
        // A mission without a condition value has no number to fill in, so its text is returned as
        // it is.
        if (iValue == 0)
            return G_Text.Get(vMission.a_strDescKey);
        // The value is a stage ID only for the clear missions below. The default case ignores this
        // row and shows the value itself.
        var vStage = Row<G_StageData>(iValue);
        switch (vMission.a_eType)
        {
            // These ranges follow the numeric order of GT_MissionType, so a member put between
            // their ends gets this text too. A missing stage gives an empty text.
            case >= GT_MissionType.Clear_NormalDungeon_1 and <= GT_MissionType.Clear_SpecialDungeon_2
                or >= GT_MissionType.Clear_Dungeon_Wing_First and <= GT_MissionType.Clear_SpecialDungeon_2_First:
                return vStage is null ? "" : Fill(vMission.a_strDescKey, vStage.a_iStageNumber);
            // Field stages are told apart by group and number, so the text takes both: group 3,
            // stage 7 fills in 3 and then 7.
            case GT_MissionType.Clear_FieldStage or GT_MissionType.Clear_FieldStage_First:
                return vStage is null ? "" : Fill(vMission.a_strDescKey, vStage.a_iGroup, vStage.a_iStageNumber);
            default:
                return Fill(vMission.a_strDescKey, iValue);
        }
    }

    static List<G_MissionData> StageClearMissions()
    {
        List<G_MissionData>? vRows = null;
        G_MissionData.GetMissionListBySubCategory(GT_MissionSubCategory.Sub_Event_StageClear, ref vRows);
        return vRows ?? [];
    }

    /// <summary>Null while none runs.</summary>
    static G_BannerData? StageClearEvent => Row<G_BannerData>(G_Constant.m_iEventStageClearBannerID) is { } vBanner
        && HasPeriod(vBanner.a_vStartTime, vBanner.a_vEndTime) && IsRunning(vBanner.a_vStartTime, vBanner.a_vEndTime) ? vBanner : null;

    public static void ClearEventMission_StageClear()
    {
        bool bAny = false;
        foreach (var vMission in StageClearMissions())
            if (Player.a_vUserMissionData.m_dicMissionProgressData.GetValueOrDefault(vMission.a_iID) is { } vEntry)
            {
                // Value and state go back together, or a mission could keep its finished state
                // with no progress behind it.
                vEntry.m_iValue = vEntry.m_iState = 0;
                bAny = true;
            }
        if (bAny)
            Player.SaveAndFlagMissions();
    }

    /// <summary>
    /// Counts the stages that were cleared before the event began. What the last event has left is forgotten when the next
    /// begins, and not while none runs: after a wrong date all its rewards could be had again.
    /// </summary>
    /// <param name="bRefresh">The visit is noted next, so that what is forgotten is forgotten once.</param>
    public static void CheckEventMission_StageClear(bool bRefresh = false)
    {
        if (StageClearEvent is not { } vEvent)
            return;
        if (Player.a_vUserAccountData.m_vLastAccessTime < vEvent.a_vStartTime)
        {
            // Without the refresh nothing is counted either, because the entries may still be
            // those of the last event.
            if (!bRefresh)
                return;
            // This has to come before the counting: entries left at End would be skipped there,
            // and freshly completed ones would be wiped here.
            ClearEventMission_StageClear();
        }
        bool bAny = false;
        foreach (var vMission in StageClearMissions())
        {
            G_MissionProgressData? vEntry = null;
            if (G_UserMissionData.IsExcluded(vMission.a_iID))
                continue;
            Player.a_vUserMissionData.GetProcessMissionData(vMission.a_iID, ref vEntry);
            // Only stages strictly below the player's normal stage ID count as cleared. With
            // m_iNormalStageID at 105, a condition of 104 is completed and one of 105 is not.
            // Rewards already taken, state End, are left alone.
            if (vEntry is null || vEntry.State == GT_MissionStateType.End || vMission.a_eType != GT_MissionType.Clear_FieldStage_First
                || vMission.a_iConditionValue == 0 || vMission.a_iConditionValue >= Player.a_vUserContentsStageData.m_iNormalStageID)
                continue;
            (vEntry.m_iValue, vEntry.State) = (vMission.a_iTargetValue, GT_MissionStateType.Complete);
            bAny = true;
        }
        if (bAny)
            Player.SaveAndFlagMissions();
    }

    /// <summary>
    /// Complete means earned but not yet taken, as End is what the check above treats as done. A
    /// mission without an entry gives no notice.
    /// </summary>
    public static bool GetEventStageClearNoticeState() => StageClearEvent is not null && StageClearMissions().Exists(v =>
        Player.a_vUserMissionData.m_dicMissionProgressData.GetValueOrDefault(v.a_iID) is { State: GT_MissionStateType.Complete });

    /// <summary>Some event pass has a free reward waiting.</summary>
    public static bool GetEventPassNoticeState()
    {
        List<int>? vPasses = null;
        G_PassData.GetPassDataByCategory(GT_PassCategory.Event, ref vPasses);
        foreach (int iID in vPasses ?? [])
        {
            // The start itself is outside the period and the end is inside. A pass without a
            // period is passed over.
            if (Row<G_PassData>(iID) is not { } vPass || !HasPeriod(vPass.a_vStartTime, vPass.a_vEndTime)
                || !(vPass.a_vStartTime < Now && Now <= vPass.a_vEndTime))
                continue;
            G_UserPassData? vOwn = null;
            bool bNew = Player.a_vUserShopData.GetUserPassData(vPass.a_iID, ref vOwn);
            // Only levels above the last normal reward taken pass the filter: with
            // m_iNormalRewardLevel at 3, level 4 is the first that can give a notice.
            if (vOwn is not null && G_UserShopData.HasReachedLevel(vPass, v => vOwn.m_iNormalRewardLevel < v.a_iLevel))
                return true;
            // Asking for the notice can therefore write the shop record, not just read it.
            if (bNew)
                Player.SaveAndFlagShop();
        }
        return false;
    }
}
