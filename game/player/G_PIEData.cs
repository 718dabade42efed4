namespace Lanternfall;

/// <summary>A rune preset in its older form, by place in the inventory: read once and converted to rune keys.</summary>
public class G_PIEData
{
    public List<G_IEData> m_vIEList = [];
    public int m_iPresetID;

    public int a_iPresetID { get => m_iPresetID; set => m_iPresetID = value; }

    public void Clear()
    {
        m_iPresetID = 0;
        m_vIEList.Clear();
    }

    public void AddIE(int iInventoryIndex, int iID)
    {
        if (!m_vIEList.Exists(v => v.m_iInventoryIndex == iInventoryIndex))
            m_vIEList.Add(new G_IEData(iInventoryIndex, iID));
    }

    /// <summary>The entry's place in the preset; -1 for none.</summary>
    public int GetIEDataIndex(int iInventoryIndex, int iID) => m_vIEList.FindIndex(v => v.m_iInventoryIndex == iInventoryIndex && v.m_iID == iID);

    public int GetLoadIndexByInventoryIndex(int iInventoryIndex) => m_vIEList.FindIndex(v => v.m_iInventoryIndex == iInventoryIndex);

    /// <summary>Says where the entry was; -1 when there was none.</summary>
    public int DeleteIE(int iInventoryIndex, int iID)
    {
        int iPlace = GetIEDataIndex(iInventoryIndex, iID);
        if (iPlace >= 0)
            m_vIEList.RemoveAt(iPlace);
        return iPlace;
    }

    public void DeleteLoadSlot(int iPlace, int iID)
    {
        if ((uint)iPlace < m_vIEList.Count && m_vIEList[iPlace].m_iID == iID)
            m_vIEList.RemoveAt(iPlace);
    }

    public void DeleteAllSlots() => m_vIEList.Clear();

    public void GetIEList(ref List<G_IEData>? vRetList) => vRetList = m_vIEList;

    /// <summary>The entries in a list of the caller's own.</summary>
    public void GetNewIEList(ref List<G_IEData>? vRetList) => vRetList = [.. m_vIEList];

    public int GetIEListCount() => m_vIEList.Count;
}

public class G_IEData
{
    /// <summary>Place in the rune list; -1 for an emptied core slot.</summary>
    public int m_iInventoryIndex;
    public int m_iID;

    public G_IEData() { }
    public G_IEData(int iInventoryIndex, int iID) => (m_iInventoryIndex, m_iID) = (iInventoryIndex, iID);

    public int a_iInventoryIndex { get => m_iInventoryIndex; set => m_iInventoryIndex = value; }
    public int a_iID { get => m_iID; set => m_iID = value; }

    public void Clear() => m_iInventoryIndex = m_iID = 0;
}
