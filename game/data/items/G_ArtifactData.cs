/*
 * Keeps one row of artifact data and two static indexes over the rows. The constructor reads the
 * columns; AddData then enters the row in both indexes and passes it on to the base class. The
 * lookups therefore know only rows that have been through AddData, and ClearStaticValues makes
 * them forget those.
 */
namespace Lanternfall;

/// <summary>An artifact: one stat, levelled with a currency of its own, its pieces.</summary>
public sealed class G_ArtifactData(TableRow vRow) : G_GlobalDataClass(vRow)
{
    public GT_ArtifactType a_eArtifactType { get; } = (GT_ArtifactType)vRow.GetINT("ARTIFACT_TYPE");
    public GT_Class a_eClass { get; } = (GT_Class)vRow.GetINT("CLASS");
    public string a_strClassNameTextKey { get; } = vRow.Text("CLASS_NAME_TEXT_KEY");
    public GT_BaseStatType a_eType { get; } = (GT_BaseStatType)vRow.GetINT("TYPE");
    public string a_strNameKey { get; } = vRow.Text("NAME_KEY");
    public string a_strSpriteKey { get; } = vRow.Text("SPRITE_KEY");
    public float a_fStatValue { get; } = vRow.GetFLOAT("STAT_VALUE"); // at level 0
    public float a_fStatGrowValue { get; } = vRow.GetFLOAT("STAT_GROW_VALUE");
    public GT_CurrencyType a_eCostType { get; } = (GT_CurrencyType)vRow.GetINT("COST_TYPE");
    public int a_iMaxLevel { get; } = vRow.GetINT("MAX_LEVEL");
    // what each level takes from the chance of the next, 0 to 1
    public float a_fDownProb { get; } = vRow.GetFLOAT("DOWN_PROB");
    public GT_CurrencyType a_eSellCurrency { get; } = (GT_CurrencyType)vRow.GetINT("SELL_CURRENCY");
    public int a_iSellPrice { get; } = vRow.GetINT("SELL_PRICE"); // for one piece

    static readonly Groups<GT_ArtifactType, int> m_dicArtifactTypeGroup = [];
    /// <summary>
    /// Holds a single id for each cost currency, not a list, so that a currency leads back to one
    /// artifact.
    /// </summary>
    static readonly Dictionary<GT_CurrencyType, int> m_dicArtifactCurrencyTypeGroup = [];

    public override void AddData(G_GlobalDataTable vTable)
    {
        m_dicArtifactTypeGroup.Append(a_eArtifactType, a_iID);
        // The first row wins, and a later one neither throws nor overwrites: if artifacts 3 and 7
        // share a cost currency, the lookup goes on returning 3.
        m_dicArtifactCurrencyTypeGroup.TryAdd(a_eCostType, a_iID);
        base.AddData(vTable);
    }

    public static void GetArtifactGroupByType(GT_ArtifactType eType, ref List<int>? vRetData) =>
        m_dicArtifactTypeGroup.Find(eType, ref vRetData);

    /// <summary>The artifact that those pieces belong to; 0 for other currencies.</summary>
    public static int GetArtifactIDByCurrencyType(GT_CurrencyType eType) =>
        m_dicArtifactCurrencyTypeGroup.GetValueOrDefault(eType);

    /// <summary>
    /// Needed before the rows are added anew, since TryAdd would otherwise keep the currency's old
    /// id.
    /// </summary>
    public static void ClearStaticValues()
    {
        m_dicArtifactTypeGroup.Clear();
        m_dicArtifactCurrencyTypeGroup.Clear();
    }
}
