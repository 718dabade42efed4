/*
 * Holds the debuffs as sums to be taken off, using the same rate stats as the buffs. Adding and
 * ending a debuff both change the sum and push it with speeds, and UpdateStaus builds the sums
 * again from the unit's list.
 */
namespace Lanternfall;

/// <summary>What debuffs take off the character's stats. Unlike buffs, those of one kind add up.</summary>
public class G_DebuffStatus : G_StatValues
{
    static GT_BaseStatType StatOf(GT_DebuffType eType) => eType switch
    {
        GT_DebuffType.Decrease_Attack => GT_BaseStatType.Base_Increase_Attack,
        GT_DebuffType.Decrease_Defense => GT_BaseStatType.Base_Increase_Defense,
        GT_DebuffType.Decrease_AttackSpeed => GT_BaseStatType.Base_AttackSpeed,
        GT_DebuffType.Decrease_MoveSpeed => GT_BaseStatType.Base_MoveSpeed,
        _ => GT_BaseStatType.None,
    };

    public void ResetStatus() => Clear();

    public void AddDebuffStatus(GT_DebuffType eType, float fValue)
    {
        Add(StatOf(eType), fValue);
        G_StatSet.Of(StatOf(eType)).Push(bSpeeds: true);
    }

    /// <summary>
    /// The value must be the one that was added: of 0.2 + 0.1, ending the first leaves about 0.1.
    /// The sum stops at 0.
    /// </summary>
    public void SubDebuffStatus(GT_DebuffType eType, float fValue)
    {
        Subtract(StatOf(eType), fValue);
        G_StatSet.Of(StatOf(eType)).Push(bSpeeds: true);
    }

    public void UpdateStaus(G_CharacterUnit? vUnit)
    {
        if (vUnit == null)
            return;
        // The loop adds, so without this each running debuff would count twice after a second
        // update.
        Clear();
        foreach (var vDebuff in vUnit.m_vDebuffList)
            AddDebuffStatus((GT_DebuffType)vDebuff.m_iType, vDebuff.m_fValue);
    }
}
