/*
 * Checks the game's texts from two sides: the text rows must be complete in six languages, and the
 * keys that other tables name must lead to one of them. Run fills a dictionary of keys while it
 * checks the rows, then holds the list from Keys against it, so the first loop has to finish
 * before the second. A failed Expect only notes a fault, and the run carries on.
 */
using System.Text.RegularExpressions;

namespace Lanternfall.Tests.Game;

/// <summary>
/// RunAll finds this class by reflection and creates it without arguments. Files is set only after
/// that, so a constructor couldn't read rows.
/// </summary>
sealed class TextChecks : TableCheck
{
    protected override void Run()
    {
        var dicText = new Dictionary<string, G_LocalizeText>();
        foreach (var vText in Rows<G_LocalizeText>())
        {
            Expect(vText.a_strTextKey != "", vText, "TEXT", "is missing");
            // TryAdd stores the row and reveals a duplicate in one step; the first row keeps the
            // key.
            Expect(dicText.TryAdd(vText.a_strTextKey, vText), vText, "TEXT", $"{vText.a_strTextKey} is there twice");
            foreach (var (strColumn, strText) in Languages(vText))
            {
                Expect(!string.IsNullOrWhiteSpace(strText), vText, strColumn, $"{vText.a_strTextKey} lacks this language");
                // Compares sets of numbers, so order, repetition and format don't count: "{0} of
                // {1:N0}" gives 0 and 1, and so does "{1}: {0} {0}". A translation with only {0}
                // would be a fault.
                Expect(Places(strText).SetEquals(Places(vText.a_strEN)), vText, strColumn, $"{vText.a_strTextKey} has other places for values than the English text");
            }
        }
        // Everything has a name; descriptions of items and what draws say may be left out.
        foreach (var (vRow, strColumn, strKey) in Keys())
            Expect(dicText.ContainsKey(strKey) || strKey == "" && (vRow is G_ProbabilityData || strColumn is "DESC_TEXT_ID" or "HELP_TEXT_ID"), vRow, strColumn, $"there is no text {strKey}");
    }

    public static (string Column, string Text)[] Languages(G_LocalizeText vText) =>
    [
        ("KR", vText.a_strKR), ("EN", vText.a_strEN), ("JP", vText.a_strJP), ("TW", vText.a_strTW), ("CN", vText.a_strCN), ("IDN", vText.a_strID),
    ];

    /// <summary>The numbers of {0}, {1:N0} …</summary>
    public static HashSet<int> Places(string strText) => [.. Regex.Matches(strText, @"\{(\d+)").Select(vPlace => int.Parse(vPlace.Groups[1].Value))];

    /// <summary>
    /// A column is checked only if it is listed here. Its name also decides in Run whether an empty
    /// key passes, so the spelling matters. For currencies a description of "0" becomes "", which
    /// Run accepts under DESC_TEXT_ID.
    /// </summary>
    IEnumerable<(G_GlobalDataClass Row, string Column, string Key)> Keys() =>
    [
        .. Keys<G_SkillData>(("NAME_KEY", v => v.a_strNameKey), ("DESC_KEY", v => v.a_strDescKey)),
        .. Keys<G_AdBuffData>(("NAME_KEY", v => v.a_strNameKey)),
        .. Keys<G_StageData>(("NAME_KEY", v => v.a_strNameKey)),
        .. Keys<G_DungeonData>(("NAME_KEY", v => v.a_strNameKey), ("DESC_KEY", v => v.a_strDescKey)),
        .. Keys<G_CurrencyData>(("NAME_TEXT_ID", v => v.a_strNameKey), ("DESC_TEXT_ID", v => v.a_strDescKey == "0" ? "" : v.a_strDescKey)),
        .. Keys<G_BaseStatData>(("NAME_KEY", v => v.a_strNameKey)),
        .. Keys<G_PropertyStatData>(("NAME_KEY", v => v.a_strNameKey)),
        .. Keys<G_WingStatData>(("NAME_KEY", v => v.a_strNameKey)),
        .. Keys<G_ProbabilityData>(("NAME_TEXT_KEY", v => v.a_strNameTextKey)),
        .. Keys<G_EquipmentData>(("NAME_TEXT_KEY", v => v.a_strNameTextKey), ("DESC_TEXT_ID", v => v.a_strDescTextKey)),
        .. Keys<G_CostumeData>(("NAME_TEXT_KEY", v => v.a_strNameTextKey), ("DESC_TEXT_ID", v => v.a_strDescTextKey)),
        .. Keys<G_SupportUnitData>(("NAME_TEXT_KEY", v => v.a_strNameTextKey), ("DESC_TEXT_ID", v => v.a_strDescTextKey)),
        .. Keys<G_ExtragearData>(("NAME_TEXT_KEY", v => v.a_strNameTextKey), ("DESC_TEXT_ID", v => v.a_strDescTextKey)),
        .. Keys<G_WingData>(("NAME_TEXT_KEY", v => v.a_strNameTextKey), ("HELP_TEXT_ID", v => v.a_strHelpTextID)),
        .. Keys<G_ArtifactData>(("NAME_KEY", v => v.a_strNameKey), ("CLASS_NAME_TEXT_KEY", v => v.a_strClassNameTextKey)),
        .. Keys<G_MissionData>(("NAME_KEY", v => v.a_strNameKey), ("DESC", v => v.a_strDescKey)),
        .. Keys<G_ProductData>(("NAME_KEY", v => v.a_strNameKey), ("DESC_KEY", v => v.a_strDescKey)),
        .. Keys<G_PassData>(("PASS_CONDITION_KEY", v => v.a_strPassConditionKey)),
        .. Keys<G_BannerData>(("NAME_KEY", v => v.a_strNameKey), ("DESC_KEY", v => v.a_strDescKey)),
    ];

    /// <summary>
    /// Gives one entry per row and column: 3 rows with 2 columns make 6. The cast lets the lists of
    /// different T join in one.
    /// </summary>
    IEnumerable<(G_GlobalDataClass, string, string)> Keys<T>(params (string Column, Func<T, string> Key)[] arrayColumn) where T : G_GlobalDataClass =>
        Rows<T>().SelectMany(vRow => arrayColumn.Select(vColumn => ((G_GlobalDataClass)vRow, vColumn.Column, vColumn.Key(vRow))));
}
