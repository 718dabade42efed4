/*
 * Fills a table with one door per dungeon of a type and hands the sub type of a touched door to
 * the callback given at the first opening. ResetCtrl builds the doors anew when the type changes
 * and otherwise refreshes those that stand, then brings the locks up to date. Build fills the
 * dictionary that UpdateUserData and UpdateContentsLock walk, so the spare doors that merely fill
 * the table are passed over by both.
 */
namespace Lanternfall;

/// <summary>All dungeons of a kind, side by side.</summary>
public class G_UIDungeonListViewCtrl : G_IncludeScrollMainCtrl
{
    GT_FieldType m_eDungeonType;
    readonly Dictionary<GT_FieldSubType, G_UIDungeonKindItemCtrl> m_dicDungeonItems = [];
    Action<GT_FieldSubType>? m_vOnTouchedSelectedCallback;

    /// <summary>Further places stay closed doors.</summary>
    protected int m_iListMinCount = 4;

    public void ResetCtrl(GT_FieldType eType, Action<GT_FieldSubType> vOnSelected)
    {
        m_vOnTouchedSelectedCallback ??= vOnSelected;
        if (m_vTable == null)
            return;
        if (eType == m_eDungeonType)
            UpdateUserData();
        else
            Build(eType, m_vTable);
        UpdateContentsLock();
        ResetCtrl();
    }

    void Build(GT_FieldType eType, Table vTable)
    {
        DeleteAllChildInTable(vTable);
        m_dicDungeonItems.Clear();
        List<int>? vIDs = null;
        G_DungeonData.GetDungeonList(eType, ref vIDs);
        foreach (int iID in vIDs ?? [])
            if (Row<G_DungeonData>(iID) is { } vData && AddDoor(vTable) is { } vDoor)
            {
                vDoor.ResetCtrl(vData, OnTouchedEnter);
                m_dicDungeonItems[vData.a_eSubType] = vDoor;
            }
        // Spare doors bring the table up to m_iListMinCount: 3 dungeons and a minimum of 4 give
        // one spare. A door that can't be created ends the loop.
        while (vTable.Items.Count < m_iListMinCount && AddDoor(vTable) is { } vDoor)
            vDoor.Initialize();
        m_eDungeonType = eType;
    }

    static G_UIDungeonKindItemCtrl? AddDoor(Table vTable) => CreateUI<G_UIDungeonKindItemCtrl>(G_Constant.m_strMirtDungeonKindItemCtrl, vTable.Object);

    void OnTouchedEnter(GT_FieldSubType eSubType) => m_vOnTouchedSelectedCallback?.Invoke(eSubType);

    public void UpdateUserData()
    {
        foreach (var vDoor in m_dicDungeonItems.Values)
            vDoor.UpdateUserData();
    }

    public void UpdateContentsLock()
    {
        foreach (var vDoor in m_dicDungeonItems.Values)
            vDoor.UpdateContentsLock();
    }
}
