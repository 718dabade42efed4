/*
 * Turns numbered effect columns of a row into a list of effects. One shared instance per family
 * holds the column names, and Read goes through them for each row.
 */
namespace Lanternfall;

/// <summary>The two numbered groups of columns that hold one kind of effects: HOLDING_EFFECT_1_TYPE and so on.</summary>
sealed class EffectColumns(string strFamily, bool bGrows = true)
{
    public static readonly EffectColumns Holding = new("HOLDING_EFFECT");
    public static readonly EffectColumns Equip = new("EQUIP_EFFECT");
    /// <summary>
    /// Without growth the GROW_VALUE column is not asked for and the growth is 0.
    /// </summary>
    public static readonly EffectColumns Costume = new("COSTUME_EFFECT", bGrows: false);
    static readonly EffectColumns m_vRide = new("RIDE_EFFECT", bGrows: false);

    /// <summary>
    /// The spread runs the Select at once, so the names are built once per family and not for each
    /// row.
    /// </summary>
    readonly (string Type, string Value, string Grow)[] m_arrayLine =
        [.. new[] { 1, 2 }.Select(i => ($"{strFamily}_{i}_TYPE", $"{strFamily}_{i}_VALUE", $"{strFamily}_{i}_GROW_VALUE"))];

    /// <summary>Lines without a stat are left out.</summary>
    public List<G_EffectStatClass> Read(TableRow vRow)
    {
        var vEffects = new List<G_EffectStatClass>();
        foreach (var (strType, strValue, strGrow) in m_arrayLine)
        {
            var vEffect = new G_EffectStatClass(
                (GT_BaseStatType)vRow.GetINT(strType), vRow.GetFLOAT(strValue), bGrows ? vRow.GetFLOAT(strGrow) : 0);
            // The list may hold 0, 1 or 2 effects, and an index is not a column number: if group 1
            // has no stat, group 2 lands at 0.
            if (vEffect.a_eStatType > GT_BaseStatType.None)
                vEffects.Add(vEffect);
        }
        return vEffects;
    }

    /// <summary>
    /// Reads as the others do, then keeps just stat and value.
    /// </summary>
    public static List<G_RideEffectStatClass> ReadRide(TableRow vRow) =>
        m_vRide.Read(vRow).ConvertAll(vEffect => new G_RideEffectStatClass(vEffect.a_eStatType, vEffect.a_fValue));
}
