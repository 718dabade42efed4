namespace Lanternfall;

/// <summary>One rune, known by its key: runes of the same kind are not stacked.</summary>
public class G_EquipmentExtra : G_EquipmentBase
{
    public string m_strPK = "";
    public int m_iMaxLevel;
    /// <summary>Kept from decomposition.</summary>
    public bool m_bIsLocked;
    public List<G_ExtraEquipSlotData> m_vEquipSlotInfoList = [];

    public string a_strPK { get => m_strPK; set => m_strPK = value; }
    public int a_iMaxLevel { get => m_iMaxLevel; set => m_iMaxLevel = value; }
    public bool a_bIsLocked { get => m_bIsLocked; set => m_bIsLocked = value; }

    public override void Clear()
    {
        base.Clear();
        m_strPK = "";
        m_iMaxLevel = 1;
        m_bIsLocked = false;
        m_vEquipSlotInfoList.Clear();
    }

    public override string GetServerSendData() => $"{m_strPK}_{base.GetServerSendData()}_{m_iMaxLevel}_{G_ServerText.Flag(m_bIsLocked)}";

    public void AddEquipSlotInfo(int iPresetIndex, int iSlotIndex)
    {
        if (IsParts("AddEquipSlotInfo") && Find(iPresetIndex, iSlotIndex) < 0)
            m_vEquipSlotInfoList.Add(new G_ExtraEquipSlotData(iPresetIndex, iSlotIndex));
    }

    public bool DeleteEquipSlotInfo(int iPresetIndex, int iSlotIndex)
    {
        if (!IsParts("DeleteEquipSlotInfo") || Find(iPresetIndex, iSlotIndex) is var iIndex && iIndex < 0)
            return false;
        m_vEquipSlotInfoList.RemoveAt(iIndex);
        return true;
    }

    public void GetEquipSlotInfoList(ref List<G_ExtraEquipSlotData>? vRetList) => vRetList = m_vEquipSlotInfoList;

    public void GetEquipSlotInfoData(int iPresetIndex, ref G_ExtraEquipSlotData? vRetData) =>
        vRetData = m_vEquipSlotInfoList.Find(v => v.m_iPresetIndex == iPresetIndex) ?? vRetData;

    public int GetEquipSlotInfoListCount() => m_vEquipSlotInfoList.Count;

    int Find(int iPresetIndex, int iSlotIndex) =>
        m_vEquipSlotInfoList.FindIndex(v => v.m_iPresetIndex == iPresetIndex && v.m_iSlotIndex == iSlotIndex);

    bool IsParts(string strOperation)
    {
        var vRow = Row<G_ExtragearData>(m_iID);
        if (vRow is null)
            G_Object.EditorLog($"G_EquipmentExtra :: {strOperation} (Parts) :: Not found extragear base data .. id : {m_iID}", 2);
        return vRow?.a_eExtragearType == GT_ExtragearType.Parts;
    }
}

public class G_ExtraEquipSlotData
{
    public int m_iPresetIndex = -1;
    public int m_iSlotIndex = -1;

    public G_ExtraEquipSlotData() { }
    public G_ExtraEquipSlotData(int iPresetIndex, int iSlotIndex) => (m_iPresetIndex, m_iSlotIndex) = (iPresetIndex, iSlotIndex);

    public int a_iPresetIndex { get => m_iPresetIndex; set => m_iPresetIndex = value; }
    public int a_iSlotIndex { get => m_iSlotIndex; set => m_iSlotIndex = value; }

    public void Clear() => m_iPresetIndex = m_iSlotIndex = -1;
}
