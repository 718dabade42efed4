/*
 * Hands the equip effects of the wing's row, or null without a row, to ShowEffects.
 */
namespace Lanternfall;

public class G_UIWingEquipEffectTableCtrl : G_UIEffectInfoTableCtrl
{
    public override void ResetCtrl(int iID, int iLevel) =>
        ShowEffects(iID, iLevel, "WingBaseData", Row<G_WingData>(iID)?.a_vEquipEffects);
}
