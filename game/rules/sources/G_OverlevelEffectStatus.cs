using static Lanternfall.G_Constant;

namespace Lanternfall;

/// <summary>The bonus for all overlevels together. Only two server regions have it, and they differ in what armor gives.</summary>
public class G_OverlevelEffectStatus : G_StatValues
{
    public void ResetStatus() => Clear();

    public void AddStatus(GT_BaseStatType eType, int iLevel, float fGrow)
    {
        var vChanged = new G_StatSet();
        Add(eType, iLevel, fGrow, ref vChanged);
        vChanged.Push(bSpeeds: false);
    }

    void Add(GT_BaseStatType eType, int iLevel, float fGrow, ref G_StatSet vChanged)
    {
        if (eType is not (GT_BaseStatType.Base_Increase_Attack or GT_BaseStatType.Base_Increase_Defense or GT_BaseStatType.Base_Increase_SkillDamage
            or GT_BaseStatType.Base_CriticalDamage or GT_BaseStatType.Base_Increase_Attack_BaseDamage))
            return;
        Add(eType, G_Calculator.GetOverlevelEffectStatValue(iLevel, fGrow));
        vChanged.Add(eType);
    }

    public void UpdateStatus()
    {
        Clear();
        if (G_GameMGR.a_instance.m_vOverlevelEffectData is not { } vTotals)
            return;
        var eRegion = Player.a_eServerIndex;
        if (eRegion is not (GT_ServerIndex.KR or GT_ServerIndex.Global))
            return;
        var vChanged = new G_StatSet();
        Raise(m_eOverlevelEff_StatType_Weapon_KR, m_eOverlevelEff_StatType_Weapon_GB, vTotals.m_iOverlevelWeapon, m_fOverlevelEff_GrowValue_Weapon);
        Raise(m_eOverlevelEff_StatType_Helmet_KR, m_eOverlevelEff_StatType_Helmet_GB, vTotals.m_iOverlevelHelmet, m_fOverlevelEff_GrowValue_Helmet);
        Raise(m_eOverlevelEff_StatType_Armor_KR, m_eOverlevelEff_StatType_Armor_GB, vTotals.m_iOverlevelArmor, m_fOverlevelEff_GrowValue_Armor);
        Raise(m_eOverlevelEff_StatType_Ring_KR, m_eOverlevelEff_StatType_Ring_GB, vTotals.m_iOverlevelRing, m_fOverlevelEff_GrowValue_Ring);
        Raise(m_eOverlevelEff_StatType_Neckless_KR, m_eOverlevelEff_StatType_Neckless_GB, vTotals.m_iOverlevelNeckless, m_fOverlevelEff_GrowValue_Neckless);
        Raise(m_eOverlevelEff_StatType_Skill_KR, m_eOverlevelEff_StatType_Skill_GB, vTotals.m_iOverlevelSkill, m_fOverlevelEff_GrowValue_Skill);
        Raise(m_eOverlevelEff_StatType_Pet_KR, m_eOverlevelEff_StatType_Pet_GB, vTotals.m_iOverlevelPet, m_fOverlevelEff_GrowValue_Pet);
        Raise(m_eOverlevelEff_StatType_Wing_KR, m_eOverlevelEff_StatType_Wing_GB, vTotals.m_iOverlevelWing, m_fOverlevelEff_GrowValue_Wing);
        vChanged.Push(bSpeeds: false);

        void Raise(GT_BaseStatType eKorean, GT_BaseStatType eGlobal, int iLevel, float fGrow) =>
            Add(eRegion == GT_ServerIndex.KR ? eKorean : eGlobal, iLevel, fGrow, ref vChanged);
    }
}
