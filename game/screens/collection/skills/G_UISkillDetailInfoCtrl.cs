/*
 * Hands a skill's ID and level on to two tables, the holding effects in slot 0 of m_vDetailTable
 * and the effect sentence in slot 1. A missing slot ends the reset before the base class gets its
 * turn.
 */
namespace Lanternfall;

/// <summary>What a skill gives by being owned, and what it does.</summary>
public class G_UISkillDetailInfoCtrl : G_UIDetailInfoCtrl
{
    public override void ResetCtrl(int iInitialID)
    {
        var vOwned = Player.a_vUserSkillOwnedData.m_dicHasSkillList.GetValueOrDefault(iInitialID);
        // A record with a count of 0 is shown at level 1, whatever level it holds.
        int iLevel = vOwned is { m_iCount: > 0 } ? vOwned.m_iLevel : 1;
        if (m_vDetailTable.Length == 0)
        {
            EditorLog("G_UISkillDetailInfoCtrl :: ResetCtrl :: m_vDetailTable[0] is null!!");
            return;
        }
        m_vDetailTable[0].GetComponent<G_UISkillHoldingEffectTableCtrl>()?.ResetCtrl(iInitialID, iLevel);
        if (m_vDetailTable.Length < 2)
        {
            EditorLog("G_UISkillDetailInfoCtrl :: ResetCtrl :: m_vDetailTable[1] is null!!");
            return;
        }
        m_vDetailTable[1].GetComponent<G_UISkillEffectTableCtrl>()?.ResetCtrl(iInitialID, iLevel);
        base.ResetCtrl(iInitialID);
    }
}
