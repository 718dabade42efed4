using System.Runtime.CompilerServices;

namespace Lanternfall;

// How far an item can be levelled, and what the next level costs.
public static partial class G_Calculator
{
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

    static int? OverlevelGroup(GT_DataTable eTable, int iID) => eTable switch
    {
        GT_DataTable.Skill => Row<G_SkillData>(eTable, iID)?.a_iOverlevelGroupID,
        GT_DataTable.Equipment => Row<G_EquipmentData>(eTable, iID)?.a_iOverlevelGroupID,
        GT_DataTable.SupportUnit => Row<G_SupportUnitData>(eTable, iID)?.a_iOverlevelGroupID,
        GT_DataTable.Wing => Row<G_WingData>(eTable, iID)?.a_iOverlevelGroupID,
        _ => null,
    };

    static G_OverLevelData? Step(int iID, int iOverlevel, GT_DataTable eTable, [CallerMemberName] string strOperation = "")
    {
        if (OverlevelGroup(eTable, iID) is not { } iGroup)
        {
            Say($"Not found {eTable.ToString().ToLowerInvariant()} base data id : {iID}", strOperation);
            return null;
        }
        G_OverLevelData? vStep = null;
        G_OverLevelData.GetOverlevelStepData(iGroup, iOverlevel, ref vStep);
        if (vStep is null)
            Say($"Not found overlevel base data id : {iID} group : {iGroup} step : {iOverlevel}", strOperation);
        return vStep;
    }

    static List<G_OverLevelData> MountSteps(int iID)
    {
        List<G_OverLevelData>? vSteps = null;
        if (OverlevelGroup(GT_DataTable.Equipment, iID) is { } iGroup)
            G_OverLevelData.GetOverlevelGroupList(iGroup, ref vSteps);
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
        if (Row<G_ExtragearData>(GT_DataTable.ExtraGear, iRuneID) is { } vRow)
            return iMaxLevel + Chance.Range(vRow.a_iRandomExpandLevelMin, vRow.a_iRandomExpandLevelMax + 1);
        Say($"Not found extragear base data id : {iRuneID}", "GetNewExtraExpandLevel");
        return 0;
    }

    /// <summary>Seconds, shortened by the character's artifacts.</summary>
    public static float GetSkillCoolTime(int iSkillID)
    {
        double dDecrease = G_GameFieldMGR.a_vCharStatus?.m_dDecrease_SkillCooltime ?? 0;
        return Row<G_SkillLevelData>(GT_DataTable.SkillLevel, iSkillID) is { } vRow ? vRow.a_fCoolTime * (1 - (float)dDecrease) : 0;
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

    public static string GetSkillLevelupCost(int iSkillID, int iCurrentLevel)
    {
        if (Row<G_SkillData>(GT_DataTable.Skill, iSkillID) is { } v)
            return GetLargeValue(GetLevelupCost(v.a_iLevelupCostValue, v.a_fLevelupCostGrowValue, iCurrentLevel, v.a_eLevelupCostGrowBasisType));
        Say($"Not found skill base data id : {iSkillID}");
        return "0";
    }

    /// <summary>The draw reaches 1.01, so a 99 % rate succeeds a little less often than it reads.</summary>
    public static bool IsSuccessStatEnhanceByRate(float fRate) => fRate >= 1 || fRate > Chance.Range(0f, 1.01f);
}
