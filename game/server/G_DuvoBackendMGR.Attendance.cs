namespace Lanternfall;

// Days checked in, and the reward for the time away.
public partial class G_DuvoBackendMGR
{
    List<G_UIOfflineRewardInfoClass>? m_vOfflineRewardList = [];
    List<G_UIRewardInfoClass>? m_vAttendanceRewardList = [];

    /// <summary>How far the game's clock falls behind the server's at most, unless the computer sleeps.</summary>
    static readonly TimeSpan m_vLongestLag = TimeSpan.FromMinutes(2);

    /// <summary>How long the computer has slept in this game. The next one pays it as time away.</summary>
    TimeSpan m_vSlept;

    static G_UserAttendanceDetail? FindAttendance(GT_AttendanceType eType) => Player.a_vUserAttendanceData.m_dicAttendanceDetails.GetValueOrDefault(eType);

    static bool IsComplete(G_UserAttendanceDetail vDetail) => vDetail.m_iProgress >= G_AttendanceData.GetAttendanceMaxSize(vDetail.m_eType);

    /// <summary>No days follow those of the first week.</summary>
    public bool a_bFirstWeekOver => FindAttendance(GT_AttendanceType.First) is { } vDetail && IsComplete(vDetail);

    /// <summary>Whether the player has checked in today; for ever, once the first days are through.</summary>
    public bool IsAttendance(GT_AttendanceType eType)
    {
        StartRoutine(GetServerTime());
        return FindAttendance(eType) is { } vDetail
            && (eType == GT_AttendanceType.First && IsComplete(vDetail) || vDetail.m_vLastAccessTime.Date == m_vServerTime.Date || IsAhead(vDetail.m_vLastAccessTime));
    }

    /// <summary>
    /// Around midnight, the game's clock may have been a moment ahead: the new day was taken before the server set the clock back.
    /// One that was wrong by more must not keep the player from his days.
    /// </summary>
    bool IsAhead(DateTime vTime) => vTime > m_vServerTime && vTime < m_vServerTime.AddSeconds(10);

    /// <summary>Begins the repeating calendar anew on the day after its last.</summary>
    public void CheckRefreshAttendance(GT_AttendanceType eType)
    {
        if (FindAttendance(eType) is not { } vDetail || G_AttendanceData.GetAttendanceMaxSize(eType) == 0 || eType == GT_AttendanceType.First
            || !IsComplete(vDetail) || IsAttendance(eType))
            return;
        vDetail.m_iProgress = 0;
        SaveAttendance();
    }

    static void SaveAttendance()
    {
        Player.SaveUserAttendanceData();
        a_instance.UpdateUserAttendanceData();
    }

    /// <summary>Checks in and gives the day's reward; true when a day was counted.</summary>
    public bool CheckAttendance(GT_AttendanceType eType)
    {
        m_vAttendanceRewardList = [];
        if (FindAttendance(eType) is not { } vDetail || G_AttendanceData.GetAttendanceMaxSize(eType) == 0 || IsAttendance(eType))
            return false;
        if (eType == GT_AttendanceType.Normal && !MayCheckIn())
            return false;
        vDetail.m_iProgress++;
        vDetail.m_vLastAccessTime = m_vServerTime;
        SaveAttendance();
        GiveAttendanceReward(eType, vDetail.m_iProgress);
        // The server hears of the day at once, so also of what it has brought.
        a_bSaveFlag = true;
        return true;
    }

    /// <summary>A finished attendance pass has to be claimed first, or its last day would be lost.</summary>
    static bool MayCheckIn()
    {
        if (G_PassData.m_vAttendancePassData is not { } vPass)
            return false;
        // The refresh that begins a claimed one anew may still wait for the server: it would take this day along.
        G_Calculator.ResetPassData();
        var vMission = Player.a_vUserMissionData.m_dicMissionProgressData.GetValueOrDefault(vPass.a_iMissionID);
        var vOwn = Player.a_vUserShopData.m_dicPassData.GetValueOrDefault(vPass.a_iID);
        if (vMission is null || vMission.m_iValue != vPass.a_iLevelCount || vOwn is null || Player.a_vUserShopData.IsThrough(vPass, vOwn))
            return true;
        News.Told("text_key_receive_attendance_pass_reward_first");
        return false;
    }

    void GiveAttendanceReward(GT_AttendanceType eType, int iDay)
    {
        int iReward = Rows<G_AttendanceData>().FirstOrDefault(v => v.a_eType == eType && v.a_iDay == iDay)?.a_iRewardID ?? 0;
        var vRewards = iReward == 0 ? null : G_Calculator.FindRewards(iReward);
        if (vRewards is not { Count: > 0 })
            return;
        var eCode = Player.OnGiveReward(ref vRewards, ref m_vAttendanceRewardList, 1);
        if (eCode == GT_GlobalResultCode.SUCCESS)
            News.Rewarded(m_vAttendanceRewardList);
        else
            News.RewardFailed(eCode);
    }

    /// <summary>Notes that the player is still here.</summary>
    public void UpdateLastQuitTime()
    {
        Player.a_vUserLocalData.m_vLastQuitTime = m_vServerTime - m_vSlept;
        Player.SaveUserLocalData();
    }

    /// <summary>Gives what the time away has earned.</summary>
    /// <param name="vOnFinish">Runs when that is nothing, or when its popup is closed.</param>
    public void CheckOfflineReward(Action? vOnFinish)
    {
        StartRoutine(GetServerTime());
        m_vSlept = default;
        var vLocal = Player.a_vUserLocalData;
        if (vLocal.m_vLastQuitTime == DateTime.MinValue)
            return;
        // Who has never played wasn't away, whatever the device's clock says.
        double dAway = vLocal.m_iPlayTime == 0 ? 0 : (m_vServerTime - vLocal.m_vLastQuitTime).TotalSeconds;
        float fUnit = Variable(GT_GlobalVariable.OFFLINE_REWARD_SAVE_TIME_UNIT_M) * 60;
        if (fUnit <= 0 || dAway < fUnit)
        {
            vOnFinish?.Invoke();
            return;
        }
        vLocal.m_vLastQuitTime = m_vServerTime;
        Player.SaveUserLocalData();
        int iMost = (int)Variable(GT_GlobalVariable.OFFLINE_REWARD_SAVE_MAX_TIME_M);
        int iUnits = (int)Math.Min(iMost, dAway / fUnit);
        m_vOfflineRewardList = [];
        G_Calculator.GetOffLineRewardList(ref m_vOfflineRewardList, iUnits);
        News.RewardedForTimeAway(vOnFinish, iUnits, m_vOfflineRewardList ?? []);
        UpdateUserInstanceData();
        a_bSaveFlag = true;
    }
}
