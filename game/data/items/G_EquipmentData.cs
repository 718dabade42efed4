/*
 * Reads the row of a piece of equipment and groups the rows by their equipment type. AddData does
 * the grouping before it calls the base class, so GetEquipmentTypeList finds only what was added
 * since the last ClearStaticValues.
 */
namespace Lanternfall;

/// <summary>A weapon, a helmet, armour, a ring or a necklace.</summary>
public sealed class G_EquipmentData(TableRow vRow) : G_ItemData(vRow)
{
    public GT_Rarity a_eRarity { get; } = (GT_Rarity)vRow.GetINT("RARITY");
    public string a_strDescTextKey { get; } = vRow.Text("DESC_TEXT_ID");
    public string a_strAttachmentName { get; } = vRow.Text("ATTACHMENT_NAME");
    public bool a_bIsAni { get; } = vRow.GetBOOL("IS_ANI");
    public int a_iAniFrame { get; } = vRow.GetINT("ANI_FRAME");
    public List<G_EffectStatClass> a_vHoldingEffects { get; } = EffectColumns.Holding.Read(vRow);
    public List<G_EffectStatClass> a_vEquipEffects { get; } = EffectColumns.Equip.Read(vRow);
    public override int a_iOverlevelGroupID { get; } = vRow.GetINT("OVERLEVEL_GROUP_ID");
    // what its copies become together; 0 for the best
    public int a_iSynthesisGetItemID { get; } = vRow.GetINT("SYNTHESIS_GET_ITEM_ID");
    public int a_iPotentialID { get; } = vRow.GetINT("POTENTIAL_ID");

    /// <summary>
    /// Holds the rows themselves, so callers need no second lookup by id. The key a_eType comes
    /// from G_ItemData.
    /// </summary>
    static readonly Groups<GT_EquipmentType, G_EquipmentData> m_dicEquipmentTypeGroup = [];

    public override void AddData(G_GlobalDataTable vTable)
    {
        m_dicEquipmentTypeGroup.Append(a_eType, this);
        base.AddData(vTable);
    }

    public static void GetEquipmentTypeList(GT_EquipmentType eType, ref List<G_EquipmentData>? vRetData) =>
        m_dicEquipmentTypeGroup.Find(eType, ref vRetData);

    /// <summary>
    /// The group is static and outlives a load; without this, rows added anew would join the old
    /// ones.
    /// </summary>
    public static void ClearStaticValues() => m_dicEquipmentTypeGroup.Clear();
}
