/*
 * Loads the JSON files of one region into typed records and gathers what is wrong with them as
 * lines of text. The constructor does all the reading, file by file, sheet by sheet and row by
 * row, until Add stores a record under its place, type and ID. Checks then query the result
 * through Rows, Find and Groups, and report through Fault into the same list that loading uses.
 */
using System.Text.Json;

namespace Lanternfall.Tests.Game;

/// <summary>
/// Every row of one region's files as the record that the game makes of it, together with where it stands.
/// The game forgives a bad cell; here each one is a fault.
/// </summary>
sealed class TableFiles
{
    /// <summary>
    /// Add must fill this first, because Fault looks the record up here and throws for one that was
    /// never added. Row 3 of sheet Wings in Items.json, with ID 12, would be kept as "Items.json
    /// Wings row 3 (ID 12)".
    /// </summary>
    readonly Dictionary<G_GlobalDataClass, string> m_dicPlace = [];
    readonly Dictionary<Type, List<G_GlobalDataClass>> m_dicRows = [];
    /// <summary>
    /// Texts never enter, so Find gives null for them. Of two records with the same type and ID the
    /// first stays here, while Rows still returns both.
    /// </summary>
    readonly Dictionary<(Type, int), G_GlobalDataClass> m_dicById = [];
    readonly Dictionary<Type, HashSet<int>> m_dicGroups = [];

    /// <summary>The files that the build has written.</summary>
    public TableFiles(GT_ServerIndex eRegion) : this(Folder, eRegion) { }

    public TableFiles(string strFolder, GT_ServerIndex eRegion)
    {
        Region = eRegion;
        foreach (var vFile in G_FileData.Rules(eRegion).Prepend(G_FileData.Texts))
            Read(Path.Combine(strFolder, vFile.a_strFileName + ".json"), vFile);
    }

    public static string Folder { get; } = Path.Combine(TestFolders.Content, "TableDatas");

    public GT_ServerIndex Region { get; }
    public List<string> Faults { get; } = [];

    public IEnumerable<T> Rows<T>() where T : G_GlobalDataClass => m_dicRows.GetValueOrDefault(typeof(T), []).Cast<T>();

    public T? Find<T>(int iID) where T : G_GlobalDataClass => m_dicById.GetValueOrDefault((typeof(T), iID)) as T;

    /// <summary>All values of the column by which T forms groups.</summary>
    public HashSet<int> Groups<T>(Func<T, int> fnGroup) where T : G_GlobalDataClass
    {
        // The set is kept by T alone: the first fnGroup fills it and later ones aren't run, so
        // callers must pass the same column for a given T.
        if (!m_dicGroups.TryGetValue(typeof(T), out var vGroups))
            m_dicGroups[typeof(T)] = vGroups = [.. Rows<T>().Select(fnGroup)];
        return vGroups;
    }

    public void Fault(G_GlobalDataClass vRow, string strColumn, string strWhat) => Faults.Add($"{m_dicPlace[vRow]} {strColumn}: {strWhat}");

    void Read(string strPath, G_FileData vFile)
    {
        string strName = Path.GetFileName(strPath);
        if (!File.Exists(strPath))
        {
            Faults.Add($"{strName}: the file is missing");
            return;
        }
        var vRoot = JsonDocument.Parse(File.ReadAllBytes(strPath)).RootElement;
        // A sheet may be absent if the game makes no record even from an empty row of its table.
        foreach (var (strSheet, eTable) in vFile.a_vSheets)
            if (vRoot.TryGetProperty(strSheet, out var vSheet))
                Read(vSheet, eTable, $"{strName} {strSheet}");
            else if (G_GlobalDataClass.CreateTableData(eTable, TableRow.Parse("{}")) is not null)
                Faults.Add($"{strName} {strSheet}: the sheet is missing");
    }

    void Read(JsonElement vSheet, GT_DataTable eTable, string strSheet)
    {
        int iRow = 0;
        string strPlace = "";
        var vBad = new HashSet<string>();
        // One row object serves the whole sheet. Its callback collects bad columns, once each, and
        // they must be cleared after each row or the next one would be blamed for them.
        var vRow = new TableRow { m_vBadCell = strColumn => vBad.Add(strColumn) };
        foreach (var vNode in vSheet.EnumerateArray())
        {
            vRow.MoveTo(vNode);
            strPlace = $"{strSheet} row {++iRow} (ID {vRow.GetString("ID")})";
            if (G_GlobalDataClass.CreateTableData(eTable, vRow) is { } vRecord)
                Add(vRecord, strPlace);
            foreach (var strColumn in vBad)
                Faults.Add($"{strPlace} {strColumn}: " + (vRow.GetString(strColumn) is { } strText ? $"can't read \"{strText}\"" : "the column is missing"));
            vBad.Clear();
        }
    }

    void Add(G_GlobalDataClass vRecord, string strPlace)
    {
        m_dicPlace[vRecord] = strPlace;
        if (!m_dicRows.TryGetValue(vRecord.GetType(), out var vRows))
            m_dicRows[vRecord.GetType()] = vRows = [];
        vRows.Add(vRecord);
        // Ids of texts only count the rows of their sheet.
        if (vRecord is not G_LocalizeText && !m_dicById.TryAdd((vRecord.GetType(), vRecord.a_iID), vRecord))
            Fault(vRecord, "ID", "is there twice");
        if (vRecord.a_iID <= 0)
            Fault(vRecord, "ID", "must be above 0");
    }
}
