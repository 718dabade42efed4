/*
 * Lets the player choose the class at which a held roll stops, and writes each choice to the user
 * options. ResetCtrl has to run first: by m_eContentsType it picks the saved class, the lowest
 * class allowed and the probability group. The two touch handlers then move the choice by one
 * within those bounds, and Choose shows and saves it. Other code reads the result through
 * GetStopRarity.
 */
namespace Lanternfall;

/// <summary>The class at which a held roll stops. Each of the three kinds of rolls remembers its own.</summary>
public class G_Mirt_UIStopRarityOptionCtrl : G_UIBase
{
    int m_iCurrentClass;
    int m_iMinClass;

    /// <summary>0 as long as no classes are known.</summary>
    int m_iMaxClass;

    /// <summary>The first one stands for class 1.</summary>
    List<G_ProbabilityData> m_vProbGroupData = [];
    protected GT_StopClassContents m_eContentsType;
    protected Label? m_vLabel_rarity;

    static G_UserOptionData Option => Player.a_vUserOptionData;

    public int GetStopRarity() => m_iCurrentClass;

    public void ResetCtrl()
    {
        switch (m_eContentsType)
        {
            case GT_StopClassContents.Ability:
                SetAbilityProbGroup(Option.m_iStopRarityAbility);
                break;
            case GT_StopClassContents.Enchant:
                SetAbilityProbGroup(Option.m_iStopRarityEnchant);
                break;
            case GT_StopClassContents.Potential:
                SetProbGroup(Option.m_iStopRarityPotential, G_UserOptionData.m_iFirstStopPotential, GT_GlobalVariable.POTENTIAL_PROB_GROUP_ID);
                break;
        }
        SetStopRarityInfo();
    }

    void SetAbilityProbGroup(int iClass) => SetProbGroup(iClass, G_UserOptionData.m_iFirstStopAbility, GT_GlobalVariable.ABILITY_PROB_GROUP_ID);

    /// <summary>
    /// The last row of the group gives the upper bound, so the rows must be in ascending order of
    /// class. A group that isn't found becomes an empty list, and the label then keeps its text.
    /// </summary>
    void SetProbGroup(int iClass, int iMinClass, GT_GlobalVariable eGroup)
    {
        m_iCurrentClass = iClass;
        m_iMinClass = iMinClass;
        m_vProbGroupData = G_Calculator.FindGroup((int)Variable(eGroup)) ?? [];
        if (m_vProbGroupData.Count > 0)
            m_iMaxClass = (int)m_vProbGroupData[^1].a_eClass;
    }

    void SetStopRarityInfo()
    {
        // Class 1 sits at index 0: with 6 rows, class 6 reads index 5, and class 7 would leave the
        // label as it is.
        if (m_vLabel_rarity != null && m_iCurrentClass >= 1 && m_iCurrentClass <= m_vProbGroupData.Count)
            m_vLabel_rarity.Text = G_Text.Get(m_vProbGroupData[m_iCurrentClass - 1].a_strNameTextKey);
    }

    public void OnTouchedLeft() => Choose(Math.Max(m_iMinClass, m_iCurrentClass - 1));

    public void OnTouchedRight()
    {
        // As long as the upper bound is 0, Math.Min would pull the choice down to 0.
        if (m_iMaxClass > 0)
            Choose(Math.Min(m_iMaxClass, m_iCurrentClass + 1));
    }

    void Choose(int iClass)
    {
        m_iCurrentClass = iClass;
        SetStopRarityInfo();
        SaveRarityOption();
    }

    void SaveRarityOption()
    {
        switch (m_eContentsType)
        {
            case GT_StopClassContents.Ability:
                Option.m_iStopRarityAbility = m_iCurrentClass;
                break;
            case GT_StopClassContents.Enchant:
                Option.m_iStopRarityEnchant = m_iCurrentClass;
                break;
            case GT_StopClassContents.Potential:
                Option.m_iStopRarityPotential = m_iCurrentClass;
                break;
        }
        Player.SaveUserOptionData();
    }
}
