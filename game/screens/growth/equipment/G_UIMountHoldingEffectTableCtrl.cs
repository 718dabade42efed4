/*
 * Lists the effects a piece gives for being owned, up to its end level.
 */
namespace Lanternfall;

public class G_UIMountHoldingEffectTableCtrl : G_UIEffectInfoTableCtrl
{
    public override void ResetCtrl(int iID, int iLevel) =>
        ShowEffects(iID, iLevel, "EquipmentBaseData", Row<G_EquipmentData>(iID)?.a_vHoldingEffects, G_Calculator.GetMountEndLevel(iID));
}
