namespace Lanternfall;

/// <summary>A pet, which fights along and can be ridden.</summary>
public sealed class G_SupportUnitData(TableRow vRow) : G_GlobalDataClass(vRow)
{
    public GT_EquipmentType a_eType { get; } = (GT_EquipmentType)vRow.GetINT("TYPE");
    public GT_Grade a_eGrade { get; } = (GT_Grade)vRow.GetINT("GRADE");
    public string a_strNameTextKey { get; } = vRow.Text("NAME_TEXT_KEY");
    public string a_strDescTextKey { get; } = vRow.Text("DESC_TEXT_ID");
    public string a_strSpriteKey { get; } = vRow.Text("SPRITE_KEY");
    public string a_strAttachmentName { get; } = vRow.Text("ATTACHMENT_NAME");
    public bool a_bIsAni { get; } = vRow.GetBOOL("IS_ANI");
    public int a_iAniFrame { get; } = vRow.GetINT("ANI_FRAME");
    public List<G_EffectStatClass> a_vHoldingEffects { get; } = EffectColumns.Holding.Read(vRow);
    public List<G_EffectStatClass> a_vEquipEffects { get; } = EffectColumns.Equip.Read(vRow);
    public List<G_RideEffectStatClass> a_vRideEffects { get; } = EffectColumns.ReadRide(vRow);
    public GT_CurrencyType a_eLevelupCostType { get; } = (GT_CurrencyType)vRow.GetINT("LEVELUP_COST_TYPE");
    public int a_iLevelupCostValue { get; } = vRow.GetINT("LEVELUP_COST_VALUE");
    public GT_CalcValueBasisType a_eLevelupCostGrowBasisType { get; } = (GT_CalcValueBasisType)vRow.GetINT("LEVELUP_COST_GROW_BASIS_TYPE");
    public float a_fLevelupCostGrowValue { get; } = vRow.GetFLOAT("LEVELUP_COST_GROW_VALUE");
    public int a_iOverlevelGroupID { get; } = vRow.GetINT("OVERLEVEL_GROUP_ID");
    public GT_CurrencyType a_eTeardownGetCurrencyType { get; } = (GT_CurrencyType)vRow.GetINT("TEARDOWN_GET_CURRENCY_TYPE");
    public int a_iTeardownGetValue { get; } = vRow.GetINT("TEARDOWN_GET_VALUE");
    public int a_iPotentialID { get; } = vRow.GetINT("POTENTIAL_ID");
}
