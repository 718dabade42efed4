/*
 * Keeps the rolled ability lines in memory and turns them into one text column and back for the
 * server. Reading a line or updating it first passes the range check in IsInside and then
 * GetOrAdd, which creates the preset's list or one more line on demand. Lock changes, refreshes
 * and list reads create nothing. ReadDocument rebuilds the record through the same update methods,
 * so an entry out of range is logged and dropped there too.
 */
using System.Text.Json.Nodes;

namespace Lanternfall;

/// <summary>
/// Rolled abilities: a list of lines for each preset, the place in the list being the slot. Presets count
/// from 1. Callers save and flag after a change.
/// </summary>
public class G_UserAbilityData : IServerDocument
{
    public int m_iSeletedPreset = 1;
    /// <summary>
    /// Keyed by preset number. A preset has no entry until GetOrAdd first touches it, so a missing
    /// key is a normal state.
    /// </summary>
    public Dictionary<int, List<G_ConfirmedAbilityData>> m_dicAbilityDatas = [];
    public string m_strInDate = "";

    public int a_iSelectedPreset { get => m_iSeletedPreset; set => m_iSeletedPreset = value; }
    public string a_strInDate { get => m_strInDate; set => m_strInDate = value; }

    /// <summary>The row id stays.</summary>
    public void Clear()
    {
        m_iSeletedPreset = 1;
        m_dicAbilityDatas.Clear();
    }

    /// <summary>A slot past the end gets one new line at the end: ask for slots in ascending order.</summary>
    public void GetAbilityData(int iPresetIdx, int iSlotIdx, ref G_ConfirmedAbilityData? vRetData)
    {
        // When the check fails, the caller's variable keeps whatever it held before the call.
        if (IsInside(iPresetIdx, iSlotIdx, nameof(GetAbilityData)))
            vRetData = GetOrAdd(iPresetIdx, iSlotIdx);
    }

    public void UpdateAbilityData(int iPresetIdx, int iSlotIdx, int iBaseID, float fValue)
    {
        if (!IsInside(iPresetIdx, iSlotIdx, nameof(UpdateAbilityData)))
            return;
        // Only the id and the value are replaced; the lock state of an existing line is not set
        // here.
        var vLine = GetOrAdd(iPresetIdx, iSlotIdx);
        vLine.m_iBaseID = iBaseID;
        vLine.m_fValue = fValue;
        vLine.SetIsHighestValue();
    }

    public void RefreshHighestValue(int iPresetIdx, int iSlotIdx)
    {
        // The cast turns a negative slot into a huge number, so one comparison covers both ends. A
        // missing preset or line is passed over without a log entry.
        if (m_dicAbilityDatas.TryGetValue(iPresetIdx, out var vLines) && (uint)iSlotIdx < vLines.Count)
            vLines[iSlotIdx].SetIsHighestValue();
    }

    public void UpdateAbilityLockState(int iPresetIdx, int iSlotIdx, bool bLocked)
    {
        if (!IsInside(iPresetIdx, iSlotIdx, nameof(UpdateAbilityLockState)))
            return;
        // A lock needs an existing line, so this looks the line up itself instead of calling
        // GetOrAdd, which would create an empty one.
        if (!m_dicAbilityDatas.TryGetValue(iPresetIdx, out var vLines))
            Say(nameof(UpdateAbilityLockState), $"Has no Preset data ! iPresetIdx {iPresetIdx}");
        else if (iSlotIdx >= vLines.Count)
            Say(nameof(UpdateAbilityLockState), $"Has no ability data ! PresetIdx: {iPresetIdx} iSlotIdx: {iSlotIdx}");
        else
            vLines[iSlotIdx].m_bIsLocked = bLocked;
    }

    static bool IsInside(int iPresetIdx, int iSlotIdx, string strOperation)
    {
        // The limit itself is allowed because presets count from 1: with a limit of 5, preset 5
        // passes and 6 does not.
        if (iPresetIdx > G_Constant.m_iMaxAbilityPreset)
            return Say(strOperation, $"Overflow preset index ! iPresetIdx : {iPresetIdx}");
        // Slots count from 0, so the count itself is already outside: with 4 slots, 0 to 3 pass. A
        // slot of -1 becomes 4294967295 and fails as well.
        if ((uint)iSlotIdx >= (uint)Variable(GT_GlobalVariable.ABILITY_SLOT_COUNT))
            return Say(strOperation, $"Overflow slot index ! iSlotIdx : {iSlotIdx}");
        return true;
    }

    /// <summary>
    /// Returns false after logging, so that IsInside can report and refuse in one statement.
    /// </summary>
    static bool Say(string strOperation, string strWhat)
    {
        G_Object.EditorLog($"G_NewUserAbilityData :: {strOperation} :: {strWhat}", 2);
        return false;
    }

    G_ConfirmedAbilityData GetOrAdd(int iPresetIdx, int iSlotIdx)
    {
        if (!m_dicAbilityDatas.TryGetValue(iPresetIdx, out var vLines))
            m_dicAbilityDatas.Add(iPresetIdx, vLines = []);
        if ((uint)iSlotIdx < vLines.Count)
            return vLines[iSlotIdx];
        // One line is appended whatever the gap: with 2 lines present, asking for slot 4 returns
        // the new line at index 2.
        vLines.Add(new G_ConfirmedAbilityData());
        return vLines[^1];
    }

    /// <summary>
    /// Null when the preset has no list yet. Otherwise this is the stored list itself, so a change
    /// made to it changes the record.
    /// </summary>
    public List<G_ConfirmedAbilityData>? GetAbilityDataList(int iPresetIdx) => m_dicAbilityDatas.GetValueOrDefault(iPresetIdx);

    /// <summary>Hands out the active preset's own list; without one the caller keeps its own, emptied.</summary>
    public void GetCurrentPresetAbilityDataList(ref List<G_ConfirmedAbilityData>? vRetList)
    {
        // The caller may still hold the last answer: emptying that would lose the player's lines.
        if (m_dicAbilityDatas.ContainsValue(vRetList!))
            vRetList = [];
        vRetList?.Clear();
        vRetList = GetAbilityDataList(m_iSeletedPreset) ?? vRetList;
    }

    /// <summary>
    /// Lines are joined by '*' within a preset and presets by '^', so two lines in preset 1 and one
    /// in preset 2 give the shape A*B^C. The slot is not written; it follows from the order of the
    /// lines.
    /// </summary>
    public string GetServerSendData() => m_dicAbilityDatas.Count == 0
        ? G_ServerText.Empty
        : string.Join('^', m_dicAbilityDatas.Select(v => string.Join('*', v.Value.Select(vLine =>
            $"{v.Key}_{vLine.m_iBaseID}_{G_ServerText.Rolled(vLine.m_fValue)}_{G_ServerText.Flag(vLine.m_bIsLocked)}"))));

    string IServerDocument.Collection => G_Constant.m_strDuvoTable_UserAbilityData;
    void IServerDocument.Save() => Player.SaveUserAbilityData();

    public void WriteDocument(IDictionary<string, object> vRow)
    {
        vRow[G_Constant.m_strColumn_AbilityData] = GetServerSendData();
        vRow[G_Constant.m_strColumn_SelectedPreset] = m_iSeletedPreset;
    }

    public void ReadDocument(JsonNode vRow)
    {
        // Lines are updated in place or appended, so without this, old lines beyond the ones
        // received would survive.
        Clear();
        vRow.Read(G_Constant.m_strColumn_SelectedPreset, ref m_iSeletedPreset);
        if (m_iSeletedPreset == 0)
            m_iSeletedPreset = 1;
        foreach (var (iSlot, arrayFields) in G_ServerText.Items(vRow.Text(G_Constant.m_strColumn_AbilityData), 4))
            if (G_ServerText.TryInt(arrayFields[0], out int iPreset) && G_ServerText.TryInt(arrayFields[1], out int iBaseID)
                && G_ServerText.TryFloat(arrayFields[2], out float fValue))
            {
                // Has to come before the lock call, which finds only lines that exist.
                UpdateAbilityData(iPreset, iSlot, iBaseID, fValue);
                UpdateAbilityLockState(iPreset, iSlot, G_ServerText.Flag(arrayFields[3]));
            }
        vRow.Read(G_Constant.m_strColumn_ID, ref m_strInDate);
    }
}
