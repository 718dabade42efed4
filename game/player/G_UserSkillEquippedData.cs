/*
 * Keeps which skill sits in which slot of each preset, and turns that into server text and back.
 * The constructor runs Clear, so a new record has its presets before anything is read into it.
 * SetPreset and ReleasePreset change one slot at a time and check the ids against the skill table;
 * SetPreset also asks the owned-skill record held by Player. WriteDocument sends the selected
 * preset and the text from GetSendServerData, and ReadDocument parses that same layout.
 */
using System.Text.Json.Nodes;

namespace Lanternfall;

/// <summary>Five presets of six skill slots; 0 is an empty slot. Callers save and flag after a change.</summary>
public class G_UserSkillEquippedData : IServerDocument
{
    const int m_iPresets = 5;

    public string m_strInDate = "";
    public int m_iSelectedPresetID;
    /// <summary>
    /// The key is the preset id, 0 to 4 when seeded here; the value holds one skill id per slot
    /// index.
    /// </summary>
    public Dictionary<int, List<int>> m_dicPresetList = [];

    public G_UserSkillEquippedData() => Clear();

    public string a_strInDate { get => m_strInDate; set => m_strInDate = value; }
    public int a_iSelectedPresetID { get => m_iSelectedPresetID; set => m_iSelectedPresetID = value; }
    public Dictionary<int, List<int>> a_dicPresetList { get => m_dicPresetList; set => m_dicPresetList = value; }

    public void Clear()
    {
        m_strInDate = "";
        m_iSelectedPresetID = 0;
        m_dicPresetList.Clear();
        CheckAndCreateFirstData();
    }

    /// <summary>Five empty presets, when there is none.</summary>
    public void CheckAndCreateFirstData()
    {
        // A single preset is enough to skip the seeding, so gaps aren't filled. Each preset gets
        // its own list of zeros; with a shared list, one change would show in all of them.
        if (m_dicPresetList.Count == 0)
            for (int i = 0; i < m_iPresets; i++)
                m_dicPresetList.Add(i, [.. new int[G_Constant.m_iSkillSlotMaxCount]]);
    }

    /// <summary>Fills an empty slot with an owned skill.</summary>
    public bool SetPreset(int iPresetID, int iSlotIndex, int iSkillID)
    {
        if (!IsSkill(iSkillID))
            return Refuse("SetPresetInSkill", $"Not found SkillBase id : {iSkillID}");
        if (!m_dicPresetList.TryGetValue(iPresetID, out var vSlots))
            return Refuse("SetPresetInSkill", $"Not found PresetList key : {iPresetID}");
        // Refuses a skill without an entry as well as an entry whose count is 0.
        if (Player.a_vUserSkillOwnedData.m_dicHasSkillList.GetValueOrDefault(iSkillID) is null or { m_iCount: 0 })
            return Refuse("SetPresetInSkill", $"Has no skill count id : {iSkillID}");
        // The cast turns a negative index into a huge number, -1 into 4294967295, so one
        // comparison guards both ends.
        if ((uint)iSlotIndex >= vSlots.Count)
            return Refuse("SetPresetInSkill", "overflow iSlotIndex");
        // A skill that the game no longer has gives its slot free.
        if (IsSkill(vSlots[iSlotIndex]))
            return false;
        vSlots[iSlotIndex] = iSkillID;
        return true;
    }

    /// <summary>True also when no slot held the skill.</summary>
    public bool ReleasePreset(int iPresetID, int iSkillID)
    {
        if (!IsSkill(iSkillID))
            return Refuse("ReleasePreset", $"Not found SkillBase id : {iSkillID}");
        if (!m_dicPresetList.TryGetValue(iPresetID, out var vSlots))
            return Refuse("ReleasePreset", $"Not found PresetList key : {iPresetID}");
        // IndexOf gives the first match or -1; only that one slot is emptied.
        int iSlot = vSlots.IndexOf(iSkillID);
        if (iSlot >= 0)
            vSlots[iSlot] = 0;
        return true;
    }

    /// <summary>True for an unknown preset too, so that nothing is put there.</summary>
    public bool IsDuplicateSkillInPreset(int iPresetID, int iSkillID) =>
        m_dicPresetList.TryGetValue(iPresetID, out var vSlots)
            ? vSlots.Contains(iSkillID)
            : !Refuse("IsDuplicateSkillInPreset", $"Not found PresetList key : {iPresetID}");

    public bool IsDuplicateSkillInCurrentPreset(int iSkillID) => IsDuplicateSkillInPreset(m_iSelectedPresetID, iSkillID);

    /// <summary>
    /// Hands out the live list, so a change to it changes the preset without the checks of
    /// SetPreset.
    /// </summary>
    public bool GetPresetList(int iPresetID, out List<int>? vRetList) => m_dicPresetList.TryGetValue(iPresetID, out vRetList);

    /// <summary>
    /// Looks through every preset, not just the selected one; ids without a table row don't count.
    /// </summary>
    public bool GetIsEquipExistSkill() => m_dicPresetList.Values.Any(v => v.Exists(IsSkill));

    static bool IsSkill(int iID) => Row<G_SkillData>(iID) is not null;

    static bool Refuse(string strOperation, string strWhy)
    {
        G_Object.EditorLog($"G_UserSkillEquippedData :: {strOperation} :: {strWhy}", 2);
        return false;
    }

    /// <summary>
    /// Preset id first, then the slots in order: preset 2 with only skill 101 in its first slot
    /// gives 2_101_0_0_0_0_0. ReadDocument relies on this order and field count.
    /// </summary>
    public string GetSendServerData() => G_ServerText.Join(m_dicPresetList.Select(v => $"{v.Key}_{string.Join('_', v.Value)}"));

    string IServerDocument.Collection => G_Constant.m_strDuvoTable_UserSkillEquippedData;
    void IServerDocument.Save() => Player.SaveUserSkillEquippedData();

    public void WriteDocument(IDictionary<string, object> vRow)
    {
        vRow[G_Constant.m_strColumnLastPresetIndex] = m_iSelectedPresetID;
        vRow[G_Constant.m_strColumnPresetInfo] = GetSendServerData();
    }

    public void ReadDocument(JsonNode vRow)
    {
        G_ServerText.TryInt(vRow.Text(G_Constant.m_strColumnLastPresetIndex), out m_iSelectedPresetID);
        CheckAndCreateFirstData();
        if (vRow.Text(G_Constant.m_strColumnPresetInfo) is { } strPresets)
        {
            // Emptied only once the row is known to have the text, so a row without that column
            // leaves the presets alone.
            m_dicPresetList.Clear();
            foreach (var arrayFields in G_ServerText.Entries(strPresets, 1 + G_Constant.m_iSkillSlotMaxCount))
                if (G_ServerText.TryInts(arrayFields, out var arrayIDs))
                    m_dicPresetList[arrayIDs[0]] = [.. arrayIDs[1..]];
        }
        vRow.Read(G_Constant.m_strColumn_ID, ref m_strInDate);
    }
}
