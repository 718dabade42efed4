/*
 * Adds up the wing rates of several sources each time a property is read, so nothing is stored and
 * no update call is needed beyond those of the sources. WornWingTotal takes the levelled wing
 * stats and the equipment, and WingTotal adds waking and enchanting.
 */
using static Lanternfall.GT_BaseStatType;

namespace Lanternfall;

// The wing stats of all sources together. The final values don't use them: they take the levelled wing stats alone.
public partial class G_CharacterUnitStatus
{
    public double a_dWing_Increase_Attack => WingTotal(Wing_Increase_Attack);
    public double a_dWing_Increase_HP => WingTotal(Wing_Increase_HP);
    public double a_dWing_Increase_Defense => WingTotal(Wing_Increase_Defense);
    /// <summary>
    /// Levelled wing stats alone, the same share that UpdateStatus takes for this stat.
    /// </summary>
    public double a_dWing_Decrease_HitDamage => WG[Wing_Decrease_HitDamage];
    public double a_dWing_Increase_AttackSpeed => WornWingTotal(Wing_Increase_AttackSpeed);
    public double a_dWing_Increase_MoveSpeed => WornWingTotal(Wing_Increase_MoveSpeed);
    public double a_dWing_Increase_SkillDamage => WingTotal(Wing_Increase_SkillDamage);
    public double a_dWing_Increase_CriticalDamage => WingTotal(Wing_Increase_CriticalDamage);
    public double a_dWing_Increase_SuperCriticalDamage => WingTotal(Wing_Increase_SuperCriticalDamage);
    public double a_dWing_Increase_HyperCriticalDamage => WingTotal(Wing_Increase_HyperCriticalDamage);
    public double a_dWing_Increase_Attack_BaseDamage => WingTotal(Wing_Increase_Attack_BaseDamage);
    public double a_dWing_Increase_Attack_BaseMonsterDamage => WingTotal(Wing_Increase_Attack_BaseMonsterDamage);
    public double a_dWing_Increase_Attack_BossMonsterDamage => WingTotal(Wing_Increase_Attack_BossMonsterDamage);
    public double a_dWing_Decrease_Hit_BaseMonsterDamage => WG[Wing_Decrease_Hit_BaseMonsterDamage];
    public double a_dWing_Decrease_Hit_BossMonsterDamage => WG[Wing_Decrease_Hit_BossMonsterDamage];

    float WornWingTotal(GT_BaseStatType e) => WG[e] + EQ[e];
    /// <summary>
    /// A plain sum, not a product: 0.10 and 0.05 from WornWingTotal with 0.02 and 0.03 here make
    /// 0.20.
    /// </summary>
    float WingTotal(GT_BaseStatType e) => WornWingTotal(e) + WU[e] + EN[e];
}
