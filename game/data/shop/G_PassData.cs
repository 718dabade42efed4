namespace Lanternfall;

/// <summary>A pass: levels that a mission's progress reaches, with a free and a paid reward each.</summary>
public sealed class G_PassData(TableRow vRow) : G_GlobalDataClass(vRow)
{
    public GT_PassType a_eType { get; } = (GT_PassType)vRow.GetINT("TYPE");
    public GT_PassCategory a_eCategory { get; } = (GT_PassCategory)vRow.GetINT("CATEGORY");
    public int a_iProductID { get; } = vRow.GetINT("PRODUCT_ID"); // buys the paid rewards
    public int a_iLevelCount { get; } = vRow.GetINT("LEVEL_COUNT");
    public int a_iProductGroupID { get; } = vRow.GetINT("PRODUCT_GROUP_ID"); // its levels
    public DateTime a_vStartTime { get; } = vRow.GetPeriod("START_TIME", bEnd: false);
    public DateTime a_vEndTime { get; } = vRow.GetPeriod("END_TIME", bEnd: true);
    public int a_iMissionID { get; } = vRow.GetINT("MISSION_ID");
    public string a_strPassConditionKey { get; } = vRow.Text("PASS_CONDITION_KEY"); // format of the progress

    static readonly Groups<GT_PassCategory, int> m_dicGroupByCategoryType = [];

    /// <summary>The pass that counts the days of attendance.</summary>
    public static G_PassData? m_vAttendancePassData { get; private set; }

    public override void AddData(G_GlobalDataTable vTable)
    {
        m_dicGroupByCategoryType.Append(a_eCategory, a_iID);
        if (a_eType == GT_PassType.Attendence)
            m_vAttendancePassData ??= this;
        base.AddData(vTable);
    }

    public static void GetPassDataByCategory(GT_PassCategory eCategory, ref List<int>? vRetData) =>
        m_dicGroupByCategoryType.Find(eCategory, ref vRetData);

    public static void ClearStaticValues()
    {
        m_dicGroupByCategoryType.Clear();
        m_vAttendancePassData = null;
    }
}
