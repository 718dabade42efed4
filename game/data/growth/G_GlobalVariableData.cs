namespace Lanternfall;

/// <summary>One tuning value. Its id is the GT_GlobalVariable that asks for it.</summary>
public sealed class G_GlobalVariableData(TableRow vRow) : G_GlobalDataClass(vRow)
{
    public string a_strVariable { get; } = vRow.Text("VARIABLE");
    public float a_fValue { get; } = vRow.GetFLOAT("VAR_VALUE");

    static readonly OrderedDictionary<int, int> m_dicSkillSlotOpenConditions = [];
    static readonly OrderedDictionary<int, int> m_dicAbilitySlotOpenCondtions = [];

    public override void AddData(G_GlobalDataTable vTable)
    {
        ParseGrouping();
        base.AddData(vTable);
    }

    /// <summary>Slots count from 0 in the order of their rows, whatever number the name has.</summary>
    void ParseGrouping()
    {
        if (!a_strVariable.Contains("OPEN_ACCOUNT_LEVEL"))
            return;
        var dicSlots =
            a_strVariable.Contains("ABILITY_SLOT") ? m_dicAbilitySlotOpenCondtions :
            a_strVariable.Contains("SKILL_SLOT") ? m_dicSkillSlotOpenConditions : null;
        dicSlots?.Add(dicSlots.Count, (int)a_fValue);
    }

    /// <summary>The account level that opens each slot. True when the caller holds a map afterwards.</summary>
    public static bool GetOpenConditionData(GT_OpenConditionLevelContents eContents, ref OrderedDictionary<int, int>? dicRetData)
    {
        dicRetData = eContents switch
        {
            GT_OpenConditionLevelContents.SkillSlot => m_dicSkillSlotOpenConditions,
            GT_OpenConditionLevelContents.AbilitySlot => m_dicAbilitySlotOpenCondtions,
            _ => dicRetData,
        };
        return dicRetData is not null;
    }

    public static void ClearStaticValues()
    {
        m_dicSkillSlotOpenConditions.Clear();
        m_dicAbilitySlotOpenCondtions.Clear();
    }
}
