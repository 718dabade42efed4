using System.Runtime.CompilerServices;

namespace Lanternfall;

// How far an item or stat can be levelled, and what the next level costs.
public static partial class G_Calculator
{
    /// <summary>Missions that ask for a level of one stat.</summary>
    static readonly Dictionary<GT_BaseStatType, GT_MissionType> m_dicStatMissions = new()
    {
        [GT_BaseStatType.Base_Attack] = GT_MissionType.Complete_Level_Base_Attack,
        [GT_BaseStatType.Base_HP] = GT_MissionType.Complete_Level_Base_HP,
        [GT_BaseStatType.Base_Defense] = GT_MissionType.Complete_Level_Base_Defense,
        [GT_BaseStatType.Base_Recovery] = GT_MissionType.Complete_Level_Base_Recovery,
        [GT_BaseStatType.Base_CriticalRate] = GT_MissionType.Complete_Level_Base_CriticalRate,
        [GT_BaseStatType.Base_CriticalDamage] = GT_MissionType.Complete_Level_Base_CriticalDamage,
        [GT_BaseStatType.Base_Increase_Attack] = GT_MissionType.Complete_Level_Property_Increase_Attack,
        [GT_BaseStatType.Base_Increase_HP] = GT_MissionType.Complete_Level_Property_Increase_HP,
        [GT_BaseStatType.Base_Increase_Defense] = GT_MissionType.Complete_Level_Property_Increase_Defense,
        [GT_BaseStatType.Base_AttackSpeed] = GT_MissionType.Complete_Level_Property_AttackSpeed,
        [GT_BaseStatType.Base_MoveSpeed] = GT_MissionType.Complete_Level_Property_MoveSpeed,
        [GT_BaseStatType.Base_Increase_Gain_GoldAmount] = GT_MissionType.Complete_Level_Property_Increase_Gain_GoldAmount,
        [GT_BaseStatType.Base_Increase_Gain_ExpAmount] = GT_MissionType.Complete_Level_Property_Increase_Gain_ExpAMount,
        [GT_BaseStatType.Wing_Increase_Attack] = GT_MissionType.Complete_Level_Wing_Increase_Attack,
        [GT_BaseStatType.Wing_Increase_HP] = GT_MissionType.Complete_Level_Wing_Increase_HP,
        [GT_BaseStatType.Wing_Increase_Defense] = GT_MissionType.Complete_Level_Wing_Increase_Defense,
    };

    /// <summary>None for stats that no mission names.</summary>
    public static GT_MissionType GetStatLevelMission(GT_BaseStatType eType) => m_dicStatMissions.GetValueOrDefault(eType);

    public static int GetSkillStartLevel(int iID, int iOverlevel) => Step(iID, iOverlevel, GT_DataTable.Skill)?.a_iStartLevel ?? 0;
    public static int GetSkillMaxLevel(int iID, int iOverlevel) => Step(iID, iOverlevel, GT_DataTable.Skill)?.a_iMaxLevel ?? 0;
    public static int GetSkillMaxOverLevel(int iID) => Step(iID, 0, GT_DataTable.Skill)?.a_iMaxOverlevelStep ?? 0;
    public static int GetMountMaxLevel(int iID, int iOverlevel) => Step(iID, iOverlevel, GT_DataTable.Equipment)?.a_iMaxLevel ?? 0;
    public static int GetMountMaxOverlevel(int iID) => Step(iID, 0, GT_DataTable.Equipment)?.a_iMaxOverlevelStep ?? 0;
    public static int GetMountOverlevelMaterialCount(int iID, int iOverlevel) => Step(iID, iOverlevel, GT_DataTable.Equipment)?.a_iOverlevelCostObjectCount ?? 0;
    public static int GetSupportUnitMaxLevel(int iID, int iOverlevel) => Step(iID, iOverlevel, GT_DataTable.SupportUnit)?.a_iMaxLevel ?? 0;
    public static int GetSupportUnitMaxOverlevel(int iID) => Step(iID, 0, GT_DataTable.SupportUnit)?.a_iMaxOverlevelStep ?? 0;
    public static int GetWingMaxLevel(int iID, int iOverlevel) => Step(iID, iOverlevel, GT_DataTable.Wing)?.a_iMaxLevel ?? 0;
    public static int GetWingMaxOverlevel(int iID) => Step(iID, 0, GT_DataTable.Wing)?.a_iMaxOverlevelStep ?? 0;

    static G_OverLevelData? Step(int iID, int iOverlevel, GT_DataTable eTable, [CallerMemberName] string strOperation = "")
    {
        if (Row<G_OwnedData>(eTable, iID) is not { a_iOverlevelGroupID: var iGroup })
        {
            Say($"Not found {eTable.ToString().ToLowerInvariant()} base data id : {iID}", strOperation);
            return null;
        }
        var vStep = GetOverlevelStep(iGroup, iOverlevel);
        if (vStep is null)
            Say($"Not found overlevel base data id : {iID} group : {iGroup} step : {iOverlevel}", strOperation);
        return vStep;
    }

    static List<G_OverLevelData> MountSteps(int iID)
    {
        List<G_OverLevelData>? vSteps = null;
        if (Row<G_EquipmentData>(iID) is { } vRow)
            G_OverLevelData.GetOverlevelGroupList(vRow.a_iOverlevelGroupID, ref vSteps);
        return vSteps ?? [];
    }

    /// <summary>The highest level that a piece can ever reach.</summary>
    public static int GetMountEndLevel(int iID) => MountSteps(iID) is [.., var vLast] ? vLast.a_iMaxLevel : 0;

    /// <summary>Spare copies that bring a piece from its overlevel to the highest.</summary>
    public static int GetMountMaxOverlevelMaterialCount(int iID, int iOverlevel) =>
        MountSteps(iID).TakeWhile(v => v.a_iMaxOverlevelStep > iOverlevel).Where(v => v.a_iNowOverlevelStep >= iOverlevel).Sum(v => v.a_iOverlevelCostObjectCount);

    /// <summary>A rune's new highest level after an overlevel: it grows by luck.</summary>
    public static int GetNewExtraExpandMaxLevel(int iRuneID, int iMaxLevel)
    {
        if (Row<G_ExtragearData>(iRuneID) is { } vRow)
            return iMaxLevel + Chance.Range(vRow.a_iRandomExpandLevelMin, vRow.a_iRandomExpandLevelMax + 1);
        Say($"Not found extragear base data id : {iRuneID}", "GetNewExtraExpandLevel");
        return 0;
    }

    /// <summary>Seconds, shortened by the character's artifacts.</summary>
    public static float GetSkillCoolTime(int iSkillID)
    {
        double dDecrease = G_GameFieldMGR.a_vCharStatus?.m_dDecrease_SkillCooltime ?? 0;
        return Row<G_SkillLevelData>(iSkillID) is { } vRow ? vRow.a_fCoolTime * (1 - (float)dDecrease) : 0;
    }

    /// <summary>What the next level costs; the first one costs the initial value.</summary>
    public static BigInteger GetLevelupCost(int iInitialValue, float fGrowValue, int iCurrentLevel, GT_CalcValueBasisType eBasis)
    {
        long iSteps = iCurrentLevel - 1;
        if (iSteps <= 0)
            return iInitialValue;
        return eBasis switch
        {
            // The rounding of a float is part of these prices.
            GT_CalcValueBasisType.Initial => Numbers.ToBig((float)(iSteps * iInitialValue) * (1 + fGrowValue)),
            GT_CalcValueBasisType.Level => Numbers.ToBig((double)iSteps * iSteps * iInitialValue * (1 + fGrowValue)),
            _ => 0,
        };
    }

    /// <summary>What the next level of an owned thing costs. Each cap that it has broken may make its levels dearer.</summary>
    public static BigInteger GetLevelupCost(G_OwnedData vRow, G_OverLevelData? vStep, int iLevel) =>
        GetLevelupCost(vRow.a_iLevelupCostValue, Math.Max(vRow.a_fLevelupCostGrowValue, vStep?.a_fLevelupCostGrowValue ?? 0), iLevel, vRow.a_eLevelupCostGrowBasisType);

    /// <summary>What it costs to bring a stat from one level to another.</summary>
    public static BigInteger GetLevelupCost(G_StatData vRow, int iFrom, int iTo)
    {
        BigInteger iCost = 0;
        for (int iLevel = iFrom; iLevel < iTo; iLevel++)
            iCost += GetLevelupCost(vRow.a_iCostAmount, vRow.a_fCostGrowValue, iLevel, vRow.a_iCostGrowBasisType);
        return iCost;
    }

    /// <summary>The step that sets a thing's highest level; null when its group has none for this overlevel.</summary>
    public static G_OverLevelData? GetOverlevelStep(int iGroupID, int iOverlevel)
    {
        G_OverLevelData? vStep = null;
        G_OverLevelData.GetOverlevelStepData(iGroupID, iOverlevel, ref vStep);
        return vStep;
    }

    /// <summary>Why the player can't take a thing beyond this step; null when there is a next one, and money and copies for it.</summary>
    public static string? GetOverlevelRefusal(G_OverLevelData vStep, int iOverlevel, int iMaterialCount) =>
        GetShortage(GT_CurrencyType.Circuit_OverLevel, vStep.a_iOverlevelCostValue)
        ?? (iMaterialCount < vStep.a_iOverlevelCostObjectCount ? "text_key_not_enough_material_for_overlevel"
        : iOverlevel >= vStep.a_iMaxOverlevelStep ? "text_key_already_max_overlevel_step" : null);

    public static string GetSkillLevelupCost(int iSkillID, int iCurrentLevel)
    {
        if (Row<G_SkillData>(iSkillID) is { } v)
            return GetLargeValue(GetLevelupCost(v.a_iLevelupCostValue, v.a_fLevelupCostGrowValue, iCurrentLevel, v.a_eLevelupCostGrowBasisType));
        Say($"Not found skill base data id : {iSkillID}");
        return "0";
    }

    /// <summary>The draw reaches 1.01, so a 99 % rate succeeds a little less often than it reads.</summary>
    public static bool IsSuccessStatEnhanceByRate(float fRate) => fRate >= 1 || fRate > Chance.Range(0f, 1.01f);
}
