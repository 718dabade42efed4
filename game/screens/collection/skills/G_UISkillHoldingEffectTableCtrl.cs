/*
 * Passes a skill's holding effects to the inherited ShowEffects, null for an unknown ID.
 */
namespace Lanternfall;

public class G_UISkillHoldingEffectTableCtrl : G_UIEffectInfoTableCtrl
{
    public override void ResetCtrl(int iID, int iLevel) =>
        ShowEffects(iID, iLevel, "SkillBaseData", Row<G_SkillData>(iID)?.a_vHoldingEffects);
}
