namespace Lanternfall;

/// <summary>A summon level and its reward.</summary>
public class G_UISpawnRewardInfoItemCtrl : G_UIBase
{
    int m_iSummonID;

    protected Label m_vLabel_level, m_vLabel_reward_info;
    protected SceneObject m_vCompleteObj;

    public void ResetCtrl(int iSummonID)
    {
        m_iSummonID = iSummonID;
        UpdateData();
    }

    public void UpdateData()
    {
        if (Row<G_SummonData>(GT_DataTable.Summon, m_iSummonID) is not { } vRow)
            return;
        m_vLabel_level.Text = $"Lv {vRow.a_iLevel}. ({string.Format(G_Text.Get("text_key_summon_count"), vRow.a_iExp)})";
        // The two columns say grade and rarity for equipment, number and grade for the others.
        if (G_SummonKind.IsEquipment(vRow.a_eTabType))
            ResetUILabelText(m_vLabel_reward_info, "text_key_summon_reward_info_equip", G_Calculator.GetGradeToText((GT_Grade)vRow.a_iLvUpRewardValue),
                G_Calculator.GetRarityText(vRow.a_eLvUpRewardRarity), G_Text.Get(G_SummonKind.NameKeyOf(vRow.a_eTabType)));
        else
            ResetUILabelText(m_vLabel_reward_info, vRow.a_eTabType == GT_SpawnTabType.Skill ? "text_key_summon_reward_info_skill" : "text_key_summon_reward_info_supportunit",
                G_Calculator.GetGradeToText((GT_Grade)vRow.a_eLvUpRewardRarity), vRow.a_iLvUpRewardValue);
        G_UserSpawnData? vUser = null;
        G_UserDataMGR.a_instance.a_vUserShopData.GetExistUserSpawnData(vRow.a_eTabType, ref vUser);
        m_vCompleteObj.SetActive(vUser is not null && vRow.a_iLevel < vUser.m_iRewardLevel);
    }
}
