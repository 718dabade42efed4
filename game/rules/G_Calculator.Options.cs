/*
 * Rolls random options and prices the next roll. Abilities and wing enchants share Roll, which
 * draws a class by weight, picks an ability of that class, writes it into the line it was handed
 * and reports missions; potentials draw a class too, but only return a number. Both costs go
 * through LockedCost, which counts the locked lines. The probability group gives the classes their
 * order: the highest rarity is a position in that list, and so is the class of a potential.
 * GetProgress serves the stage condition of potentials and GetReachedStage.
 */
using System.Runtime.CompilerServices;

namespace Lanternfall;

// Rolled options: abilities, the enchants of wings, potentials.
public static partial class G_Calculator
{
    /// <summary>What each class of a line counts for, from Rare on: a better line counts for the lesser ones too.</summary>
    static readonly GT_MissionType[] m_arrayAbilityClasses =
    [
        GT_MissionType.GetClass_Ability_Grade_Rare, GT_MissionType.GetClass_Ability_Grade_Hero,
        GT_MissionType.GetClass_Ability_Grade_Legend, GT_MissionType.GetClass_Ability_Grade_Ancient,
    ];

    /// <summary>
    /// Roll matches entry i with the class i steps above Rare, so the order here must follow
    /// GT_Class.
    /// </summary>
    static readonly GT_MissionType[] m_arrayEnchantClasses =
    [
        GT_MissionType.GetClass_Enchant_Grade_Rare_Wing, GT_MissionType.GetClass_Enchant_Grade_Hero_Wing,
        GT_MissionType.GetClass_Enchant_Grade_Legend_Wing, GT_MissionType.GetClass_Enchant_Grade_Ancient_Wing,
    ];

    /// <summary>Rolls a new ability into the line; 1 when it did.</summary>
    public static int GetNewAbilityValue(in G_ConfirmedAbilityData? vLine)
    {
        // A group id of 0 ends the roll with 0 before any table is searched, and without a
        // message.
        int iGroup = (int)Variable(GT_GlobalVariable.ABILITY_PROB_GROUP_ID);
        return vLine is null || iGroup == 0 || !Roll(vLine, FindGroup(iGroup), m_arrayAbilityClasses) ? 0 : 1;
    }

    /// <summary>The same for a wing, whose draw leaves out the sum of the weights.</summary>
    public static int GetNewEnchantValue_Wing(int iWingID, in G_ConfirmedEnchantData? vLine)
    {
        // Both causes return 0 and leave the line as it was; only the message tells them apart.
        if (vLine is null || Row<G_WingData>(iWingID) is not { } vWing)
        {
            Say(vLine is null ? "vRefData is null" : $"Not found wing base data .. id : {iWingID}");
            return 0;
        }
        return Roll(vLine, FindGroup(vWing.a_iProbGroupID), m_arrayEnchantClasses, bWithSum: false) ? 1 : 0;
    }

    /// <summary>
    /// The compiler fills strOperation with the name of the calling method, so messages name the
    /// ability or the wing roll instead of this helper.
    /// </summary>
    static bool Roll(G_ConfirmedOption vLine, List<G_ProbabilityData>? vClasses, GT_MissionType[] arrayMissions, bool bWithSum = true, [CallerMemberName] string strOperation = "")
    {
        // All lookups come before the first write, so a failed roll leaves the line unchanged and
        // reports no mission.
        if (vClasses is null || Draw(vClasses, bWithSum) is not { } vClass || G_AbilityData.GetAbilityClassGroup(vClass.a_iID) is not { Count: > 0 } vAbilities)
        {
            Say(vClasses is null ? "Probability list is null" : "AbilityClassGroup list is null", strOperation);
            return false;
        }
        // The upper bound of a whole range is exclusive, which keeps the index inside the list;
        // RollValue adds 1 to its maximum for the same reason.
        var vAbility = vAbilities[Chance.Range(0, vAbilities.Count)];
        vLine.m_iBaseID = vAbility.a_iID;
        vLine.m_fValue = RollValue(vAbility.a_fMinValue, vAbility.a_fMaxValue);
        // A class two steps above Rare reports entries 0, 1 and 2; one below Rare reports none.
        for (int i = 0; i < arrayMissions.Length && vClass.a_eClass >= GT_Class.Rare + i; i++)
            Player.a_vUserMissionData.Report(arrayMissions[i], 1);
        return true;
    }

    /// <summary>Whole bounds give whole values, others three decimals.</summary>
    static float RollValue(float fMin, float fMax) =>
        fMin == MathF.Truncate(fMin) && fMax == MathF.Truncate(fMax) ? Chance.Range((int)fMin, (int)fMax + 1) : RollDecimals(fMin, fMax);

    // A hair above the maximum, so that rounding can reach it.
    static float RollDecimals(float fMin, float fMax) => (float)Math.Round(Chance.Range(fMin, fMax + 0.0001f), 3, MidpointRounding.ToEven);

    /// <summary>
    /// Goes from the ability to its probability group and finds the class there by id. A missing
    /// row or group is logged and gives None; a class that the group lacks gives None silently.
    /// </summary>
    public static GT_Class GetAbilityRarity(int iAbilityID)
    {
        var vRow = Row<G_AbilityData>(iAbilityID);
        var vClasses = vRow is null ? null : FindGroup(vRow.a_iProbGroupID);
        if (vClasses is null)
            Say(vRow is null ? $"abilitybase data is null id : {iAbilityID}" : "Probability list is null", "GetAbilityGrade");
        // vRow can't be null where the search runs, because without a row vClasses is null too.
        return vClasses?.Find(v => v.a_iID == vRow!.a_iPropClassID)?.a_eClass ?? GT_Class.None;
    }

    /// <summary>
    /// The position of the last class in the group, not a GT_Class: five classes give 4, an empty
    /// or missing group gives 0.
    /// </summary>
    public static int GetAbilityHighestRarity() => Math.Max((FindGroup((int)Variable(GT_GlobalVariable.ABILITY_PROB_GROUP_ID))?.Count ?? 0) - 1, 0);

    /// <summary>
    /// Counted like the ability's, but in the wing's own group; an unknown wing gives 0.
    /// </summary>
    public static int GetEnchantHighestRarity_Wing(int iWingID) =>
        Row<G_WingData>(iWingID) is { } vWing ? Math.Max((FindGroup(vWing.a_iProbGroupID)?.Count ?? 0) - 1, 0) : 0;

    /// <summary>
    /// Fills the caller's list with each id once, in the order of the lines. Old contents go first,
    /// so a preset without data leaves it empty.
    /// </summary>
    public static void GetPresetAbilityBaseID(int iPreset, List<int>? vRetData)
    {
        if (vRetData is null)
            return;
        vRetData.Clear();
        vRetData.AddRange((Player.a_vUserAbilityData.GetAbilityDataList(iPreset) ?? []).Select(v => v.m_iBaseID).Distinct());
    }

    /// <summary>Each locked line makes the next roll dearer; with every open slot locked there is nothing to roll.</summary>
    public static BigInteger GetAbilitySettingCost()
    {
        int iBase = (int)Variable(GT_GlobalVariable.ABILITY_RESET_COST), iLevel = Player.a_vUserAccountData.a_iLevel;
        OrderedDictionary<int, int>? dicSlots = null;
        // Without slot conditions or lines for the selected preset no locks can be counted, and
        // the base cost applies.
        if (!G_GlobalVariableData.GetOpenConditionData(GT_OpenConditionLevelContents.AbilitySlot, ref dicSlots)
            || Player.a_vUserAbilityData.GetAbilityDataList(Player.a_vUserAbilityData.a_iSelectedPreset) is not { } vLines)
            return iBase;
        // The values are the account levels at which slots open; reaching the level exactly is
        // enough.
        int iOpen = dicSlots!.Values.Count(v => iLevel >= v);
        // Only as many lines as there are open slots are looked at, so a lock on a later line
        // doesn't raise the cost.
        return LockedCost(iBase, vLines.Take(iOpen).Count(v => v.m_bIsLocked), iOpen);
    }

    public static BigInteger GetWingEnchantCost(int iWingID)
    {
        var vWing = Row<G_WingData>(iWingID);
        // A missing wing or grade costs 0, the same number as a wing with all lines locked; only
        // the message shows the difference.
        if (vWing is null || Row<G_GradeData>((int)vWing.a_eGrade) is not { } vGrade)
        {
            Say(vWing is null ? $"Not found wing base data id : {iWingID}" : $"Not found grade base data id : {vWing.a_eGrade}");
            return 0;
        }
        List<G_ConfirmedEnchantData>? vLines = null;
        Player.a_vUserEquipmentData.GetWingEnchantDataList(iWingID, ref vLines);
        // A wing without an enchant list pays the base cost, whereas an empty list would cost 0,
        // since LockedCost then has no line to roll.
        return vLines is null ? vGrade.a_iEnchantBaseCost : LockedCost(vGrade.a_iEnchantBaseCost, vLines.Count(v => v.m_bIsLocked), vLines.Count);
    }

    /// <summary>
    /// With a base of 100 and three lines, no lock costs 100, two locks cost 300 and three cost 0.
    /// The cast comes before the multiplication, so a large base can't overflow int.
    /// </summary>
    static BigInteger LockedCost(int iBase, int iLocked, int iLines) => iLocked < iLines ? (BigInteger)iBase * (iLocked + 1) : 0;

    /// <summary>The potential of a costume or of a piece of equipment; 0 for all else.</summary>
    public static int GetPotentialID(GT_EquipmentType eType, int iItemID) => eType switch
    {
        >= GT_EquipmentType.Weapon and <= GT_EquipmentType.Neckless => Row<G_EquipmentData>(iItemID)?.a_iPotentialID ?? 0,
        GT_EquipmentType.Costume => Row<G_CostumeData>(iItemID)?.a_iPotentialID ?? 0,
        _ => 0,
    };

    /// <summary>A new potential value; the flag rises for the best there is.</summary>
    public static float GetNewPotentialValue(int iPotentialID, ref bool bBest)
    {
        // Returns 0 without touching the flag, as does a missing range below.
        if (Row<G_PotentialData>(iPotentialID) is not { } vRow || FindGroup(vRow.a_iProbGroupID) is not { } vClasses)
            return 0;
        // The position in the group selects the range, so the potential's ranges must follow the
        // order of the classes. A draw without result falls back to the first class.
        int iClass = Draw(vClasses) is { } vClass ? vClasses.IndexOf(vClass) : 0;
        G_MinMaxClass<float>? vRange = null;
        vRow.GetMinMaxGroup(iClass, ref vRange);
        if (vRange is null)
        {
            Say("cannot found value min, max group data", "GetNewCostumePotentialValue");
            return 0;
        }
        float fValue = RollDecimals(vRange.a_vMinValue, vRange.a_vMaxValue);
        // The flag is only ever raised, so it keeps a best value over several calls and the caller
        // must clear it beforehand. Reaching the maximum counts only in the last class.
        bBest |= iClass == vClasses.Count - 1 && fValue >= vRange.a_vMaxValue;
        return fValue;
    }

    /// <summary>The first class whose range holds the value; -1 for none.</summary>
    public static int GetClassFromPotentialValue(int iPotentialID, float fValue)
    {
        List<G_MinMaxClass<float>>? vRanges = null;
        Row<G_PotentialData>(iPotentialID)?.GetAllMinMaxGroup(ref vRanges);
        // Both ends belong to a range, so a value on the border of two goes to the earlier one. An
        // unknown potential gives -1 as well.
        return vRanges?.FindIndex(v => v.a_vMinValue <= fValue && fValue <= v.a_vMaxValue) ?? -1;
    }

    /// <summary>How far the player is in the content that opens a potential.</summary>
    public static int GetPotentialConditionStageID(int iPotentialID) =>
        Row<G_PotentialData>(iPotentialID) is { a_eOpenConditionType: GT_PotentialConditionType.StageClear } vRow
        && Row<G_StageData>(vRow.a_iOpenConditionValue) is { } vStage
            ? GetProgress(vStage.a_eSubType) ?? 0 : 0;

    /// <summary>The furthest stage that the player may enter; null for contents that keep none.</summary>
    internal static int? GetProgress(GT_FieldSubType eType)
    {
        // Null and 0 differ for GetReachedStage: null ends its search, while 0 is replaced by the
        // first stage. GetPotentialConditionStageID turns both into 0.
        var vProgress = Player.a_vUserContentsStageData;
        return eType switch
        {
            GT_FieldSubType.Stage_Normal => vProgress.m_iNormalStageID,
            GT_FieldSubType.Stage_Conquest => vProgress.m_iConquestStageID,
            GT_FieldSubType.Dungeon_KingsArsenal => vProgress.m_iKingsArsenalStageID,
            GT_FieldSubType.Dungeon_SagesForest => vProgress.m_iSagesTowerStageID,
            GT_FieldSubType.Dungeon_FallenAngelsCemetery => vProgress.m_iArchangelsTowerStageID,
            GT_FieldSubType.Dungeon_TempleDestiny => vProgress.m_iTempleDestinyStageID,
            _ => null,
        };
    }
}
