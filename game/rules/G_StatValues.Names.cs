/*
 * Gives each stat of a container a readable name, so callers need not pass the enum. A getter
 * holds no value of its own: it looks up the array place on every read and so follows each Add,
 * Subtract or Clear at once. Attack, HP, defense and recovery must go through Flat and the others
 * through the indexer, because each of the two returns 0 for the other's stats. A new name works
 * only if its enum number lies in 101 to 138 or 201 to 215; outside these Place gives -1 and the
 * getter reads 0.
 */
namespace Lanternfall;

// The values by name.
public partial class G_StatValues
{
    /// <summary>
    /// The fraction is lost at each Add, not at the end: adding 1.6 twice gives 1 + 1 = 2, not 3.
    /// </summary>
    public BigInteger a_iAttack => Flat(GT_BaseStatType.Base_Attack);
    public BigInteger a_iHP => Flat(GT_BaseStatType.Base_HP);
    public BigInteger a_iDefense => Flat(GT_BaseStatType.Base_Defense);
    public BigInteger a_iRecovery => Flat(GT_BaseStatType.Base_Recovery);

    /// <summary>
    /// The rate is stored apart from the flat stat and not multiplied in: after Add of 0.1 and 0.05
    /// this reads about 0.15, while a_iAttack stays as it was.
    /// </summary>
    public float a_fIncrease_Attack => this[GT_BaseStatType.Base_Increase_Attack];
    public float a_fIncrease_HP => this[GT_BaseStatType.Base_Increase_HP];
    public float a_fIncrease_Defense => this[GT_BaseStatType.Base_Increase_Defense];
    public float a_fIncrease_Recovery => this[GT_BaseStatType.Base_Increase_Recovery];
    /// <summary>
    /// Returns the amount as it was added, without turning its sign; the reader has to apply it as
    /// a reduction.
    /// </summary>
    public float a_fDecrease_HitDamage => this[GT_BaseStatType.Base_Decrease_HitDamage];
    /// <summary>
    /// This and a_fWing_Increase_AttackSpeed are separate places. A change to either makes
    /// G_CharacterUnitStatus.TakeSpeeds update the unit's attack speed; the two move speeds work
    /// the same way.
    /// </summary>
    public float a_fAttackSpeed => this[GT_BaseStatType.Base_AttackSpeed];
    public float a_fMoveSpeed => this[GT_BaseStatType.Base_MoveSpeed];
    public float a_fIncrease_SkillDamage => this[GT_BaseStatType.Base_Increase_SkillDamage];
    /// <summary>
    /// No upper limit is applied here: 0.7 and 0.5 from two items read as about 1.2. Only Subtract
    /// has a bound, which is 0 at the bottom.
    /// </summary>
    public float a_fCriticalRate => this[GT_BaseStatType.Base_CriticalRate];
    public float a_fCriticalDamage => this[GT_BaseStatType.Base_CriticalDamage];
    public float a_fSuperCriticalRate => this[GT_BaseStatType.Base_SuperCriticalRate];
    public float a_fSuperCriticalDamage => this[GT_BaseStatType.Base_SuperCriticalDamage];
    public float a_fHyperCriticalRate => this[GT_BaseStatType.Base_HyperCriticalRate];
    public float a_fHyperCriticalDamage => this[GT_BaseStatType.Base_HyperCriticalDamage];
    public float a_fIncrease_Attack_BaseDamage => this[GT_BaseStatType.Base_Increase_Attack_BaseDamage];
    public float a_fIncrease_Attack_BaseMonsterDamage => this[GT_BaseStatType.Base_Increase_Attack_BaseMonsterDamage];
    public float a_fIncrease_Attack_BossMonsterDamage => this[GT_BaseStatType.Base_Increase_Attack_BossMonsterDamage];
    public float a_fDecrease_Hit_BaseMonsterDamage => this[GT_BaseStatType.Base_Decrease_Hit_BaseMonsterDamage];
    public float a_fDecrease_Hit_BossMonsterDamage => this[GT_BaseStatType.Base_Decrease_Hit_BossMonsterDamage];
    /// <summary>
    /// This is what one container gives. GetRefStatValue of G_CharacterUnitStatus answers for loot
    /// from the character's final fields instead, so a change here shows there only after a Push.
    /// </summary>
    public float a_fIncrease_Gain_EquipmentItem => this[GT_BaseStatType.Base_Increase_Gain_EquipmentItem];
    public float a_fIncrease_Gain_EquipmentEnchantItem => this[GT_BaseStatType.Base_Increase_Gain_EquipmentEnchantItem];
    public float a_fIncrease_Gain_SkillEnchantItem => this[GT_BaseStatType.Base_Increase_Gain_SkillEnchantItem];
    public float a_fIncrease_Gain_GoldAmount => this[GT_BaseStatType.Base_Increase_Gain_GoldAmount];
    public float a_fIncrease_Gain_ExpAmount => this[GT_BaseStatType.Base_Increase_Gain_ExpAmount];
    public float a_fDefensePenetration => this[GT_BaseStatType.Base_DefensePenetration];
    public float a_fIncrease_BaseDamage_InArena => this[GT_BaseStatType.Base_Increase_BaseDamage_InArena];
    public float a_fIncrease_SkillDamage_InArena => this[GT_BaseStatType.Base_Increase_SkillDamage_InArena];
    public float a_fIncrease_CriticalDamage_InArena => this[GT_BaseStatType.Base_Increase_CriticalDamage_InArena];
    public float a_fIncrease_SuperCriticalDamage_InArena => this[GT_BaseStatType.Base_Increase_SuperCriticalDamage_InArena];
    public float a_fIncrease_HyperCriticalDamage_InArena => this[GT_BaseStatType.Base_Increase_HyperCriticalDamage_InArena];
    /// <summary>
    /// The enum member is spelled ExtraGear, so a case-sensitive search for one spelling misses the
    /// other.
    /// </summary>
    public float a_fExtragear_Payload => this[GT_BaseStatType.Base_ExtraGear_Payload];
    /// <summary>
    /// This stat and a_fDecrease_SkillCooltime bound the last range in G_ArtifactStatus.Takes, so
    /// moving either in the enum changes what artifacts may give.
    /// </summary>
    public float a_fDecrease_BaseMonster_HP => this[GT_BaseStatType.Base_Decrease_BaseMonster_HP];
    public float a_fDecrease_BossMonster_HP => this[GT_BaseStatType.Base_Decrease_BossMonster_HP];
    public float a_fDecrease_SkillCooltime => this[GT_BaseStatType.Base_Decrease_SkillCooltime];

    /// <summary>
    /// Wing stats follow the base stats in the same arrays: enum number 201 lands at 201 - 201 + 38
    /// = 38, and 215 at 52, the last of 53 places. More base stats would shift them, so
    /// m_iLastBase, m_iWingPlace and m_iCount must change together. G_StatSet keeps one bit per
    /// place in a ulong, which leaves room for 64.
    /// </summary>
    public float a_fWing_Increase_Attack => this[GT_BaseStatType.Wing_Increase_Attack];
    public float a_fWing_Increase_HP => this[GT_BaseStatType.Wing_Increase_HP];
    public float a_fWing_Increase_Defense => this[GT_BaseStatType.Wing_Increase_Defense];
    public float a_fWing_Decrease_HitDamage => this[GT_BaseStatType.Wing_Decrease_HitDamage];
    public float a_fWing_Increase_AttackSpeed => this[GT_BaseStatType.Wing_Increase_AttackSpeed];
    public float a_fWing_Increase_MoveSpeed => this[GT_BaseStatType.Wing_Increase_MoveSpeed];
    public float a_fWing_Increase_SkillDamage => this[GT_BaseStatType.Wing_Increase_SkillDamage];
    public float a_fWing_Increase_CriticalDamage => this[GT_BaseStatType.Wing_Increase_CriticalDamage];
    public float a_fWing_Increase_SuperCriticalDamage => this[GT_BaseStatType.Wing_Increase_SuperCriticalDamage];
    public float a_fWing_Increase_HyperCriticalDamage => this[GT_BaseStatType.Wing_Increase_HyperCriticalDamage];
    public float a_fWing_Increase_Attack_BaseDamage => this[GT_BaseStatType.Wing_Increase_Attack_BaseDamage];
    public float a_fWing_Increase_Attack_BaseMonsterDamage => this[GT_BaseStatType.Wing_Increase_Attack_BaseMonsterDamage];
    public float a_fWing_Increase_Attack_BossMonsterDamage => this[GT_BaseStatType.Wing_Increase_Attack_BossMonsterDamage];
    public float a_fWing_Decrease_Hit_BaseMonsterDamage => this[GT_BaseStatType.Wing_Decrease_Hit_BaseMonsterDamage];
    public float a_fWing_Decrease_Hit_BossMonsterDamage => this[GT_BaseStatType.Wing_Decrease_Hit_BossMonsterDamage];
}
