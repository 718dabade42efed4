/*
 * Ties a calendar's day to its reward and groups the row ids by calendar. AddData fills the
 * groups, and both lookups read them, so a calendar's size is known only after its rows have been
 * added.
 */
namespace Lanternfall;

/// <summary>What a day of an attendance calendar brings.</summary>
public sealed class G_AttendanceData(TableRow vRow) : G_GlobalDataClass(vRow)
{
    public GT_AttendanceType a_eType { get; } = (GT_AttendanceType)vRow.GetINT("TYPE");
    public int a_iDay { get; } = vRow.GetINT("DAY"); // from 1
    public int a_iRandomRewardType { get; } = vRow.GetINT("RANDOM_REWARD_TYPE");
    public int a_iRewardID { get; } = vRow.GetINT("REWARD_ID");

    static readonly Groups<GT_AttendanceType, int> m_dicAttendanceList = [];

    public override void AddData(G_GlobalDataTable vTable)
    {
        m_dicAttendanceList.Append(a_eType, a_iID);
        base.AddData(vTable);
    }

    /// <summary>
    /// Gives ids, not rows. GetAttendanceMaxSize counts the same entries and does not look at
    /// a_iDay: rows for days 1, 2 and 4 make a size of 3.
    /// </summary>
    public static void GetAttendanceList(GT_AttendanceType eType, ref List<int>? vRetData) =>
        m_dicAttendanceList.Find(eType, ref vRetData);

    /// <summary>The days of a calendar.</summary>
    public static int GetAttendanceMaxSize(GT_AttendanceType eType) =>
        m_dicAttendanceList.TryGetValue(eType, out var vDays) ? vDays.Count : 0;

    public static void ClearStaticValues() => m_dicAttendanceList.Clear();
}
