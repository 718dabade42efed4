using System.Text.RegularExpressions;

namespace Lanternfall.Tests.Game;

/// <summary>The texts that the game's code and templates ask for by name.</summary>
static partial class Sources
{
    /// <summary>Where, the key, and how many values the text is filled with, if the call says so.</summary>
    public static IReadOnlyList<(string Place, string Key, int? Values)> Texts { get; } = [.. FindTexts()];

    static IEnumerable<(string, string, int?)> FindTexts()
    {
        foreach (var strFile in Directory.EnumerateFiles(Path.Combine(TestFolders.Root, "game"), "*.cs", SearchOption.AllDirectories)
            .Concat(Directory.EnumerateFiles(TestFolders.Resources, "*.xml", SearchOption.AllDirectories)))
        {
            string strSource = File.ReadAllText(strFile);
            foreach (Match vKey in Key().Matches(strSource))
            {
                int iLine = strSource.AsSpan(0, vKey.Index).Count('\n') + 1;
                yield return ($"{Path.GetRelativePath(TestFolders.Root, strFile)}({iLine})", vKey.Groups["key"].Value,
                    vKey.Groups["call"].Success ? CountValues(strSource, vKey.Index + vKey.Length) : null);
            }
        }
    }

    /// <summary>A whole key, not the beginning of one that code completes; as "call" where values follow it.</summary>
    [GeneratedRegex("""
        (?<call> string\.Format\(G_Text\.Get\("(?<key>text_key_\w+)"\) | (ResetUILabelText\([^;"]*,\s | \bFill\()"(?<key>text_key_\w+)" ) |
        "(?<key>text_key_\w*[^\W_])"(?!\s?\+)
        """, RegexOptions.IgnorePatternWhitespace)]
    private static partial Regex Key();

    /// <summary>The arguments up to the end of the call.</summary>
    static int CountValues(string strSource, int iAt)
    {
        int iValues = 0;
        for (int iDepth = 0; iDepth >= 0; iAt++)
            switch (strSource[iAt])
            {
                case '(' or '[' or '{': iDepth++; break;
                case ')' or ']' or '}': iDepth--; break;
                case ',' when iDepth == 0: iValues++; break;
            }
        return iValues;
    }
}
