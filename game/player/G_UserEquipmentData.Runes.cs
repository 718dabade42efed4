/*
 * Keeps the rune bag, a list in inventory order whose size is limited by a global variable. Runes
 * are found by their key with a linear search; older ones without a key are matched by list
 * position until GiveAllRunePK gives them one. Adding goes through FreeRunes, and a rune that
 * doesn't fit is dropped without a message, so callers that must know should ask for the room
 * first.
 */
namespace Lanternfall;

public partial class G_UserEquipmentData
{
    /// <summary>How many runes still fit into the bag.</summary>
    internal int FreeRunes =>
        Math.Max((int)Variable(GT_GlobalVariable.EXTRA_GEAR_INVENTORY_CAPACITY) - m_vExtras.Count, 0);

    /// <summary>Grants one rune, while there is room. The key must be fresh.</summary>
    public void CreateRune(string strPK, int iID)
    {
        // FreeRunes doesn't go below 0: with room for 100 and 103 runes held it is 0, not -3.
        if (Row<G_ExtragearData>(iID) is { } vRow && FreeRunes > 0)
            m_vExtras.Add(new G_EquipmentExtra { m_strPK = strPK, m_iID = iID, m_iCount = 1, m_iMaxLevel = vRow.a_iStartMaxlevel });
    }

    /// <summary>Adds a rune as the server knows it; one whose key is here already is left out.</summary>
    public void CreateRune(string strPK, int iID, int iLevel, int iOverLevel, int iMaxLevel, int iCount, bool bIsLocked)
    {
        // A known key leaves the held rune unchanged, so reading the same document twice neither
        // doubles it nor resets its level.
        if (Row<G_ExtragearData>(iID) is not null && FreeRunes > 0 && FindRune(strPK) is null)
            m_vExtras.Add(new G_EquipmentExtra
            {
                m_strPK = strPK, m_iID = iID, m_iLevel = iLevel, m_iOverLevel = iOverLevel, m_iMaxLevel = iMaxLevel, m_iCount = iCount, m_bIsLocked = bIsLocked,
            });
    }

    /// <summary>A rune from before runes had keys, known by its place in the inventory.</summary>
    public void UpdateExtraData(int iIndex, int iID, int iLevel, int iOverLevel, int iMaxLevel, int iCount, bool bIsLocked)
    {
        if (Row<G_ExtragearData>(iID) is null)
            return;
        // A position past the end appends: with three runes held, positions 3 and 7 both end up at
        // index 3. A position in use is updated only if the ID matches, and its count is left
        // alone.
        if ((uint)iIndex >= m_vExtras.Count)
        {
            if (FreeRunes > 0)
                m_vExtras.Add(new G_EquipmentExtra
                {
                    m_iID = iID, m_iLevel = iLevel, m_iOverLevel = iOverLevel, m_iMaxLevel = iMaxLevel, m_iCount = Math.Min(iCount, 1), m_bIsLocked = bIsLocked,
                });
        }
        else if (m_vExtras[iIndex] is var vRune && vRune.m_iID == iID)
        {
            (vRune.m_iLevel, vRune.m_iOverLevel, vRune.m_iMaxLevel, vRune.m_bIsLocked) = (iLevel, iOverLevel, iMaxLevel, bIsLocked);
        }
    }

    /// <summary>
    /// Touches only runes with an empty key, so it can be run again without changing keys already
    /// given.
    /// </summary>
    public void GiveAllRunePK()
    {
        foreach (var vRune in m_vExtras)
            if (vRune.m_strPK.Length == 0)
                vRune.m_strPK = G_Calculator.NewGUID(GT_Guid.Rune);
    }

    /// <summary>
    /// Hands out the live list; changes made by the caller change the inventory.
    /// </summary>
    public void GetExtraList(ref List<G_EquipmentExtra>? vRetList) => vRetList = m_vExtras;

    public int GetExtraListCount() => m_vExtras.Count;

    G_EquipmentExtra? FindRune(string strPK) => m_vExtras.Find(v => v.m_strPK == strPK);

    public void GetExtraData(string strPK, ref G_EquipmentExtra? vRetData) => vRetData = FindRune(strPK) ?? vRetData;

    /// <summary>
    /// Gives -1 for an unknown key.
    /// </summary>
    public int GetExtraDataInvenIdx(string strPK) => m_vExtras.FindIndex(v => v.m_strPK == strPK);

    public bool DeleteExtraData(string strPK)
    {
        int iIndex = GetExtraDataInvenIdx(strPK);
        // Later runes move up by one, so positions noted before are no longer valid.
        if (iIndex >= 0)
            m_vExtras.RemoveAt(iIndex);
        return iIndex >= 0;
    }

    public void UpdateRuneLevel(string strPK, int iLevel)
    {
        // An unknown key is ignored here without a sign, while the three updates below report it
        // by returning false.
        if (FindRune(strPK) is { } vRune)
            vRune.m_iLevel = iLevel;
    }

    public bool UpdateRuneOverlevel(string strPK, int iOverlevel)
    {
        if (FindRune(strPK) is not { } vRune)
            return false;
        vRune.m_iOverLevel = iOverlevel;
        return true;
    }

    public bool UpdateRuneMaxLevel(string strPK, int iMaxlevel)
    {
        if (FindRune(strPK) is not { } vRune)
            return false;
        vRune.m_iMaxLevel = iMaxlevel;
        return true;
    }

    public bool UpdateRuneLockState(string strPK, bool bState)
    {
        if (FindRune(strPK) is not { } vRune)
            return false;
        vRune.m_bIsLocked = bState;
        return true;
    }
}
