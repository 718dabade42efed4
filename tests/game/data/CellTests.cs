/*
 * Reads the cells of one table row through each typed reader and checks both the value and the
 * warning. The theory names a reader and a column; the reader is looked up in a dictionary, called
 * with a default that stands out, and its result is compared. Warnings arrive in Said, which the
 * base class keeps. A new reader needs an entry in the dictionary as well as its cases.
 */
using Xunit;

namespace Lanternfall.Tests.Game;

public class CellTests : GameTest
{
    const string m_strWarning = "LANTERN : JSON Data Parse Warning ... ";

    static readonly TableRow m_vRow = TableRow.Parse("""
        {
          "padded": " 42 ", "number": 7, "double": 7.0, "thousand": 1e3, "escaped": "4\u0032", "fraction": 4.2, "empty": "", "null": null,
          "minus": -1, "word": "true", "small": "1e-3", "grouped": "1,234.5", "endless": "1e999", "nan": "NaN",
          "long": "123456789012345678901234567890", "whole": 10000000000000000, "color": "ff8800", "green": "00ff00", "red": "red",
          "date": "2026-03-01 08:30:00", "none": "0", "base64": "w7w="
        }
        """);

    /// <summary>
    /// Has to stay below the row: static fields are set in textual order, and the readers given as
    /// method groups take hold of the row at once. BigInteger and DateTime become text because an
    /// attribute can't hold them, and the byte becomes an int to equal the boxed number.
    /// </summary>
    static readonly Dictionary<string, Func<string, object?>> m_dicReader = new()
    {
        ["GetINT"] = strColumn => m_vRow.GetINT(strColumn, -9),
        ["GetLONG"] = strColumn => m_vRow.GetLONG(strColumn, -9),
        ["GetBYTE"] = strColumn => (int)m_vRow.GetBYTE(strColumn, 9),
        ["GetBOOL"] = strColumn => m_vRow.GetBOOL(strColumn, true),
        ["GetFLOAT"] = strColumn => m_vRow.GetFLOAT(strColumn, -9),
        ["GetDOUBLE"] = strColumn => m_vRow.GetDOUBLE(strColumn, -9),
        ["GetBIGINTEGER"] = strColumn => m_vRow.GetBIGINTEGER(strColumn, -9).ToString(),
        ["GetDateTime"] = strColumn => m_vRow.GetDateTime(strColumn).ToString("s"),
        ["GetString"] = m_vRow.GetString,
        ["GetData"] = m_vRow.GetData,
        ["GetBBCodeToTextColor"] = m_vRow.GetBBCodeToTextColor,
    };

    /// <summary>
    /// Numbers may be padded, quoted or written as 7.0 or 1e3, but an int takes neither 4.2 nor
    /// 10^16, which is beyond its range. Infinity and NaN count as unreadable. For GetBOOL 7 is
    /// true while 0 and -1 are false; the word "true" only gives the default, hence its warning. A
    /// missing text or colour falls back silently.
    /// </summary>
    [Theory]
    [InlineData("GetINT", "padded", 42)]
    [InlineData("GetINT", "number", 7)]
    [InlineData("GetINT", "double", 7)]
    [InlineData("GetINT", "thousand", 1000)]
    [InlineData("GetINT", "escaped", 42)]
    [InlineData("GetINT", "fraction", -9, true)]
    [InlineData("GetINT", "empty", -9, true)]
    [InlineData("GetINT", "null", -9, true)]
    [InlineData("GetINT", "missing", -9, true)]
    [InlineData("GetINT", "whole", -9, true)]
    [InlineData("GetLONG", "whole", 10000000000000000)]
    [InlineData("GetBYTE", "minus", 9, true)]
    [InlineData("GetBOOL", "number", true)]
    [InlineData("GetBOOL", "none", false)]
    [InlineData("GetBOOL", "minus", false)]
    [InlineData("GetBOOL", "word", true, true)]
    [InlineData("GetFLOAT", "fraction", 4.2f)]
    [InlineData("GetFLOAT", "small", 0.001f)]
    [InlineData("GetDOUBLE", "grouped", 1234.5)]
    [InlineData("GetDOUBLE", "endless", -9.0, true)]
    [InlineData("GetDOUBLE", "nan", -9.0, true)]
    [InlineData("GetBIGINTEGER", "long", "123456789012345678901234567890")]
    [InlineData("GetBIGINTEGER", "fraction", "-9", true)]
    [InlineData("GetDateTime", "date", "2026-03-01T08:30:00")]
    [InlineData("GetDateTime", "word", "0001-01-01T00:00:00", true)]
    [InlineData("GetString", "missing", null)]
    [InlineData("GetString", "whole", "10000000000000000")]
    [InlineData("GetData", "base64", "ü")]
    [InlineData("GetBBCodeToTextColor", "color", "FF8800")]
    [InlineData("GetBBCodeToTextColor", "green", "00FF00")]
    [InlineData("GetBBCodeToTextColor", "missing", "0000FF")]
    [InlineData("GetBBCodeToTextColor", "red", "FFFFFF", true)]
    public void A_cell_reads_as_its_text_says_or_as_the_default_with_a_warning(string strReader, string strColumn, object? vExpected, bool bWarns = false)
    {
        // Drops what was said before, so that exactly one warning or none is left to compare.
        Said.Clear();
        Assert.Equal(vExpected, m_dicReader[strReader](strColumn));
        Assert.Equal(bWarns ? [m_strWarning + strReader] : [], Said);
    }
}
