namespace Lanternfall;

/// <summary>One outcome of a draw. The order of a group decides which outcome a random number falls on.</summary>
public sealed class G_ProbabilityData(TableRow vRow) : G_GlobalDataClass(vRow)
{
    public GT_ProbTargetType a_eTargetType { get; } = (GT_ProbTargetType)vRow.GetINT("TARGET_TYPE");
    public GT_Class a_eClass { get; } = (GT_Class)vRow.GetINT("CLASS");
    public string a_strNameTextKey { get; } = vRow.Text("NAME_TEXT_KEY");
    public string a_strSpriteKey { get; } = vRow.Text("SPRITE_KEY");
    public GT_Grade a_eItemGrade { get; } = (GT_Grade)vRow.GetINT("ITEM_GRADE");
    public GT_Rarity a_eItemRarity { get; } = (GT_Rarity)vRow.GetINT("ITEM_RARITY");
    // id of the item or skill, or the currency or stat
    public int a_iTargetTypeOrID { get; } = vRow.GetINT("TARGET_TYPE_OR_ID");
    public BigInteger a_iCount { get; } = vRow.GetBIGINTEGER("COUNT");
    public int a_iProbGroupID { get; } = vRow.GetINT("PROB_GROUP_ID");
    public int a_iProbValue { get; } = vRow.GetINT("PROB_VALUE"); // weight in the group

    static readonly Groups<int, G_ProbabilityData> m_dicProbabilityGroup = [];

    public override void AddData(G_GlobalDataTable vTable)
    {
        m_dicProbabilityGroup.Append(a_iProbGroupID, this);
        base.AddData(vTable);
    }

    public static void GetProbabilityGroup(int iGroupID, ref List<G_ProbabilityData>? vRetData)
    {
        if (!m_dicProbabilityGroup.Find(iGroupID, ref vRetData))
            G_Object.EditorLog($"G_ProbabilityData :: GetProbabilityGroup :: Not found probabiliry group id : {iGroupID}", 1);
    }

    public static void ClearStaticValues() => m_dicProbabilityGroup.Clear();
}
