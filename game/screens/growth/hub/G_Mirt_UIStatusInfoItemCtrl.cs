/*
 * Shows one stat as a title and a formatted number. ResetCtrl binds the row to a stat: it takes
 * the title key from the stat's table row and passes on to SetStatValue, which reads the hero's
 * status and remembers the stat. UpdateStatValue then redraws that same stat without being told
 * which.
 */
using static Lanternfall.GT_BaseStatType;

namespace Lanternfall;

/// <summary>One final value of the hero.</summary>
public class G_Mirt_UIStatusInfoItemCtrl : G_UIBase
{
    /// <summary>None until a value has been shown.</summary>
    GT_BaseStatType m_eStatType;
    string m_strStatTitleKey = "";

    protected Label m_vLabel_title;
    protected Label m_vLabel_value;

    public void ResetCtrl(GT_BaseStatType eType)
    {
        if (G_Calculator.FindStatRow(eType) is not { } vRow)
            return;
        m_strStatTitleKey = vRow.a_strNameKey;
        m_vLabel_title.Text = G_Text.Get(m_strStatTitleKey);
        SetStatValue(eType);
    }

    public void SetStatValue(GT_BaseStatType eType)
    {
        if (G_GameFieldMGR.a_vCharStatus is not { } vStatus)
            return;
        m_vLabel_title.Text = G_Text.Get(m_strStatTitleKey);
        // Set only after the status check, so a call made while there is no hero leaves
        // UpdateStatValue with the stat it had before.
        m_eStatType = eType;
        m_vLabel_value.Text = G_Calculator.GetStatInputValue(eType, ValueOf(vStatus, eType));
    }

    public void UpdateStatValue()
    {
        if (m_eStatType != None)
            SetStatValue(m_eStatType);
    }

    static double ValueOf(G_CharacterUnitStatus v, GT_BaseStatType eType) => eType switch
    {
        Base_Decrease_BaseMonster_HP => v.m_dDecrease_BaseMonster_HP,
        Base_Decrease_BossMonster_HP => v.m_dDecrease_BossMonster_HP,
        Base_Decrease_SkillCooltime => v.m_dDecrease_SkillCooltime,
        _ => G_Calculator.GetStatValue(eType),
    };
}
