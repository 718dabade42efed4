/*
 * Collects rewards that are ready: the daily stamp, finished missions, and the steps of passes.
 * Visit runs the three in that order without stopping at the first success, so a mission that the
 * stamp completes can be claimed in the same visit. The state is kept in the user's records, and
 * the rewards go through Book.Take.
 */
namespace Lanternfall.Bench;

/// <summary>Takes what waits: missions, the steps of the passes, the road's parties and the attendance stamp.</summary>
sealed class Missions : Habit
{
    static G_UserMissionData Records => Book.User.a_vUserMissionData;

    public override bool Visit() => Stamp() | Claim() | Passes();

    static bool Claim()
    {
        bool any = false;
        // Works on a copy, because clearing a mission or taking its reward may change the
        // dictionary during the loop.
        foreach (var progress in Records.m_dicMissionProgressData.Values.ToArray())
            if (progress.State == GT_MissionStateType.Complete && Row<G_MissionData>(progress.m_iID) is { } mission
                && mission.a_eCategory is GT_MissionCategory.MainMission or GT_MissionCategory.EventMission
                && Records.ClearMission(mission.a_iID) is > 0 and var times)
                any |= Book.Take(mission.a_iNormalRewardID, times);
        return any;
    }

    static bool Passes()
    {
        bool any = false;
        foreach (var pass in Rows<G_PassData>())
        {
            if (!G_Calculator.CheckPeriodPassActive(pass.a_iID))
                continue;
            G_UserPassData? own = null;
            Book.User.a_vUserShopData.GetUserPassData(pass.a_iID, ref own);
            // The level is passed by reference, so a step taken is written straight into the
            // user's pass data. The paid side has its own level and opens once the product is
            // bought.
            any |= Take(pass, GT_PassRewardType.Free, ref own!.m_iNormalRewardLevel);
            if (Book.User.a_vUserShopData.CountBought(pass.a_iProductID) > 0)
                any |= Take(pass, GT_PassRewardType.Pay, ref own.m_iSpecialRewardLevel);
        }
        return any;
    }

    static bool Take(G_PassData pass, GT_PassRewardType side, ref int taken)
    {
        bool any = false;
        List<int>? levels = null;
        G_PassProductData.GetProductIDList(pass.a_iProductGroupID, side, ref levels);
        // Steps go strictly one after another, and taken grows inside the loop: from 2, with
        // progress enough for step 4, one run takes 3 and 4 if the ids come in order of level.
        foreach (int id in levels ?? [])
            if (Row<G_PassProductData>(id) is { } level && level.a_iLevel == taken + 1 && Progress(pass) >= level.a_iTargetValue)
            {
                taken++;
                any |= Book.Take(level.a_iRewardID);
            }
        return any;
    }

    /// <summary>
    /// The stage ID is the stage being fought, so 31 means that 30 are cleared. A mission without a
    /// record counts as 0.
    /// </summary>
    static int Progress(G_PassData pass) => pass.a_eType switch
    {
        GT_PassType.Stage => Book.User.a_vUserContentsStageData.m_iNormalStageID - 1,
        GT_PassType.Growth => Book.User.a_vUserAccountData.a_iLevel,
        _ => Records.m_dicMissionProgressData.GetValueOrDefault(pass.a_iMissionID)?.m_iValue ?? 0,
    };

    static bool Stamp()
    {
        bool any = false;
        foreach (var type in new[] { GT_AttendanceType.First, GT_AttendanceType.Normal })
        {
            G_UserAttendanceDetail? detail = null;
            Book.User.a_vUserAttendanceData.GetAttendanceData(type, ref detail);
            int days = G_AttendanceData.GetAttendanceMaxSize(type);
            var today = G_DuvoBackendMGR.a_instance.m_vServerTime;
            // One stamp per calendar date of the server time, however often the screen is visited.
            if (detail!.m_vLastAccessTime.Date == today.Date)
                continue;
            // After the last day the First calendar is over, while Normal starts again: with 7
            // days and progress 7 it goes to 0 and then stamps day 1.
            if (detail.m_iProgress >= days)
            {
                if (type == GT_AttendanceType.First)
                    continue;
                detail.m_iProgress = 0;
            }
            detail.m_iProgress++;
            detail.m_vLastAccessTime = today;
            if (Rows<G_AttendanceData>().FirstOrDefault(row => row.a_eType == type && row.a_iDay == detail.m_iProgress) is { } day)
                any |= Book.Take(day.a_iRewardID);
            if (type == GT_AttendanceType.Normal)
                Book.Tell(GT_MissionType.Reward_Attend);
        }
        return any;
    }
}
