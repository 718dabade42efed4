using System.Buffers.Text;
using System.Globalization;
using System.Text;
using System.Text.Json;

namespace Lanternfall;

/// <summary>
/// Reads table files and their cells. A cell that is missing or doesn't parse gives the default and a warning,
/// and the load goes on.
/// </summary>
public static class G_JSONCtrl
{
    const NumberStyles m_eWhole = NumberStyles.Integer;
    const NumberStyles m_eFraction = NumberStyles.Float | NumberStyles.AllowThousands;

    /// <param name="strPath">Without extension. What is missing or no JSON gives null and an error.</param>
    public static JsonDocument? LoadFromTextFile(string strPath)
    {
        try
        {
            // Some editors put a byte order mark in front.
            if (Host.Current.Resources.Bytes(strPath + ".json") is { } arrayByte)
                return JsonDocument.Parse(arrayByte.AsMemory(arrayByte.AsSpan().StartsWith(Encoding.UTF8.Preamble) ? Encoding.UTF8.Preamble.Length : 0));
            G_Object.EditorLog($"Load From Text File Error ... Path : {strPath}", 2);
        }
        catch (JsonException vFault)
        {
            G_Object.EditorLog($"Load From Text File Error ... Path : {strPath} : {vFault.Message}", 2);
        }
        return null;
    }

    /// <summary>Null when the cell is missing.</summary>
    public static string? GetString(this TableRow vRow, string strColumn) =>
        vRow.TryGetText(strColumn, out var strText) ? strText : null;

    public static string? Get(this TableRow vRow, string strColumn) => vRow.GetString(strColumn);

    public static int GetINT(this TableRow vRow, string strColumn, int iDefault = 0) =>
        IsWhole(vRow, strColumn, out long lValue) && lValue is >= int.MinValue and <= int.MaxValue
            ? (int)lValue
            : Number(vRow, strColumn, m_eWhole, iDefault, nameof(GetINT));

    public static long GetLONG(this TableRow vRow, string strColumn, long lDefault = 0) =>
        Number(vRow, strColumn, m_eWhole, lDefault, nameof(GetLONG));

    public static byte GetBYTE(this TableRow vRow, string strColumn, byte btDefault = 0) =>
        Number(vRow, strColumn, m_eWhole, btDefault, nameof(GetBYTE));

    /// <summary>True for a whole number above 0.</summary>
    public static bool GetBOOL(this TableRow vRow, string strColumn, bool bDefault = false) =>
        Number(vRow, strColumn, m_eWhole, bDefault ? 1 : 0, nameof(GetBOOL)) > 0;

    public static float GetFLOAT(this TableRow vRow, string strColumn, float fDefault = 0) =>
        Number(vRow, strColumn, m_eFraction, fDefault, nameof(GetFLOAT));

    public static double GetDOUBLE(this TableRow vRow, string strColumn, double dDefault = 0) =>
        Number(vRow, strColumn, m_eFraction, dDefault, nameof(GetDOUBLE));

    public static BigInteger GetBIGINTEGER(this TableRow vRow, string strColumn, int iDefault = 0) =>
        IsWhole(vRow, strColumn, out long lValue) ? lValue : Number<BigInteger>(vRow, strColumn, m_eWhole, iDefault, nameof(GetBIGINTEGER));

    /// <summary>PERF: most cells are short whole numbers, which need none of the care of <see cref="Number"/>.</summary>
    static bool IsWhole(TableRow vRow, string strColumn, out long lValue)
    {
        var vRaw = vRow.Raw(strColumn);
        return Utf8Parser.TryParse(vRaw, out lValue, out int iLength) && iLength == vRaw.Length;
    }

    static T Number<T>(TableRow vRow, string strColumn, NumberStyles eStyle, T vDefault, string strReader)
        where T : struct, INumberBase<T>
    {
        // Nearly every cell parses as it stands in the file; only 7.0, 1e3 or escaped text need a string.
        if (T.TryParse(vRow.Raw(strColumn), eStyle, CultureInfo.InvariantCulture, out var vValue) && T.IsFinite(vValue) ||
            vRow.TryGetText(strColumn, out var strText) &&
            T.TryParse(strText, eStyle, CultureInfo.InvariantCulture, out vValue) && T.IsFinite(vValue))
            return vValue;
        return Default(vRow, strColumn, vDefault, strReader);
    }

    /// <summary>A date and time of the server's clock, "2026-03-01 00:00:00".</summary>
    public static DateTime GetDateTime(this TableRow vRow, string strColumn, bool bDefaultMax = false) =>
        GetDateTime(vRow, strColumn, bDefaultMax ? DateTime.MaxValue : DateTime.MinValue);

    /// <summary>
    /// An end of a period; "0" is none and gives the smallest date. What can't be read gives a period that never
    /// comes or is long over, lest an event stay on sale for ever.
    /// </summary>
    public static DateTime GetPeriod(this TableRow vRow, string strColumn, bool bEnd) =>
        vRow.TryGetText(strColumn, out var strText) && strText == "0"
            ? DateTime.MinValue
            : GetDateTime(vRow, strColumn, bEnd ? DateTime.UnixEpoch : DateTime.MaxValue);

    static DateTime GetDateTime(TableRow vRow, string strColumn, DateTime vDefault) =>
        vRow.TryGetText(strColumn, out var strText) &&
        DateTime.TryParse(strText, CultureInfo.InvariantCulture, DateTimeStyles.AssumeUniversal | DateTimeStyles.AdjustToUniversal, out var vTime)
            ? vTime
            : Default(vRow, strColumn, vDefault, nameof(GetDateTime));

    /// <summary>The text that stands in the cell as Base64.</summary>
    public static string? GetData(this TableRow vRow, string strColumn) =>
        vRow.TryGetText(strColumn, out var strText) ? Encoding.UTF8.GetString(Convert.FromBase64String(strText)) : null;

    /// <summary>Six upper-case hexadecimal digits; white for what is no colour.</summary>
    public static string GetBBCodeToTextColor(this TableRow vRow, string strColumn) =>
        uint.TryParse("FF" + vRow.Text(strColumn), NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out uint iColor)
            ? (iColor & 0xFFFFFF).ToString("X6")
            : Default(vRow, strColumn, "FFFFFF", nameof(GetBBCodeToTextColor));

    static T Default<T>(TableRow vRow, string strColumn, T vDefault, string strReader)
    {
        G_Object.EditorLog($"JSON Data Parse Warning ... {strReader}", 1);
        vRow.m_vBadCell?.Invoke(strColumn);
        return vDefault;
    }
}
