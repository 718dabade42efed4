/*
 * Reads an item option's stat, opening condition, reset cost and value ranges at construction, and
 * then serves the ranges by position or as a whole span.
 */
namespace Lanternfall;

/// <summary>The random option that an item can open: its stat and five ranges, from poor to best.</summary>
public sealed class G_PotentialData(TableRow vRow) : G_GlobalDataClass(vRow)
{
    public GT_BaseStatType a_eStatType { get; } = (GT_BaseStatType)vRow.GetINT("POTENTIAL_TYPE");
    public GT_PotentialConditionType a_eOpenConditionType { get; } = (GT_PotentialConditionType)vRow.GetINT("POTENTIAL_OPEN_CONDITION_TYPE");
    public int a_iOpenConditionValue { get; } = vRow.GetINT("POTENTIAL_OPEN_VALUE");
    public int a_iResetCostValue { get; } = vRow.GetINT("POTENTIAL_RESET_COST_VALUE");
    public int a_iProbGroupID { get; } = vRow.GetINT("PROB_GROUP_ID");

    /// <summary>
    /// Built while the constructor runs, because the row object moves on afterwards; using vRow
    /// inside a method would make this record hold on to it. The position in the list is the index
    /// that GetMinMaxGroup takes.
    /// </summary>
    readonly List<G_MinMaxClass<float>> m_vPotentialValueRangeList =
    [
        new(vRow.GetFLOAT("POTENTIAL_MIN_1"), vRow.GetFLOAT("POTENTIAL_MAX_1")),
        new(vRow.GetFLOAT("POTENTIAL_MIN_2"), vRow.GetFLOAT("POTENTIAL_MAX_2")),
        new(vRow.GetFLOAT("POTENTIAL_MIN_3"), vRow.GetFLOAT("POTENTIAL_MAX_3")),
        new(vRow.GetFLOAT("POTENTIAL_MIN_4"), vRow.GetFLOAT("POTENTIAL_MAX_4")),
        new(vRow.GetFLOAT("POTENTIAL_MIN_5"), vRow.GetFLOAT("POTENTIAL_MAX_5")),
    ];

    /// <summary>
    /// The record's own list, so callers should only read it.
    /// </summary>
    public void GetAllMinMaxGroup(ref List<G_MinMaxClass<float>>? vRetData) => vRetData = m_vPotentialValueRangeList;

    /// <param name="iIndex">0 to 4.</param>
    public void GetMinMaxGroup(int iIndex, ref G_MinMaxClass<float>? vRetData)
    {
        // As uint, -1 becomes 4294967295, so one comparison turns away both ends; the caller's
        // value then stays.
        if ((uint)iIndex < (uint)m_vPotentialValueRangeList.Count)
            vRetData = m_vPotentialValueRangeList[iIndex];
    }

    /// <summary>
    /// Lowest of the first range and, below, highest of the last: the full span only while the
    /// sheet keeps its ranges ascending, which is not checked here.
    /// </summary>
    public float GetPotentialMinValue() => m_vPotentialValueRangeList[0].a_vMinValue;
    public float GetPotentialMaxValue() => m_vPotentialValueRangeList[^1].a_vMaxValue;
}
