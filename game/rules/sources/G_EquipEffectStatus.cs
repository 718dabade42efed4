/*
 * Collects the effects of worn things in separate parts, so that a change of one kind refills one
 * part and leaves the others alone. Each Update method passes Rebuild a function that fills its
 * part and returns the touched stats. UpdateStatus empties everything and runs all five. The
 * methods read the player's present choice, so they belong after a change of item or preset.
 */
namespace Lanternfall;

/// <summary>
/// What the character wears: equipment, wing, the pets of the current preset, runes.
/// </summary>
public class G_EquipEffectStatus : G_SumStatus
{
    readonly Part m_vMount = new(), m_vWing = new(), m_vPet = new(), m_vCoreRune = new(), m_vRune = new();

    // Core runes count as carrying capacity only, see G_Calculator.GetMaxCoreRuneWeight.
    protected override IEnumerable<G_StatValues> Parts => [m_vMount, m_vWing, m_vPet, m_vRune];

    /// <summary>
    /// Static properties let the static lambdas below reach the player's data without capturing the
    /// object.
    /// </summary>
    static G_UserEquipmentData Owned => Player.a_vUserEquipmentData;
    static G_UserGrowthData Growth => Player.a_vUserGrowthData;

    public override void ResetStatus()
    {
        base.ResetStatus();
        // This part isn't in Parts, so it is emptied by name.
        m_vCoreRune.Clear();
    }

    public void UpdateStatus()
    {
        ResetStatus();
        UpdateMount();
        UpdateWing();
        UpdatePet();
        UpdateCoreRune();
        UpdatePartsRune();
    }

    public void UpdateMount() => Rebuild(m_vMount, static v =>
    {
        var vChanged = new G_StatSet();
        // The loop follows the enum order, so a type inserted between Weapon and Neckless is
        // included. An empty slot finds no item and is skipped.
        for (var eType = GT_EquipmentType.Weapon; eType <= GT_EquipmentType.Neckless; eType++)
            if (Owned.m_dicMounts.GetValueOrDefault(Growth.GetSEID(eType)) is { } vItem)
                vChanged.Add(AddEffects(v, vItem.m_iLevel, Row<G_EquipmentData>(vItem.m_iID)?.a_vEquipEffects));
        return vChanged;
    });

    /// <summary>
    /// Without a worn wing the result is the empty set.
    /// </summary>
    public void UpdateWing() => Rebuild(m_vWing, static v =>
        Owned.m_dicWings.GetValueOrDefault(Growth.GetSEID(GT_EquipmentType.Wing)) is { } vItem
            ? AddEffects(v, vItem.m_iLevel, Row<G_WingData>(vItem.m_iID)?.a_vEquipEffects)
            : default);

    public void UpdatePet() => Rebuild(m_vPet, static v =>
    {
        var vChanged = new G_StatSet();
        G_PNEData? vPreset = null;
        Growth.GetPNEData(GT_EquipmentType.SupportUnit, Growth.m_iSUPresetID, ref vPreset);
        // A missing preset counts as an empty list, and an entry whose pet isn't owned is skipped.
        foreach (var vEntry in vPreset?.m_vNEList ?? [])
            if (Owned.m_dicSupportUnits.GetValueOrDefault(vEntry.m_iID) is { } vItem)
                vChanged.Add(AddEffects(v, vItem.m_iLevel, Row<G_SupportUnitData>(vItem.m_iID)?.a_vEquipEffects));
        return vChanged;
    });

    public void UpdateCoreRune() => Rebuild(m_vCoreRune, static v => AddRunes(v, Growth.m_dicCoreRunes.Values));

    /// <summary>
    /// Takes the runes of the selected preset alone, unlike UpdateCoreRune, which takes all. A
    /// preset without runes gives null, which AddRunes treats as empty.
    /// </summary>
    public void UpdatePartsRune() =>
        Rebuild(m_vRune, static v => AddRunes(v, Growth.m_dicPartsRunes.GetValueOrDefault(Growth.m_iExtraPresetID)));

    static G_StatSet AddRunes(Part vPart, IEnumerable<string>? vKeys)
    {
        var vChanged = new G_StatSet();
        // The pattern also tests for null, so a key for which FindRune returns null adds nothing.
        foreach (string strPK in vKeys ?? [])
            if (G_Calculator.FindRune(strPK) is var (vRune, vRow))
                vChanged.Add(AddEffects(vPart, vRune.m_iLevel, vRow.a_vEquipEffects));
        return vChanged;
    }
}
