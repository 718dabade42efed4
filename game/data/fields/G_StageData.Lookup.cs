/*
 * Answers which stage comes first, last or at a given place in a content, from ids collected while
 * the rows load. AddData files each id under its subtype and group, and wing trials also under
 * their stage number. Most queries go through StagesOf, and those that return an id give 0 when
 * there is no such stage. Order within a group is the order of loading, so the rows must come in
 * the order of play.
 */
namespace Lanternfall;

// The way through the stages of each content: groups (worlds) in their order, stages in theirs.
public sealed partial class G_StageData
{
    static readonly Dictionary<GT_FieldSubType, Groups<int, int>> m_dicFieldWorldGroup = [];
    static readonly Dictionary<int, int> m_dicFieldWingTrialGroup = [];

    public override void AddData(G_GlobalDataTable vTable)
    {
        // The subtype's map has to exist before the id can be appended to it below.
        if (!m_dicFieldWorldGroup.TryGetValue(a_eSubType, out var dicWorlds))
            m_dicFieldWorldGroup[a_eSubType] = dicWorlds = [];
        // A repeated id would lengthen the group and shift the positions that GetStageID counts
        // by, so it is skipped.
        if (StagesOf(a_eSubType, a_iGroup)?.Contains(a_iID) != true)
            dicWorlds.Append(a_iGroup, a_iID);
        // Keyed by the number in the row, not by position; the first row with a number keeps it.
        if (a_eType == GT_FieldType.Wing_Trial)
            m_dicFieldWingTrialGroup.TryAdd(a_iStageNumber, a_iID);
        base.AddData(vTable);
    }

    /// <summary>
    /// Null when either the subtype or the group is unknown, so callers need one check for both.
    /// </summary>
    static List<int>? StagesOf(GT_FieldSubType eSubType, int iWorldID) =>
        m_dicFieldWorldGroup.TryGetValue(eSubType, out var dicWorlds) ? dicWorlds.GetValueOrDefault(iWorldID) : null;

    /// <summary>
    /// Hands out the index's own list: changing it would change the answers of the other queries.
    /// </summary>
    public static void GetWorldStageList(GT_FieldSubType eSubType, int iWorldID, ref List<int>? vRetData) =>
        vRetData = StagesOf(eSubType, iWorldID) ?? vRetData;

    public static int GetFirstStageID(GT_FieldSubType eSubType, int iWorldID) => StagesOf(eSubType, iWorldID)?[0] ?? 0;
    public static int GetLastStageID(GT_FieldSubType eSubType, int iWorldID) => StagesOf(eSubType, iWorldID)?[^1] ?? 0;

    /// <summary>The end of a content. Worlds count from 1, the groups of all other contents from 0.</summary>
    public static int GetFinalStageID(GT_FieldSubType eSubType)
    {
        if (!m_dicFieldWorldGroup.TryGetValue(eSubType, out var dicWorlds))
            return 0;
        bool bFromOne = eSubType is GT_FieldSubType.Stage_Normal or GT_FieldSubType.Stage_Conquest;
        // The number of groups serves as the number of the last one, so they must run without
        // gaps. Worlds 1 to 5 give a count of 5 and the last stage of world 5; groups 0 to 2 give
        // 3 - 1 = 2. With worlds 1, 2 and 4 it would look for world 3 and return 0.
        return GetLastStageID(eSubType, bFromOne ? dicWorlds.Count : dicWorlds.Count - 1);
    }

    /// <summary>
    /// Looks in group 0, so a content whose groups count from 1 gives 0.
    /// </summary>
    public static int GetFirstDungeonStageID(GT_FieldSubType eSubType) => GetFirstStageID(eSubType, 0);
    public static int GetFirstWingTestStageID() => GetWingTrialStageID(1);
    public static int GetWingTrialStageID(int iStageNumber) => m_dicFieldWingTrialGroup.GetValueOrDefault(iStageNumber);

    /// <param name="iStageNumber">From 0: one less than players see.</param>
    public static int GetStageID(GT_FieldSubType eSubType, int iWorldID, int iStageNumber) =>
        StagesOf(eSubType, iWorldID) is { } vStages && (uint)iStageNumber < (uint)vStages.Count ? vStages[iStageNumber] : 0;

    /// <summary>How many worlds there are, if this is one of them.</summary>
    public static int GetMaxWorldCount(GT_FieldSubType eSubType, int iWorldID) =>
        StagesOf(eSubType, iWorldID) is null ? 0 : m_dicFieldWorldGroup[eSubType].Count;

    public static void ClearStaticValues()
    {
        m_dicFieldWorldGroup.Clear();
        m_dicFieldWingTrialGroup.Clear();
    }
}
