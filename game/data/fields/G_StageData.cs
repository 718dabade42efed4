namespace Lanternfall;

/// <summary>A stage of any kind: where it lies, what appears there and what it yields.</summary>
public sealed partial class G_StageData(TableRow vRow) : G_GlobalDataClass(vRow)
{
    public GT_FieldType a_eType { get; } = (GT_FieldType)vRow.GetINT("TYPE");
    public GT_FieldSubType a_eSubType { get; } = (GT_FieldSubType)vRow.GetINT("SUB_TYPE");
    public int a_iGroup { get; } = vRow.GetINT("GROUP"); // the world of normal and conquest stages
    public int a_iStageNumber { get; } = vRow.GetINT("STAGE_NUMBER");
    public int a_iLevel { get; } = vRow.GetINT("LEVEL"); // of its monsters
    public string a_strNameKey { get; } = vRow.Text("NAME_KEY");
    public string a_strFieldName { get; } = vRow.Text("FIELD_NAME"); // the map, and its picture in the lists
    public int a_iKillPoint { get; } = vRow.GetINT("KILL_POINT");
    public int a_iGoalPoint { get; } = vRow.GetINT("GOAL_POINT");
    public float a_fTimeLimit { get; } = vRow.GetFLOAT("TIME_LIMIT"); // seconds
    public float a_fSpawnDelay { get; } = vRow.GetFLOAT("SPAWN_DELAY"); // seconds
    public int a_iSpawnCount { get; } = vRow.GetINT("SPAWN_COUNT");
    public int a_iMaxSpawnCount { get; } = vRow.GetINT("MAX_SPAWN_COUNT");
    public int a_iBossID { get; } = vRow.GetINT("BOSS_ID");
    public int a_iSpecialReq { get; } = vRow.GetINT("SPECIAL_REQ");
    public int a_iDisplayReward { get; } = vRow.GetINT("DISPLAY_REWARD"); // the next two also name groups of loot
    public int a_iNormalReward { get; } = vRow.GetINT("NORMAL_REWARD");
    public int a_iClearReward { get; } = vRow.GetINT("CLEAR_REWARD");
    public int a_iOfflineReward { get; } = vRow.GetINT("OFFLINE_REWARD");
    public GT_EquipmentType a_eEnterConditionEquipItemType { get; } = (GT_EquipmentType)vRow.GetINT("ENTER_CONDITION_EQUIP_ITEM_TYPE");
    public int a_iEnterConditionEquipItemID { get; } = vRow.GetINT("ENTER_CONDITION_EQUIP_ITEM_ID");
    public int a_iBossSummonGaugeMaxValue { get; } = vRow.GetINT("BOSS_SUMMON_GAUGE_MAX_VALUE");
    public int a_iBossSummonGaugeGetValue { get; } = vRow.GetINT("BOSS_SUMMON_GAUGE_GET_VALUE");
    public int a_iPetPointMax { get; } = vRow.GetINT("PET_POINT_MAX");
    public int a_iMonsterKillGetPetPoint { get; } = vRow.GetINT("MONSTER_KILL_GET_PET_POINT");

    readonly List<int> m_vSpawnMonsterIDs = [vRow.GetINT("MONSTER_ID_1"), vRow.GetINT("MONSTER_ID_2"), vRow.GetINT("MONSTER_ID_3")];

    /// <summary>Always three, a missing one as 0.</summary>
    public void GetSpawnMonsterIDs(ref List<int>? vRetData) => vRetData = m_vSpawnMonsterIDs;
}
