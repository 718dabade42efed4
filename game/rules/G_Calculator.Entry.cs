/*
 * Answers whether the player may enter or sweep a stage, pay a price or open a content, and builds
 * the texts that say what is missing. Most methods look up a table row, compare it with the
 * records held by Player and give a plain negative or empty result when the row is missing. Few
 * change anything: SweepDungeon applies rewards and SubDungeonTicket takes a ticket, and neither
 * checks permission first, so callers ask the matching Available or Check method before. The texts
 * with values go through Fill.
 */
namespace Lanternfall;

// Who may enter what, and what it costs.
public static partial class G_Calculator
{
    /// <summary>
    /// Stage ids are compared by order. With 105 as the furthest stage, 105 can be entered, but
    /// only stages up to 104 can be swept. An id without a row is refused.
    /// </summary>
    public static bool AvailableEnterDungeon(int iStageID) => Row<G_StageData>(iStageID) is { } vStage && iStageID <= ReachedDungeon(vStage);

    /// <summary>Only what was cleared can be swept.</summary>
    public static bool AvailableSweepDungeon(int iStageID) => Row<G_StageData>(iStageID) is { } vStage && iStageID < ReachedDungeon(vStage);

    /// <summary>The furthest stage of a dungeon. All else is open to its end.</summary>
    static int ReachedDungeon(G_StageData vStage) =>
        vStage.a_eSubType is GT_FieldSubType.Stage_Normal or GT_FieldSubType.Stage_Conquest ? int.MaxValue : GetProgress(vStage.a_eSubType) ?? int.MaxValue;

    /// <summary>Plays a dungeon in no time. The caller takes the tickets.</summary>
    public static bool SweepDungeon(int iStageID, BigInteger iRuns, ref List<G_UILootInfoClass>? vRetData)
    {
        if (vRetData is null)
            return false;
        // Emptied before the stage is checked, so old loot is gone even when the method then
        // returns false.
        vRetData.Clear();
        if (Row<G_StageData>(iStageID) is not { a_eType: GT_FieldType.Dungeon_Normal } vRow)
            return false;
        // Each run applies the normal reward once per goal point and the clear reward once: 2 runs
        // with a goal of 30 make 60 normal and 2 clear rewards. With 0 runs the list stays empty
        // and the result is still true.
        for (BigInteger i = 0; i < iRuns; i++)
        {
            for (int iKill = 0; iKill < vRow.a_iGoalPoint; iKill++)
                ApplyReward(vRow.a_iNormalReward, ref vRetData);
            ApplyReward(vRow.a_iClearReward, ref vRetData);
        }
        return true;
    }

    /// <summary>Whether the character wears what a conquest stage asks for.</summary>
    public static bool CheckStageEnterCondition(in G_StageData? vStage)
    {
        if (vStage is null)
            return false;
        var (eKind, iID, vGrowth) = (vStage.a_eEnterConditionEquipItemType, vStage.a_iEnterConditionEquipItemID, Player.a_vUserGrowthData);
        // The range binds tighter than the alternatives, so the first arm covers Weapon to
        // Neckless plus Wing and Costume, which must match the equipped id exactly. Extra and
        // support units have their own checks, and a kind without an arm gives false.
        return eKind switch
        {
            >= GT_EquipmentType.Weapon and <= GT_EquipmentType.Neckless or GT_EquipmentType.Wing or GT_EquipmentType.Costume => vGrowth.GetSEID(eKind) == iID,
            GT_EquipmentType.Extra => vGrowth.CheckLoadedExtraTarget(iID),
            GT_EquipmentType.SupportUnit => vGrowth.GetIsEquippedPNEItem(eKind, iID),
            _ => false,
        };
    }

    /// <summary>Whether the potential of the thing that the stage asks for waits for just this stage's clear.</summary>
    public static bool GetIsReleasePotential(G_StageData vStage) =>
        Row<G_PotentialData>(GetPotentialID(vStage.a_eEnterConditionEquipItemType, vStage.a_iEnterConditionEquipItemID))
            is { a_eOpenConditionType: GT_PotentialConditionType.StageClear } vPotential && vPotential.a_iOpenConditionValue == vStage.a_iID;

    /// <summary>
    /// Shared by the name, content and sprite methods below; null when there is no stage or its
    /// item has no look.
    /// </summary>
    static Look? ConditionItem(G_StageData? vStage) =>
        vStage is null ? null : FindLook(TargetOf(vStage.a_eEnterConditionEquipItemType), vStage.a_iEnterConditionEquipItemID);

    /// <summary>
    /// Without a rarity the text is the grade in brackets and the name; otherwise the rarity stands
    /// between them.
    /// </summary>
    public static string GetStageEnterConditionItem(in G_StageData? vStage) => ConditionItem(vStage) is not { } v ? ""
        : v.Rarity == GT_Rarity.None ? $"[{GetGradeToText(v.Grade)}] {G_Text.Get(v.NameKey)}"
        : $"[{GetGradeToText(v.Grade)}] {GetRarityText(v.Rarity)} {G_Text.Get(v.NameKey)}";

    public static string GetStageEnterConditionContent(in G_StageData? vStage)
    {
        if (vStage is null || vStage.a_eEnterConditionEquipItemType == GT_EquipmentType.None || vStage.a_iEnterConditionEquipItemID == 0)
            return G_Text.Get("text_key_conquest_empty_enter_condition");
        // An item without a look leaves all three empty. The empty rarity then picks the template
        // with two values, the same one as for an item whose rarity has no text.
        var (strGrade, strRarity, strName) = ConditionItem(vStage) is { } v ? (GetGradeToText(v.Grade), GetRarityText(v.Rarity), G_Text.Get(v.NameKey)) : ("", "", "");
        return strRarity.Length > 0
            ? Fill("text_key_conquest_enter_condition_with_rarity", strGrade, strRarity, strName)
            : Fill("text_key_conquest_enter_condition", strGrade, strName);
    }

    public static string GetStageEnterConditionSprite(in G_StageData? vStage) => ConditionItem(vStage)?.SpriteKey ?? "";

    /// <summary>Puts values into a text; a text that a translator has broken is shown as it stands.</summary>
    public static string Fill(string strKey, params object[] arrayValues)
    {
        string strText = G_Text.Get(strKey);
        try
        {
            // The invariant culture formats numbers alike on every device. A placeholder numbered
            // 2 with only two values, or a stray brace, throws; surplus values don't.
            return string.Format(System.Globalization.CultureInfo.InvariantCulture, strText, arrayValues);
        }
        catch (FormatException)
        {
            Log.Once(LogLevel.Error, $"G_Calculator :: Fill :: the text {strKey} can't take its values");
            return strText;
        }
    }

    static G_DungeonData? DungeonRow(GT_FieldSubType eType)
    {
        // Stays null when the lookup finds nothing; the ticket methods below turn that into None
        // or false.
        G_DungeonData? vRow = null;
        G_DungeonData.GetDungeonDataBySubtype(eType, ref vRow);
        return vRow;
    }

    /// <summary>How much of a price the player still lacks, and where it comes from; null when he can pay it.</summary>
    public static string? GetShortage(GT_CurrencyType eType, BigInteger iCost)
    {
        if (Player.a_vUserCurrencyData.IsEnoughCurrency(eType, iCost))
            return null;
        var vCurrency = Currency(eType);
        // Only the gap is shown: a price of 500 with 120 in hand gives 380. The currency's row
        // decides how the amount is written, with Normal as the fallback.
        string strMissing = GetAmountText(vCurrency?.a_eWriteType ?? GT_CurrencyWriteType.Normal, iCost - Player.a_vUserCurrencyData.GetCurrency(eType));
        return Fill("text_key_not_enough_currency", G_Text.Get(vCurrency?.a_strNameKey), strMissing, G_Text.Get(vCurrency?.a_strSourceKey));
    }

    public static GT_CurrencyType GetEnterTicketType(GT_FieldSubType eType) => DungeonRow(eType)?.a_eEnterCurrencyType ?? GT_CurrencyType.None;

    public static bool CheckDungeonTicket(GT_FieldSubType eType) =>
        DungeonRow(eType) is { } vRow && Player.a_vUserCurrencyData.IsEnoughCurrency(vRow.a_eEnterCurrencyType, 1);

    public static bool SubDungeonTicket(GT_FieldSubType eType)
    {
        if (DungeonRow(eType) is not { } vRow)
            return false;
        // Takes one ticket per call without looking at the balance; CheckDungeonTicket does that.
        // The returned true only says that the dungeon has a row.
        Player.a_vUserCurrencyData.UpdateCurrency(vRow.a_eEnterCurrencyType, -1, GT_UIContentsType.None, null, true);
        return true;
    }

    /// <summary>What still has to be done to open a content; empty when it is open.</summary>
    public static string IsContentsLock(GT_UIContentsType eType) =>
        Row<G_ContentsOpenData>((int)eType) is { } vRow && !IsOpen(vRow) ? GetOpenCondition(vRow) : "";

    /// <summary>
    /// Compares the player's progress with the row's condition value, whose meaning depends on the
    /// open type: a level, a stage id or a quest id. A type without a case stays closed.
    /// </summary>
    internal static bool IsOpen(G_ContentsOpenData vRow)
    {
        switch (vRow.a_eOpenType)
        {
            case GT_ContentsOpenType.AccountLevel:
                return Player.a_vUserAccountData.a_iLevel >= vRow.a_iOpenConditionValue;
            // With stage 120 as the condition, a player at 120 is still locked out and one at 121
            // gets in. A condition that isn't a normal stage never opens.
            case GT_ContentsOpenType.Stage:
                // Reaching the stage isn't enough: the player must have moved past it.
                return GetNormalStage(vRow) is { } vStage && vStage.a_iID < Player.a_vUserContentsStageData.a_iNormalStageID;
            case GT_ContentsOpenType.GuideQuest:
                G_MissionProgressData? vQuest = null;
                Player.a_vUserMissionData.GetCurrentProcessGuideQuest(ref vQuest);
                // No current guide quest counts as open. Otherwise the current quest must lie
                // beyond the condition: quest 10 opens the content once quest 11 is current.
                return vQuest is null || vRow.a_iOpenConditionValue < vQuest.a_iID;
            default:
                return false;
        }
    }

    /// <summary>
    /// Gives null for other kinds of stage too, since their ids can't be compared with the normal
    /// stage progress that IsOpen uses.
    /// </summary>
    static G_StageData? GetNormalStage(G_ContentsOpenData vRow) =>
        Row<G_StageData>(vRow.a_iOpenConditionValue) is { a_eSubType: GT_FieldSubType.Stage_Normal } vStage ? vStage : null;

    /// <summary>
    /// Describes the same condition that IsOpen tests, so a new open type needs a case in both
    /// methods.
    /// </summary>
    internal static string GetOpenCondition(G_ContentsOpenData vRow)
    {
        const string strKey = "text_key_contentsopen_guide_type_";
        switch (vRow.a_eOpenType)
        {
            case GT_ContentsOpenType.AccountLevel:
                return Fill(strKey + "account_level", vRow.a_iOpenConditionValue);
            // The guard sends a missing or unfitting row to the default, which gives an empty
            // text. Players see group and stage number, not the id that IsOpen compares.
            case GT_ContentsOpenType.Stage when GetNormalStage(vRow) is { } vStage:
                return Fill(strKey + "stage_clear", vStage.a_iGroup, vStage.a_iStageNumber);
            case GT_ContentsOpenType.GuideQuest when Row<G_MissionData>(vRow.a_iOpenConditionValue) is { } vQuest:
                // D3 pads the order to three digits, so 7 is shown as 007.
                return Fill(strKey + "guide_quest", $"{G_Text.Get(vQuest.a_strNameKey)} {vQuest.a_iOrder:D3}");
            default:
                return "";
        }
    }

    /// <summary>Where the device doesn't speak Korean, only the global server is offered.</summary>
    public static bool IsGlobalUser() => SystemLanguages.OfDevice != SystemLanguage.Korean;

    /// <summary>True when the slot is OPEN, whatever the name says.</summary>
    public static bool IsLockedSkillSlot(int iSlot) =>
        Player.a_vUserAccountData.a_iLevel >= (int)Variable(GT_GlobalVariable.SKILL_SLOT_1_OPEN_ACCOUNT_LEVEL + iSlot);
}
