namespace Lanternfall;

// What open screens must hear of. Those that are closed are filled anew when they open.
public partial class G_UIFieldNormalModeCtrl
{
    static void ForShown<T>(T? vPopup, Action<T> vCall) where T : G_PopupBase
    {
        if (vPopup != null && vPopup.Object.ActiveInHierarchy)
            vCall(vPopup);
    }

    /// <summary>The account has gained experience, and perhaps a level.</summary>
    public void ProcessLevelup()
    {
        ForShown(m_vMirtPopupEquipment, v => v.UpdateCharacterPreview());
        ForShown(m_vMirtPopupGrowth, v => v.LevelupProcess());
        ForShown(m_vMirtPopupSkill, v => v.UpdateAccountLevel());
        ForShown(m_vMirtPopupSkillSetting, v => v.UpdateSkillSlots());
        ForShown(m_vMirtPopupPet, v => v.UpdateAccountLevel());
        ForShown(m_vMirtPopupWing, v => v.UpdateAccountLevel());
        ForShown(m_vMirtPopupProductDetail, v => v.UpdateUserData());
        UpdateContentsLock();
    }

    /// <summary>The player may go further than before.</summary>
    public void OnStageOpened()
    {
        UpdateContentsLock();
        ForShown(m_vUIPopupStageMove, v => v.UpdateProgress());
        ForShown(m_vUIPopupPass, v => v.UpdateProgress());
    }

    /// <summary>A piece of gear has dropped.</summary>
    public void OnGearFound(int iID)
    {
        ForShown(m_vMirtPopupEquipment, v => v.OnGearFound(iID));
        ForShown(m_vMirtPopupWingWakeup, v => v.UpdateUserData());
    }

    public void UpdateCharacterPreviewBattlePower()
    {
        ForShown(m_vMirtPopupEquipment, v => v.UpdateCharacterPreviewBattlePower());
        ForShown(m_vMirtPopupGrowth, v => v.UpdateCharacterPreviewBattlePower());
    }

    public void UpdatePassUIProcessValue(int iMissionID) => ForShown(m_vUIPopupPass, v => v.UpdateProcessValue(iMissionID));

    public void UpdateEventStageClear() => ForShown(m_vMirtPopupEventStageClear, v => v.UpdateAll());

    /// <summary>What can be bought has changed without their doing.</summary>
    public void UpdateShops()
    {
        ForShown(m_vMirtPopupShop, v => v.UpdateList());
        ForShown(m_vMirtPopupPackageShop, v => v.UpdateList());
        ForShown(m_vMirtPopupEventExchange, v => v.UpdateList());
        ForShown(m_vMirtPopupProductDetail, v => v.UpdateUserData());
    }

    /// <summary>The goods of a purchase have come that no screen waited for: none may offer them once more.</summary>
    public void OnSoldLate(G_ProductData vProduct)
    {
        UpdateShops();
        ForShown(m_vUIPopupPass, v => v.SetPassProductData());
        if (m_vButton_chance_package == null || vProduct.a_iID != G_ProductData.GetChancePackageID(Player.a_vUserOptionData.m_iChancePackageOrder))
            return;
        m_vButton_chance_package.UpdateBuyProduct();
        ForShown(m_vMirtPopupChancePackage, v => v.OnBtnClose());
    }

    /// <summary>What is open offers what the new day does.</summary>
    public void OnCalendarTurned()
    {
        UpdateShops();
        ForShown(m_vUIPopupPass, v => v.OnCalendarTurned());
    }

    /// <summary>The guide's hands on the call and in open screens point at what the quest asks for.</summary>
    public void UpdateGuideHelper()
    {
        UpdateCallHelper();
        ForShown(m_vMirtPopupGrowth, v => v.UpdateMenuButtonHelper());
        ForShown(m_vMirtPopupSkill, v => v.UpdateMenuButtonHelper());
        ForShown(m_vMirtPopupEquipment, v => v.UpdateMenuButtonHelper());
        ForShown(m_vUIPopupDungeonMove, v => v.UpdateMenuButtonHelper());
        ForShown(m_vMirtPopupPet, v => v.UpdateMenuButtonHelper());
        ForShown(m_vMirtPopupWing, v => v.UpdateMenuButtonHelper());
        ForShown(m_vMirtPopupSummon, v => v.UpdateGuideHelper());
        ForShown(m_vMirtPopupSkillSetting, v => v.UpdateGuideHelper());
        ForShown(m_vMirtPopupPetSetting, v => v.UpdateGuideHelper());
        ForShown(m_vUIPopupSettingPotential, v => v.UpdateGuideHelper());
        ForShown(m_vUIPopupSettingEnchant, v => v.UpdateGuideHelper());
    }

    public void HideGuideHelper()
    {
        Show(m_vObject_call_helper, false);
        ForShown(m_vMirtPopupGrowth, v => v.HideGuideHelper());
        ForShown(m_vMirtPopupSkill, v => v.HideGuideHelper());
        ForShown(m_vMirtPopupEquipment, v => v.HideGuideHelper());
        ForShown(m_vUIPopupDungeonMove, v => v.HideGuideHelper());
        ForShown(m_vMirtPopupPet, v => v.HideGuideHelper());
        ForShown(m_vMirtPopupWing, v => v.HideGuideHelper());
        ForShown(m_vMirtPopupSummon, v => v.HideGuideHelper());
        ForShown(m_vMirtPopupSkillSetting, v => v.HideGuideHelper());
        ForShown(m_vMirtPopupPetSetting, v => v.HideGuideHelper());
        ForShown(m_vUIPopupSettingPotential, v => v.HideGuideHelper());
        ForShown(m_vUIPopupSettingEnchant, v => v.HideGuideHelper());
    }
}
