/*
 * Turns levels into stat values, finds the table rows of stats, reads the character's live stats
 * and decides the kind of a hit. The public row getters all go through FindStatRow for one table
 * and fall back to the reference they were given, so callers can keep a default. The value
 * formulas are plain arithmetic without range checks and are also what rune weights and payloads
 * are built on.
 */
using static Lanternfall.GT_BaseStatType;

namespace Lanternfall;

public static partial class G_Calculator
{
    public static float GetEffectStatValue(int iLevel, G_EffectStatClass vEffect) => GetEffectStatValue(iLevel, vEffect.a_fValue, vEffect.a_fGrowValue);

    /// <summary>Level 1 gives the value itself.</summary>
    public static float GetEffectStatValue(int iLevel, float fValue, float fGrowValue) => fValue + fGrowValue * (iLevel - 1);

    /// <summary>
    /// Counts every level, the first included, and has no starting value: level 3 with a growth of
    /// 2 gives 6, where GetEffectStatValue would add only 4 to its base.
    /// </summary>
    public static float GetOverlevelEffectStatValue(int iLevel, float fGrowValue) => iLevel * fGrowValue;

    /// <summary>The row of a stat in any of the three tables; the reference stays as it is when there is none.</summary>
    public static void GetStatBaseData(GT_BaseStatType eType, ref G_StatData? vRetData) =>
        vRetData = FindStatRow(GT_DataTable.BaseStat, eType) ?? FindStatRow(GT_DataTable.PropertyStat, eType) ?? FindStatRow(GT_DataTable.WingStat, eType) ?? vRetData;

    /// <summary>
    /// The growth type's distance from Status is added to BaseStat, so both enums must list their
    /// kinds in the same order. A result outside the three tables finds no row and leaves the
    /// reference alone.
    /// </summary>
    public static void GetStatBaseDataWithGrowthType(GT_GrowthType eGrowth, GT_BaseStatType eType, ref G_StatData? vRetData) =>
        vRetData = FindStatRow(GT_DataTable.BaseStat - (int)GT_GrowthType.Status + (int)eGrowth, eType) ?? vRetData;

    public static void GetStatBaseData_Wing(GT_BaseStatType eType, ref G_StatData? vRetData) =>
        vRetData = FindStatRow(GT_DataTable.WingStat, eType) ?? vRetData;

    /// <summary>The row of a stat in any of the three tables.</summary>
    internal static G_StatData? FindStatRow(GT_BaseStatType eType)
    {
        // Starts as null so that a stat without a row comes back as null. The base table is asked
        // first, then property, then wing, and the first row found wins.
        G_StatData? vRow = null;
        GetStatBaseData(eType, ref vRow);
        return vRow;
    }

    internal static G_StatData? FindStatRow(GT_DataTable eTable, GT_BaseStatType eType)
    {
        G_StatData? vRow = null;
        // Any other table falls through and gives null, which lets the callers go on to their next
        // choice.
        switch (eTable)
        {
            case GT_DataTable.BaseStat:
                G_BaseStatData.GetStatData(eType, ref vRow);
                break;
            case GT_DataTable.PropertyStat:
                G_PropertyStatData.GetStatData(eType, ref vRow);
                break;
            case GT_DataTable.WingStat:
                G_WingStatData.GetStatData(eType, ref vRow);
                break;
        }
        return vRow;
    }

    /// <summary>The character's present value of a stat, buffs included; 0 while there is no character.</summary>
    public static double GetStatValue(GT_BaseStatType eType) => G_GameFieldMGR.a_vCharStatus is not { } v ? 0 : eType switch
    {
        Base_Attack => v.m_dAttack,
        Base_HP => v.m_dHP,
        Base_Defense => v.m_dDefense,
        Base_Recovery => v.m_dRecovery,
        Base_Decrease_HitDamage => v.m_dDecrease_HitDamage,
        Base_AttackSpeed => v.m_fAttackSpeed,
        Base_MoveSpeed => v.m_fMoveSpeed,
        Base_Increase_SkillDamage => v.m_dIncrease_SkillDamage,
        Base_CriticalRate => v.m_dCriticalRate,
        Base_CriticalDamage => v.m_dCriticalDamage,
        Base_SuperCriticalRate => v.m_dSuperCriticalRate,
        Base_SuperCriticalDamage => v.m_dSuperCriticalDamage,
        Base_HyperCriticalRate => v.m_dHyperCriticalRate,
        Base_HyperCriticalDamage => v.m_dHyperCriticalDamage,
        Base_Increase_Attack_BaseDamage => v.m_dIncrease_Attack_BaseDamage,
        Base_Increase_Attack_BaseMonsterDamage => v.m_dIncrease_Attack_BaseMonsterDamage,
        Base_Increase_Attack_BossMonsterDamage => v.m_dIncrease_Attack_BossMonsterDamage,
        Base_Decrease_Hit_BaseMonsterDamage => v.m_dDecrease_Hit_BaseMonsterDamage,
        Base_Decrease_Hit_BossMonsterDamage => v.m_dDecrease_Hit_BossMonsterDamage,
        >= Base_Increase_Gain_EquipmentItem and <= Base_Increase_Gain_ExpAmount => v.GetRefStatValue(eType),
        Base_ExtraGear_Payload => v.m_dExtragear_Payload,
        _ => 0,
    };

    /// <summary>One draw decides: a higher kind of hit needs all lower ones to pass too.</summary>
    public static GT_AttackDamageType GetAttackDamageType(double dCriticalRate, double dSuperCriticalRate, double dHyperCriticalRate)
    {
        // With rates of 0.5, 0.2 and 0.05, a draw of 0.6 is normal, 0.3 critical, 0.1 super
        // critical and 0.03 hyper critical. A draw equal to a rate still passes it. The rates
        // don't add up: with a critical rate of 0.1 and a super critical rate of 0.5, a draw of
        // 0.3 stays normal. Drawing anew for each step would multiply the chances.
        double dDraw = Chance.Share;
        return dDraw > dCriticalRate ? GT_AttackDamageType.Normal
            : dDraw > dSuperCriticalRate ? GT_AttackDamageType.Critical
            : dDraw > dHyperCriticalRate ? GT_AttackDamageType.SuperCritical
            : GT_AttackDamageType.HyperCritical;
    }
}
