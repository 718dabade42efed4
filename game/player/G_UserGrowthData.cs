using System.Text.Json.Serialization;

namespace Lanternfall;

/// <summary>
/// What the character wears, and its pet and rune presets. Callers save and flag after a change.
/// </summary>
public partial class G_UserGrowthData : IServerDocument, IJsonOnDeserializing
{
    const int m_iMostPets = 3;

    static readonly GT_EquipmentType[] m_arrayWearable = Enum.GetValues<GT_EquipmentType>()
        .Where(e => e is not (GT_EquipmentType.None or GT_EquipmentType.Extra or GT_EquipmentType.SupportUnit)).ToArray();

    public int m_iLevel = 1;
    /// <summary>Worn item by kind; 0 for none.</summary>
    public Dictionary<GT_EquipmentType, int> m_dicSEIDs = [];
    public Dictionary<GT_EquipmentType, List<G_PNEData>> m_dicPNEIDs = [];
    public Dictionary<GT_EquipmentType, List<G_PIEData>> m_dicPIEIDs = [];
    public Dictionary<int, G_IEData> m_dicCoreExtraIDs = [];
    /// <summary>Rune key by core slot. Null only in a copy from before runes had keys.</summary>
    public Dictionary<int, string> m_dicCoreRunes = [];
    /// <summary>Rune keys by preset, in loading order. Null as above.</summary>
    public Dictionary<int, List<string>> m_dicPartsRunes = [];
    public int m_iExtraPresetID;
    public int m_iSUPresetID;
    public string m_strInDate = "";

    public G_UserGrowthData() => Clear();

    public int a_iLevel { get => m_iLevel; set => m_iLevel = value; }
    public Dictionary<int, G_IEData> a_dicCoreExtraIds => m_dicCoreExtraIDs;
    public Dictionary<int, string> a_dicCoreRunes { get => m_dicCoreRunes; set => m_dicCoreRunes = value; }
    public Dictionary<int, List<string>> a_dicPartsRunes { get => m_dicPartsRunes; set => m_dicPartsRunes = value; }
    public int a_iExtraPresetID { get => m_iExtraPresetID; set => m_iExtraPresetID = value; }
    public int a_iSUPresetID { get => m_iSUPresetID; set => m_iSUPresetID = value; }
    public string a_strInDate { get => m_strInDate; set => m_strInDate = value; }

    // A copy without these two maps asks for the conversion of old runes: they must not look empty.
    void IJsonOnDeserializing.OnDeserializing() => (m_dicCoreRunes, m_dicPartsRunes) = (null!, null!);

    /// <summary>New-player values; the numbers of the chosen presets stay.</summary>
    public void Clear()
    {
        m_strInDate = "";
        m_iLevel = 1;
        m_dicSEIDs.Clear();
        foreach (var eType in m_arrayWearable)
            m_dicSEIDs.Add(eType, 0);
        m_dicPNEIDs.Clear();
        m_dicPNEIDs.Add(GT_EquipmentType.SupportUnit, []);
        m_dicPIEIDs.Clear();
        m_dicPIEIDs.Add(GT_EquipmentType.Extra, []);
        m_dicCoreExtraIDs.Clear();
        (m_dicCoreRunes ??= []).Clear();
        (m_dicPartsRunes ??= []).Clear();
    }

    /// <summary>Puts on the first starting item of each kind.</summary>
    public void SetStartPossession()
    {
        List<G_StartPossessionData>? vRows = null;
        G_StartPossessionData.GetStartPossesionGroupData(GT_StartPossessionType.Item, ref vRows);
        foreach (var vRow in vRows ?? [])
        {
            var eType = (GT_EquipmentType)vRow.a_iDetailType;
            if (vRow.a_iCount != 0 && eType is not (GT_EquipmentType.Extra or GT_EquipmentType.SupportUnit) && GetSEID(eType) == 0)
                SetSEID(eType, vRow.a_iItemID);
        }
    }

    public int GetSEID(GT_EquipmentType eType) => m_dicSEIDs.GetValueOrDefault(eType);

    public void SetSEID(GT_EquipmentType eType, int iID)
    {
        if (m_dicSEIDs.ContainsKey(eType))
            m_dicSEIDs[eType] = iID;
        else
            NotFound("SetEquippedID", eType);
    }

    static void NotFound(string strOperation, GT_EquipmentType eType) =>
        G_Object.EditorLog($"{strOperation} :: Not found equip item by type : {eType}", 2);

    public void AddNEID(GT_EquipmentType eType, int iPresetID, int iSlotID, int iID)
    {
        if (Presets(eType, nameof(AddNEID)) is { } vPresets && GetOrAdd(vPresets, iPresetID) is var vPreset && vPreset.GetNEListCount() < m_iMostPets)
            vPreset.AddNE(iSlotID, iID);
    }

    /// <summary>Fills the slot or replaces its pet. A full preset stays as it is.</summary>
    public void UpdateNEID(GT_EquipmentType eType, int iPresetID, int iSlotID, int iID)
    {
        if (Presets(eType, nameof(UpdateNEID)) is not { } vPresets || GetOrAdd(vPresets, iPresetID) is var vPreset && vPreset.GetNEListCount() >= m_iMostPets)
            return;
        G_NEData? vEntry = null;
        vPreset.GetNEData(iSlotID, ref vEntry);
        if (vEntry is null)
            vPreset.AddNE(iSlotID, iID);
        else
            vEntry.m_iID = iID;
    }

    public bool SubNEID(GT_EquipmentType eType, int iPresetID, int iID) =>
        Preset(eType, iPresetID, nameof(SubNEID))?.DeleteNE(iID) == true;

    public void GetPNEData(GT_EquipmentType eType, int iPresetID, ref G_PNEData? vRetData) =>
        vRetData = Preset(eType, iPresetID, nameof(GetPNEData)) ?? vRetData;

    public void GetPNEList(GT_EquipmentType eType, ref List<G_PNEData>? vRetList) =>
        vRetList = Presets(eType, nameof(GetPNEList)) ?? vRetList;

    /// <summary>Empties the caller's list and fills it; a null one becomes the preset's own.</summary>
    public void GetNEList(GT_EquipmentType eType, int iPresetID, ref List<G_NEData>? vRetList)
    {
        if (Presets(eType, nameof(GetNEList)) is not { } vPresets)
            return;
        // The caller may still hold the last answer: emptying that would take the pets out of their preset.
        if (vPresets.Select(v => v.m_vNEList).Contains(vRetList))
            vRetList = [];
        vRetList?.Clear();
        vPresets.Find(v => v.m_iPresetID == iPresetID)?.GetNEList(ref vRetList);
    }

    public bool GetIsEquippedPNEItem(GT_EquipmentType eType, int iPresetID, int iID) =>
        Preset(eType, iPresetID, nameof(GetIsEquippedPNEItem))?.m_vNEList.Exists(v => v.m_iID == iID) == true;

    public bool GetIsEquippedPNEItem(GT_EquipmentType eType, int iID) =>
        eType == GT_EquipmentType.SupportUnit && m_iSUPresetID >= 0 && GetIsEquippedPNEItem(eType, m_iSUPresetID, iID);

    public int GetCurrentPresetLeaderPet()
    {
        G_NEData? vLeader = null;
        Preset(GT_EquipmentType.SupportUnit, m_iSUPresetID, nameof(GetCurrentPresetLeaderPet))?.GetNEData(0, ref vLeader);
        return vLeader?.m_iID ?? 0;
    }

    List<G_PNEData>? Presets(GT_EquipmentType eType, string strOperation)
    {
        if (!m_dicPNEIDs.TryGetValue(eType, out var vPresets))
            NotFound(strOperation, eType);
        return vPresets;
    }

    G_PNEData? Preset(GT_EquipmentType eType, int iPresetID, string strOperation) =>
        Presets(eType, strOperation)?.Find(v => v.m_iPresetID == iPresetID);

    static G_PNEData GetOrAdd(List<G_PNEData> vPresets, int iPresetID)
    {
        var vPreset = vPresets.Find(v => v.m_iPresetID == iPresetID);
        if (vPreset is null)
            vPresets.Add(vPreset = new G_PNEData { m_iPresetID = iPresetID });
        return vPreset;
    }
}
