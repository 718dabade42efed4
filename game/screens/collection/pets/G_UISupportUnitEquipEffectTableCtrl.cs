/*
 * Lists a pet's equip effects at the given level; without a row, ShowEffects gets null.
 */
namespace Lanternfall;

public class G_UISupportUnitEquipEffectTableCtrl : G_UIEffectInfoTableCtrl
{
    public override void ResetCtrl(int iID, int iLevel) =>
        ShowEffects(iID, iLevel, "SupportUnitBaseData", Row<G_SupportUnitData>(iID)?.a_vEquipEffects);
}
