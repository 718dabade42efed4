/*
 * Shows one row of the summon table with its reward and whether that was taken. Only the ID is
 * kept; UpdateData finds the row and the user's levels anew, so the popup can refresh its rows
 * after a reward without building them again.
 */
namespace Lanternfall;

/// <summary>A summon level and its reward.</summary>
public class G_UISpawnRewardInfoItemCtrl : G_UIBase
{
    int m_iSummonID;

    protected Label m_vLabel_level, m_vLabel_reward_info;
    protected Sprite m_vSprite_grade_back, m_vSprite_item;
    protected SceneObject m_vWaitingObj, m_vCompleteObj;

    /// <summary>
    /// The mark on the screen is the only record, so UpdateData must have run first.
    /// </summary>
    public bool a_bClaimed => m_vCompleteObj.ActiveSelf;

    public void ResetCtrl(int iSummonID)
    {
        m_iSummonID = iSummonID;
        UpdateData();
    }

    public void UpdateData()
    {
        if (Row<G_SummonData>(m_iSummonID) is not { } vRow)
            return;
        m_vLabel_level.Text = $"Lv {vRow.a_iLevel}. ({G_Calculator.Fill("text_key_summon_count", vRow.a_iExp)})";
        // The two columns say grade and rarity for equipment, number and grade for the others.
        bool bEquipment = G_SummonKind.IsEquipment(vRow.a_eTabType);
        var eGrade = (GT_Grade)(bEquipment ? vRow.a_iLvUpRewardValue : (int)vRow.a_eLvUpRewardRarity);
        if (bEquipment)
            ResetUILabelText(m_vLabel_reward_info, "text_key_summon_reward_info_equip", G_Calculator.GetGradeToText(eGrade),
                G_Calculator.GetRarityText(vRow.a_eLvUpRewardRarity), G_Text.Get(G_SummonKind.NameKeyOf(vRow.a_eTabType)));
        else
            ResetUILabelText(m_vLabel_reward_info, vRow.a_eTabType == GT_SpawnTabType.Skill ? "text_key_summon_reward_info_skill" : "text_key_summon_reward_info_supportunit",
                G_Calculator.GetGradeToText(eGrade), vRow.a_iLvUpRewardValue);
        ShowGrade(eGrade, null, m_vSprite_grade_back);
        m_vSprite_item.Picture = PictureOf(vRow.a_eTabType, eGrade);
        var vUser = Player.a_vUserShopData.m_dicSpawnData.GetValueOrDefault(vRow.a_eTabType);
        // With reward level 3 and summon level 5, rows 1 and 2 are complete, 3 and 4 wait, and 5
        // shows neither mark.
        m_vCompleteObj.SetActive(vUser is not null && vRow.a_iLevel < vUser.m_iRewardLevel);
        m_vWaitingObj.SetActive(vUser is not null && vRow.a_iLevel >= vUser.m_iRewardLevel && vRow.a_iLevel < vUser.m_iLevel);
    }

    static string PictureOf(GT_SpawnTabType eTab, GT_Grade eGrade)
    {
        if (!G_SummonKind.IsEquipment(eTab))
            return eTab == GT_SpawnTabType.Skill ? "menu_skill" : "menu_pet";
        List<G_EquipmentData>? vItems = null;
        // The tab's distance from Weapon picks the equipment type, so both enums must list these
        // kinds in the same order.
        G_EquipmentData.GetEquipmentTypeList(GT_EquipmentType.Weapon + (eTab - GT_SpawnTabType.Weapon), ref vItems);
        // The first item of the grade lends its picture; without a list or a match the general one
        // is used.
        return vItems?.Find(v => v.a_eGrade == eGrade)?.a_strSpriteKey ?? "menu_equipment";
    }
}
