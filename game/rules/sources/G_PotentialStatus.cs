/*
 * Holds potentials in two parts, one for mounts and one for costumes, so that a change in one kind
 * refills only that part; both go through Update, which hands the filling to Rebuild.
 */
namespace Lanternfall;

/// <summary>The potentials of all owned equipment and costumes, worn or not.</summary>
public class G_PotentialStatus : G_SumStatus
{
    readonly Part m_vMount = new(), m_vCostume = new();

    protected override IEnumerable<G_StatValues> Parts => [m_vMount, m_vCostume];

    static G_UserEquipmentData Owned => Player.a_vUserEquipmentData;

    public void UpdateStatus()
    {
        ResetStatus();
        UpdateMount();
        UpdateCostume();
    }

    /// <summary>
    /// An item without a table row gets potential ID 0, which Update leaves out.
    /// </summary>
    public void UpdateMount() => Update(m_vMount, Owned.m_dicMounts.Values.Select(v =>
        (v.m_iCount, Row<G_EquipmentData>(v.m_iID)?.a_iPotentialID ?? 0, v.m_fPotentialValue)));

    public void UpdateCostume() => Update(m_vCostume, Owned.m_dicCostumes.Values.Select(v =>
        (v.m_iCount, Row<G_CostumeData>(v.m_iID)?.a_iPotentialID ?? 0, v.m_fPotentialValue)));

    void Update(Part vPart, IEnumerable<(int Count, int PotentialID, float Value)> vItems) => Rebuild(vPart, v =>
    {
        var vChanged = new G_StatSet();
        // Owned records with a count of 0 may be in the dictionary, so the count is asked, too.
        // The potential's row is needed for its stat.
        foreach (var (iCount, iPotentialID, fValue) in vItems)
            if (iCount > 0 && iPotentialID > 0 && fValue > 0 && Row<G_PotentialData>(iPotentialID) is { } vRow)
            {
                v.AddPotential(iPotentialID, fValue);
                vChanged.Add(vRow.a_eStatType);
            }
        return vChanged;
    });
}
