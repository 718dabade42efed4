using System.Runtime.InteropServices;
using System.Text.Json;

namespace Lanternfall;

/// <summary>
/// The cells of one row by column. While a sheet is read one object moves over all its rows, so records take
/// out what they need and never keep it.
/// </summary>
public sealed class TableRow
{
    readonly List<string> m_vColumns = [];
    readonly List<byte[]> m_vColumnBytes = [];
    readonly List<JsonElement> m_vCells = [];
    int m_iNext;

    /// <summary>
    /// Hears the column of every cell that was asked for and is missing or unreadable. The log says neither row
    /// nor column, so the check of all data listens here.
    /// </summary>
    public Action<string>? m_vBadCell;

    /// <summary>A row of its own, from the text of a JSON object.</summary>
    public static TableRow Parse(string strJson)
    {
        var vRow = new TableRow();
        vRow.MoveTo(JsonDocument.Parse(strJson).RootElement);
        return vRow;
    }

    public void MoveTo(JsonElement vRow)
    {
        m_vCells.Clear();
        m_iNext = 0;
        foreach (var vCell in vRow.EnumerateObject())
        {
            // PERF: the rows of a sheet repeat their columns, so the names of the rows before serve again.
            var vName = JsonMarshal.GetRawUtf8PropertyName(vCell);
            int iColumn = m_vCells.Count;
            if (iColumn == m_vColumns.Count)
            {
                m_vColumns.Add(string.Intern(vCell.Name));
                m_vColumnBytes.Add(vName.ToArray());
            }
            else if (!vName.SequenceEqual(m_vColumnBytes[iColumn]))
            {
                m_vColumns[iColumn] = string.Intern(vCell.Name);
                m_vColumnBytes[iColumn] = vName.ToArray();
            }
            m_vCells.Add(vCell.Value);
        }
    }

    /// <summary>The cell's text; empty when it is missing.</summary>
    public string Text(string strColumn)
    {
        if (TryGetText(strColumn, out var strText))
            return strText;
        m_vBadCell?.Invoke(strColumn);
        return "";
    }

    /// <summary>False when the column is missing or null. Numbers read as a double writes them: 7.0 is "7".</summary>
    public bool TryGetText(string strColumn, out string strText)
    {
        int iCell = Find(strColumn);
        var eKind = iCell < 0 ? JsonValueKind.Null : m_vCells[iCell].ValueKind;
        strText = eKind switch
        {
            JsonValueKind.Null => "",
            JsonValueKind.String => m_vCells[iCell].GetString()!,
            JsonValueKind.Number => Plain(m_vCells[iCell].GetDouble()),
            _ => m_vCells[iCell].GetRawText(),
        };
        return eKind != JsonValueKind.Null;
    }

    /// <summary>The cell as it stands in the file, without quotes; empty when it is missing.</summary>
    internal ReadOnlySpan<byte> Raw(string strColumn)
    {
        int iCell = Find(strColumn);
        if (iCell < 0)
            return default;
        var vRaw = JsonMarshal.GetRawUtf8Value(m_vCells[iCell]);
        return vRaw[0] == '"' ? vRaw[1..^1] : vRaw;
    }

    int Find(string strColumn)
    {
        // PERF: records ask in the order of the columns, so the next one is nearly always the right one.
        for (int i = 0, iColumn = m_iNext; i < m_vCells.Count; i++, iColumn++)
        {
            if (iColumn >= m_vCells.Count)
                iColumn = 0;
            if (m_vColumns[iColumn] != strColumn)
                continue;
            m_iNext = iColumn + 1;
            return iColumn;
        }
        return -1;
    }

    static string Plain(double fValue) => fValue.ToString(Math.Truncate(fValue) == fValue ? "F0" : "R");
}
