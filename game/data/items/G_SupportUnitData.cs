/*
 * Reads a pet's row, with a separate list of effects for each of holding, equipping and riding it.
 * It keeps no static state, so it has nothing to clear between loads.
 */
namespace Lanternfall;

/// <summary>A pet, which fights along and can be ridden.</summary>
public sealed class G_SupportUnitData(TableRow vRow) : G_ItemData(vRow)
{
    public string a_strDescTextKey { get; } = vRow.Text("DESC_TEXT_ID");
    public string a_strAttachmentName { get; } = vRow.Text("ATTACHMENT_NAME");
    public bool a_bIsAni { get; } = vRow.GetBOOL("IS_ANI");
    public int a_iAniFrame { get; } = vRow.GetINT("ANI_FRAME");
    public List<G_EffectStatClass> a_vHoldingEffects { get; } = EffectColumns.Holding.Read(vRow);
    public List<G_EffectStatClass> a_vEquipEffects { get; } = EffectColumns.Equip.Read(vRow);
    /// <summary>
    /// These have a type of their own because they carry no growth value, so code written for
    /// G_EffectStatClass cannot take them.
    /// </summary>
    public List<G_RideEffectStatClass> a_vRideEffects { get; } = EffectColumns.ReadRide(vRow);
    public override int a_iOverlevelGroupID { get; } = vRow.GetINT("OVERLEVEL_GROUP_ID");
    public GT_CurrencyType a_eTeardownGetCurrencyType { get; } = (GT_CurrencyType)vRow.GetINT("TEARDOWN_GET_CURRENCY_TYPE");
    public int a_iTeardownGetValue { get; } = vRow.GetINT("TEARDOWN_GET_VALUE");
    public int a_iPotentialID { get; } = vRow.GetINT("POTENTIAL_ID");
}
