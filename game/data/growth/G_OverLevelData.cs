/*
 * Collects the steps of each group in the order their rows load and finds a step by its position
 * in that list. AddData fills the groups, the two queries read them, and ClearStaticValues empties
 * them before another load. A miss leaves the caller's variable as it was, so a value from an
 * earlier call can survive.
 */
namespace Lanternfall;

/// <summary>One step in which a thing goes beyond its highest level. Things that share a group go the same way.</summary>
public sealed class G_OverLevelData(TableRow vRow) : G_GlobalDataClass(vRow)
{
    public int a_iGroupID { get; } = vRow.GetINT("OVERLEVEL_GROUP_ID");
    public int a_iNowOverlevelStep { get; } = vRow.GetINT("NOW_OVERLEVEL_STEP");
    public int a_iMaxOverlevelStep { get; } = vRow.GetINT("MAX_OVERLEVEL_STEP");
    public int a_iStartLevel { get; } = vRow.GetINT("START_LEVEL");
    public int a_iMaxLevel { get; } = vRow.GetINT("MAX_LEVEL");
    public int a_iOverlevelCostValue { get; } = vRow.GetINT("OVERLEVEL_COST_VALUE");
    // copies of the thing itself
    public int a_iOverlevelCostObjectCount { get; } = vRow.GetINT("OVERLEVEL_COST_OBJECT_COUNT");
    public float a_fLevelupCostGrowValue { get; } = vRow.GetFLOAT("LEVELUP_COST_GROW_VALUE");

    static readonly Groups<int, G_OverLevelData> m_dicOverLevelDatas = [];

    public override void AddData(G_GlobalDataTable vTable)
    {
        // Nothing sorts or filters repeats: rows must come in step order, and a group of 3 loaded
        // twice without a clear would answer position 3 with its first step again.
        m_dicOverLevelDatas.Append(a_iGroupID, this);
        base.AddData(vTable);
    }

    /// <param name="iLevel">Steps taken, from 0.</param>
    public static void GetOverlevelStepData(int iGroupID, int iLevel, ref G_OverLevelData? vRetData)
    {
        // With three steps, 0 to 2 give a row and 3 is logged as missing. A negative level changes
        // nothing and logs nothing.
        if (!m_dicOverLevelDatas.TryGetValue(iGroupID, out var vSteps))
            G_Object.EditorLog($"GetOverlevelStepData :: Not found data by groupid : {iGroupID}", 2);
        else if (iLevel >= vSteps.Count)
            G_Object.EditorLog($"GetOverlevelStepData :: Not found data by level : {iLevel}", 2);
        else if (iLevel >= 0)
            vRetData = vSteps[iLevel];
    }

    public static void GetOverlevelGroupList(int iGroupID, ref List<G_OverLevelData>? vRetData)
    {
        if (!m_dicOverLevelDatas.Find(iGroupID, ref vRetData))
            G_Object.EditorLog($"GetOverlevelGroupList :: Not found data by groupid : {iGroupID}", 2);
    }

    public static void ClearStaticValues() => m_dicOverLevelDatas.Clear();
}
