/*
 * Sums the effects of owned costumes for attack, HP and defense rates. UpdateStatus starts from
 * nothing and goes through all costumes, while the public AddStatus puts one effect on top of what
 * is there. Both use the private Add, which filters the stats; as no speed passes it, the push
 * leaves speeds out.
 */
namespace Lanternfall;

/// <summary>The costume effects of all owned costumes, worn or not.</summary>
public class G_CostumeEffectStatus : G_StatValues
{
    public void ResetStatus() => Clear();

    /// <summary>
    /// Nothing is taken off first, so the same effect given twice counts twice.
    /// </summary>
    public void AddStatus(int iLevel, G_EffectStatClass? vEffect)
    {
        if (vEffect is null)
            return;
        var vChanged = new G_StatSet();
        Add(iLevel, vEffect, ref vChanged);
        vChanged.Push(bSpeeds: false);
    }

    /// <summary>
    /// Other stats are neither added nor marked, so they cause no computation.
    /// </summary>
    void Add(int iLevel, G_EffectStatClass vEffect, ref G_StatSet vChanged)
    {
        if (vEffect.a_eStatType is not (GT_BaseStatType.Base_Increase_Attack or GT_BaseStatType.Base_Increase_HP or GT_BaseStatType.Base_Increase_Defense))
            return;
        Add(vEffect.a_eStatType, G_Calculator.GetEffectStatValue(iLevel, vEffect));
        vChanged.Add(vEffect.a_eStatType);
    }

    public void UpdateStatus()
    {
        Clear();
        var vChanged = new G_StatSet();
        foreach (var vCostume in Player.a_vUserEquipmentData.m_dicCostumes.Values)
            if (vCostume.m_iCount > 0)
                foreach (var vEffect in Row<G_CostumeData>(vCostume.m_iID)?.a_vCostumeEffects ?? [])
                    Add(vCostume.m_iLevel, vEffect, ref vChanged);
        vChanged.Push(bSpeeds: false);
    }
}
