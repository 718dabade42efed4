/*
 * Checks the tables for currencies, grades, the opening of menus and global variables. Each class
 * is a TableCheck of its own whose Run reads rows and reports through Expect, Refers or
 * RefersToGroup, which name the row and column. Where a row is missing altogether there is nothing
 * to name, so the fault goes straight to Files.Faults. The checks share no state and don't depend
 * on the order in which they run.
 */
namespace Lanternfall.Tests.Game;

sealed class CurrencyChecks : TableCheck
{
    protected override void Run()
    {
        // Starts from the enum, since a loop over the rows could never notice a currency that has
        // none.
        foreach (var eType in Enum.GetValues<GT_CurrencyType>().Where(eType => eType != GT_CurrencyType.None && Find<G_CurrencyData>((int)eType) is null))
            Files.Faults.Add($"Currency: there is no row for {eType}");
        foreach (var vCurrency in Rows<G_CurrencyData>())
        {
            Expect(vCurrency.a_eWriteType is GT_CurrencyWriteType.Normal or GT_CurrencyWriteType.Alphabet, vCurrency, "WRITE_TYPE", "shows no number");
            // With an amount of 5 and a maximum of 10, a player who holds 8 would drop to 5.
            // Currencies without a refill pass whatever the two columns say.
            Expect(vCurrency.a_eRefillType == GT_CurrencyRefillType.None || vCurrency.a_iRefillAmount > 0 && vCurrency.a_iRefillAmount == vCurrency.a_iRefillMaximum,
                vCurrency, "REFILL_AMOUNT", "must be above 0 and REFILL_MAXIMUM: a refill sets the balance and could lower it");
            // 0 stands for no group; any other number must lead to draws.
            if (vCurrency.a_iProbGroupID != 0)
                RefersToGroup(vCurrency, "PROB_GROUP_ID", vCurrency.a_iProbGroupID, (G_ProbabilityData vDraw) => vDraw.a_iProbGroupID);
        }
        // A currency may appear once per menu. However often a pair is repeated, there is one
        // fault, placed on its last row.
        foreach (var vGroup in Rows<G_CurrencyGroupData>().GroupBy(vRow => (vRow.a_eMenuType, vRow.a_eCurrencyType)).Where(vGroup => vGroup.Count() > 1))
            Expect(false, vGroup.Last(), "CURRENCY_TYPE", "is on this bar already");
        foreach (var vShown in Rows<G_CurrencyGroupData>())
            Refers<G_CurrencyData>(vShown, "CURRENCY_TYPE", (int)vShown.a_eCurrencyType);
    }
}

/// <summary>
/// Covers the grades themselves and the rows of Owned that carry one.
/// </summary>
sealed class GradeChecks : TableCheck
{
    protected override void Run()
    {
        Counts(Rows<G_GradeData>(), "ID", vGrade => vGrade.a_iID);
        foreach (var vGrade in Rows<G_GradeData>().Where(vGrade => vGrade.a_bIsUse))
            Expect(vGrade.a_iEnchantBaseCost > 0, vGrade, "ENCHANT_COST", "must be above 0");
        // The pattern also fails when the grade has no row at all, so an unknown grade and an
        // unused one get the same fault.
        foreach (var v in Owned())
            Expect(Find<G_GradeData>((int)v.a_eGrade) is { a_bIsUse: true }, v, "GRADE", $"{v.a_eGrade} is not in use");
    }
}

/// <summary>
/// OPEN_TYPE decides which table OPEN_CONDITION_VALUE points into: stages, missions or, for all
/// other types, account levels.
/// </summary>
sealed class OpeningChecks : TableCheck
{
    protected override void Run()
    {
        foreach (var vOpening in Rows<G_ContentsOpenData>())
        {
            Expect(vOpening.a_iID == (int)vOpening.a_eMenuType, vOpening, "ID", "must be that of UI_MENU_TYPE");
            // An id without a stage gives null here, which equals no sub type, so it is reported
            // just like a stage of the wrong kind. The quest below works the same way.
            if (vOpening.a_eOpenType == GT_ContentsOpenType.Stage)
                Expect(Find<G_StageData>(vOpening.a_iOpenConditionValue)?.a_eSubType == GT_FieldSubType.Stage_Normal, vOpening, "OPEN_CONDITION_VALUE", "is no normal stage");
            else if (vOpening.a_eOpenType == GT_ContentsOpenType.GuideQuest)
                Expect(Find<G_MissionData>(vOpening.a_iOpenConditionValue)?.a_eCategory == GT_MissionCategory.Quest, vOpening, "OPEN_CONDITION_VALUE", "is no quest of the guide");
            else
                Refers<G_ExpAccountData>(vOpening, "OPEN_CONDITION_VALUE", vOpening.a_iOpenConditionValue);
        }
    }
}

/// <summary>
/// Global variables are found by id, so a row must agree with the enum in both number and name.
/// Values are then held to what the game needs of them.
/// </summary>
sealed class VariableChecks : TableCheck
{
    // Divisors, sizes and waits: without them a screen or the whole game stands still.
    static readonly GT_GlobalVariable[] m_arrayNeeded =
    [
        GT_GlobalVariable.ABILITY_RESET_COST, GT_GlobalVariable.ABILITY_SLOT_COUNT, GT_GlobalVariable.EXTRA_GEAR_START_LOAD_VALUE,
        GT_GlobalVariable.EXTRA_GEAR_INVENTORY_CAPACITY, GT_GlobalVariable.SYSTHESIS_COST_EQUIPMENT_COUNT, GT_GlobalVariable.PET_RIDE_TIME_S,
        GT_GlobalVariable.PET_RIDE_MOVE_SPEED, GT_GlobalVariable.SUMMON_AD_COOLTIME_S, GT_GlobalVariable.OFFLINE_REWARD_SAVE_TIME_UNIT_M,
        GT_GlobalVariable.OFFLINE_REWARD_SAVE_MAX_TIME_M, GT_GlobalVariable.CHANCE_PACKAGE_BUY_TIME_LIMIT_M, GT_GlobalVariable.CHANCE_PACKAGE_COOLTIME_M,
        GT_GlobalVariable.SUMMON_PIECE_ARTIFACT_COUNT, GT_GlobalVariable.SUMMON_PIECE_ARTIFACT_COST,
    ];

    protected override void Run()
    {
        Counts(Rows<G_GlobalVariableData>(), "ID", vVariable => vVariable.a_iID);
        // One member of the enum is taken off as needing no row. The ids are counted just above,
        // so a table that is too short lacks rows at its end.
        if (Rows<G_GlobalVariableData>().Count() < Enum.GetValues<GT_GlobalVariable>().Length - 1)
            Files.Faults.Add("GlobalVariable: the last ones are missing, and would read as 0");
        foreach (var vVariable in Rows<G_GlobalVariableData>())
        {
            // An id outside the enum casts without an error, but its ToString gives the bare
            // number, so the comparison of names reports it.
            var eVariable = (GT_GlobalVariable)vVariable.a_iID;
            Expect(vVariable.a_strVariable == eVariable.ToString(), vVariable, "VARIABLE", $"must be {eVariable}");
            // A float holds whole numbers exactly up to 16777216; 16777217 would already be
            // rounded.
            Expect(vVariable.a_fValue < 1 << 24, vVariable, "VAR_VALUE", "is too large to be exact");
            // True for names that start with SUMMON_ and end in COUNT or COST.
            // SUMMON_AD_COOLTIME_S does not match and needs its place in m_arrayNeeded.
            bool bSummon = vVariable.a_strVariable.StartsWith("SUMMON_") && vVariable.a_strVariable is [.., 'C', 'O', 'U', 'N', 'T'] or [.., 'C', 'O', 'S', 'T'];
            Expect(vVariable.a_fValue >= 1 || !bSummon && !m_arrayNeeded.Contains(eVariable), vVariable, "VAR_VALUE", "must be at least 1");
        }
        // These two values are really ids of draw groups, so each must lead to draws.
        foreach (var eGroup in new[] { GT_GlobalVariable.ABILITY_PROB_GROUP_ID, GT_GlobalVariable.POTENTIAL_PROB_GROUP_ID })
            if (Find<G_GlobalVariableData>((int)eGroup) is { } vVariable)
                RefersToGroup(vVariable, "VAR_VALUE", (int)vVariable.a_fValue, (G_ProbabilityData vDraw) => vDraw.a_iProbGroupID);
        // Steps through six slots by adding to the first member of each kind, so both sets must
        // stay consecutive in the enum. A pair with a missing row is passed over.
        for (int i = 0; i < 6; i++)
            if (Find<G_GlobalVariableData>((int)GT_GlobalVariable.SKILL_SLOT_1_OPEN_ACCOUNT_LEVEL + i) is { } vSkill &&
                Find<G_GlobalVariableData>((int)GT_GlobalVariable.ABILITY_SLOT_1_OPEN_ACCOUNT_LEVEL + i) is { } vAbility)
                Expect(vSkill.a_fValue == vAbility.a_fValue, vAbility, "VAR_VALUE", $"must be the {vSkill.a_fValue} of {vSkill.a_strVariable}: either opens the slot");
    }
}
