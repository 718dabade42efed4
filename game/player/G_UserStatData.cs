/*
 * Stores the levels of base, property and wing stats by stat type, and of artifacts by id. A new
 * record has empty maps, and the setters only change keys that exist, so CheckAndCreateFirstData
 * has to run before ReadDocument or the stored levels are dropped. Seeding never overwrites a
 * level, so it can run again after the tables have grown. Writing and reading share one text
 * layout, key*level, for all four maps.
 */
using System.Text.Json.Nodes;
using System.Text.Json.Serialization;

namespace Lanternfall;

/// <summary>
/// Levels of the stats and artifacts. The maps are seeded from the tables; a stat that those lack can't be
/// given a level. Callers save and flag after a change.
/// </summary>
public class G_UserStatData : IServerDocument, IJsonOnDeserializing
{
    public Dictionary<GT_BaseStatType, int> m_dicBaseStatData = [];
    public Dictionary<GT_BaseStatType, int> m_dicPropertyStatData = [];
    public Dictionary<GT_BaseStatType, int> m_dicWingStatData = [];
    /// <summary>Level by artifact id. Null only in a copy from before artifacts.</summary>
    public Dictionary<int, int> m_dicArtifactStatData = [];
    public string m_strInDate = "";

    public Dictionary<GT_BaseStatType, int> a_dicBaseStatData => m_dicBaseStatData;
    public Dictionary<GT_BaseStatType, int> a_dicPropertyStatData => m_dicPropertyStatData;
    public Dictionary<GT_BaseStatType, int> a_dicWingStatData => m_dicWingStatData;
    public Dictionary<int, int> a_dicArtifactStatData { get => m_dicArtifactStatData; set => m_dicArtifactStatData = value; }
    public string a_strInDate { get => m_strInDate; set => m_strInDate = value; }

    /// <summary>
    /// Runs before the serializer fills the members. A copy that lacks the artifact map thus ends
    /// with null instead of the empty map of the initializer, and the two cases can be told apart.
    /// </summary>
    void IJsonOnDeserializing.OnDeserializing() => m_dicArtifactStatData = null!;

    /// <summary>Empties everything; <see cref="CheckAndCreateFirstData"/> seeds it again.</summary>
    public void Clear()
    {
        m_strInDate = "";
        m_dicBaseStatData.Clear();
        m_dicPropertyStatData.Clear();
        m_dicWingStatData.Clear();
        (m_dicArtifactStatData ??= []).Clear();
    }

    /// <summary>Gives what has no level yet its first one, also what is newer than the record: stats 1, artifacts 0.</summary>
    public void CheckAndCreateFirstData()
    {
        Seed(m_dicBaseStatData, StatsOf(GT_DataTable.BaseStat), 1);
        Seed(m_dicPropertyStatData, StatsOf(GT_DataTable.PropertyStat), 1);
        Seed(m_dicWingStatData, StatsOf(GT_DataTable.WingStat), 1);
        // Replaces the null that an old copy leaves; until this or Clear has run on such a copy,
        // reading an artifact level would throw.
        Seed(m_dicArtifactStatData ??= [], Rows<G_ArtifactData>().Select(v => v.a_iID), 0);
    }

    /// <summary>
    /// The three stat tables share one row type, so the table has to be named to pick the right
    /// rows.
    /// </summary>
    static IEnumerable<GT_BaseStatType> StatsOf(GT_DataTable eTable) => Rows<G_StatData>(eTable).Select(v => v.a_eType);

    static void Seed<T>(Dictionary<T, int> dicLevels, IEnumerable<T> vKeys, int iLevel) where T : notnull
    {
        // TryAdd keeps a level that is already there: a stat at 40 stays at 40, and a key new in
        // the table gets the first level.
        foreach (var vKey in vKeys)
            dicLevels.TryAdd(vKey, iLevel);
    }

    /// <summary>
    /// Falls back to 1, the seeded level, without a log entry, whereas property and wing stats go
    /// through Get, which logs.
    /// </summary>
    public int GetBaseStatValue(GT_BaseStatType eType) => m_dicBaseStatData.GetValueOrDefault(eType, 1);
    /// <summary>
    /// The null in place of an operation name makes Set ignore an unknown stat silently.
    /// </summary>
    public void SetBaseStatValue(GT_BaseStatType eType, int iLevel) => Set(m_dicBaseStatData, eType, iLevel, null);

    public int GetPropertyStatValue(GT_BaseStatType eType) => Get(m_dicPropertyStatData, eType, "GetPropertyStatValue");
    public void SetPropertyStatValue(GT_BaseStatType eType, int iLevel) => Set(m_dicPropertyStatData, eType, iLevel, "SetPropertyStatData");

    /// <summary>
    /// The log calls this GetAccessStatValue, and the setter below SetAccessStatValue; search for
    /// those names when tracing a message.
    /// </summary>
    public int GetWingStatValue(GT_BaseStatType eType) => Get(m_dicWingStatData, eType, "GetAccessStatValue");
    public void SetWingStatValue(GT_BaseStatType eType, int iLevel) => Set(m_dicWingStatData, eType, iLevel, "SetAccessStatValue");

    /// <summary>
    /// An unknown artifact gives 0, the same as one that was seeded and never raised.
    /// </summary>
    public int GetArtifactStatValue(int iID) => m_dicArtifactStatData.GetValueOrDefault(iID);
    public void SetArtifactStatValue(int iID, int iLevel) => Set(m_dicArtifactStatData, iID, iLevel, null);

    static int Get(Dictionary<GT_BaseStatType, int> dicLevels, GT_BaseStatType eType, string strOperation)
    {
        if (dicLevels.TryGetValue(eType, out int iLevel))
            return iLevel;
        G_Object.EditorLog($"{strOperation} :: Not found stat value by type : {eType}", 2);
        return 1;
    }

    static void Set<T>(Dictionary<T, int> dicLevels, T vKey, int iLevel, string? strOperation) where T : notnull
    {
        // Never adds a key, so the maps hold only what seeding or deserializing put there, and a
        // stat unknown to the tables can't slip in from a server row.
        if (dicLevels.ContainsKey(vKey))
            dicLevels[vKey] = iLevel;
        else if (strOperation is not null)
            G_Object.EditorLog($"{strOperation} :: Not found stat value by type : {vKey}", 2);
    }

    public string GetServerSendData_BaseStat() => Write(m_dicBaseStatData);
    public string GetServerSendData_PropertyStat() => Write(m_dicPropertyStatData);
    public string GetServerSendData_WingStat() => Write(m_dicWingStatData);
    public string GetServerSendData_ArtifactStat() => G_ServerText.Join(m_dicArtifactStatData.Select(v => $"{v.Key}*{v.Value}"));

    /// <summary>
    /// Writes the number of the stat type, so a type numbered 3 at level 12 becomes 3*12. Renaming
    /// an enum member leaves stored text valid; renumbering one would move levels to another stat.
    /// </summary>
    static string Write(Dictionary<GT_BaseStatType, int> dicLevels) => G_ServerText.Join(dicLevels.Select(v => $"{(int)v.Key}*{v.Value}"));

    string IServerDocument.Collection => G_Constant.m_strDuvoTable_UserStatData;
    void IServerDocument.Save() => Player.SaveUserStatData();

    public void WriteDocument(IDictionary<string, object> vRow)
    {
        vRow[G_Constant.m_strColumn_ArtifactStatData] = GetServerSendData_ArtifactStat();
        vRow[G_Constant.m_strColumn_BaseStatData] = GetServerSendData_BaseStat();
        vRow[G_Constant.m_strColumn_PropertyStatData] = GetServerSendData_PropertyStat();
        vRow[G_Constant.m_strColumn_WingStatData] = GetServerSendData_WingStat();
    }

    public void ReadDocument(JsonNode vRow)
    {
        // The setters overwrite, so a lower level in the row replaces a higher one here, unlike
        // the merge of the owned skills.
        Read(vRow.Text(G_Constant.m_strColumn_BaseStatData), SetBaseStatValue);
        Read(vRow.Text(G_Constant.m_strColumn_PropertyStatData), SetPropertyStatValue);
        Read(vRow.Text(G_Constant.m_strColumn_WingStatData), SetWingStatValue);
        // Artifact keys are plain ids, not enum members, so both fields are parsed as numbers.
        foreach (var arrayPair in G_ServerText.Entries(vRow.Text(G_Constant.m_strColumn_ArtifactStatData), 2, '*'))
            if (G_ServerText.TryInts(arrayPair, out var arrayValues))
                SetArtifactStatValue(arrayValues[0], arrayValues[1]);
        vRow.Read(G_Constant.m_strColumn_ID, ref m_strInDate);
    }

    static void Read(string? strText, Action<GT_BaseStatType, int> vSet)
    {
        // The separator is passed because these pairs are split at the asterisk. A pair whose type
        // or level can't be parsed is skipped and the rest still count.
        foreach (var arrayPair in G_ServerText.Entries(strText, 2, '*'))
            if (G_ServerText.TryEnum(arrayPair[0], out GT_BaseStatType eType) && G_ServerText.TryInt(arrayPair[1], out int iLevel))
                vSet(eType, iLevel);
    }
}
