using System.Runtime.CompilerServices;
using System.Text.Json;

namespace Lanternfall;

/// <summary>The records of one table by id, in the order in which the ids first appeared; the texts by key.</summary>
public sealed class G_GlobalDataTable
{
    readonly OrderedDictionary<int, G_GlobalDataClass> m_dicTable = [];

    // PERF: the same records; a dictionary without an order answers faster.
    readonly Dictionary<int, G_GlobalDataClass> m_dicById = [];
    readonly Dictionary<string, G_GlobalDataClass> m_dicTextTable = [];

    /// <summary>Replaces the records by those of a sheet; texts add up instead, because ten sheets hold them.</summary>
    /// <param name="vSheet">An array of rows; a file without that sheet has none.</param>
    public void Load(JsonElement vSheet, GT_DataTable eTableType)
    {
        ClearTable();
        if (vSheet.ValueKind == JsonValueKind.Undefined)
            return;
        var vRow = new TableRow();
        foreach (var vNode in vSheet.EnumerateArray())
        {
            vRow.MoveTo(vNode);
            G_GlobalDataClass.CreateTableData(eTableType, vRow)?.AddData(this);
        }
    }

    public void ClearTable()
    {
        m_dicTable.Clear();
        m_dicById.Clear();
    }

    /// <summary>A repeated id takes the place of the record before it.</summary>
    public void AddData(G_GlobalDataClass vData) => m_dicTable[vData.a_iID] = m_dicById[vData.a_iID] = vData;

    public bool HasTexts => m_dicTextTable.Count > 0;

    public void AddTextData(G_GlobalDataClass vData, string strKey) => m_dicTextTable[strKey] = vData;

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public T? GetData<T>(int iID) where T : G_GlobalDataClass
    {
        if (!m_dicById.TryGetValue(iID, out var vData))
            return null;
        // PERF: the record's own class is asked for nearly always, and that is a single comparison.
        return vData.GetType() == typeof(T) ? Unsafe.As<T>(vData) : vData as T;
    }

    public T? GetData<T>(string strKey) where T : G_GlobalDataClass =>
        m_dicTextTable.TryGetValue(strKey, out var vData) ? vData as T : null;

    /// <summary>Only to be read.</summary>
    public OrderedDictionary<int, G_GlobalDataClass> GetTable() => m_dicTable;
}
