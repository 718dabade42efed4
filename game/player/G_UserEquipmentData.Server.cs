/*
 * Turns the owned equipment into text columns for the server and back. WriteDocument joins each
 * collection into one column; ReadDocument splits the columns and passes the numbers to the Update
 * and Create methods of this class, which check IDs and merge. Reading therefore adds to what is
 * held and removes nothing: call Clear first for an exact copy. The field order is a contract
 * between both directions, so change them together.
 */
using System.Text.Json.Nodes;

namespace Lanternfall;

public partial class G_UserEquipmentData
{
    public string GetSendServerData_Mount() => Write(m_dicMounts.Values, G_ServerText.Empty);
    public string GetSendServerData_Extra() => Write(m_vExtras, G_ServerText.Empty);
    public string GetSendServerData_Costume() => Write(m_dicCostumes.Values, G_ServerText.Empty);
    /// <summary>
    /// Pets pass their own text for an empty collection, where the others use G_ServerText.Empty.
    /// </summary>
    public string GetSendServerData_SupportUnit() => Write(m_dicSupportUnits.Values, "");
    public string GetSendServerData_Wing() => Write(m_dicWings.Values, G_ServerText.Empty);

    static string Write(IEnumerable<G_EquipmentBase> vItems, string strNone) => G_ServerText.Join(vItems.Select(v => v.GetServerSendData()), strNone);

    /// <summary>
    /// Lines of one wing are joined by '*' and each repeats the wing's ID: wing 7 with bases 31 and
    /// 32 starts its two lines with 7_31_ and 7_32_. The slot isn't written, as the order of the
    /// lines stands for it. Wings with an empty list are skipped.
    /// </summary>
    public string GetSendSeverData_WingEnchant() => G_ServerText.Join(
        m_dicWingEnchantDatas.Where(v => v.Value.Count > 0).Select(v => string.Join('*', v.Value.Select(vLine =>
            $"{v.Key}_{vLine.m_iBaseID}_{G_ServerText.Rolled(vLine.m_fValue)}_{G_ServerText.Flag(vLine.m_bIsLocked)}"))), G_ServerText.Empty);

    /// <summary>The pieces above grade A+, for the summon logs.</summary>
    public string GetSummonLog_Mount() => SummonLog(m_dicMounts, iID => Row<G_EquipmentData>(iID)?.a_eGrade);

    public string GetSummonLog_Pet() => SummonLog(m_dicSupportUnits, iID => Row<G_SupportUnitData>(iID)?.a_eGrade);

    /// <summary>
    /// An item without a row has a null grade; the comparison is then false and the item is left
    /// out.
    /// </summary>
    static string SummonLog<T>(Dictionary<int, T> dicItems, Func<int, GT_Grade?> vGetGrade) where T : G_EquipmentBase =>
        dicItems.Count == 0 ? G_ServerText.Empty : Write(dicItems.Values.Where(v => vGetGrade(v.m_iID) > GT_Grade.A_Plus), "");

    string IServerDocument.Collection => G_Constant.m_strDuvoTable_UserEquipmentData;
    void IServerDocument.Save() => Player.SaveUserEquipmentData();

    public void WriteDocument(IDictionary<string, object> vRow)
    {
        vRow[G_Constant.m_strColumn_CostumeData] = GetSendServerData_Costume();
        vRow[G_Constant.m_strColumn_ExtraData] = GetSendServerData_Extra();
        vRow[G_Constant.m_strColumn_MountData] = GetSendServerData_Mount();
        vRow[G_Constant.m_strColumn_SupportUnitData] = GetSendServerData_SupportUnit();
        vRow[G_Constant.m_strColumn_WingData] = GetSendServerData_Wing();
        vRow[G_Constant.m_strColumn_WingEnchantData] = GetSendSeverData_WingEnchant();
    }

    public void ReadDocument(JsonNode vRow)
    {
        // The fields are ID, level, overlevel, count and potential value. Entries whose numbers
        // can't be parsed are skipped and the rest still load.
        foreach (var arrayFields in G_ServerText.Entries(vRow.Text(G_Constant.m_strColumn_MountData), 5))
            if (ReadItem(arrayFields, out var v, out float fPotential))
                UpdateMountData(v[0], v[1], v[2], v[3], fPotential);
        ReadRunes(vRow.Text(G_Constant.m_strColumn_ExtraData) ?? "");
        foreach (var arrayFields in G_ServerText.Entries(vRow.Text(G_Constant.m_strColumn_SupportUnitData), 4))
            if (G_ServerText.TryInts(arrayFields, out var v))
                UpdateSupportUnitData(v[0], v[1], v[2], v[3]);
        // The text has the count before the wake-up flag, but UpdateWingData takes them the other
        // way round, hence v[3] at the end.
        foreach (var arrayFields in G_ServerText.Entries(vRow.Text(G_Constant.m_strColumn_WingData), 5))
            if (G_ServerText.TryInts(arrayFields[..4], out var v))
                UpdateWingData(v[0], v[1], v[2], G_ServerText.Flag(arrayFields[4]), v[3]);
        foreach (var arrayFields in G_ServerText.Entries(vRow.Text(G_Constant.m_strColumn_CostumeData), 5))
            if (ReadItem(arrayFields, out var v, out float fPotential))
                UpdateCostumeData(v[0], v[1], v[2], v[3], fPotential);
        foreach (var (iSlot, arrayFields) in G_ServerText.Items(vRow.Text(G_Constant.m_strColumn_WingEnchantData), 4))
            if (G_ServerText.TryInt(arrayFields[0], out int iWing) && G_ServerText.TryInt(arrayFields[1], out int iBaseID)
                && G_ServerText.TryFloat(arrayFields[2], out float fValue))
            {
                // Must precede the lock update, which refuses a slot that has no line yet. Slots
                // arrive in ascending order, as GetOrAddLine needs.
                UpdateEnchantData_Wing(iWing, iSlot, iBaseID, fValue);
                UpdateEnchantLockState_Wing(iWing, iSlot, G_ServerText.Flag(arrayFields[3]));
            }
        vRow.Read(G_Constant.m_strColumn_ID, ref m_strInDate);
    }

    static bool ReadItem(string[] arrayFields, out int[] arrayNumbers, out float fPotential)
    {
        // Set up front because the float isn't parsed when the integers fail, and an out value
        // must be assigned either way.
        fPotential = 0;
        return G_ServerText.TryInts(arrayFields[..4], out arrayNumbers) && G_ServerText.TryFloat(arrayFields[4], out fPotential);
    }

    void ReadRunes(string strData)
    {
        // Empty text gives a single entry with one field, which the length check below skips.
        var arrayEntries = strData.Split('^');
        for (int i = 0; i < arrayEntries.Length; i++)
        {
            var arrayFields = arrayEntries[i].Split('_');
            // Without a key in front it is the older form: the place in the list says which rune it is.
            int iFrom = arrayFields.Length == 7 ? 1 : 0;
            // Seven fields start with the key, six with the ID. After that come level, overlevel,
            // count, maximum level and lock: 5_10_2_1_20 plus the lock is rune 5 at level 10,
            // overlevel 2, count 1, maximum 20. The calls below take the maximum before the count,
            // so v[4] precedes v[3].
            if (arrayFields.Length is not (6 or 7) || !G_ServerText.TryInts(arrayFields[..^1], out var v, iFrom))
                continue;
            bool bLocked = G_ServerText.Flag(arrayFields[^1]);
            if (iFrom == 1)
            {
                CreateRune(arrayFields[0], v[0], v[1], v[2], v[4], v[3], bLocked);
            }
            else
            {
                // The position i counts skipped entries too, so a broken entry doesn't shift the
                // runes behind it.
                UpdateExtraData(i, v[0], v[1], v[2], v[4], v[3], bLocked);
                G_GameMGR.a_instance.a_bUpdateRuneInfo = true;
            }
        }
    }
}
