/*
 * Lists the effects a piece gives when worn, up to its end level.
 */
namespace Lanternfall;

public class G_UIMountEquipEffectTableCtrl : G_UIEffectInfoTableCtrl
{
    public override void ResetCtrl(int iID, int iLevel) =>
        ShowEffects(iID, iLevel, "EquipmentBaseData", Row<G_EquipmentData>(iID)?.a_vEquipEffects, G_Calculator.GetMountEndLevel(iID));
}
