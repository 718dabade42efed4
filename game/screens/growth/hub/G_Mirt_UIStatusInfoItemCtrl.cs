using static Lanternfall.GT_BaseStatType;

namespace Lanternfall;

/// <summary>One final value of the hero.</summary>
public class G_Mirt_UIStatusInfoItemCtrl : G_UIBase
{
    /// <summary>None until a value has been shown.</summary>
    GT_BaseStatType m_eStatType;
    string m_strStatTitleKey = "";

    protected Label m_vLabel_title;
    protected Label m_vLabel_value;

    public void ResetCtrl(GT_BaseStatType eType)
    {
        if (G_Calculator.FindStatRow(eType) is not { } vRow)
            return;
        m_strStatTitleKey = vRow.a_strNameKey;
        m_vLabel_title.Text = G_Text.Get(m_strStatTitleKey);
        SetStatValue(eType);
    }

    public void SetStatValue(GT_BaseStatType eType)
    {
        if (G_GameFieldMGR.a_vCharStatus is not { } vStatus)
            return;
        m_vLabel_title.Text = G_Text.Get(m_strStatTitleKey);
        m_eStatType = eType;
        m_vLabel_value.Text = G_Calculator.GetStatInputValue(eType, ValueOf(vStatus, eType));
    }

    public void UpdateStatValue()
    {
        if (m_eStatType != None)
            SetStatValue(m_eStatType);
    }

    static double ValueOf(G_CharacterUnitStatus v, GT_BaseStatType eType) => eType switch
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
        Base_Increase_Gain_EquipmentItem => v.m_fIncrease_Gain_EquipmentItem,
        Base_Increase_Gain_EquipmentEnchantItem => v.m_fIncrease_Gain_EquipmentEnchantItem,
        Base_Increase_Gain_SkillEnchantItem => v.m_fIncrease_Gain_SkillEnchantItem,
        Base_Increase_Gain_GoldAmount => v.m_fIncrease_Gain_GoldAmount,
        Base_Increase_Gain_ExpAmount => v.m_fIncrease_Gain_ExpAmount,
        Base_ExtraGear_Payload => v.m_dExtragear_Payload,
        Base_Decrease_BaseMonster_HP => v.m_dDecrease_BaseMonster_HP,
        Base_Decrease_BossMonster_HP => v.m_dDecrease_BossMonster_HP,
        Base_Decrease_SkillCooltime => v.m_dDecrease_SkillCooltime,
        _ => 0,
    };
}
