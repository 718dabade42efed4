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
        GT_BaseStatType eArmor;
        switch (G_UserDataMGR.a_instance.a_eServerIndex)
        {
            case GT_ServerIndex.KR:
                eArmor = GT_BaseStatType.Base_Increase_Defense;
                break;
            case GT_ServerIndex.Global:
                eArmor = GT_BaseStatType.Base_Increase_Attack;
                break;
            default:
                return;
        }
        var vChanged = new G_StatSet();
        Add(GT_BaseStatType.Base_Increase_Attack, vTotals.m_iOverlevelWeapon, 0.4f, ref vChanged);
        Add(eArmor, vTotals.m_iOverlevelHelmet, 0.4f, ref vChanged);
        Add(eArmor, vTotals.m_iOverlevelArmor, 0.4f, ref vChanged);
        Add(GT_BaseStatType.Base_Increase_Attack_BaseDamage, vTotals.m_iOverlevelRing, 0.2f, ref vChanged);
        Add(GT_BaseStatType.Base_CriticalDamage, vTotals.m_iOverlevelNeckless, 0.2f, ref vChanged);
        Add(GT_BaseStatType.Base_Increase_SkillDamage, vTotals.m_iOverlevelSkill, 0.1f, ref vChanged);
        Add(GT_BaseStatType.Base_CriticalDamage, vTotals.m_iOverlevelPet, 0.4f, ref vChanged);
        Add(GT_BaseStatType.Base_Increase_Attack, vTotals.m_iOverlevelWing, 0.6f, ref vChanged);
        vChanged.Push(bSpeeds: false);
    }
}
