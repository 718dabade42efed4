/*
 * Boils the character's stats down to one number, the battle power, and keeps the number from
 * before for comparison. UpdateBattlePower first refreshes the values that end in _BP, then adds
 * up what GetPowerScore makes of each stat with its table row. GetPowerValue also reads fields
 * such as m_dHP that UpdateStatus sets, so UpdateStatus has to run for changed stats beforehand,
 * or their old values are counted.
 */
using static Lanternfall.GT_BaseStatType;

namespace Lanternfall;

public partial class G_CharacterUnitStatus
{
    /// <summary>
    /// Read once and kept, as the loop over all stats runs at each update.
    /// </summary>
    static readonly GT_BaseStatType[] m_arrayStats = Enum.GetValues<GT_BaseStatType>();

    BigInteger m_iPrevBattlePower, m_iBattlePower;

    public BigInteger a_iBattlePower => m_iBattlePower;

    /// <summary>The value before the last update.</summary>
    public BigInteger a_iPrevBattlePower => m_iPrevBattlePower;

    /// <summary>
    /// Each call moves the previous value on, even when no stat has changed: after a rise from 100
    /// to 150, a second call leaves 150 in both fields and the difference is lost.
    /// </summary>
    public void UpdateBattlePower()
    {
        m_iPrevBattlePower = m_iBattlePower;
        UpdateBattlePowerVariables();
        // The sum is built in the field itself, so it must start from zero; until the loop ends,
        // a_iBattlePower shows a partial sum.
        m_iBattlePower = 0;
        foreach (var eType in m_arrayStats)
            m_iBattlePower += GetPowerScore(eType);
    }

    /// <summary>A stat's share in the battle power, in whole points.</summary>
    public BigInteger GetPowerScore(GT_BaseStatType eType)
    {
        double dValue = GetPowerValue(eType);
        // A missing row or a zero basis ends here, which also keeps the division below from
        // dividing by zero.
        if (dValue == 0 || G_Calculator.FindStatRow(eType) is not { a_fPowerBasisValue: not 0, a_fPowerScore: not 0 } vRow)
            return 0;
        // A value of 1.5 with basis 0.5 and score 10 gives 30 points. The speeds are narrowed to
        // 32 bits and divided before the score comes in; another order or width can round
        // differently and shift the whole points.
        return eType is Base_AttackSpeed or Base_MoveSpeed
            ? Numbers.ToBig(vRow.a_fPowerScore * ((float)dValue / vRow.a_fPowerBasisValue))
            : Numbers.ToBig(dValue / vRow.a_fPowerBasisValue * vRow.a_fPowerScore);
    }

    /// <summary>Where no monster hurts, what would soften or heal a blow counts for nothing else.</summary>
    internal static bool IsOnlyPower(GT_BaseStatType eType) => !a_bMonstersHurt && eType
        is Base_HP or Base_Defense or Base_Recovery or Base_Increase_HP or Base_Increase_Defense or Base_Increase_Recovery
        or Base_Decrease_HitDamage or Base_Decrease_Hit_BaseMonsterDamage or Base_Decrease_Hit_BossMonsterDamage
        or Wing_Increase_HP or Wing_Increase_Defense
        or Wing_Decrease_HitDamage or Wing_Decrease_Hit_BaseMonsterDamage or Wing_Decrease_Hit_BossMonsterDamage;

    /// <summary>Stats that aren't named here don't count.</summary>
    double GetPowerValue(GT_BaseStatType eType) => eType switch
    {
        Base_Attack => m_dAttack_BP,
        Base_HP => m_dHP,
        Base_Defense => m_dDefense_BP,
        Base_Recovery => m_dRecovery,
        Base_Decrease_HitDamage => m_dDecrease_HitDamage,
        Base_AttackSpeed => m_fAttackSpeed_BP,
        Base_MoveSpeed => m_fMoveSpeed_BP,
        Base_Increase_SkillDamage => m_dIncrease_SkillDamage_BP,
        Base_CriticalRate => m_dCriticalRate,
        Base_CriticalDamage => m_dCriticalDamage_BP,
        Base_SuperCriticalRate => m_dSuperCriticalRate,
        Base_SuperCriticalDamage => m_dSuperCriticalDamage_BP,
        Base_HyperCriticalRate => m_dHyperCriticalRate,
        Base_HyperCriticalDamage => m_dHyperCriticalDamage_BP,
        Base_Increase_Attack_BaseDamage => m_dIncrease_Attack_BaseDamage_BP,
        Base_Increase_Attack_BaseMonsterDamage => m_dIncrease_Attack_BaseMonsterDamage,
        Base_Increase_Attack_BossMonsterDamage => m_dIncrease_Attack_BossMonsterDamage,
        Base_Decrease_Hit_BaseMonsterDamage => m_dDecrease_Hit_BaseMonsterDamage,
        Base_Decrease_Hit_BossMonsterDamage => m_dDecrease_Hit_BossMonsterDamage,
        Base_Increase_BaseDamage_InArena => m_dIncrease_BaseDamage_InArena,
        Base_Increase_SkillDamage_InArena => m_dIncrease_SkillDamage_InArena,
        Base_Increase_CriticalDamage_InArena => m_dIncrease_CriticalDamage_InArena,
        Base_Increase_SuperCriticalDamage_InArena => m_dIncrease_SuperCriticalDamage_InArena,
        Base_Increase_HyperCriticalDamage_InArena => m_dIncrease_HyperCriticalDamage_InArena,
        _ => 0,
    };
}
