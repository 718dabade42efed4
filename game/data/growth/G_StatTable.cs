namespace Lanternfall;

/// <summary>What each of the three stat tables knows about its own rows. T is the table's record.</summary>
public abstract class G_StatTable<T>(TableRow vRow) : G_StatData(vRow) where T : G_StatTable<T>
{
    static readonly List<G_StatData> m_vStatList = [];
    static readonly Dictionary<GT_BaseStatType, G_StatData> m_dicStatByType = [];

    public override void AddData(G_GlobalDataTable vTable)
    {
        m_vStatList.Add(this);
        m_dicStatByType.TryAdd(a_eType, this);
        base.AddData(vTable);
    }

    public static void GetStatList(ref List<G_StatData>? vRetData) => vRetData = m_vStatList;

    /// <summary>The first row of that stat.</summary>
    public static void GetStatData(GT_BaseStatType eType, ref G_StatData? vRetData) =>
        vRetData = m_dicStatByType.GetValueOrDefault(eType, vRetData!);

    public static void ClearStaticValues()
    {
        m_vStatList.Clear();
        m_dicStatByType.Clear();
    }
}
