/*
 * Puts a skill's effect value at the given level, with two decimals, into its description; an
 * unknown ID is only logged and leaves the label as it was.
 */
namespace Lanternfall;

/// <summary>What a skill does, in a sentence.</summary>
public class G_UISkillEffectTableCtrl : G_UIBase
{
    protected Label m_vDescLabel;

    public void ResetCtrl(int iID, int iLevel)
    {
        if (Row<G_SkillData>(iID) is { } vSkill)
            ResetUILabelText(m_vDescLabel, vSkill.a_strDescKey, G_Calculator.GetSkillEffectValue(iID, iLevel).ToString("N2"));
        else
            EditorLog($"G_UISkillEffectTableCtrl :: No SkillBaseData By ID : {iID}");
    }
}
