/*
 * Reads one thing that a new player starts with and groups the rows by kind, so that each kind can
 * be handed out in its own way.
 */
namespace Lanternfall;

/// <summary>Something that new players own.</summary>
public sealed class G_StartPossessionData(TableRow vRow) : G_GlobalDataClass(vRow)
{
    /// <summary>
    /// Also decides how a_iDetailType is to be read, which is why that one stays a plain number and
    /// is not cast here.
    /// </summary>
    public GT_StartPossessionType a_eType { get; } = (GT_StartPossessionType)vRow.GetINT("TYPE");
    // GT_EquipmentType of an item, GT_CurrencyType of a currency
    public int a_iDetailType { get; } = vRow.GetINT("DETAIL_TYPE");
    public int a_iItemID { get; } = vRow.GetINT("ITEM_ID");
    public int a_iCount { get; } = vRow.GetINT("COUNT");

    static readonly Groups<GT_StartPossessionType, G_StartPossessionData> m_dicStartPossessionGroup = [];

    public override void AddData(G_GlobalDataTable vTable)
    {
        m_dicStartPossessionGroup.Append(a_eType, this);
        base.AddData(vTable);
    }

    public static void GetStartPossesionGroupData(GT_StartPossessionType eType, ref List<G_StartPossessionData>? vRetData) =>
        m_dicStartPossessionGroup.Find(eType, ref vRetData);

    /// <summary>
    /// Rows left from an earlier load would otherwise be listed beside the new ones.
    /// </summary>
    public static void ClearStaticValues() => m_dicStartPossessionGroup.Clear();
}
