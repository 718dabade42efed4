namespace Lanternfall;

/// <summary>
/// Progress of the guide quests, one at a time, and of all other missions. Every game event reports itself
/// to <see cref="UpdateMission"/> and <see cref="UpdateGuideQuest"/>; both save and flag the record.
/// </summary>
public partial class G_UserMissionData : IServerDocument
{
    public Dictionary<int, G_MissionProgressData> m_dicQuestProgressData = [];
    public Dictionary<int, G_MissionProgressData> m_dicMissionProgressData = [];
    public string m_strInDate = "";

    public string a_strInDate { get => m_strInDate; set => m_strInDate = value; }

    public void Clear()
    {
        m_strInDate = "";
        m_dicQuestProgressData.Clear();
        m_dicMissionProgressData.Clear();
    }

    /// <summary>Repeat missions that are out of use, some of them in the Global region only.</summary>
    internal static bool IsExcluded(int iID) =>
        iID is G_Constant.m_iRepeatQuest_ResetAbility or G_Constant.m_iRepeatQuest_Summon
        || Player.a_eServerIndex == GT_ServerIndex.Global
        && iID is G_Constant.m_iRepeatQuest_Reset_Weapon_Potential or G_Constant.m_iRepeatQuest_Reset_Costume_Potential
            or G_Constant.m_iRepeatQuest_Reset_Wing_Enchant;

    /// <summary>Something has happened that the guide quest and missions may ask for.</summary>
    /// <param name="iCondition">What it was about, such as a stage; 0 for nothing in particular.</param>
    /// <param name="bAdd">False when the amount is all there is so far, such as a level.</param>
    internal void Report(GT_MissionType eType, BigInteger iAmount, int iCondition = 0, bool bAdd = true)
    {
        UpdateGuideQuest(eType, iAmount, iCondition, bAdd);
        UpdateMission(eType, iAmount, iCondition, bAdd);
    }

    /// <summary>What missions count of each dungeon: every clear, and the first of a stage.</summary>
    static readonly (GT_FieldSubType Dungeon, GT_MissionType Clear, GT_MissionType First)[] m_arrayDungeons =
    [
        (GT_FieldSubType.Dungeon_KingsArsenal, GT_MissionType.Clear_NormalDungeon_1, GT_MissionType.Clear_NormalDungeon_1_First),
        (GT_FieldSubType.Dungeon_SagesForest, GT_MissionType.Clear_NormalDungeon_2, GT_MissionType.Clear_NormalDungeon_2_First),
        (GT_FieldSubType.Dungeon_FallenAngelsCemetery, GT_MissionType.Clear_NormalDungeon_3, GT_MissionType.Clear_NormalDungeon_3_First),
        (GT_FieldSubType.Dungeon_TempleDestiny, GT_MissionType.Clear_SpecialDungeon_2, GT_MissionType.Clear_SpecialDungeon_2_First),
    ];

    /// <summary>The dungeon that such a mission wants cleared; None for all others.</summary>
    internal static GT_FieldSubType GetDungeon(GT_MissionType eType) => Array.Find(m_arrayDungeons, v => v.Clear == eType || v.First == eType).Dungeon;

    /// <summary>A dungeon was cleared, in a fight or by a sweep.</summary>
    internal void ReportDungeon(G_StageData vStage, BigInteger iRuns)
    {
        var (_, eClear, eFirst) = Array.Find(m_arrayDungeons, v => v.Dungeon == vStage.a_eSubType);
        Report(eClear, iRuns);
        Report(eFirst, iRuns, vStage.a_iID, bAdd: false);
        Report(GT_MissionType.Clear_Dungeon, iRuns);
    }

    /// <summary>Counts for every mission of the type.</summary>
    public void UpdateMission(GT_MissionType eType, BigInteger iAmount, int iCondition, bool bAdd)
    {
        List<int>? vIDs = null;
        G_MissionData.GetMissionIDListByMissionType(eType, ref vIDs);
        if (vIDs is null or { Count: 0 })
            return;
        foreach (int iID in vIDs)
            if (Row<G_MissionData>(iID) is { } vRow && vRow.a_eCategory != GT_MissionCategory.Quest && !IsExcluded(iID)
                && Count(vRow, eType, iAmount, iCondition, bAdd) is { } vEntry)
                News.MissionCounted(vRow, vEntry);

        // Kills come many times a second: the device copy of the record follows within 2 s.
        if (eType == GT_MissionType.Kill_Monster)
            Player.a_bFlag_UserSaveByKillMonster = true;
        else
            Player.SaveUserMissionData();
        Server.FLAG_UPDATE_USER_MISSION_DATA_DB = true;
    }

    /// <summary>The entry when the event counted for it.</summary>
    G_MissionProgressData? Count(G_MissionData vRow, GT_MissionType eType, BigInteger iAmount, int iCondition, bool bAdd)
    {
        var vEntry = GetOrAdd(m_dicMissionProgressData, vRow.a_iID);
        if (vRow.a_eType != eType || vEntry.State == GT_MissionStateType.End)
            return null;
        if (eType is GT_MissionType.Accumulated_Damage or GT_MissionType.Play_Arena or GT_MissionType.Manufacture_Skill or GT_MissionType.Manufacture_SupportUnit)
        {
            vEntry.m_iValue = vRow.a_iTargetValue;
            vEntry.State = GT_MissionStateType.Complete;
            return vEntry;
        }
        if (vRow.a_eCategory == GT_MissionCategory.PassMission)
        {
            if (!G_Calculator.CheckPeriodPassActive(vRow.a_iLinkPassID))
                return null;
            if (G_PassData.m_vAttendancePassData is { } vAttendance)
                vEntry.m_iValue = Math.Max(vEntry.m_iValue, Player.a_vUserShopData.m_dicPassData.GetValueOrDefault(vAttendance.a_iID)?.m_iNormalRewardLevel ?? 0);
        }
        if (vRow.a_iConditionValue > 0 && vRow.a_iConditionValue != iCondition)
            return null;
        vEntry.Count(iAmount, bAdd);
        vEntry.Settle(vRow);
        return vEntry;
    }

    static G_MissionProgressData GetOrAdd(Dictionary<int, G_MissionProgressData> dicEntries, int iID)
    {
        if (!dicEntries.TryGetValue(iID, out var vEntry))
            dicEntries.Add(iID, vEntry = new G_MissionProgressData { m_iID = iID });
        return vEntry;
    }

    public void GetExistProcessMissionData(int iID, ref G_MissionProgressData? vRetData) =>
        vRetData = m_dicMissionProgressData.GetValueOrDefault(iID) ?? vRetData;

    /// <summary>Hands out the mission's entry, new if need be; true when it is new.</summary>
    public bool GetProcessMissionData(int iID, ref G_MissionProgressData? vRetData)
    {
        if (Row<G_MissionData>(iID) is null)
            return false;
        bool bNew = !m_dicMissionProgressData.ContainsKey(iID);
        vRetData = GetOrAdd(m_dicMissionProgressData, iID);
        return bNew;
    }

    /// <summary>Some daily, weekly or repeat mission has its reward waiting.</summary>
    public bool GetIsClearMissionExist() => m_dicMissionProgressData.Values.Any(v => v.State == GT_MissionStateType.Complete && !IsExcluded(v.m_iID)
        && Row<G_MissionData>(v.m_iID)?.a_eSubCategory is GT_MissionSubCategory.Main_Daily or GT_MissionSubCategory.Main_Weekly or GT_MissionSubCategory.Main_Repeat);

    /// <summary>Claims a mission; says how many times its reward is due.</summary>
    public int ClearMission(int iID)
    {
        if (Row<G_MissionData>(iID) is not { } vRow || !m_dicMissionProgressData.TryGetValue(iID, out var vEntry) || vEntry.State != GT_MissionStateType.Complete)
            return 0;
        int iTimes = 1;
        if (vRow.a_eSubCategory == GT_MissionSubCategory.Main_Repeat)
        {
            vEntry.State = GT_MissionStateType.Process;
            if (vEntry.m_iValue < vRow.a_iTargetValue)
                return 0;
            iTimes = vEntry.m_iValue > 0 && vRow.a_iTargetValue > 0 ? vEntry.m_iValue / vRow.a_iTargetValue : 0;
            vEntry.m_iValue -= iTimes * vRow.a_iTargetValue;
        }
        else
        {
            vEntry.State = GT_MissionStateType.End;
            if (vRow.a_eSubCategory == GT_MissionSubCategory.Main_Weekly && vRow.a_eType != GT_MissionType.Perfect_Clear_WeeklyMission)
                UpdateMission(GT_MissionType.Perfect_Clear_WeeklyMission, 1, 0, true);
            if (vRow.a_eSubCategory == GT_MissionSubCategory.Main_Daily && vRow.a_eType != GT_MissionType.Perfect_Clear_DailyMission)
                UpdateMission(GT_MissionType.Perfect_Clear_DailyMission, 1, 0, true);
        }
        Player.SaveAndFlagMissions();
        return iTimes;
    }

    /// <summary>Starts the missions of a sub category afresh.</summary>
    public void InitializeQuest(GT_MissionSubCategory eSubCategory)
    {
        List<G_MissionData>? vRows = null;
        G_MissionData.GetMissionListBySubCategory(eSubCategory, ref vRows);
        foreach (var vRow in vRows ?? [])
            if (m_dicMissionProgressData.TryGetValue(vRow.a_iID, out var vEntry))
                vEntry.m_iValue = vEntry.m_iState = 0;
        Player.SaveAndFlagMissions();
    }

    public void UpdateAllMissionData()
    {
        foreach (var vEntry in m_dicMissionProgressData.Values)
            vEntry.UpdateProgress();
    }
}
