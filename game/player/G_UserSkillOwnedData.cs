/*
 * Holds level, overlevel and count for each skill the player owns, keyed by skill id. The
 * constructor runs Clear, which puts the starting skills back, and ReadDocument then merges the
 * server row on top of them. Both go through UpdateSkillData, which creates missing entries; the
 * other changing methods go through Find and only touch skills that are already there. Each
 * G_UserSkillData writes its own part of the server text.
 */
using System.Text.Json.Nodes;

namespace Lanternfall;

/// <summary>Every skill that the player has ever received. Callers save and flag after a change.</summary>
public class G_UserSkillOwnedData : IServerDocument
{
    public Dictionary<int, G_UserSkillData> m_dicHasSkillList = [];
    public string m_strInDate = "";

    public G_UserSkillOwnedData() => Clear();

    public Dictionary<int, G_UserSkillData> a_dicHasSkillList { get => m_dicHasSkillList; set => m_dicHasSkillList = value; }
    public string a_strInDate { get => m_strInDate; set => m_strInDate = value; }

    /// <summary>Leaves the skills that every player starts with.</summary>
    public void Clear()
    {
        m_strInDate = "";
        m_dicHasSkillList.Clear();
        SetStartPossesion();
    }

    public void SetStartPossesion()
    {
        List<G_StartPossessionData>? vRows = null;
        // The list stays null if the lookup sets nothing, and then no skill is added.
        G_StartPossessionData.GetStartPossesionGroupData(GT_StartPossessionType.Skill, ref vRows);
        foreach (var vRow in vRows ?? [])
            UpdateSkillData(vRow.a_iItemID, 1, 0, vRow.a_iCount);
    }

    /// <summary>Raises level and overlevel, never lowers them; sets the count.</summary>
    public void UpdateSkillData(int iID, int iLevel, int iOverLevel, int iCount)
    {
        // With level 5, overlevel 1 and count 3 stored, an update to 3, 2 and 10 leaves 5, 2 and
        // 10. The count isn't added up: the new one replaces the old.
        if (!m_dicHasSkillList.TryGetValue(iID, out var vSkill))
        {
            m_dicHasSkillList.Add(iID, new G_UserSkillData(iID, iLevel, iOverLevel, iCount));
            return;
        }
        vSkill.m_iLevel = Math.Max(vSkill.m_iLevel, iLevel);
        vSkill.m_iOverLevel = Math.Max(vSkill.m_iOverLevel, iOverLevel);
        vSkill.m_iCount = iCount;
    }

    /// <summary>
    /// Sets the level as given, so unlike UpdateSkillData it can also lower it.
    /// </summary>
    public void UpdateSkillLevel(int iID, int iLevel)
    {
        if (Find(iID, "UpdateSkillLevel") is { } vSkill)
            vSkill.m_iLevel = iLevel;
    }

    public void UpdateSkillOverlevel(int iID, int iOverLevel)
    {
        if (Find(iID, "UpdateSkillOverLevel") is { } vSkill)
            vSkill.m_iOverLevel = iOverLevel;
    }

    /// <summary>
    /// An unknown skill is logged and gets no entry; use UpdateSkillData to add one.
    /// </summary>
    public void AddSkillCount(int iID, int iCount) => Find(iID, "AddSkillCount")?.AddSkillCount(iCount);

    G_UserSkillData? Find(int iID, string strOperation)
    {
        if (!m_dicHasSkillList.TryGetValue(iID, out var vSkill))
            G_Object.EditorLog($"G_UserSkillOwnedData :: {strOperation} :: Not found user skill data .. id : {iID}", 2);
        return vSkill;
    }

    /// <summary>
    /// Leaves the caller's reference as it was when the skill isn't owned; otherwise it hands out
    /// the stored object itself, not a copy.
    /// </summary>
    public void GetSkillData(int iID, ref G_UserSkillData? vRetData) => vRetData = m_dicHasSkillList.GetValueOrDefault(iID) ?? vRetData;

    public string GetSendServerData() => G_ServerText.Join(m_dicHasSkillList.Values.Select(v => v.GetSendServerData()));

    /// <summary>The skills above grade S+, for the summon logs: "" when there are none, "0" when the player has no skill at all.</summary>
    public string GetSummonLog()
    {
        if (m_dicHasSkillList.Count == 0)
            return G_ServerText.Empty;
        // A skill without a table row has a null grade, and a comparison with null is false, so it
        // is left out.
        return G_ServerText.Join(m_dicHasSkillList.Values
            .Where(v => Row<G_SkillData>(v.m_iID)?.a_eGrade > GT_Grade.S_Plus)
            .Select(v => v.GetSendServerData()));
    }

    string IServerDocument.Collection => G_Constant.m_strDuvoTable_UserSkillOwnedData;
    void IServerDocument.Save() => Player.SaveUserSkillOwnedData();

    public void WriteDocument(IDictionary<string, object> vRow) => vRow[G_Constant.m_strColumn_SkillOwnedData] = GetSendServerData();

    public void ReadDocument(JsonNode vRow)
    {
        // Merges instead of replacing: skills that the row lacks stay, and the higher level wins.
        // A starting skill at level 1 with 7 in the row ends at 7, with the row's count.
        foreach (var arrayFields in G_ServerText.Entries(vRow.Text(G_Constant.m_strColumn_SkillOwnedData), 4))
            if (G_ServerText.TryInts(arrayFields, out var v))
                UpdateSkillData(v[0], v[1], v[2], v[3]);
        vRow.Read(G_Constant.m_strColumn_ID, ref m_strInDate);
    }
}

public class G_UserSkillData
{
    public int m_iID;
    public int m_iLevel = 1;
    public int m_iOverLevel;
    /// <summary>Copies; those beyond the first are material.</summary>
    public int m_iCount;

    public G_UserSkillData() { }
    public G_UserSkillData(int iID, int iLevel, int iOverLevel, int iCount) =>
        (m_iID, m_iLevel, m_iOverLevel, m_iCount) = (iID, iLevel, iOverLevel, iCount);

    public int a_iID => m_iID;
    public int a_iLevel => m_iLevel;
    public int a_iOverLevel => m_iOverLevel;

    public void Clear() => (m_iID, m_iLevel, m_iOverLevel, m_iCount) = (0, 1, 0, 0);

    public int GetSkillCount() => m_iCount;

    /// <summary>
    /// A count of 3 gives 2, and both 1 and 0 give 0.
    /// </summary>
    public int GetMaterialCount() => Math.Max(m_iCount - 1, 0);

    /// <summary>The last copy can't be taken away.</summary>
    public int AddSkillCount(int iCount) => m_iCount = Math.Max(Numbers.Add(m_iCount, iCount), 1);

    /// <summary>
    /// The field order is the one that G_UserSkillOwnedData.ReadDocument takes apart: skill 101 at
    /// level 5, overlevel 1 and count 3 gives 101_5_1_3.
    /// </summary>
    public string GetSendServerData() => $"{m_iID}_{m_iLevel}_{m_iOverLevel}_{m_iCount}";
}
