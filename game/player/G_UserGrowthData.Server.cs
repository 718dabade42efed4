/*
 * Turns the worn items, runes and pet presets into text columns for the server and reads them
 * back. WriteDocument gathers the columns from the GetServerSend methods, whose entries are fields
 * joined by an underscore. ReadDocument splits them and feeds the same methods that play uses, so
 * their limits hold for server data too. It empties no map first: what it reads is laid over what
 * is already there.
 */
using System.Text.Json.Nodes;

namespace Lanternfall;

public partial class G_UserGrowthData
{
    /// <summary>
    /// An entry is the kind's name and the item id, such as Wing_12; a kind with nothing on is sent
    /// with 0. Extra is left out because runes have their own columns.
    /// </summary>
    public string GetServerSendEquipmentData() =>
        G_ServerText.Join(m_dicSEIDs.Where(v => v.Key != GT_EquipmentType.Extra).Select(v => $"{v.Key}_{v.Value}"));

    public string GetServerSendCoreExtraData() => G_ServerText.Join(m_dicCoreRunes.Select(v => $"{v.Key}_{v.Value}"), G_ServerText.Empty);

    /// <summary>
    /// The star joins the runes of one preset, and the outer Join the presets: keys a and b in
    /// preset 1 give 1_a*1_b. Presets whose list was emptied are passed over.
    /// </summary>
    public string GetServerSendExtraData() =>
        G_ServerText.Join(m_dicPartsRunes.Where(v => v.Value.Count > 0)
            .Select(v => G_ServerText.Join(v.Value.Select(strPK => $"{v.Key}_{strPK}"), cMark: '*')), G_ServerText.Empty);

    public string GetServerSendSupportUnitData()
    {
        // A missing kind is logged and leaves vPresets null, which the next check answers with the
        // empty mark.
        if (!m_dicPNEIDs.TryGetValue(GT_EquipmentType.SupportUnit, out var vPresets))
            G_Object.EditorLog($"{nameof(GetServerSendSupportUnitData)} :: Not found equippedlist by type : {GT_EquipmentType.SupportUnit}", 2);
        if (vPresets is not { Count: > 0 })
            return G_ServerText.Empty;
        // Each pet is written as preset, slot and id: pet 25 leading preset 1 gives 1_0_25.
        return G_ServerText.Join(vPresets.Where(v => v.m_vNEList.Count > 0)
            .Select(v => G_ServerText.Join(v.m_vNEList.Select(vPet => $"{v.m_iPresetID}_{vPet.m_iSlotID}_{vPet.m_iID}"), cMark: '*')));
    }

    string IServerDocument.Collection => G_Constant.m_strDuvoTable_UserGrowthData;
    void IServerDocument.Save() => Player.SaveUserGrowthData();

    public void WriteDocument(IDictionary<string, object> vRow)
    {
        vRow[G_Constant.m_strColumn_CoreExtraData] = GetServerSendCoreExtraData();
        vRow[G_Constant.m_strColumn_EquippedData] = GetServerSendEquipmentData();
        vRow[G_Constant.m_strColumn_ExtraData] = GetServerSendExtraData();
        vRow[G_Constant.m_strColumn_Level] = m_iLevel;
        vRow[G_Constant.m_strColumn_SelectedExtraPreset] = m_iExtraPresetID;
        vRow[G_Constant.m_strColumn_SelectedSUPreset] = m_iSUPresetID;
        vRow[G_Constant.m_strColumn_SupportUnitData] = GetServerSendSupportUnitData();
    }

    public void ReadDocument(JsonNode vRow)
    {
        // A missing level reads as 1, while text that is no number keeps the present level.
        m_iLevel = G_ServerText.TryInt(vRow.Text(G_Constant.m_strColumn_Level) ?? "1", out int iLevel) ? iLevel : m_iLevel;
        foreach (var arrayFields in G_ServerText.Entries(vRow.Text(G_Constant.m_strColumn_EquippedData), 2))
            if (G_ServerText.TryEnum(arrayFields[0], out GT_EquipmentType eType) && G_ServerText.TryInt(arrayFields[1], out int iID))
                SetSEID(eType, iID);

        // Two fields: slot or preset and rune key. Three: the older form with place and rune id.
        foreach (var arrayFields in G_ServerText.Entries(vRow.Text(G_Constant.m_strColumn_CoreExtraData), 2))
            if (G_ServerText.TryInt(arrayFields[0], out int iSlot))
                UpdateCoreRune(iSlot, arrayFields[1]);
        // The older form goes to maps that WriteDocument doesn't send, so it has to be converted
        // to keys before the next write or those runes drop out of the row.
        foreach (var arrayFields in G_ServerText.Entries(vRow.Text(G_Constant.m_strColumn_CoreExtraData), 3))
            if (G_ServerText.TryInts(arrayFields, out var arrayOld))
                UpdateCoreExtraEquippedID(arrayOld[0], arrayOld[1], arrayOld[2]);
        foreach (var (_, arrayFields) in G_ServerText.Items(vRow.Text(G_Constant.m_strColumn_ExtraData), 2))
            if (G_ServerText.TryInt(arrayFields[0], out int iPreset))
                InsertPartsRune(iPreset, arrayFields[1]);
        foreach (var (_, arrayFields) in G_ServerText.Items(vRow.Text(G_Constant.m_strColumn_ExtraData), 3))
            if (G_ServerText.TryInts(arrayFields, out var arrayOld))
                AddPIEID(GT_EquipmentType.Extra, arrayOld[0], arrayOld[1], arrayOld[2]);
        vRow.Read(G_Constant.m_strColumn_SelectedExtraPreset, ref m_iExtraPresetID);

        // AddNEID takes no more pets once a preset has three, so further entries for it are
        // ignored.
        foreach (var (_, arrayFields) in G_ServerText.Items(vRow.Text(G_Constant.m_strColumn_SupportUnitData), 3))
            if (G_ServerText.TryInts(arrayFields, out var arrayPet))
                AddNEID(GT_EquipmentType.SupportUnit, arrayPet[0], arrayPet[1], arrayPet[2]);
        vRow.Read(G_Constant.m_strColumn_SelectedSUPreset, ref m_iSUPresetID);
        // The row's id is only read; WriteDocument doesn't send it.
        vRow.Read(G_Constant.m_strColumn_ID, ref m_strInDate);
    }
}
