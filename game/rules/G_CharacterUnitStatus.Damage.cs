namespace Lanternfall;

public partial class G_CharacterUnitStatus
{
    /// <summary>What a normal blow takes from the target; only monsters have anything to lose.</summary>
    public BigInteger GetAttackDamage(out GT_AttackDamageType eType, G_UnitBase? vTarget)
    {
        eType = RollType(vTarget);
        return WithCriticals(eType, KindOf(vTarget, out double dDefense) switch
        {
            GT_MonsterType.Normal => GetNormalMonsterAttackDamage(dDefense),
            GT_MonsterType.Boss => GetBossMonsterAttackDamage(dDefense),
            _ => 0,
        });
    }

    /// <param name="fSkillDamage">The skill's strength as a share of the attack.</param>
    public BigInteger GetSkillDamage(out GT_AttackDamageType eType, float fSkillDamage, G_UnitBase? vTarget)
    {
        eType = RollType(vTarget);
        return WithCriticals(eType, KindOf(vTarget, out double dDefense) switch
        {
            GT_MonsterType.Normal => GetNormalMonsterSkillAttackDamage(m_dAttack * fSkillDamage, dDefense),
            GT_MonsterType.Boss => GetBossMonsterSkillAttackDamage(m_dAttack * fSkillDamage, dDefense),
            _ => 0,
        });
    }

    public double GetNormalMonsterAttackDamage(double dDefense) => Hit(m_dAttack, dDefense, m_dIncrease_Attack_BaseDamage, m_dIncrease_Attack_BaseMonsterDamage);
    public double GetBossMonsterAttackDamage(double dDefense) => Hit(m_dAttack, dDefense, m_dIncrease_Attack_BaseDamage, m_dIncrease_Attack_BossMonsterDamage);
    public double GetNormalMonsterSkillAttackDamage(double dAttack, double dDefense) => Hit(dAttack, dDefense, m_dIncrease_SkillDamage, m_dIncrease_Attack_BaseMonsterDamage);
    public double GetBossMonsterSkillAttackDamage(double dAttack, double dDefense) => Hit(dAttack, dDefense, m_dIncrease_SkillDamage, m_dIncrease_Attack_BossMonsterDamage);

    /// <summary>No hit is quite like the other: up to a tenth more or less.</summary>
    static double Hit(double dAttack, double dDefense, double dBonus, double dKindBonus) =>
        Strike(dAttack, dDefense) * (1 + dBonus) * (1 + dKindBonus) * (1 + Chance.Range(-0.1f, 0.1f));

    /// <summary>An attack loses as much as the defence outweighs it. Two zeros strike nothing.</summary>
    static double Strike(double dAttack, double dDefense) => dAttack + dDefense == 0 ? 0 : dAttack * (dAttack / (dAttack + dDefense));

    GT_AttackDamageType RollType(G_UnitBase? vTarget) =>
        vTarget == null ? GT_AttackDamageType.Normal : G_Calculator.GetAttackDamageType(m_dCriticalRate, m_dSuperCriticalRate, m_dHyperCriticalRate);

    static GT_MonsterType KindOf(G_UnitBase? vTarget, out double dDefense)
    {
        dDefense = 0;
        if (vTarget is not G_MonsterUnit { Alive: true, m_vMonsterData: { } vRow } vMonster)
            return GT_MonsterType.None;
        // In 32 bits, as long as they can hold it.
        dDefense = (float)vMonster.m_iDefense;
        if (double.IsInfinity(dDefense))
            dDefense = (double)vMonster.m_iDefense;
        return vRow.a_eType;
    }

    /// <summary>Each kind of critical hit includes the lesser ones.</summary>
    BigInteger WithCriticals(GT_AttackDamageType eType, double dDamage)
    {
        if (eType >= GT_AttackDamageType.Critical)
            dDamage *= 1 + m_dCriticalDamage;
        if (eType >= GT_AttackDamageType.SuperCritical)
            dDamage *= 1 + m_dSuperCriticalDamage;
        if (eType >= GT_AttackDamageType.HyperCritical)
            dDamage *= 1 + m_dHyperCriticalDamage;
        return Numbers.ToBig(dDamage);
    }

    /// <summary>What a monster's blow takes from the character.</summary>
    public BigInteger GetHitDamage(G_UnitBase? vAttacker)
    {
        if (vAttacker is not G_MonsterUnit { Alive: true, m_vMonsterData: { } vRow } vMonster)
            return 1;
        return Numbers.ToBig(vRow.a_eType switch
        {
            GT_MonsterType.Normal => GetNormalMonsterHitDamage((double)vMonster.m_iAttack),
            GT_MonsterType.Boss => GetBossMonsterHitDamage((double)vMonster.m_iAttack),
            _ => a_bMonstersHurt ? 1 : 0,
        });
    }

    public double GetNormalMonsterHitDamage(double dAttack) => Suffer(dAttack, m_dDecrease_Hit_BaseMonsterDamage);
    public double GetBossMonsterHitDamage(double dAttack) => Suffer(dAttack, m_dDecrease_Hit_BossMonsterDamage);

    double Suffer(double dAttack, double dDecrease) =>
        a_bMonstersHurt ? Strike(dAttack, m_dDefense) * Math.Max(1 - m_dDecrease_HitDamage - dDecrease, 0) : 0;

    /// <summary>Only one server region has monsters that hurt.</summary>
    internal static bool a_bMonstersHurt => Player.a_eServerIndex == GT_ServerIndex.KR;
}
