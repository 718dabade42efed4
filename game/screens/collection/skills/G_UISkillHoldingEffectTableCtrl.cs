namespace Lanternfall;

public class G_UISkillHoldingEffectTableCtrl : G_UIEffectInfoTableCtrl
{
    public override void ResetCtrl(int iID, int iLevel)
    {
        if (Row<G_SkillData>(GT_DataTable.Skill, iID) is not { } vSkill)
        {
            EditorLog($"G_UISkillHoldingEffectTableCtrl :: ResetCtrl :: No SkillBaseData By ID : {iID}");
            return;
        }
        SetEffectData(vSkill.a_vHoldingEffects, iLevel);
        base.ResetCtrl(iID, iLevel);
    }
}
