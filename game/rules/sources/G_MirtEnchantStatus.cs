/*
 * Keeps one part for each wing ID and leaves summing and pushing to Rebuild: UpdateStatus empties
 * the parts and refills them wing by wing, while UpdateWing refills one.
 */
namespace Lanternfall;

/// <summary>The enchant lines of all wings, worn or not: one part for each wing.</summary>
public class G_MirtEnchantStatus : G_SumStatus
{
    readonly OrderedDictionary<int, Part> m_dicWingEnchantDatas = [];

    protected override IEnumerable<G_StatValues> Parts => m_dicWingEnchantDatas.Values;

    static G_UserEquipmentData Owned => Player.a_vUserEquipmentData;

    public void UpdateStatus()
    {
        ResetStatus();
        foreach (int iWingID in Owned.m_dicWingEnchantDatas.Keys)
            UpdateWing(iWingID);
    }

    public void UpdateWing(int iWingID)
    {
        if (Owned.m_dicWingEnchantDatas.GetValueOrDefault(iWingID) is not { Count: > 0 } vLines)
            return;
        // A part is made once and then kept, as its Given tells the next Rebuild what to hand on.
        if (!m_dicWingEnchantDatas.TryGetValue(iWingID, out var vPart))
            m_dicWingEnchantDatas.Add(iWingID, vPart = new Part());
        Rebuild(vPart, v => G_AbilityStatus.AddLines(v, vLines));
    }
}
