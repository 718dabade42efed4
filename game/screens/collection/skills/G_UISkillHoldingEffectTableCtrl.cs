namespace Lanternfall;

public class G_UISkillHoldingEffectTableCtrl : G_UIEffectInfoTableCtrl
{
    public override void ResetCtrl(int iID, int iLevel) =>
        ShowEffects(iID, iLevel, "SkillBaseData", Row<G_SkillData>(GT_DataTable.Skill, iID)?.a_vHoldingEffects);
}
