/*
 * Keeps the keys of the loaded runes in two maps, one by core slot and one by preset, and still
 * takes in older records made of inventory place and rune id. Loading and unloading only change
 * the maps and never ask whether the player holds the rune. The two loaded-extra checks do ask:
 * they go through LoadedRunes, which looks each key up in the player's equipment. Nothing here
 * saves, so that stays with the caller.
 */
namespace Lanternfall;

// Runes are named by their keys: core slots serve all presets, parts belong to one.
public partial class G_UserGrowthData
{
    public void UpdateCoreRune(int iSlot, string strPK) => m_dicCoreRunes[iSlot] = strPK;

    public string GetCoreRunePK(int iSlot) => m_dicCoreRunes.GetValueOrDefault(iSlot, "");

    public bool CheckLoadCoreRune(string strPK) => m_dicCoreRunes.ContainsValue(strPK);

    public void ClearLoadCoreRune() => m_dicCoreRunes.Clear();

    /// <summary>
    /// Hands out the preset's own list, so a change to it changes the loaded runes. An unknown
    /// preset leaves the caller's reference as it was.
    /// </summary>
    public void GetPartsRuneList(int iPresetID, ref List<string>? vRetList) =>
        vRetList = m_dicPartsRunes.GetValueOrDefault(iPresetID) ?? vRetList;

    public void InsertPartsRune(int iPresetID, string strPK)
    {
        if (!m_dicPartsRunes.TryGetValue(iPresetID, out var vKeys))
            m_dicPartsRunes.Add(iPresetID, vKeys = []);
        // A key enters a preset once, at the end of its list; other presets aren't searched for
        // it.
        if (!vKeys.Contains(strPK))
            vKeys.Add(strPK);
    }

    public void ExtractPartsRune(int iPresetID, string strPK) => m_dicPartsRunes.GetValueOrDefault(iPresetID)?.Remove(strPK);

    public bool ExistLoadPartsRune(int iPresetID, string strPK) => m_dicPartsRunes.GetValueOrDefault(iPresetID)?.Contains(strPK) == true;

    public bool ExistAllLoadPartsRune(string strPK) => m_dicPartsRunes.Values.Any(v => v.Contains(strPK));

    /// <summary>
    /// The emptied list stays in the map, so one handed out earlier by GetPartsRuneList is still
    /// the live one.
    /// </summary>
    public void ClearLoadPartsRune(int iPresetID) => m_dicPartsRunes.GetValueOrDefault(iPresetID)?.Clear();

    public void ClearAllLoadPartsRune()
    {
        foreach (var vKeys in m_dicPartsRunes.Values)
            vKeys.Clear();
    }

    /// <summary>Some loaded key names a rune that the player holds.</summary>
    public bool CheckLoadedExtra() => LoadedRunes().Any();

    public bool CheckLoadedExtraTarget(int iRuneID) => LoadedRunes().Any(v => v.m_iID == iRuneID);

    /// <summary>
    /// Walks the maps lazily while the caller enumerates, so they must not change before the walk
    /// ends.
    /// </summary>
    IEnumerable<G_EquipmentExtra> LoadedRunes()
    {
        var vOwned = Player.a_vUserEquipmentData;
        foreach (var strPK in m_dicCoreRunes.Values.Concat(m_dicPartsRunes.Values.SelectMany(v => v)))
        {
            // Starts at null for each key, so that the check below tells a found rune from a key
            // without one.
            G_EquipmentExtra? vRune = null;
            vOwned.GetExtraData(strPK, ref vRune);
            if (vRune is not null)
                yield return vRune;
        }
    }

    // The older form, by place in the inventory, stays readable until its one conversion.

    /// <summary>Index of the preset's newest entry; -1 for a kind without presets.</summary>
    public int AddPIEID(GT_EquipmentType eType, int iPresetID, int iInventoryIndex, int iID)
    {
        // Clear registers only Extra in this map, and a missing kind is logged, not added.
        if (!m_dicPIEIDs.TryGetValue(eType, out var vPresets))
        {
            NotFound(nameof(AddPIEID), eType);
            return -1;
        }
        var vPreset = vPresets.Find(v => v.m_iPresetID == iPresetID);
        if (vPreset is null)
            vPresets.Add(vPreset = new G_PIEData { m_iPresetID = iPresetID });
        vPreset.AddIE(iInventoryIndex, iID);
        return vPreset.GetIEListCount() - 1;
    }

    public void UpdateCoreExtraEquippedID(int iSlot, int iInventoryIndex, int iID) =>
        m_dicCoreExtraIDs[iSlot] = new G_IEData(iInventoryIndex, iID);

    public void GetPIEData(GT_EquipmentType eType, int iPresetID, ref G_PIEData? vRetData) =>
        vRetData = m_dicPIEIDs.GetValueOrDefault(eType)?.Find(v => v.m_iPresetID == iPresetID) ?? vRetData;

    public void GetPIEList(GT_EquipmentType eType, ref List<G_PIEData>? vRetList) =>
        vRetList = m_dicPIEIDs.GetValueOrDefault(eType) ?? vRetList;

    public void GetAllPIEData(ref List<G_PIEData>? vRetList) => GetPIEList(GT_EquipmentType.Extra, ref vRetList);
}
