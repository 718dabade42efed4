// Missions and attendance.
namespace Lanternfall;

public enum GT_MissionCategory { None, Quest, MainMission, SubMission, PurchaseMission, PassMission, EventMission }

/// <summary>1xx main missions, 2xx one for each content that grows, 3xx events.</summary>
public enum GT_MissionSubCategory
{
    None,
    Main_Daily = 111, Main_Weekly, Main_Repeat, Main_BattlePower = 121, Main_Dungeon_Normal_1 = 131,
    Main_Dungeon_Normal_2, Main_Dungeon_Normal_3, Main_Dungeon_Special_1 = 141, Main_Dungeon_Special_2,
    Sub_Status = 211, Sub_Property, Sub_Ability, Sub_Equipment_Mount = 221, Sub_Equipment_Extra,
    Sub_Equipment_Costume, Sub_Skill = 231, Sub_SupportUnit = 241, Sub_Arena = 251,
    Sub_Spawn = 261, Sub_Wing = 271, Sub_WingStat,
    Sub_Event_StageClear = 311,
}

/// <summary>How far a mission is: running, to be rewarded, done.</summary>
public enum GT_MissionStateType { Process, Complete, End }

public enum GT_AttendanceType { None, First, Normal }
