/*
 * Links a screen to a currency on its bar, one row for each pair, and groups the rows by screen.
 * AddData fills the groups, and GetCurrencyGroupData returns a screen's rows.
 */
namespace Lanternfall;

/// <summary>A currency on the bar of a screen.</summary>
public sealed class G_CurrencyGroupData(TableRow vRow) : G_GlobalDataClass(vRow)
{
    public GT_UIContentsType a_eMenuType { get; } = (GT_UIContentsType)vRow.GetINT("UI_MENU_TYPE");
    public GT_CurrencyType a_eCurrencyType { get; } = (GT_CurrencyType)vRow.GetINT("CURRENCY_TYPE");

    static readonly Groups<GT_UIContentsType, G_CurrencyGroupData> m_dicCurrencyGroup = [];

    public override void AddData(G_GlobalDataTable vTable)
    {
        m_dicCurrencyGroup.Append(a_eMenuType, this);
        base.AddData(vTable);
    }

    public static List<G_CurrencyGroupData>? GetCurrencyGroupData(GT_UIContentsType eType)
    {
        // Starts from null on each call, so a result from an earlier screen cannot carry over.
        List<G_CurrencyGroupData>? vGroup = null;
        if (!m_dicCurrencyGroup.Find(eType, ref vGroup))
            G_Object.EditorLog($"G_CurrencyGroupData :: GetCurrencyGroupData :: Not found currency group base type : {eType}", 2);
        // Reached after a miss as well, which is only logged; callers must be ready for null.
        return vGroup;
    }

    public static void ClearStaticValues() => m_dicCurrencyGroup.Clear();
}
