/*
 * Sums the holding effects of equipment, wings, pets, costumes and skills, each kind in its own
 * part. The first four go through the generic Update, which differs by dictionary and table row;
 * skills have their own loop with the same rule. After an item is gained or levelled, the method
 * of its kind is enough, while UpdateStatus refills all parts.
 */
namespace Lanternfall;

/// <summary>What everything owned gives, in use or not. Further copies of an item add nothing.</summary>
public class G_HoldingEffectStatus : G_SumStatus
{
    readonly Part m_vMount = new(), m_vWing = new(), m_vPet = new(), m_vCostume = new(), m_vSkill = new();

    /// <summary>
    /// A new part must be listed here as well, or its values stay out of the sum.
    /// </summary>
    protected override IEnumerable<G_StatValues> Parts => [m_vMount, m_vWing, m_vPet, m_vCostume, m_vSkill];

    static G_UserEquipmentData Owned => Player.a_vUserEquipmentData;

    public void UpdateStatus()
    {
        ResetStatus();
        UpdateMount();
        UpdateWing();
        UpdatePet();
        UpdateCostume();
        UpdateSkill();
    }

    public void UpdateMount() => Update(m_vMount, Owned.m_dicMounts, iID => Row<G_EquipmentData>(iID)?.a_vHoldingEffects);
    public void UpdateWing() => Update(m_vWing, Owned.m_dicWings, iID => Row<G_WingData>(iID)?.a_vHoldingEffects);
    public void UpdatePet() => Update(m_vPet, Owned.m_dicSupportUnits, iID => Row<G_SupportUnitData>(iID)?.a_vHoldingEffects);
    public void UpdateCostume() => Update(m_vCostume, Owned.m_dicCostumes, iID => Row<G_CostumeData>(iID)?.a_vHoldingEffects);

    /// <summary>
    /// The count decides whether an item gives anything, the level how much: five copies at level 3
    /// give the level 3 effects once. Records with count 0 or null are passed over.
    /// </summary>
    void Update<T>(Part vPart, Dictionary<int, T> dicItems, Func<int, List<G_EffectStatClass>?> vGetEffects) where T : G_EquipmentBase => Rebuild(vPart, v =>
    {
        var vChanged = new G_StatSet();
        foreach (var vItem in dicItems.Values)
            if (vItem is { m_iCount: > 0 })
                vChanged.Add(AddEffects(v, vItem.m_iLevel, vGetEffects(vItem.m_iID)));
        return vChanged;
    });

    public void UpdateSkill() => Rebuild(m_vSkill, static v =>
    {
        var vChanged = new G_StatSet();
        // Skills with count 0 can be in the dictionary too, and they give nothing.
        foreach (var vSkill in Player.a_vUserSkillOwnedData.m_dicHasSkillList.Values)
            if (vSkill.m_iCount > 0)
                vChanged.Add(AddEffects(v, vSkill.m_iLevel, Row<G_SkillData>(vSkill.m_iID)?.a_vHoldingEffects));
        return vChanged;
    });
}
