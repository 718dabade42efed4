/*
 * Indexes dungeon rows while they load, so that screens can ask by field type or subtype without a
 * search. AddData puts the row's id into a list per type and the row itself into a map per
 * subtype, then lets the base class store it. The static queries read these two indexes and give 0
 * or leave the caller's variable alone when nothing matches. Both outlive the rows, so
 * ClearStaticValues has to run before a fresh load, or the old rows stay in front.
 */
namespace Lanternfall;

/// <summary>A kind of dungeon and the ticket that opens it.</summary>
public sealed class G_DungeonData(TableRow vRow) : G_GlobalDataClass(vRow)
{
    public GT_FieldType a_eType { get; } = (GT_FieldType)vRow.GetINT("TYPE");
    public GT_FieldSubType a_eSubType { get; } = (GT_FieldSubType)vRow.GetINT("SUB_TYPE");
    public string a_strNameKey { get; } = vRow.Text("NAME_KEY");
    public string a_strDescKey { get; } = vRow.Text("DESC_KEY");
    public GT_CurrencyType a_eEnterCurrencyType { get; } = (GT_CurrencyType)vRow.GetINT("ENTER_CURRENCY_TYPE");

    static readonly Groups<GT_FieldType, int> m_dicFieldDungeonGroup = [];
    static readonly Dictionary<GT_FieldSubType, G_DungeonData> m_dicFieldDungeonSubTypeGroup = [];

    public override void AddData(G_GlobalDataTable vTable)
    {
        // The first row of a type finds no list, and null != true lets it in. An id that is
        // already listed is skipped: ids 5, 7, 5 give the list 5, 7 and a count of 2.
        if (m_dicFieldDungeonGroup.GetValueOrDefault(a_eType)?.Contains(a_iID) != true)
            m_dicFieldDungeonGroup.Append(a_eType, a_iID);
        // The first row of a subtype wins; a later one is still listed by its type above.
        m_dicFieldDungeonSubTypeGroup.TryAdd(a_eSubType, this);
        base.AddData(vTable);
    }

    /// <summary>
    /// The result of Find is dropped, so pass in null to be able to tell an unknown type from a
    /// hit.
    /// </summary>
    public static void GetDungeonList(GT_FieldType eType, ref List<int>? vRetData) => m_dicFieldDungeonGroup.Find(eType, ref vRetData);
    /// <summary>
    /// Indexing cannot fail here, as a list is created together with its first id. First and last
    /// mean the order of loading, not the size of the id.
    /// </summary>
    public static int GetFirstDungeonID(GT_FieldType eType) => m_dicFieldDungeonGroup.GetValueOrDefault(eType)?[0] ?? 0;
    public static int GetLastDungeonID(GT_FieldType eType) => m_dicFieldDungeonGroup.GetValueOrDefault(eType)?[^1] ?? 0;
    public static int GetMaxDungeonCount(GT_FieldType eType) => m_dicFieldDungeonGroup.GetValueOrDefault(eType)?.Count ?? 0;

    public static void GetDungeonDataBySubtype(GT_FieldSubType eSubType, ref G_DungeonData? vRet) =>
        vRet = m_dicFieldDungeonSubTypeGroup.GetValueOrDefault(eSubType) ?? vRet;

    public static void ClearStaticValues()
    {
        m_dicFieldDungeonGroup.Clear();
        m_dicFieldDungeonSubTypeGroup.Clear();
    }
}
