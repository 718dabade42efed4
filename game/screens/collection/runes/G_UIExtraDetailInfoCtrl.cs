/*
 * Looks the rune up by key and has the first detail table list its effects at its level, then its
 * weight. An unknown rune or a missing table leaves the display unchanged.
 */
namespace Lanternfall;

/// <summary>What a rune gives and what it weighs.</summary>
public class G_UIExtraDetailInfoCtrl : G_UIDetailInfoCtrl
{
    public void ResetCtrl(string strPK)
    {
        G_EquipmentExtra? vRune = null;
        Player.a_vUserEquipmentData.GetExtraData(strPK, ref vRune);
        if (vRune is null || m_vDetailTable.Length == 0)
            return;
        if (m_vDetailTable[0].GetComponent<G_UIExtraEquipEffectTableCtrl>() is { } vEffects)
        {
            // Effects go first, as the weight row is numbered to follow them.
            vEffects.ResetCtrl(vRune.m_iID, vRune.m_iLevel);
            vEffects.AddWeightData(strPK, vRune.m_iID);
        }
        ResetCtrl();
    }
}
