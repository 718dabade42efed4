using System.Diagnostics.CodeAnalysis;
using System.Runtime.CompilerServices;

namespace Lanternfall;

/// <summary>
/// Owns all game tables. The texts are loaded once at start, the rules when the server region is known and
/// again when it changes. Look-ups answer from what has been loaded so far.
/// </summary>
public sealed partial class G_GlobalDataMGR : G_SimpleMGR<G_GlobalDataMGR>
{
    G_GlobalDataTable[] m_vTABLEs = [];

    /// <summary>Null for what is no table; one that no file fills is empty.</summary>
    public G_GlobalDataTable? GetTableData(GT_DataTable eTableType) =>
        (uint)eTableType < (uint)m_vTABLEs.Length ? m_vTABLEs[(int)eTableType] : null;

    // PERF: the most asked question of the game. Inlined, the caller's T is known and the cast nearly free.
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public T? GetData<T>(GT_DataTable eTableType, int iID) where T : G_GlobalDataClass =>
        GetTableData(eTableType)?.GetData<T>(iID);

    /// <summary>The records of a table by id, in the order of the sheet; only to be read.</summary>
    public bool GetTable(GT_DataTable eTableType, [NotNullWhen(true)] out OrderedDictionary<int, G_GlobalDataClass>? vDicTable) =>
        (vDicTable = GetTableData(eTableType)?.GetTable()) is not null;

    /// <param name="iIndex">Place in the sheet, from 0.</param>
    public T? GetDataByIndex<T>(GT_DataTable eTableType, int iIndex) where T : G_GlobalDataClass =>
        GetTable(eTableType, out var dicTable) && (uint)iIndex < (uint)dicTable.Count ? dicTable.GetAt(iIndex).Value as T : null;

    public int GetTableDataCount(GT_DataTable eTableType) => GetTable(eTableType, out var dicTable) ? dicTable.Count : 0;

    /// <summary>The text in the player's language; the key itself when there is none.</summary>
    public string GetLocalizeText(string? strKey)
    {
        var vTexts = GetTableData(GT_DataTable.Text);
        if (vTexts is null || strKey is null)
            return "";
        if (vTexts.GetData<G_LocalizeText>(strKey) is { } vText)
            return vText.GetLocalize();
        if (vTexts.HasTexts && strKey.StartsWith("text_key_", StringComparison.Ordinal))
            Log.Once(LogLevel.Warning, $"There is no text \"{strKey}\"");
        return strKey;
    }

    /// <summary>0 for a variable without a row.</summary>
    public float GetGlobalVariable(GT_GlobalVariable eType)
    {
        var vVariables = GetTableData(GT_DataTable.GlobalVariable);
        if (vVariables is null)
        {
            EditorLog($"GetGlobalVariable :: Not found global variable value eType : {eType}", 2);
            return 0;
        }
        return vVariables.GetData<G_GlobalVariableData>((int)eType)?.a_fValue ?? 0;
    }
}
