using System.Globalization;
using System.Text.Json.Nodes;

namespace Lanternfall;

/// <summary>
/// The compact value texts of player documents: entries parted by "^", items inside an entry by "*",
/// fields of an item by "_". What doesn't fit is skipped by the readers, never an error.
/// </summary>
public static class G_ServerText
{
    public const string Empty = "0";

    public static string Flag(bool bValue) => bValue ? "1" : "0";

    public static bool Flag(string strField) => strField == "1";

    /// <summary>Three decimals, as rolled values are sent.</summary>
    public static string Rolled(float fValue) => fValue.ToString("F3", CultureInfo.InvariantCulture);

    /// <summary>The shortest text that reads back as the same number.</summary>
    public static string Float(float fValue) => fValue.ToString(CultureInfo.InvariantCulture);

    /// <summary>Joins the entries; <paramref name="strNone"/> stands for a record that has none.</summary>
    public static string Join(IEnumerable<string> vEntries, string strNone = "", char cMark = '^')
    {
        string strText = string.Join(cMark, vEntries);
        return strText.Length == 0 ? strNone : strText;
    }

    /// <summary>The entries of a text, each cut into its fields; only those with that many.</summary>
    public static IEnumerable<string[]> Entries(string? strText, int iFields, char cField = '_')
    {
        foreach (var strEntry in (strText ?? "").Split('^'))
            if (strEntry.Split(cField) is var arrayFields && arrayFields.Length == iFields)
                yield return arrayFields;
    }

    /// <summary>
    /// Items grouped in entries, with their position inside the entry; only those with that many fields.
    /// </summary>
    public static IEnumerable<(int Index, string[] Fields)> Items(string? strText, int iFields)
    {
        foreach (var strEntry in (strText ?? "").Split('^'))
        {
            var arrayItems = strEntry.Split('*');
            for (int i = 0; i < arrayItems.Length; i++)
                if (arrayItems[i].Split('_') is var arrayFields && arrayFields.Length == iFields)
                    yield return (i, arrayFields);
        }
    }

    public static bool TryInt(string? strText, out int iValue) =>
        int.TryParse(strText, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out iValue);

    public static bool TryLong(string? strText, out long iValue) =>
        long.TryParse(strText, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out iValue);

    /// <summary>Reads all fields from <paramref name="iFrom"/> on as whole numbers; false when one is none.</summary>
    public static bool TryInts(string[] arrayFields, out int[] arrayValues, int iFrom = 0)
    {
        arrayValues = new int[arrayFields.Length - iFrom];
        for (int i = 0; i < arrayValues.Length; i++)
            if (!TryInt(arrayFields[i + iFrom], out arrayValues[i]))
                return false;
        return true;
    }

    /// <summary>Takes "," and "." as the decimal mark: rows written by devices of other countries hold either.</summary>
    public static bool TryFloat(string? strText, out float fValue) =>
        float.TryParse(strText?.Replace(',', '.'), NumberStyles.Float, CultureInfo.InvariantCulture, out fValue) && float.IsFinite(fValue);

    /// <summary>A member's name or its number; false for what the enumeration doesn't have.</summary>
    public static bool TryEnum<T>(string? strText, out T eValue) where T : struct, Enum =>
        Enum.TryParse(strText, out eValue) && Enum.IsDefined(eValue);

    /// <summary>The text of a member, numbers as their digits; null when it is missing or null.</summary>
    public static string? Text(this JsonNode? vRow, string strKey) =>
        vRow is JsonObject vObject && vObject.TryGetPropertyValue(strKey, out var vMember) && vMember is not null ? vMember.ToString() : null;

    public static void Read(this JsonNode? vRow, string strKey, ref int iField)
    {
        if (TryInt(vRow.Text(strKey), out int iValue))
            iField = iValue;
    }

    public static void Read(this JsonNode? vRow, string strKey, ref string strField) => strField = vRow.Text(strKey) ?? strField;

    /// <summary>Unix milliseconds.</summary>
    public static void Read(this JsonNode? vRow, string strKey, ref DateTime vField)
    {
        if (TryLong(vRow.Text(strKey), out long iTime))
            vField = ToTime(iTime);
    }

    /// <summary>UTC time of Unix milliseconds, kept inside the calendar.</summary>
    public static DateTime ToTime(long iMilliseconds) =>
        DateTimeOffset.FromUnixTimeMilliseconds(Math.Clamp(iMilliseconds, -62135596800000, 253402300799999)).UtcDateTime;

    /// <summary>Unix milliseconds. A time of no stated kind counts as the device's local time.</summary>
    public static long ToStamp(DateTime vTime)
    {
        if (vTime <= DateTime.MinValue.AddDays(1) || vTime >= DateTime.MaxValue.AddDays(-1))
            vTime = DateTime.SpecifyKind(vTime, DateTimeKind.Utc);
        return new DateTimeOffset(vTime.ToUniversalTime()).ToUnixTimeMilliseconds();
    }
}
