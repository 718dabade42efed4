/*
 * Holds the skill buffs as one value per stat. InsertBuffStatus finds the stat of a buff kind,
 * overwrites its value and pushes it with speeds; the end of a buff goes the same way with 0.
 * UpdateStatus fills the container again from the unit's running buffs.
 */
namespace Lanternfall;

/// <summary>Skill buffs on the character. A new buff of a kind replaces the old one.</summary>
public class G_BuffStatus : G_StatValues
{
    /// <summary>
    /// A kind without a case becomes None, which is neither stored nor pushed as long as its number
    /// lies outside the two ranges of Place.
    /// </summary>
    static GT_BaseStatType StatOf(GT_BuffType eType) => eType switch
    {
        GT_BuffType.Increase_Attack => GT_BaseStatType.Base_Increase_Attack,
        GT_BuffType.Increase_Defense => GT_BaseStatType.Base_Increase_Defense,
        GT_BuffType.Increase_AttackSpeed => GT_BaseStatType.Base_AttackSpeed,
        GT_BuffType.Increase_MoveSpeed => GT_BaseStatType.Base_MoveSpeed,
        GT_BuffType.Increase_AttackDamage => GT_BaseStatType.Base_Increase_Attack_BaseDamage,
        GT_BuffType.Increase_SkillDamage => GT_BaseStatType.Base_Increase_SkillDamage,
        GT_BuffType.Increase_CriticalDamage => GT_BaseStatType.Base_CriticalDamage,
        GT_BuffType.Increase_SuperCriticalDamage => GT_BaseStatType.Base_SuperCriticalDamage,
        GT_BuffType.Increase_HyperCriticalDamage => GT_BaseStatType.Base_HyperCriticalDamage,
        _ => GT_BaseStatType.None,
    };

    public void ResetStatus() => Clear();

    /// <summary>
    /// Set clears before it adds, so 0.3 after 0.2 leaves 0.3, not 0.5.
    /// </summary>
    public void InsertBuffStatus(GT_BuffType eType, float fValue)
    {
        Set(StatOf(eType), fValue);
        G_StatSet.Of(StatOf(eType)).Push(bSpeeds: true);
    }

    /// <summary>The buff has run out.</summary>
    public void InitBuffStatus(GT_BuffType eType, float fValue) => InsertBuffStatus(eType, 0);

    public void UpdateStatus(G_CharacterUnit? vUnit)
    {
        if (vUnit == null)
            return;
        Clear();
        // If the list has two buffs of one kind, the later entry wins.
        foreach (var vBuff in vUnit.m_vBuffList)
            InsertBuffStatus((GT_BuffType)vBuff.m_iType, vBuff.m_fValue);
    }
}
