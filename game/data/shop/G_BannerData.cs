/*
 * Reads a banner's texts, template, period and target screen, and groups the row ids by banner
 * type. AddData fills the groups that GetListByType reads.
 */
namespace Lanternfall;

/// <summary>A banner, and the screen that a tap on it opens.</summary>
public sealed class G_BannerData(TableRow vRow) : G_GlobalDataClass(vRow)
{
    public GT_BannerType a_eType { get; } = (GT_BannerType)vRow.GetINT("TYPE");
    public string a_strNameKey { get; } = vRow.Text("NAME_KEY");
    public string a_strDescKey { get; } = vRow.Text("DESC_KEY");
    public string a_strEngineObjectName { get; } = vRow.Text("ENGINE_OBJECT_NAME"); // its template
    public DateTime a_vStartTime { get; } = vRow.GetPeriod("START_TIME", bEnd: false);
    /// <summary>
    /// Read by the same method as the start; bEnd tells it which end of the period the cell stands
    /// for.
    /// </summary>
    public DateTime a_vEndTime { get; } = vRow.GetPeriod("END_TIME", bEnd: true);
    public GT_UIShortcutType a_eShortcutType { get; } = (GT_UIShortcutType)vRow.GetINT("SHORTCUT_UI_TYPE");

    static readonly Groups<GT_BannerType, int> m_dicGroupByType = [];

    public override void AddData(G_GlobalDataTable vTable)
    {
        m_dicGroupByType.Append(a_eType, a_iID);
        base.AddData(vTable);
    }

    /// <summary>
    /// The period plays no part in the grouping, so the ids include banners that have not begun or
    /// are over; the caller compares the times.
    /// </summary>
    public static void GetListByType(GT_BannerType eType, ref List<int>? vRetData) => m_dicGroupByType.Find(eType, ref vRetData);

    public static void ClearStaticValues() => m_dicGroupByType.Clear();
}
