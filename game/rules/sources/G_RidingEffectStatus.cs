/*
 * Holds the ride effects of the leading pet, cut down to the two stats that Takes allows;
 * UpdateStatus builds them anew, while AddStatus and SubStatus change one at a time.
 */
namespace Lanternfall;

/// <summary>What the leading pet gives while it is ridden.</summary>
public class G_RidingEffectStatus : G_StatValues
{
    static bool Takes(GT_BaseStatType eType) =>
        eType is GT_BaseStatType.Base_Increase_SkillDamage or GT_BaseStatType.Base_Increase_Attack_BaseDamage;

    public void ResetStatus() => Clear();

    public void AddStatus(GT_BaseStatType eType, float fValue)
    {
        if (!Takes(eType))
            return;
        Add(eType, fValue);
        G_StatSet.Of(eType).Push(bSpeeds: false);
    }

    /// <summary>
    /// Uses the same filter as AddStatus, so that nothing is taken off that was never added.
    /// </summary>
    public void SubStatus(GT_BaseStatType eType, float fValue)
    {
        if (!Takes(eType))
            return;
        Subtract(eType, fValue);
        G_StatSet.Of(eType).Push(bSpeeds: false);
    }

    public void UpdateStatus()
    {
        Clear();
        if (G_GameFieldMGR.a_vCharUnit is not { m_eTransformType: GT_TransformType.Riding })
            return;
        int iPet = Player.a_vUserGrowthData.GetCurrentPresetLeaderPet();
        // A pet without a row or without ride effects gives an empty list.
        foreach (var vEffect in Row<G_SupportUnitData>(iPet)?.a_vRideEffects ?? [])
            AddStatus(vEffect.a_eStatType, vEffect.a_fValue);
    }
}
