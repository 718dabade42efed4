/*
 * Turns the overlevel totals held by G_GameMGR into stat values. UpdateStatus clears, asks
 * GetEffect for the level, stat and growth of each kind, and adds them through the private Add,
 * which filters the stats and notes the changed ones for one push at the end. AddStatus puts a
 * single effect on top through the same filter. The totals are only read here, so they must be
 * summed up before UpdateStatus is called.
 */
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

    /// <summary>
    /// Lets five stats through; another one is neither added nor noted as changed. The set is
    /// passed by reference, so that the caller can push once for several effects.
    /// </summary>
    void Add(GT_BaseStatType eType, int iLevel, float fGrow, ref G_StatSet vChanged)
    {
        if (eType is not (GT_BaseStatType.Base_Increase_Attack or GT_BaseStatType.Base_Increase_Defense or GT_BaseStatType.Base_Increase_SkillDamage
            or GT_BaseStatType.Base_CriticalDamage or GT_BaseStatType.Base_Increase_Attack_BaseDamage))
            return;
        // Amounts are added, not set, because two kinds may raise the same stat.
        Add(eType, G_Calculator.GetOverlevelEffectStatValue(iLevel, fGrow));
        vChanged.Add(eType);
    }

    public void UpdateStatus()
    {
        Clear();
        // In other regions the work ends here, with the values cleared.
        if (Player.a_eServerIndex is not (GT_ServerIndex.KR or GT_ServerIndex.Global))
            return;
        var vChanged = new G_StatSet();
        // Counts through the enum, so each kind from Weapon to Wing needs its own case in
        // GetEffect. One without a case would come back as level 0 with growth 0.
        for (var eKind = GT_UIOverlevelEffectType.Weapon; eKind <= GT_UIOverlevelEffectType.Wing; eKind++)
        {
            var (iLevel, eStat, fGrow) = GetEffect(eKind);
            Add(eStat, iLevel, fGrow, ref vChanged);
        }
        vChanged.Push(bSpeeds: false);
    }

    /// <summary>All overlevels of one kind of things, the stat that they raise in the player's region, and by how much each.</summary>
    public static (int Level, GT_BaseStatType Stat, float Grow) GetEffect(GT_UIOverlevelEffectType eKind)
    {
        var vTotals = G_GameMGR.a_instance.m_vOverlevelEffectData;
        var (iLevel, eKorean, eGlobal, fGrow) = eKind switch
        {
            GT_UIOverlevelEffectType.Weapon => (vTotals.m_iOverlevelWeapon, m_eOverlevelEff_StatType_Weapon_KR, m_eOverlevelEff_StatType_Weapon_GB, m_fOverlevelEff_GrowValue_Weapon),
            GT_UIOverlevelEffectType.Helmet => (vTotals.m_iOverlevelHelmet, m_eOverlevelEff_StatType_Helmet_KR, m_eOverlevelEff_StatType_Helmet_GB, m_fOverlevelEff_GrowValue_Helmet),
            GT_UIOverlevelEffectType.Armor => (vTotals.m_iOverlevelArmor, m_eOverlevelEff_StatType_Armor_KR, m_eOverlevelEff_StatType_Armor_GB, m_fOverlevelEff_GrowValue_Armor),
            GT_UIOverlevelEffectType.Ring => (vTotals.m_iOverlevelRing, m_eOverlevelEff_StatType_Ring_KR, m_eOverlevelEff_StatType_Ring_GB, m_fOverlevelEff_GrowValue_Ring),
            GT_UIOverlevelEffectType.Neckless => (vTotals.m_iOverlevelNeckless, m_eOverlevelEff_StatType_Neckless_KR, m_eOverlevelEff_StatType_Neckless_GB, m_fOverlevelEff_GrowValue_Neckless),
            GT_UIOverlevelEffectType.Skill => (vTotals.m_iOverlevelSkill, m_eOverlevelEff_StatType_Skill_KR, m_eOverlevelEff_StatType_Skill_GB, m_fOverlevelEff_GrowValue_Skill),
            GT_UIOverlevelEffectType.Pet => (vTotals.m_iOverlevelPet, m_eOverlevelEff_StatType_Pet_KR, m_eOverlevelEff_StatType_Pet_GB, m_fOverlevelEff_GrowValue_Pet),
            GT_UIOverlevelEffectType.Wing => (vTotals.m_iOverlevelWing, m_eOverlevelEff_StatType_Wing_KR, m_eOverlevelEff_StatType_Wing_GB, m_fOverlevelEff_GrowValue_Wing),
            _ => default,
        };
        // Only Global takes the second stat; each other region gets the Korean one, also where
        // UpdateStatus gives no bonus.
        return (iLevel, Player.a_eServerIndex == GT_ServerIndex.Global ? eGlobal : eKorean, fGrow);
    }
}
