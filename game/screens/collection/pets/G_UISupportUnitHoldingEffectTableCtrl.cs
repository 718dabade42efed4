/*
 * Lists a pet's holding effects at the given level; without a row, ShowEffects gets null.
 */
namespace Lanternfall;

public class G_UISupportUnitHoldingEffectTableCtrl : G_UIEffectInfoTableCtrl
{
    public override void ResetCtrl(int iID, int iLevel) =>
        ShowEffects(iID, iLevel, "SupportUnitBaseData", Row<G_SupportUnitData>(iID)?.a_vHoldingEffects);
}
