namespace Lanternfall;

/// <summary>One pet preset: up to three pets by slot. Slot 0 leads and rides with the character.</summary>
public class G_PNEData
{
    public List<G_NEData> m_vNEList = [];
    public int m_iPresetID;

    public int a_iPresetID { get => m_iPresetID; set => m_iPresetID = value; }

    public void Clear()
    {
        m_iPresetID = 0;
        m_vNEList.Clear();
    }

    /// <summary>False when the preset has the pet already. Whether the slot is taken is the caller's business.</summary>
    public bool AddNE(int iSlotID, int iID)
    {
        if (m_vNEList.Exists(v => v.m_iID == iID))
            return false;
        m_vNEList.Add(new G_NEData(iSlotID, iID));
        return true;
    }

    public bool DeleteNE(int iID)
    {
        int iIndex = m_vNEList.FindIndex(v => v.m_iID == iID);
        if (iIndex >= 0)
            m_vNEList.RemoveAt(iIndex);
        return iIndex >= 0;
    }

    /// <summary>Hands out the preset's own list, or adds its entries to the caller's.</summary>
    public void GetNEList(ref List<G_NEData>? vRetList)
    {
        if (vRetList is null)
            vRetList = m_vNEList;
        else
            vRetList.AddRange(m_vNEList);
    }

    public void GetNEData(int iSlotID, ref G_NEData? vRetData) => vRetData = m_vNEList.Find(v => v.m_iSlotID == iSlotID) ?? vRetData;

    public int GetNEListCount() => m_vNEList.Count;
}

public class G_NEData
{
    public int m_iSlotID;
    /// <summary>Pet id.</summary>
    public int m_iID;

    public G_NEData() { }
    public G_NEData(int iSlotID, int iID) => (m_iSlotID, m_iID) = (iSlotID, iID);

    public int a_iSlotID { get => m_iSlotID; set => m_iSlotID = value; }
    public int a_iID { get => m_iID; set => m_iID = value; }

    public void Clear() => m_iSlotID = m_iID = 0;
}
