namespace Lanternfall;

public partial class G_CharacterUnitStatus
{
    /// <summary>What a normal blow takes from the target; only monsters have anything to lose.</summary>
    public BigInteger GetAttackDamage(out GT_AttackDamageType eType, G_UnitBase? vTarget) =>
        GetDamage(out eType, vTarget, m_dAttack, m_dIncrease_Attack_BaseDamage);

    /// <param name="fSkillDamage">The skill's strength as a share of the attack.</param>
    public BigInteger GetSkillDamage(out GT_AttackDamageType eType, float fSkillDamage, G_UnitBase? vTarget) =>
        GetDamage(out eType, vTarget, m_dAttack * fSkillDamage, m_dIncrease_SkillDamage);

    BigInteger GetDamage(out GT_AttackDamageType eType, G_UnitBase? vTarget, double dAttack, double dBonus)
    {
        eType = GT_AttackDamageType.Normal;
        if (vTarget == null)
            return 0;
        eType = G_Calculator.GetAttackDamageType(m_dCriticalRate, m_dSuperCriticalRate, m_dHyperCriticalRate);
        if (vTarget is not G_MonsterUnit { m_vMonsterData: { } vRow } vMonster)
            return 0;
        double? dKind = vRow.a_eType switch
        {
            GT_MonsterType.Boss => m_dIncrease_Attack_BossMonsterDamage,
            GT_MonsterType.Normal => m_dIncrease_Attack_BaseMonsterDamage,
            _ => null,
        };
        if (dKind is not { } dKindBonus)
            return 0;
        double dDamage = (1 + dKindBonus) * ((1 + dBonus) * Strike(dAttack, ToDefense(vMonster.m_iDefense))) * (1 + Chance.Range(-0.1f, 0.1f));
        if (eType >= GT_AttackDamageType.Critical)
            dDamage *= 1 + m_dCriticalDamage;
        if (eType >= GT_AttackDamageType.SuperCritical)
            dDamage *= 1 + m_dSuperCriticalDamage;
        if (eType >= GT_AttackDamageType.HyperCritical)
            dDamage *= 1 + m_dHyperCriticalDamage;
        return Numbers.ToBig(dDamage);
    }

    // What a skill of a given strength does to a monster, before the kind of hit counts.

    public double GetNormalMonsterSkillAttackDamage(double dAttack, float fDefense) => GetSkillStrike(dAttack, fDefense, m_dIncrease_Attack_BaseMonsterDamage);
    public double GetBossMonsterSkillAttackDamage(double dAttack, float fDefense) => GetSkillStrike(dAttack, fDefense, m_dIncrease_Attack_BossMonsterDamage);

    double GetSkillStrike(double dAttack, float fDefense, double dKindBonus) =>
        Strike(dAttack, fDefense) * (1 + m_dIncrease_SkillDamage) * (1 + dKindBonus) * (1 + Chance.Range(-0.1f, 0.1f));

    /// <summary>What a monster's blow takes from the character. Only one server region has monsters that hurt.</summary>
    public BigInteger GetHitDamage(G_UnitBase? vAttacker)
    {
        if (vAttacker == null || vAttacker is not G_MonsterUnit { m_vMonsterData: { } vRow } vMonster)
            return 1;
        bool bHurts = G_UserDataMGR.a_instance.a_eServerIndex == GT_ServerIndex.KR;
        double? dKind = vRow.a_eType switch
        {
            GT_MonsterType.Boss => m_dDecrease_Hit_BossMonsterDamage,
            GT_MonsterType.Normal => m_dDecrease_Hit_BaseMonsterDamage,
            _ => null,
        };
        if (!bHurts || dKind is not { } dDecrease)
            return bHurts ? 1 : 0;
        return Numbers.ToBig(Strike((double)vMonster.m_iAttack, m_dDefense) * Math.Max(1 - m_dDecrease_HitDamage - dDecrease, 0));
    }

    /// <summary>An attack loses as much as the defence outweighs it. Two zeros strike nothing.</summary>
    static double Strike(double dAttack, double dDefense) => dAttack + dDefense == 0 ? 0 : dAttack * (dAttack / (dAttack + dDefense));

    /// <summary>In 32 bits, as long as they can hold it.</summary>
    static double ToDefense(BigInteger iDefense) => (float)iDefense is var fDefense && float.IsFinite(fDefense) ? fDefense : (double)iDefense;
}
