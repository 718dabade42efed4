/*
 * Fills a pet's two effect tables, the first with what owning it gives and the second with what
 * equipping it gives, both at the same level. Missing tables are logged and end the call early, so
 * the base control is reset only when both are there.
 */
namespace Lanternfall;

/// <summary>What a pet gives by being owned, and by going along.</summary>
public class G_UISupportUnitDetailInfoCtrl : G_UIDetailInfoCtrl
{
    public override void ResetCtrl(int iInitialID)
    {
        var vOwned = Player.a_vUserEquipmentData.m_dicSupportUnits.GetValueOrDefault(iInitialID);
        // A pet without an entry, or with a count of 0, is shown at level 1, even if its entry
        // holds level 5.
        int iLevel = vOwned is { m_iCount: > 0 } ? vOwned.m_iLevel : 1;
        if (m_vDetailTable.Length == 0)
        {
            EditorLog("G_UISupportUnitDetailInfoCtrl :: ResetCtrl :: m_vDetailTable[0] is null!!");
            return;
        }
        m_vDetailTable[0].GetComponent<G_UISupportUnitHoldingEffectTableCtrl>()?.ResetCtrl(iInitialID, iLevel);
        if (m_vDetailTable.Length < 2)
        {
            EditorLog("G_UISupportUnitDetailInfoCtrl :: ResetCtrl :: m_vDetailTable[1] is null!!");
            return;
        }
        m_vDetailTable[1].GetComponent<G_UISupportUnitEquipEffectTableCtrl>()?.ResetCtrl(iInitialID, iLevel);
        base.ResetCtrl(iInitialID);
    }
}
