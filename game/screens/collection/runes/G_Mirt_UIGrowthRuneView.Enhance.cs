/*
 * Raises the chosen rune's level, or its cap once the level has reached it, and switches its lock.
 * SetCostInfo decides which of the two is offered and leaves the kind in m_eEnchantType and the
 * price in m_iCost; later steps rely on both, so it has to run again when the rune, its level or
 * its cap changes. Levels go through m_vLevelup, which is bound to the hold button and works on
 * this view as its ILevelup. OnTouchedOverlevel raises the cap in one go and checks, pays and
 * saves by itself.
 */
namespace Lanternfall;

// One place serves two buttons: below its level cap a rune is enhanced; at the cap that is raised, nobody knows by how much.
public partial class G_Mirt_UIGrowthRuneView : ILevelup
{
    protected Sprite m_vSprite_currency_icon;
    protected Label m_vLabel_currency_value;
    protected G_UIButtonDisableCtrl m_vButton_enhance;
    protected G_UIButtonDisableCtrl m_vButton_overlevel;
    protected G_UIToggleButtonCtrl m_vButton_locked;

    readonly G_LevelupCtrl m_vLevelup;

    GT_UIEnchantType m_eEnchantType;

    /// <summary>Price of what the button offers: a level, or a higher cap.</summary>
    BigInteger m_iCost;

    /// <summary>Presets that couldn't carry the chosen rune a level higher.</summary>
    readonly List<int> m_vOverPresetList = [];

    public G_Mirt_UIGrowthRuneView() => m_vLevelup = new G_LevelupCtrl(this);

    public void InitializeEnhanceButton() => m_vLevelup.Bind(m_vButton_enhance.GetComponent<G_UIHoldBtnCtrl>());

    public void SetCostInfo()
    {
        if (m_vUserData is not { } vRune || m_vBaseData is not { } vRow)
            return;
        // A rune at level 9 of 10 is offered a level, at 10 of 10 a higher cap. The two prices
        // grow by different counters: the level for the first, the overlevel step for the second.
        bool bEnhance = vRune.m_iLevel < vRune.m_iMaxLevel;
        m_eEnchantType = bEnhance ? GT_UIEnchantType.Enchant : GT_UIEnchantType.Overlevel;
        m_iCost = bEnhance
            ? G_Calculator.GetLevelupCost(vRow.a_iLevelupCostValue, vRow.a_fLevelupCostGrowValue, vRune.m_iLevel, vRow.a_eLevelupCostGrowBasisType)
            : G_Calculator.GetLevelupCost(vRow.a_iOverlevelCostValue, vRow.a_fOverlevelCostGrowValue, vRune.m_iOverLevel, vRow.a_eOverlevelCostGrowBasisType);
        m_vSprite_currency_icon.Picture = G_Calculator.GetCurrencySpriteIcon(bEnhance ? vRow.a_eLevelupCostType : GT_CurrencyType.Circuit_OverLevel);
        m_vLabel_currency_value.Text = G_Calculator.GetLargeValue(m_iCost);
        // The hold button is about to be hidden, so a hold that reached the cap is ended here.
        if (!bEnhance)
            m_vLevelup.EndHold();
        m_vButton_enhance.Object.SetActive(bEnhance);
        m_vButton_overlevel.Object.SetActive(!bEnhance);
        // SetDisable gets the text key of what stands in the way, or null if nothing does.
        if (bEnhance)
            UpdateEnchantButton();
        else
            m_vButton_overlevel.SetDisable(vRune.m_iOverLevel >= vRow.a_iMaxOverlevelStep ? "text_key_already_max_overlevel_step" : a_strOverlevelShortage);
    }

    string? a_strOverlevelShortage => G_Calculator.GetShortage(GT_CurrencyType.Circuit_OverLevel, m_iCost);

    /// <summary>
    /// Compares with the price that SetCostInfo stored last, so that has to be current.
    /// </summary>
    public void UpdateEnchantButton()
    {
        if (m_vBaseData is { } vRow)
            m_vButton_enhance.SetDisable(G_Calculator.GetShortage(vRow.a_eLevelupCostType, m_iCost));
    }

    (GT_CurrencyType Type, BigInteger Amount) ILevelup.a_vCost => (m_vBaseData?.a_eLevelupCostType ?? GT_CurrencyType.Kit_Extra, m_iCost);
    bool ILevelup.a_bMaxLevel => m_vUserData is { } vRune && vRune.m_iLevel >= vRune.m_iMaxLevel;
    GT_UIContentsType ILevelup.a_ePaymentContents => GT_UIContentsType.Growth_Status;
    GT_UIContentsType ILevelup.a_eReleaseContents => GT_UIContentsType.Growth_Status;

    bool ILevelup.MayStep(bool bRepeats)
    {
        if (m_vUserData is not { } vRune || m_eEnchantType != GT_UIEnchantType.Enchant)
            return false;
        // Fills m_vOverPresetList, which ReleaseFromOverloaded reads again after the player's
        // answer.
        G_Calculator.IsOverweightNextLevelAllPreset(vRune.m_strPK, m_vOverPresetList);
        if (m_vOverPresetList.Count == 0)
            return true;
        // The hold ends before the question appears, or a button still pressed could go on asking
        // for steps behind it.
        m_vLevelup.EndHold();
        Ask("text_key_popup_title_notice", "text_key_force_release_by_overflow_extra_load_weight", ReleaseFromOverloaded);
        return false;
    }

    /// <summary>
    /// Only raises the level and renews the hero's effects. The price isn't taken here but offered
    /// through a_vCost, and saving is left to SaveLevel. A rune must be chosen, which MayStep
    /// checks.
    /// </summary>
    bool ILevelup.LevelUp()
    {
        Owned.UpdateRuneLevel(m_strSelectedInvenPK, m_vUserData!.m_iLevel + 1);
        if (G_GameFieldMGR.a_vCharStatus is { m_vEquipEffectStatus: var vEffects })
            if (m_vBaseData!.a_eExtragearType == GT_ExtragearType.Core)
                vEffects.UpdateCoreRune();
            else
                vEffects.UpdatePartsRune();
        return true;
    }

    void ILevelup.SaveLevel() => Player.SaveAndFlagEquipment();

    void ILevelup.ShowLevel(bool bSuccess)
    {
        m_vItemIconCtrl.PlayLevelupVFX();
        var vMissions = Player.a_vUserMissionData;
        int iLevel = m_vUserData!.m_iLevel;
        vMissions.Report(GT_MissionType.Levelup_Extragear, 1);
        vMissions.Report(GT_MissionType.Levelup_MountItem_or_Extragear, 1);
        // With bAdd off the level itself is reported, say 7, while the two reports above add one
        // step each.
        vMissions.Report(GT_MissionType.Complete_Level_Extragear, iLevel, bAdd: false);
        vMissions.Report(GT_MissionType.Complete_Level_MountItem_or_Extragear, iLevel, bAdd: false);
        bool bCore = m_vBaseData!.a_eExtragearType == GT_ExtragearType.Core;
        UpdateItemDetailInfo();
        // A level changes the rune's weight figures, so the load is weighed again and the player
        // is told if it is too much.
        UpdateWeightData(true);
        if (bCore)
            UpdateCoreRuneUserData();
        else
            UpdateLoadPartsRune();
    }

    void ILevelup.ShowRefusal() => SetCostInfo();

    /// <summary>Makes room for the chosen rune's next level: it leaves the presets that couldn't carry it. The player levels it then.</summary>
    void ReleaseFromOverloaded()
    {
        if (m_vUserData is not { } vRune)
            return;
        // The rune stays in the bag and in the presets that can bear it. No level is gained here.
        foreach (int iPreset in m_vOverPresetList)
            Growth.ExtractPartsRune(iPreset, vRune.m_strPK);
        OnLoadChanged(true);
    }

    public void OnTouchedOverlevel()
    {
        // Below the cap this does nothing; the hold button serves that case.
        if (m_vUserData is not { } vRune || m_vBaseData is not { } vRow || vRune.m_iLevel < vRune.m_iMaxLevel)
            return;
        // Both conditions are checked again at the touch, whatever the button showed. A refusal
        // also renews price and button.
        string? strRefusal = a_strOverlevelShortage ?? (vRune.m_iOverLevel >= vRow.a_iMaxOverlevelStep ? "text_key_already_max_overlevel_step" : null);
        if (strRefusal is not null)
        {
            ShowToast(strRefusal);
            SetCostInfo();
            return;
        }
        Player.a_vUserCurrencyData.UpdateCurrency(GT_CurrencyType.Circuit_OverLevel, -m_iCost, GT_UIContentsType.Growth_Status, null, true);
        // The new cap is worked out from the old one, so it is fetched before the record changes.
        // The step always rises by one, from 2 to 3 for example, while the cap takes whatever the
        // calculator returns.
        int iMaxLevel = G_Calculator.GetNewExtraExpandMaxLevel(vRow.a_iID, vRune.m_iMaxLevel);
        Owned.UpdateRuneOverlevel(vRune.m_strPK, vRune.m_iOverLevel + 1);
        Owned.UpdateRuneMaxLevel(vRune.m_strPK, iMaxLevel);
        Player.a_vUserMissionData.Report(GT_MissionType.Overlevelup_Extra, 1);
        Player.SaveAndFlagEquipment();
        m_vLevelup.RequestUpload();
        m_vItemIconCtrl.PlayOverlevelupVFX();
        UpdateRunes();
    }

    /// <summary>The template's lock, which shows what the record says rather than what was touched.</summary>
    public void OnTouchedLocked()
    {
        if (m_vUserData is not { } vRune)
            return;
        // Saved only if the record took the change; the views are renewed either way.
        if (Owned.UpdateRuneLockState(vRune.m_strPK, !vRune.m_bIsLocked))
            Player.SaveAndFlagEquipment();
        UpdateRunes();
    }

    /// <summary>The chosen rune is shown in up to three places.</summary>
    void UpdateRunes()
    {
        UpdateItemDetailInfo();
        UpdateLoadPartsRune();
        UpdateCoreRuneUserData();
    }
}
