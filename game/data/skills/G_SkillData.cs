namespace Lanternfall;

/// <summary>A skill as players own it. How it fights stands in its level row, how it looks in its shape.</summary>
public sealed class G_SkillData(TableRow vRow) : G_OwnedData(vRow)
{
    public string a_strNameKey { get; } = vRow.Text("NAME_KEY");
    public GT_PossessionType a_ePossessionType { get; } = (GT_PossessionType)vRow.GetINT("POSSESION_TYPE");
    public string a_strIconSpriteKey { get; } = vRow.Text("ICON_SPRITE_KEY");
    public GT_SkillApplyType a_eApplyType { get; } = (GT_SkillApplyType)vRow.GetINT("APPLY_TYPE");
    public GT_SkillType a_eType { get; } = (GT_SkillType)vRow.GetINT("TYPE");
    public bool a_bIsSingle { get; } = vRow.GetINT("IS_SINGLE") != 0;
    public int a_iShapeID { get; } = vRow.GetINT("SHAPE_ID");
    public List<G_EffectStatClass> a_vHoldingEffects { get; } = EffectColumns.Holding.Read(vRow);
    public override int a_iOverlevelGroupID { get; } = vRow.GetINT("OVERLEVEL_GROUP_ID");
    public GT_CurrencyType a_eTeardownGetCurrencyType { get; } = (GT_CurrencyType)vRow.GetINT("TEARDOWN_GET_CURRENCY_TYPE");
    public int a_iTeardownGetValue { get; } = vRow.GetINT("TEARDOWN_GET_VALUE");
    public int a_iPotentialID { get; } = vRow.GetINT("POTENTIAL_ID");
    public string a_strDescKey { get; } = vRow.Text("DESC_KEY");

    static readonly Groups<GT_SkillApplyType, int> m_dicSkillApplyTypeGroup = [];

    public override void AddData(G_GlobalDataTable vTable)
    {
        m_dicSkillApplyTypeGroup.Append(a_eApplyType, a_iID);
        base.AddData(vTable);
    }

    public static void GetSkillApplyTypeList(GT_SkillApplyType eType, ref List<int>? vRetData) =>
        m_dicSkillApplyTypeGroup.Find(eType, ref vRetData);

    public static void ClearStaticValues() => m_dicSkillApplyTypeGroup.Clear();
}
