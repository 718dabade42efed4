/*
 * Shows one costume with its preview, name, grade and effects, and lets the player wear it or open
 * its potential. ResetCtrl sets the costume and fills what stays the same; UpdateUserData fills
 * what depends on the player's records and runs again after equipping and as the callback given to
 * the potential popup. The worn costume is always read from the growth record through Worn, not
 * kept here.
 */
namespace Lanternfall;

/// <summary>The chosen costume, tried on.</summary>
public class G_Mirt_UICostumeDetail : G_UIBase
{
    int m_iCostumeID;

    /// <summary>The growth screen around it.</summary>
    G_Mirt_UIPopupGrowth? m_vMainPopup;
    protected G_Mirt_UICostumePreview m_vCostumePreview;
    protected Label m_vLabel_title;
    protected Label m_vLabel_grade;
    protected SceneObject m_vObject_equipped;
    protected G_UICostumeDetailInfoCtrl m_vCostumeDetailInfoCtrl;
    protected G_UIButtonDisableCtrl m_vButton_equip;
    protected SceneObject? m_vObject_helper_resetting;

    static int Worn => Player.a_vUserGrowthData.GetSEID(GT_EquipmentType.Costume);

    protected override void OnCreated()
    {
        base.OnCreated();
        m_vMainPopup = Object.GetComponentAbove<G_Mirt_UIPopupGrowth>();
    }

    public void ResetCtrl(int iCostumeID)
    {
        // An unknown ID leaves the former costume in place, as m_iCostumeID is only set once the
        // row is found.
        if (Row<G_CostumeData>(iCostumeID) is not { } vRow)
            return;
        m_iCostumeID = iCostumeID;
        m_vLabel_title.Text = G_Text.Get(vRow.a_strNameTextKey);
        m_vLabel_grade.Text = G_Calculator.GetGradeToText(vRow.a_eGrade);
        m_vCostumePreview.ResetCtrl(iCostumeID);
        UpdateUserData();
    }

    public void UpdateUserData()
    {
        // A record with a count of 0 is not owned, and a costume only passes for worn if it is
        // owned too.
        bool bOwned = Player.a_vUserEquipmentData.m_dicCostumes.GetValueOrDefault(m_iCostumeID) is { m_iCount: > 0 }, bWorn = bOwned && Worn == m_iCostumeID;
        m_vObject_equipped.SetActive(bWorn);
        // Being worn takes precedence over not being owned; null stands for no reason to disable
        // the button.
        m_vButton_equip.SetDisable(bWorn ? "text_key_already_worn" : bOwned ? null : "text_key_costume_not_owned_yet");
        m_vCostumeDetailInfoCtrl.ResetCtrl(m_iCostumeID);
        UpdateGuideHelper();
    }

    public void OnTouchedEquip()
    {
        if (m_vMainPopup == null)
            return;
        // Worn still gives the old costume here, so its mark must go before SetSEID. The same call
        // further down already gets the new ID.
        m_vMainPopup.SetEquipStateCostume(Worn, false);
        Player.a_vUserGrowthData.SetSEID(GT_EquipmentType.Costume, m_iCostumeID);
        Player.SaveAndFlagGrowth();
        m_vMainPopup.SetEquipStateCostume(Worn, true);
        UpdateUserData();
        G_GameFieldMGR.a_vCharUnit?.UpdateCostume();
        G_GameMGR.a_vGameSceneCtrl?.m_vAccountSystemUI.UpdateCharIcon();
    }

    public void OnTouchedSettingPotential() =>
        Hud?.ShowSettingPotenitalPopup(GT_EquipmentType.Costume, m_iCostumeID, UpdateUserData);

    public void UpdateGuideHelper() => ShowHelper(G_GuideQuest.a_vQuest?.a_eType == GT_MissionType.SetPotential_Costume);

    public void HideGuideHelper() => ShowHelper(false);

    void ShowHelper(bool bShow)
    {
        G_GuideQuest.Point(m_vObject_helper_resetting, bShow);
    }
}
