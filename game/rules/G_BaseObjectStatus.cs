/*
 * Adds up stat values by type on top of G_StatValues, with virtual methods for subclasses that
 * know their source. Effects, potentials and abilities pass through AddOwn, which drops wing
 * stats, while AddBaseStatus adds whatever it is given.
 */
namespace Lanternfall;

/// <summary>The stats that one source gives, filled from the player's records and the tables.</summary>
public class G_BaseObjectStatus : G_StatValues
{
    public virtual void ResetStatus() => Clear();
    public virtual void InitializeStatus() { }
    /// <summary>
    /// Only empties the values here, so an override that calls it has to do so before adding its
    /// own.
    /// </summary>
    public virtual void UpdateStatus() => Clear();

    public void AddBaseStatus(GT_BaseStatType eType, float fValue) => Add(eType, fValue);

    public void AddEffectStatus(int iLevel, G_EffectStatClass vEffect) =>
        AddOwn(vEffect.a_eStatType, G_Calculator.GetEffectStatValue(iLevel, vEffect));

    public void AddEffectStatus(int iLevel, GT_BaseStatType eType, float fValue, float fGrowValue) =>
        AddOwn(eType, G_Calculator.GetEffectStatValue(iLevel, fValue, fGrowValue));

    public void SubEffectStatus(int iLevel, G_EffectStatClass vEffect) =>
        SubEffectStatus(iLevel, vEffect.a_eStatType, vEffect.a_fValue, vEffect.a_fGrowValue);

    public void SubEffectStatus(int iLevel, GT_BaseStatType eType, float fValue, float fGrowValue)
    {
        // Mirrors the filter in AddOwn; without it a wing stat would lose an amount that was never
        // added.
        if (!IsWing(eType))
            Subtract(eType, G_Calculator.GetEffectStatValue(iLevel, fValue, fGrowValue));
    }

    public void AddPotential(int iPotentialID, float fValue)
    {
        // The row only names the stat; the value is added as given, and an unknown id adds
        // nothing.
        if (Row<G_PotentialData>(iPotentialID) is { } vRow)
            AddOwn(vRow.a_eStatType, fValue);
    }

    public void AddAbilityStatus(int iAbilityID, float fValue)
    {
        if (Row<G_AbilityData>(iAbilityID) is { } vRow)
            AddOwn(vRow.a_eStatType, fValue);
    }

    // Effects, potentials and abilities don't reach the wing stats: those are levelled on their own screen.
    void AddOwn(GT_BaseStatType eType, float fValue)
    {
        if (!IsWing(eType))
            Add(eType, fValue);
    }

    /// <summary>
    /// Goes by enum order: every type from Wing_Increase_Attack upwards counts as a wing stat, so
    /// other types must be numbered below it.
    /// </summary>
    static bool IsWing(GT_BaseStatType eType) => eType >= GT_BaseStatType.Wing_Increase_Attack;
}
