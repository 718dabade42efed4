/*
 * Hands the holding effects of the wing's row, or null without a row, to ShowEffects.
 */
namespace Lanternfall;

public class G_UIWingHoldingEffectTableCtrl : G_UIEffectInfoTableCtrl
{
    public override void ResetCtrl(int iID, int iLevel) =>
        ShowEffects(iID, iLevel, "WingBaseData", Row<G_WingData>(iID)?.a_vHoldingEffects);
}
