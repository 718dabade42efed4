/*
 * Combines what levels, gear, wings, buffs and other sources give into the values that fights and
 * the battle power read. UpdateStatus recomputes the values behind one stat,
 * UpdateBattlePowerVariables the set that ends in _BP; both use the same helpers, so a change to a
 * helper reaches both. Rates summed inside one factor add up, while rates with factors of their
 * own multiply, and the grouping differs from stat to stat. Nothing here notices a changed source:
 * update the source first, then call UpdateStatus for its stats, then UpdateBattlePower.
 */
using static Lanternfall.GT_BaseStatType;

namespace Lanternfall;

// How the sources combine. A rate X of a source enters as a factor 1 + X, formed in 32 bits.
public partial class G_CharacterUnitStatus
{
    // Short names, as the formulas need them many times.
    G_AccountLevelStatus AL => m_vAccountLevelStatus;
    G_BaseStatus BS => m_vBaseStatus;
    G_PropertyStatus PR => m_vPropertyStatus;
    G_WingStatus WG => m_vWingStatus;
    G_AbilityStatus AB => m_vAbilityStatus;
    G_HoldingEffectStatus HO => m_vHoldingEffectStatus;
    G_EquipEffectStatus EQ => m_vEquipEffectStatus;
    G_WakeupEffectStatus WU => m_vWakeupEffectStatus;
    G_MirtEnchantStatus EN => m_vEnchantStatus;
    G_PotentialStatus PO => m_vPotentialStatus;
    G_BuffStatus BF => m_vBuffStatus;
    G_DebuffStatus DB => m_vDebuffStatus;
    G_AdBuffStatus AD => m_vAdBuffStatus;
    G_RidingEffectStatus RI => m_vRidingEffectStatus;
    G_CostumeEffectStatus CO => m_vCostumeEffectStatus;
    G_OverlevelEffectStatus OV => m_vOverlevelEffectStatus;
    G_ArtifactStatus AR => m_vArtifactStatus;

    /// <summary>Computes the final values that depend on one stat. Wing stats count toward the stat of the same name.</summary>
    public void UpdateStatus(GT_BaseStatType eType)
    {
        // A flat stat, its rate and its wing rate share a case because all of them enter the same
        // result. A stat without a case changes nothing, and the battle power doesn't follow by
        // itself.
        switch (eType)
        {
            case Base_Attack or Base_Increase_Attack or Wing_Increase_Attack:
                // PlainAttack already holds the flat bonuses, so these factors raise them too: 150
                // levelled plus 50 flat with a buff of 0.1 gives 220. The debuff rate is negated,
                // so 0.3 becomes the factor 0.7.
                m_dAttack = Grow(PlainAttack, AD[Base_Increase_Attack], BF[Base_Increase_Attack], -DB[Base_Increase_Attack], OV[Base_Increase_Attack], AR[Base_Increase_Attack]);
                break;
            case Base_HP or Base_Increase_HP or Wing_Increase_HP:
                // The 0 stands for the account level, which raises attack and defence but not
                // health. No buff enters here, so the battle power can read this same field.
                m_dHP = Grow(Plain(Base_HP, Base_Increase_HP, Wing_Increase_HP, 0), AR[Base_Increase_HP]);
                break;
            case Base_Defense or Base_Increase_Defense or Wing_Increase_Defense:
                m_dDefense = Grow(PlainDefense, AD[Base_Increase_Defense], BF[Base_Increase_Defense], -DB[Base_Increase_Defense], OV[Base_Increase_Defense], AR[Base_Increase_Defense]);
                break;
            case Base_Recovery or Base_Increase_Recovery:
                m_dRecovery = Grow(PlainRecovery, AR[Base_Increase_Recovery]);
                break;
            case Base_Decrease_HitDamage or Wing_Decrease_HitDamage:
                // Shares of damage taken away, added instead of multiplied. Suffer subtracts this
                // sum and the one for the monster's kind from 1 and stops at 0, so totals above 1
                // do no harm there.
                m_dDecrease_HitDamage = PR[Base_Decrease_HitDamage] + EQ[Base_Decrease_HitDamage] + WG[Wing_Decrease_HitDamage];
                break;
            case Base_AttackSpeed or Wing_Increase_AttackSpeed:
                // Speeds add up without factors: 1.0 with a buff of 0.2 and a debuff of 0.5 gives
                // 0.7. No lower limit is applied here.
                m_fAttackSpeed = PlainSpeed(Base_AttackSpeed, Wing_Increase_AttackSpeed) + BF[Base_AttackSpeed] - DB[Base_AttackSpeed] + AR[Base_AttackSpeed];
                break;
            case Base_MoveSpeed or Wing_Increase_MoveSpeed:
                m_fMoveSpeed = PlainSpeed(Base_MoveSpeed, Wing_Increase_MoveSpeed) + BF[Base_MoveSpeed] - DB[Base_MoveSpeed] + AR[Base_MoveSpeed];
                break;
            case Base_Increase_SkillDamage or Wing_Increase_SkillDamage:
                m_dIncrease_SkillDamage = SkillDamage(BF[Base_Increase_SkillDamage], RI[Base_Increase_SkillDamage]);
                break;
            case Base_CriticalRate:
                // Chances are plain sums, and the three critical rates draw on different sources:
                // this one leaves out HO and WU, which the two higher ones include, and AR counts
                // for the hyper rate alone.
                m_dCriticalRate = BS[eType] + PR[eType] + PO[eType];
                break;
            case Base_CriticalDamage or Wing_Increase_CriticalDamage:
                m_dCriticalDamage = CriticalDamage(BF[Base_CriticalDamage]);
                break;
            case Base_SuperCriticalRate:
                m_dSuperCriticalRate = BS[eType] + PR[eType] + HO[eType] + PO[eType] + WU[eType];
                break;
            case Base_SuperCriticalDamage or Wing_Increase_SuperCriticalDamage:
                m_dSuperCriticalDamage = HighCriticalDamage(Base_SuperCriticalDamage, Wing_Increase_SuperCriticalDamage, BF[Base_SuperCriticalDamage]);
                break;
            case Base_HyperCriticalRate:
                m_dHyperCriticalRate = BS[eType] + PR[eType] + HO[eType] + PO[eType] + WU[eType] + AR[eType];
                break;
            case Base_HyperCriticalDamage or Wing_Increase_HyperCriticalDamage:
                m_dHyperCriticalDamage = HighCriticalDamage(Base_HyperCriticalDamage, Wing_Increase_HyperCriticalDamage, BF[Base_HyperCriticalDamage]);
                break;
            case Base_Increase_Attack_BaseDamage or Wing_Increase_Attack_BaseDamage:
                m_dIncrease_Attack_BaseDamage = BaseDamage(BF[Base_Increase_Attack_BaseDamage], RI[Base_Increase_Attack_BaseDamage]);
                break;
            case Base_Increase_Attack_BaseMonsterDamage or Wing_Increase_Attack_BaseMonsterDamage:
                m_dIncrease_Attack_BaseMonsterDamage = MonsterDamage(Base_Increase_Attack_BaseMonsterDamage, Wing_Increase_Attack_BaseMonsterDamage);
                break;
            case Base_Increase_Attack_BossMonsterDamage or Wing_Increase_Attack_BossMonsterDamage:
                m_dIncrease_Attack_BossMonsterDamage = MonsterDamage(Base_Increase_Attack_BossMonsterDamage, Wing_Increase_Attack_BossMonsterDamage);
                break;
            case Base_Decrease_Hit_BaseMonsterDamage or Wing_Decrease_Hit_BaseMonsterDamage:
                m_dDecrease_Hit_BaseMonsterDamage =
                    EQ[Base_Decrease_Hit_BaseMonsterDamage] + WG[Wing_Decrease_Hit_BaseMonsterDamage] + AR[Base_Decrease_Hit_BaseMonsterDamage];
                break;
            case Base_Decrease_Hit_BossMonsterDamage or Wing_Decrease_Hit_BossMonsterDamage:
                m_dDecrease_Hit_BossMonsterDamage =
                    EQ[Base_Decrease_Hit_BossMonsterDamage] + WG[Wing_Decrease_Hit_BossMonsterDamage] + AR[Base_Decrease_Hit_BossMonsterDamage];
                break;
            case Base_Increase_Gain_EquipmentItem:
                m_fIncrease_Gain_EquipmentItem = ItemGain(eType);
                break;
            case Base_Increase_Gain_EquipmentEnchantItem:
                m_fIncrease_Gain_EquipmentEnchantItem = ItemGain(eType);
                break;
            case Base_Increase_Gain_SkillEnchantItem:
                m_fIncrease_Gain_SkillEnchantItem = ItemGain(eType);
                break;
            case Base_Increase_Gain_GoldAmount:
                m_fIncrease_Gain_GoldAmount = AmountGain(eType);
                break;
            case Base_Increase_Gain_ExpAmount:
                m_fIncrease_Gain_ExpAmount = AmountGain(eType);
                break;
            case Base_Increase_BaseDamage_InArena:
                m_dIncrease_BaseDamage_InArena = Arena(eType);
                break;
            case Base_Increase_SkillDamage_InArena:
                m_dIncrease_SkillDamage_InArena = Arena(eType);
                break;
            case Base_Increase_CriticalDamage_InArena:
                m_dIncrease_CriticalDamage_InArena = Arena(eType);
                break;
            case Base_Increase_SuperCriticalDamage_InArena:
                m_dIncrease_SuperCriticalDamage_InArena = Arena(eType);
                break;
            case Base_Increase_HyperCriticalDamage_InArena:
                m_dIncrease_HyperCriticalDamage_InArena = Arena(eType);
                break;
            // From here on each stat has a single source, whose rate is passed on unchanged.
            case Base_ExtraGear_Payload:
                m_dExtragear_Payload = EQ[eType];
                break;
            case Base_Decrease_BaseMonster_HP:
                m_dDecrease_BaseMonster_HP = AR[eType];
                break;
            case Base_Decrease_BossMonster_HP:
                m_dDecrease_BossMonster_HP = AR[eType];
                break;
            case Base_Decrease_SkillCooltime:
                m_dDecrease_SkillCooltime = AR[eType];
                break;
        }
    }

    /// <summary>The same values without buffs, debuffs and riding, for the battle power.</summary>
    public void UpdateBattlePowerVariables()
    {
        // AD, OV and AR stay in; only BF and DB are left out. The factors must otherwise match
        // those in UpdateStatus, or the battle power drifts from the real attack.
        m_dAttack_BP = Grow(PlainAttack, AD[Base_Increase_Attack], OV[Base_Increase_Attack], AR[Base_Increase_Attack]);
        m_dDefense_BP = Grow(PlainDefense, AD[Base_Increase_Defense], OV[Base_Increase_Defense], AR[Base_Increase_Defense]);
        m_fAttackSpeed_BP = PlainSpeed(Base_AttackSpeed, Wing_Increase_AttackSpeed) + AR[Base_AttackSpeed];
        m_fMoveSpeed_BP = PlainSpeed(Base_MoveSpeed, Wing_Increase_MoveSpeed) + AR[Base_MoveSpeed];
        // A 0 for buff or riding leaves its factor or sum as it was, so the formulas needn't be
        // written twice.
        m_dIncrease_SkillDamage_BP = SkillDamage(0, 0);
        m_dCriticalDamage_BP = CriticalDamage(0);
        m_dSuperCriticalDamage_BP = HighCriticalDamage(Base_SuperCriticalDamage, Wing_Increase_SuperCriticalDamage, 0);
        m_dHyperCriticalDamage_BP = HighCriticalDamage(Base_HyperCriticalDamage, Wing_Increase_HyperCriticalDamage, 0);
        m_dIncrease_Attack_BaseDamage_BP = BaseDamage(0, 0);
    }

    /// <summary>
    /// The account rate joins the rates of BS and HO in one factor: 100 levelled with 0.2 from BS
    /// and 0.3 from the account gives 150, not 156.
    /// </summary>
    double PlainAttack => Plain(Base_Attack, Base_Increase_Attack, Wing_Increase_Attack, AL[Base_Increase_Attack]);
    double PlainDefense => Plain(Base_Defense, Base_Increase_Defense, Wing_Increase_Defense, AL[Base_Increase_Defense]);

    /// <summary>The levelled value with all lasting increases, and the flat bonuses, which no increase touches.</summary>
    double Plain(GT_BaseStatType eFlat, GT_BaseStatType eRate, GT_BaseStatType eWing, float fAccount) =>
        Grow((double)BS.Flat(eFlat) * (1 + BS[eRate] + HO[eRate] + fAccount),
            PR[eRate], AB[eRate], EQ[eRate], PO[eRate], WG[eWing], WU[eRate], EN[eRate], CO[eRate]) + FlatBonus(eFlat);

    /// <summary>
    /// Has its own formula because WG, WU, CO and the account level, which Plain includes, give
    /// nothing to recovery.
    /// </summary>
    double PlainRecovery =>
        Grow((double)BS.Flat(Base_Recovery) * (1 + BS[Base_Increase_Recovery] + HO[Base_Increase_Recovery]),
            PR[Base_Increase_Recovery], AB[Base_Increase_Recovery], EQ[Base_Increase_Recovery], PO[Base_Increase_Recovery], EN[Base_Increase_Recovery]) + FlatBonus(Base_Recovery);

    /// <summary>
    /// The sum is narrowed to 32 bits, which hold about seven digits: 16,777,217 becomes
    /// 16,777,216.
    /// </summary>
    float FlatBonus(GT_BaseStatType eFlat) => (float)(AB.Flat(eFlat) + HO.Flat(eFlat) + EQ.Flat(eFlat) + PO.Flat(eFlat) + EN.Flat(eFlat));

    float PlainSpeed(GT_BaseStatType eBase, GT_BaseStatType eWing) => BS[eBase] + PR[eBase] + EQ[eBase] + PO[eBase] + WG[eWing] + WU[eBase];

    /// <summary>
    /// PR and HO form the starting value and everything else only scales it, so when both are 0 the
    /// result is 0 whatever the other sources give. The same holds for BaseDamage and
    /// MonsterDamage.
    /// </summary>
    float SkillDamage(float fBuff, float fRiding)
    {
        const GT_BaseStatType e = Base_Increase_SkillDamage;
        return Grow(PR[e] + HO[e], EQ[e], AB[e], PO[e], WG[Wing_Increase_SkillDamage], WU[e], EN[e]) * (1 + AD[e] + fBuff + fRiding) * (1 + OV[e]) * (1 + AR[e]);
    }

    /// <summary>
    /// Unlike skill damage, this starts from BS as well, and riding has no part in it.
    /// </summary>
    float CriticalDamage(float fBuff)
    {
        const GT_BaseStatType e = Base_CriticalDamage;
        return Grow(BS[e] + PR[e] + HO[e], EQ[e], AB[e], WG[Wing_Increase_CriticalDamage], WU[e], PO[e], EN[e]) * (1 + AD[e] + fBuff) * (1 + OV[e]) * (1 + AR[e]);
    }

    /// <summary>
    /// The buff has a factor of its own here, and AD and OV don't count.
    /// </summary>
    float HighCriticalDamage(GT_BaseStatType e, GT_BaseStatType eWing, float fBuff) =>
        Grow(BS[e] + PR[e] + HO[e], AB[e], EQ[e], PO[e], WG[eWing], WU[e], EN[e], fBuff, AR[e]);

    /// <summary>
    /// AD has its own factor, whereas SkillDamage adds it to the buff: 0.5 from each gives 2.25
    /// here but 2 there.
    /// </summary>
    float BaseDamage(float fBuff, float fRiding)
    {
        const GT_BaseStatType e = Base_Increase_Attack_BaseDamage;
        return Grow(PR[e] + HO[e], AB[e], EQ[e], PO[e], WG[Wing_Increase_Attack_BaseDamage], WU[e], EN[e]) * (1 + fBuff + fRiding) * (1 + OV[e]) * (1 + AR[e]) * (1 + AD[e]);
    }

    /// <summary>
    /// Takes no buff, so fights and the battle power share its result.
    /// </summary>
    float MonsterDamage(GT_BaseStatType e, GT_BaseStatType eWing) => Grow(PR[e] + HO[e], AB[e], EQ[e], PO[e], WG[eWing], WU[e], EN[e], AR[e]);

    float ItemGain(GT_BaseStatType e) => PR[e] + AB[e] + EQ[e] + PO[e] + EN[e];
    /// <summary>
    /// The same sources as ItemGain in another order; sums in 32 bits can differ in their last
    /// digits by order, so merging the two may change results.
    /// </summary>
    float AmountGain(GT_BaseStatType e) => PR[e] + AB[e] + EQ[e] + EN[e] + PO[e];
    float Arena(GT_BaseStatType e) => HO[e] + EQ[e] + PO[e] + WU[e] + EN[e];

    /// <summary>
    /// Each rate multiplies what the ones before it left: 100 with 0.5 and 0.2 gives 180, not 170.
    /// A rate of -1 gives 0.
    /// </summary>
    static double Grow(double dValue, params ReadOnlySpan<float> arrayRates)
    {
        foreach (float fRate in arrayRates)
            dValue *= 1 + fRate;
        return dValue;
    }

    /// <summary>
    /// Chosen when the first argument is a float, and then the whole product stays in 32 bits.
    /// Changing the type of that argument switches the overload and with it the rounding.
    /// </summary>
    static float Grow(float fValue, params ReadOnlySpan<float> arrayRates)
    {
        foreach (float fRate in arrayRates)
            fValue *= 1 + fRate;
        return fValue;
    }
}
