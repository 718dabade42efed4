/*
 * Reads a mission's row and enters it in three static groups: by category, by subcategory and by
 * type. The first two hold rows, the third only ids. Screens and counters can thus ask for
 * missions without going through the whole table. The lookups report a missing group in the log
 * and do not throw, and ClearStaticValues must empty all three groups together.
 */
namespace Lanternfall;

/// <summary>A mission or a quest of the guide.</summary>
public sealed class G_MissionData(TableRow vRow) : G_GlobalDataClass(vRow)
{
    public GT_MissionCategory a_eCategory { get; } = (GT_MissionCategory)vRow.GetINT("CATEGORY");
    public GT_MissionSubCategory a_eSubCategory { get; } = (GT_MissionSubCategory)vRow.GetINT("SUB_CATEGORY");
    public int a_iLinkPassID { get; } = vRow.GetINT("LINK_PASS_ID");
    public int a_iOrder { get; } = vRow.GetINT("ORDER");
    public GT_UIShortcutType a_eShortcutType { get; } = (GT_UIShortcutType)vRow.GetINT("SHORTCUT_UI_TYPE");
    public GT_MissionType a_eType { get; } = (GT_MissionType)vRow.GetINT("TYPE");
    public string a_strNameKey { get; } = vRow.Text("NAME_KEY");
    public string a_strDescKey { get; } = vRow.Text("DESC");
    // what the event must be about, such as a stage; 0 for anything
    public int a_iConditionValue { get; } = vRow.GetINT("CONDITION_VALUE");
    public int a_iTargetValue { get; } = vRow.GetINT("TARGET_VALUE");
    public int a_iReqMissionID { get; } = vRow.GetINT("REQ_MISSION_ID");
    public int a_iNormalRewardID { get; } = vRow.GetINT("NORMAL_REWARD_ID");
    public int a_iSpecialRewardID { get; } = vRow.GetINT("SPECIAL_REWARD_ID");

    /// <summary>
    /// The order of adding matters here: GetLastGuideQuestID takes the last row of the Quest group,
    /// not the highest id. Quests added as 5, 9, 7 give 7.
    /// </summary>
    static readonly Groups<GT_MissionCategory, G_MissionData> m_dicMissionCategoryGroup = [];
    static readonly Groups<GT_MissionSubCategory, G_MissionData> m_dicMissionSubCategoryGroup = [];
    static readonly Groups<GT_MissionType, int> m_dicMissionIdByTypeGroup = [];

    public override void AddData(G_GlobalDataTable vTable)
    {
        m_dicMissionCategoryGroup.Append(a_eCategory, this);
        m_dicMissionSubCategoryGroup.Append(a_eSubCategory, this);
        m_dicMissionIdByTypeGroup.Append(a_eType, a_iID);
        base.AddData(vTable);
    }

    /// <summary>
    /// A missing category is only logged, and the caller gets no return value to tell it so; it has
    /// to look at the list.
    /// </summary>
    public static void GetMissionListByCategory(GT_MissionCategory eCategory, ref List<G_MissionData>? vRetList)
    {
        if (!m_dicMissionCategoryGroup.Find(eCategory, ref vRetList))
            G_Object.EditorLog($"G_MissionData :: GetMissionListByCategory :: Not found mission group category : {eCategory}", 1);
    }

    public static void GetMissionListBySubCategory(GT_MissionSubCategory eSubCategory, ref List<G_MissionData>? vRetList)
    {
        if (!m_dicMissionSubCategoryGroup.Find(eSubCategory, ref vRetList))
            G_Object.EditorLog($"G_MissionData :: GetMissionListBySubCategory :: Not found mission group subcategory : {eSubCategory}", 1);
    }

    /// <summary>
    /// Unlike the two lookups above, it gives ids and logs a miss as information, once, because a
    /// type without missions is a normal case.
    /// </summary>
    public static void GetMissionIDListByMissionType(GT_MissionType eType, ref List<int>? vIndexList)
    {
        if (!m_dicMissionIdByTypeGroup.Find(eType, ref vIndexList))
            // No fault: nothing asks for it yet.
            Log.Once(LogLevel.Information, $"G_MissionData :: GetMissionIDListByMissionType :: Not found mission type : {eType}");
    }

    /// <summary>The end of the guide.</summary>
    public static int GetLastGuideQuestID() =>
        m_dicMissionCategoryGroup.TryGetValue(GT_MissionCategory.Quest, out var vQuests) ? vQuests[^1].a_iID : G_Constant.m_iLastGuideQuestID;

    /// <summary>
    /// Until quests are added again, GetLastGuideQuestID answers with the constant from G_Constant.
    /// </summary>
    public static void ClearStaticValues()
    {
        m_dicMissionCategoryGroup.Clear();
        m_dicMissionSubCategoryGroup.Clear();
        m_dicMissionIdByTypeGroup.Clear();
    }
}
