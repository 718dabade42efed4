/*
 * Reads and changes the enchant lines of wings, which are kept per wing in m_dicWingEnchantDatas
 * with the list index as slot. HasSlot checks a request against the wing's row before GetOrAddLine
 * may create a line. Reading or rolling a slot can therefore add a line, while locking and
 * refreshing work only on lines already there.
 */
namespace Lanternfall;

public partial class G_UserEquipmentData
{
    /// <summary>A slot past the end gets one new line at the end: ask for slots in ascending order.</summary>
    public void GetEnchantData_Wing(int iWingID, int iSlotIdx, ref G_ConfirmedEnchantData? vRetData)
    {
        if (HasSlot(iWingID, iSlotIdx, nameof(GetEnchantData_Wing)))
            vRetData = GetOrAddLine(iWingID, iSlotIdx);
    }

    public bool UpdateEnchantData_Wing(int iWingID, int iSlotIdx, int iBaseID, float fValue)
    {
        if (!HasSlot(iWingID, iSlotIdx, nameof(UpdateEnchantData_Wing)))
            return false;
        var vLine = GetOrAddLine(iWingID, iSlotIdx);
        (vLine.m_iBaseID, vLine.m_fValue) = (iBaseID, fValue);
        // Runs after the base and value are stored, so the mark is worked out from the new roll.
        vLine.SetIsHighestValue();
        return true;
    }

    public void RefreshHighestValue_Wing(int iWingID, int iSlotIdx)
    {
        // The cast turns -1 into 4294967295, so one comparison rejects negative and too large
        // slots alike.
        if (m_dicWingEnchantDatas.TryGetValue(iWingID, out var vLines) && (uint)iSlotIdx < vLines.Count)
            vLines[iSlotIdx].SetIsHighestValue();
    }

    public bool UpdateEnchantLockState_Wing(int iWingID, int iSlotIdx, bool bState)
    {
        if (!HasSlot(iWingID, iSlotIdx, nameof(UpdateEnchantLockState_Wing)))
            return false;
        if (!m_dicWingEnchantDatas.TryGetValue(iWingID, out var vLines))
            return SayEnchant(nameof(UpdateEnchantLockState_Wing), $"Has no wing data ! id : {iWingID}");
        if ((uint)iSlotIdx >= vLines.Count)
            return SayEnchant(nameof(UpdateEnchantLockState_Wing), $"Has no wing data ! id : {iWingID} slot : {iSlotIdx}");
        vLines[iSlotIdx].m_bIsLocked = bState;
        return true;
    }

    /// <summary>
    /// Hands out the live list, not a copy. For a wing without lines the caller's list stays as it
    /// was.
    /// </summary>
    public void GetWingEnchantDataList(int iWingID, ref List<G_ConfirmedEnchantData>? vRetList) =>
        vRetList = m_dicWingEnchantDatas.GetValueOrDefault(iWingID) ?? vRetList;

    bool HasSlot(int iWingID, int iSlotIdx, string strOperation)
    {
        if (Row<G_WingData>(iWingID) is not { } vRow)
            return SayEnchant(strOperation, $"Nof found wing base .. id : {iWingID}");
        // A wing without enchant slots is an ordinary case, so it is refused without a log line.
        if (vRow.a_iEnchantSlotCount <= 0)
            return false;
        return iSlotIdx < vRow.a_iEnchantSlotCount || SayEnchant(strOperation, "Overflow SlotIdx");
    }

    /// <summary>
    /// Returns false so that a check can log and refuse in one expression.
    /// </summary>
    static bool SayEnchant(string strOperation, string strWhat)
    {
        G_Object.EditorLog($"G_UserEquipmentData :: {strOperation} :: {strWhat}", 2);
        return false;
    }

    G_ConfirmedEnchantData GetOrAddLine(int iWingID, int iSlotIdx)
    {
        if (!m_dicWingEnchantDatas.TryGetValue(iWingID, out var vLines))
            m_dicWingEnchantDatas.Add(iWingID, vLines = []);
        if ((uint)iSlotIdx < vLines.Count)
            return vLines[iSlotIdx];
        // With two lines present, slot 2 gets index 2, but a request for slot 4 would land at
        // index 2 as well.
        vLines.Add(new G_ConfirmedEnchantData());
        return vLines[^1];
    }
}
