/*
 * Checks the tables of growth: stat levels, account levels, overlevel steps, potentials and
 * abilities. Each class overrides Run, reads typed rows with Rows or Find, and hands a condition
 * with the row, its column and a message to Expect; links and sequences go to Refers,
 * RefersToGroup, Counts and Rises. The classes have no fields, so none of them needs another to
 * have run. OverLevelChecks takes the last row of a group as its last step, so the order of rows
 * matters there.
 */
namespace Lanternfall.Tests.Game;

sealed class StatChecks : TableCheck
{
    protected override void Run()
    {
        // Takes the stat types numbered 101 to 199. The pattern is true for a count other than 1
        // and keeps it for the message, so a missing row (0) and a double one (2) are both caught.
        // With no row to point at, the fault goes straight to Files.Faults.
        foreach (var eType in Enum.GetValues<GT_BaseStatType>().Where(eType => (int)eType is > 100 and < 200))
            if (Rows<G_BaseStatData>().Count(vStat => vStat.a_eType == eType) is not 1 and var iCount)
                Files.Faults.Add($"Character Stat: {eType} needs one row, not {iCount}: every effect takes its name there");
        foreach (var vStat in Rows<G_BaseStatData>())
            Expect(vStat.a_fStatValue > 0 || (int)vStat.a_eType is not (101 or 102 or 103), vStat, "STAT_VALUE", "must be above 0");
        foreach (var vStat in Rows<G_WingStatData>())
            Expect(vStat.a_bUIOnoffType, vStat, "UI_ON_OFF_TYPE", "must be on for all stats of wings");
        Levels(Rows<G_BaseStatData>());
        Levels(Rows<G_PropertyStatData>());
        Levels(Rows<G_WingStatData>());
    }

    /// <summary>
    /// Runs once for each of the three stat tables. Stats with a_bUIOnoffType off are skipped, yet
    /// they can still serve as a lock, because the search for LOCK_TYPE goes through the unfiltered
    /// vStats of the same table.
    /// </summary>
    void Levels(IEnumerable<G_StatData> vStats)
    {
        foreach (var vStat in vStats.Where(vStat => vStat.a_bUIOnoffType))
        {
            Refers<G_CurrencyData>(vStat, "COST_TYPE", (int)vStat.a_eCostType);
            Expect(vStat.a_iMaxLevel > 0, vStat, "MAX_LEVEL", "must be above 0");
            Expect(vStat.a_iCostAmount > 0, vStat, "COST_AMOUNT", "must be above 0");
            Expect(vStat.a_iCostGrowBasisType != GT_CalcValueBasisType.None, vStat, "COST_GROW_BASIS_TYPE", "makes every level after the first free");
            // 1L makes the product 64 bits wide. A maximum of 100001 at a cost of 30000 gives
            // 3000000000, above int.MaxValue, and is reported; in 32 bits it would wrap to a
            // negative number and pass.
            Expect((vStat.a_iMaxLevel - 1L) * vStat.a_iCostAmount <= int.MaxValue, vStat, "MAX_LEVEL", "costs more than the sum can hold");
            Expect(vStat.a_iLockType == 0 || vStats.Any(vLock => vLock.a_eType == vStat.a_iLockType && vLock.a_iMaxLevel >= vStat.a_iLockValue), vStat, "LOCK_TYPE", "never opens");
        }
    }
}

sealed class AccountLevelChecks : TableCheck
{
    protected override void Run()
    {
        Counts(Rows<G_ExpAccountData>(), "ID", vLevel => vLevel.a_iID);
        int iLast = Rows<G_ExpAccountData>().Count();
        foreach (var vLevel in Rows<G_ExpAccountData>())
        {
            // Both comparisons bind before ==, so the two truth values must agree. The row count
            // stands for the last ID, which needs IDs that run from 1 without gaps: with 50 rows,
            // level 49 needs EXP above 0 and level 50 must not have it.
            Expect(vLevel.a_iExp > 0 == vLevel.a_iID < iLast, vLevel, "EXP", "must be 0 for the last level alone");
            Expect(vLevel.a_eAccountLevelEffectStatType is GT_BaseStatType.Base_Increase_Attack or GT_BaseStatType.Base_Increase_Defense, vLevel, "ACCOUNT_LEVEL_EFFECT_STAT_TYPE", "is lost: only 105 and 107 count");
        }
    }
}

sealed class OverLevelChecks : TableCheck
{
    protected override void Run()
    {
        var vGroups = Rows<G_OverLevelData>().GroupBy(vStep => vStep.a_iGroupID).ToArray();
        foreach (var vGroup in vGroups)
        {
            Counts(vGroup, "NOW_OVERLEVEL_STEP", vStep => vStep.a_iNowOverlevelStep, iFirst: 0);
            Rises(vGroup, "MAX_LEVEL", vStep => vStep.a_iMaxLevel);
            // Steps begin at 0, so six rows hold the steps 0 to 5 and each must name 5 as the
            // maximum.
            foreach (var vStep in vGroup)
                Expect(vStep.a_iMaxOverlevelStep == vGroup.Count() - 1, vStep, "MAX_OVERLEVEL_STEP", $"the group has {vGroup.Count() - 1} steps");
            Expect(vGroup.Last().a_iOverlevelCostObjectCount == 0, vGroup.Last(), "OVERLEVEL_COST_OBJECT_COUNT", "must be 0 after the last step");
        }
        void Group(G_GlobalDataClass vRow, int iGroup) => RefersToGroup(vRow, "OVERLEVEL_GROUP_ID", iGroup, (G_OverLevelData vStep) => vStep.a_iGroupID);
        foreach (var vRow in Rows<G_SkillData>())
            Group(vRow, vRow.a_iOverlevelGroupID);
        foreach (var vRow in Rows<G_EquipmentData>())
            Group(vRow, vRow.a_iOverlevelGroupID);
        foreach (var vRow in Rows<G_SupportUnitData>())
            Group(vRow, vRow.a_iOverlevelGroupID);
        foreach (var vRow in Rows<G_WingData>())
            Group(vRow, vRow.a_iOverlevelGroupID);
        foreach (var vRow in Rows<G_CostumeData>())
            Group(vRow, vRow.a_iOverlevelGroupID);
    }
}

sealed class PotentialChecks : TableCheck
{
    protected override void Run()
    {
        var vGroups = Rows<G_ProbabilityData>().ToLookup(vRow => vRow.a_iProbGroupID);
        foreach (var vPotential in Rows<G_PotentialData>())
        {
            List<G_MinMaxClass<float>>? vRanges = null;
            vPotential.GetAllMinMaxGroup(ref vRanges);
            // Holds the maximum of the range before. Ranges may touch but not overlap: after 1 to
            // 2, a range of 2 to 3 passes and one of 1.5 to 3 doesn't.
            float fBefore = 0;
            for (int i = 0; i < vRanges!.Count; i++)
            {
                Expect(vRanges[i].a_vMinValue > 0 && vRanges[i].a_vMinValue >= fBefore, vPotential, $"POTENTIAL_MIN_{i + 1}", "must be above 0 and not below the range before");
                Expect(vRanges[i].a_vMaxValue > vRanges[i].a_vMinValue, vPotential, $"POTENTIAL_MAX_{i + 1}", "must be above its minimum");
                fBefore = vRanges[i].a_vMaxValue;
            }
            Expect(vGroups[vPotential.a_iProbGroupID].Count() == vRanges.Count, vPotential, "PROB_GROUP_ID", "must name a group with a row for each range");
            Expect(vPotential.a_iResetCostValue > 0, vPotential, "POTENTIAL_RESET_COST_VALUE", "must be above 0");
            if (vPotential.a_eOpenConditionType == GT_PotentialConditionType.StageClear)
                Refers<G_StageData>(vPotential, "POTENTIAL_OPEN_VALUE", vPotential.a_iOpenConditionValue);
        }
    }
}

sealed class AbilityChecks : TableCheck
{
    protected override void Run()
    {
        var vClasses = Rows<G_ProbabilityData>().ToLookup(vRow => vRow.a_iProbGroupID);
        foreach (var vAbility in Rows<G_AbilityData>())
        {
            Expect(vClasses[vAbility.a_iProbGroupID].Any(vClass => vClass.a_iID == vAbility.a_iPropClassID), vAbility, "PROB_CLASS_ID", "is no row of PROB_GROUP_ID, so the ability has no class");
            Expect(vAbility.a_fMinValue > 0 && vAbility.a_fMaxValue >= vAbility.a_fMinValue, vAbility, "MIN", "must lie between 0 and MAX");
        }
        if (Find<G_GlobalVariableData>((int)GT_GlobalVariable.ABILITY_PROB_GROUP_ID) is not { } vVariable)
            return;
        var vGroup = vClasses[(int)vVariable.a_fValue];
        Counts(vGroup, "CLASS", vClass => (int)vClass.a_eClass);
        // The reverse of the check above: there each ability needs a class, here each class of the
        // group named by the global variable needs an ability. An unknown group is empty and skips
        // the loop.
        foreach (var vClass in vGroup)
            Expect(Rows<G_AbilityData>().Any(vAbility => vAbility.a_iPropClassID == vClass.a_iID), vClass, "ID", "no ability has this class");
    }
}
