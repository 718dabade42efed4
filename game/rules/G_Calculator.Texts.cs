/*
 * Builds the coloured names, labels and sprite names that screens show for grades, rarities,
 * classes, potentials and fields. Most methods map an enum value or ID to a text key or a table
 * row and give an empty string when there is none, so screens can use the result without a null
 * test. Grade texts, colours and frames all pass through FindGrade, and colour tags are put
 * together in Colored. BBCodeToColor goes from a bare hexadecimal code to a Color, so FF8000
 * becomes 255, 128, 0 and an unreadable code the default colour.
 */
using System.Globalization;

namespace Lanternfall;

// Grades, rarities, classes and names as all screens write them: "[RRGGBB]text[-]" is text in a colour.
public static partial class G_Calculator
{
    /// <summary>
    /// Without a usable row the result is wholly empty, with no colour tags around nothing.
    /// </summary>
    public static string GetGradeToText(GT_Grade eGrade) => FindGrade(eGrade) is { } vRow ? Colored(vRow.a_strColor, vRow.a_strName) : "";
    public static string GetGradeColorCode(GT_Grade eGrade) => FindGrade(eGrade)?.a_strColor ?? "";
    public static string GetGradeFrameSpriteName(GT_Grade eGrade) => FindGrade(eGrade)?.a_strSpriteFrameName ?? "";

    /// <summary>
    /// Expects the bare code, without brackets or a hash sign, as the colour methods here return
    /// it.
    /// </summary>
    static string Colored(string strColor, string strText) => $"[{strColor}]{strText}[-]";

    static G_GradeData? FindGrade(GT_Grade eGrade)
    {
        var vRow = Row<G_GradeData>((int)eGrade);
        // A row that is switched off is treated like a missing one; the log line below tells the
        // two cases apart.
        if (vRow is { a_bIsUse: true })
            return vRow;
        // The text is the same whether a name, a colour or a frame was asked for, so it doesn't
        // show which caller failed.
        G_Object.EditorLog($"GetGradeToText Error. {(vRow is null ? "cannot found" : "not used")} grade type : {eGrade}", 2);
        return null;
    }

    /// <summary>The frame of what a draw gives, by the grade of its item.</summary>
    public static void GetUIGradebackName(in G_ProbabilityData? vRow, ref string? strRetName)
    {
        // The or-patterns belong to the one type test, so the null check guards all four kinds.
        // When the kind is another or its item isn't found, the caller's name stays untouched.
        if (vRow is not null && vRow.a_eTargetType is GT_ProbTargetType.Mount or GT_ProbTargetType.Extragear or GT_ProbTargetType.Wing or GT_ProbTargetType.Costume
            && FindLook(vRow.a_eTargetType, vRow.a_iTargetTypeOrID) is { } vLook)
            strRetName = GetGradeFrameSpriteName(vLook.Grade);
    }

    /// <summary>
    /// The codes fit straight into Colored. A class that isn't listed gives an empty code, so test
    /// for that before building a tag with it.
    /// </summary>
    public static string GetClassColor(GT_Class eClass) => eClass switch
    {
        GT_Class.Normal => "B6A893",
        GT_Class.Rare => "9DD218",
        GT_Class.Hero => "4EBAEC",
        GT_Class.Legend => "B261EB",
        GT_Class.Ancient => "F0A72F",
        GT_Class.Mystic => "E73B2B",
        _ => "",
    };

    /// <summary>
    /// The enum's number becomes the end of the text key, so a rarity with the value 2 asks for the
    /// key ending in _02. Renumbering the enum would point to other texts, and the range check
    /// keeps values outside it from making up keys.
    /// </summary>
    public static string GetRarityText(GT_Rarity eRarity) =>
        eRarity is >= GT_Rarity.Low and <= GT_Rarity.Highest ? G_Text.Get($"text_key_name_equip_item_rarity_0{(int)eRarity}") : "";

    public static string GetRarityColor(GT_Rarity eRarity) => eRarity switch
    {
        GT_Rarity.Low => "cccccc",
        GT_Rarity.Middle => "30e7ff",
        GT_Rarity.High => "b330ff",
        GT_Rarity.Highest => "ffff30",
        _ => "",
    };

    /// <summary>The class name of an ability or enchant line.</summary>
    public static string GetEnchantRarityText(int iAbilityID) =>
        Row<G_AbilityData>(iAbilityID) is { } vLine && Row<G_ProbabilityData>(vLine.a_iPropClassID) is { } vClass
            ? G_Text.Get(vClass.a_strNameTextKey) : "";

    /// <summary>
    /// The index counts from 0 within the probability group that the global variable names. The
    /// cast to uint rejects negative indexes together with those past the end.
    /// </summary>
    public static string GetPotentialClassString(int iClassIndex) =>
        FindGroup((int)Variable(GT_GlobalVariable.POTENTIAL_PROB_GROUP_ID)) is { } vClasses && (uint)iClassIndex < vClasses.Count
            ? G_Text.Get(vClasses[iClassIndex].a_strNameTextKey) : "";

    /// <summary>What wakes a potential.</summary>
    public static string GetPotentialCondition(G_PotentialData vPotential) => vPotential.a_eOpenConditionType switch
    {
        GT_PotentialConditionType.None => G_Text.Get("text_key_potential_open_condition_gain_item"),
        GT_PotentialConditionType.Level => Fill("text_key_potential_open_condition_level_content", vPotential.a_iOpenConditionValue),
        GT_PotentialConditionType.StageClear when Row<G_StageData>(vPotential.a_iOpenConditionValue) is { } vStage =>
            Fill("text_key_potential_open_condition_stage_content", $"[{GetFieldSubTypeToName(vStage.a_eSubType)}] {vStage.a_iGroup} - {vStage.a_iStageNumber}"),
        _ => " - ",
    };

    public static string GetSpawnTargetItemName(GT_SpawnTabType eTab, int iID)
    {
        // Weapon to Neckless is a range over the enum's order, so a tab inserted between them is
        // taken for equipment as well. The same ID can mean different things in different tables,
        // which is why the tab has to choose the kind first.
        var eType = eTab switch
        {
            >= GT_SpawnTabType.Weapon and <= GT_SpawnTabType.Neckless => GT_ProbTargetType.Mount,
            GT_SpawnTabType.Skill => GT_ProbTargetType.Skill,
            GT_SpawnTabType.SupportUnit => GT_ProbTargetType.SupportUnit,
            _ => GT_ProbTargetType.None,
        };
        // The name takes the colour of its item's grade. An item that isn't found gives an empty
        // string.
        return FindLook(eType, iID) is { } vLook ? Colored(GetGradeColorCode(vLook.Grade), G_Text.Get(vLook.NameKey)) : "";
    }

    /// <summary>A pull worth telling everybody about.</summary>
    public static bool GetIsSpawnTargetBestGrade(GT_ProbTargetType eType, GT_Grade eGrade, GT_Rarity eRarity) => eType switch
    {
        GT_ProbTargetType.Skill => (int)eGrade >= Variable(GT_GlobalVariable.FINAL_GRADE_TYPE_SKILL),
        GT_ProbTargetType.SupportUnit => (int)eGrade >= Variable(GT_GlobalVariable.FINAL_GRADE_TYPE_SUPPORT_UNIT),
        GT_ProbTargetType.Mount => eRarity == GT_Rarity.Highest && (int)eGrade >= Variable(GT_GlobalVariable.FINAL_GRADE_TYPE_EQUIPMENT),
        _ => false,
    };

    /// <summary>
    /// Field types without an arm give an empty string, so a new dungeon shows no name until it is
    /// added here. GetPotentialCondition puts the result between brackets in front of the stage's
    /// numbers.
    /// </summary>
    public static string GetFieldSubTypeToName(GT_FieldSubType eType) => eType switch
    {
        GT_FieldSubType.Stage_Normal => G_Text.Get("text_key_stage"),
        GT_FieldSubType.Stage_Conquest => G_Text.Get("text_key_conquest"),
        GT_FieldSubType.Wing_Trial => G_Text.Get("text_key_name_wing_trial"),
        // The key is spelt like this in the text table.
        GT_FieldSubType.Dungeon_KingsArsenal => G_Text.Get("text_key_name_normal_dugeon_01"),
        GT_FieldSubType.Dungeon_SagesForest => G_Text.Get("text_key_name_normal_dungeon_02"),
        GT_FieldSubType.Dungeon_FallenAngelsCemetery => G_Text.Get("text_key_name_normal_dungeon_03"),
        GT_FieldSubType.Dungeon_TreasureHouse => G_Text.Get("text_key_name_special_dungeon_01"),
        GT_FieldSubType.Dungeon_TempleDestiny => G_Text.Get("text_key_name_special_dungeon_02"),
        GT_FieldSubType.Dungeon_HallOfTrials => G_Text.Get("text_key_name_special_dungeon_03"),
        _ => "",
    };

    /// <summary>Days and hours until then, by the server's clock.</summary>
    public static string GetTimeLeftText(DateTime vEnd)
    {
        // Days are whole days and Hours only what is left over: 49 and a half hours show as 2 days
        // and 1 hour. Minutes are dropped, so the last hour reads as 0 and 0.
        var vLeft = vEnd - Now;
        return Fill("text_key_day_hour_remain", vLeft.Days, vLeft.Hours);
    }

    /// <summary>
    /// Only the colour tells an active tab from an inactive one; the text itself must already be
    /// translated.
    /// </summary>
    public static string GetTabLabelTextWithColor(string strText, bool bActive) => Colored(bActive ? "FFF9E3" : "8C8C8C", strText);

    /// <summary>Red, green and blue from 0 to 255, as the older screens reckon.</summary>
    public static Color BBCodeToColor(string strCode) => int.TryParse(strCode, NumberStyles.HexNumber, CultureInfo.InvariantCulture, out int iCode)
        ? new Color(iCode >> 16 & 255, iCode >> 8 & 255, iCode & 255)
        : default;
}
