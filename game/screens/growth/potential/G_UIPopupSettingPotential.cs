/*
 * Rolls a new potential value for one costume or piece of equipment and shows it with its range,
 * class and cost. ResetPopup loads the table row and the player's record, then draws. From there
 * G_LevelupCtrl drives the popup through ILevelup: MayStep allows or refuses a roll, LevelUp
 * writes the new value to the record, ShowLevel reads it back and reports quests, SaveLevel stores
 * it. The steps share m_vBaseData and m_vCurrentPotentialData, and rolling is refused while either
 * is missing or the potential is locked.
 */
namespace Lanternfall;

/// <summary>Draws the potential of a costume or a piece of equipment anew, until it suits the player.</summary>
public class G_UIPopupSettingPotential : G_PopupBase, ILevelup
{
    /// <summary>
    /// The class at which rolling pauses to ask, counted from 1, whereas a_iClass counts from 0.
    /// MayStep reads it anew from the stop option.
    /// </summary>
    int m_iHighestPotentialRarity;
    int m_iItemID;
    int m_iCost;
    G_ConfirmedPotentialData? m_vCurrentPotentialData = new();
    G_PotentialData? m_vBaseData;
    GT_EquipmentType m_eType;
    G_LevelupCtrl? m_vLevelup;

    /// <summary>The last roll can't be beaten.</summary>
    bool m_bBest;

    protected Sprite m_vSprite_cost_currency_icon;
    protected Label m_vLabel_cost_currency;
    protected G_UICurrencyCtrl m_vBalance;
    protected Label m_vLabel_min_value;
    protected Label m_vLabel_max_value;
    protected Label m_vLabel_stat_title;
    protected Label m_vLabel_current_value;
    protected SceneObject m_vObject_value_lock;

    /// <summary>Under the lock: what opens it.</summary>
    protected Label m_vLabel_condition;
    protected G_UIHoldBtnCtrl m_vButton_resetting;
    protected Label m_vLabel_rarity;
    protected TweenPlayer? m_vFlash;
    protected G_Mirt_UIStopRarityOptionCtrl m_vStopRarityOptionCtrl;
    protected SceneObject? m_vObject_guide_helper;
    protected Label? m_vLabel_guide_helper;
    protected SceneObject? m_vButton_helper;

    static G_UserEquipmentData Record => Player.a_vUserEquipmentData;
    bool a_bCostume => m_eType == GT_EquipmentType.Costume;

    public override void Initialize()
    {
        m_vLabel_cost_currency.Text = m_vLabel_min_value.Text = m_vLabel_max_value.Text = " - ";
        m_vSprite_cost_currency_icon.Picture = G_Calculator.GetCurrencySpriteIcon(GT_CurrencyType.Kit_Potential);
        m_vLabel_stat_title.Text = m_vLabel_current_value.Text = "";
        m_vLabel_rarity.Object.Parent!.SetActive(false);
        m_vObject_value_lock.SetActive(true);
        SetDisable("");
        // ResetPopup runs Initialize on each opening, so the control is made and bound just once;
        // otherwise every opening would bind another one to the same button.
        if (m_vLevelup is null)
            (m_vLevelup = new G_LevelupCtrl(this)).Bind(m_vButton_resetting);
    }

    void SetDisable(string? strReason)
    {
        if (m_vButton_resetting.GetComponent<G_UIButtonDisableCtrl>() is { } vDisable)
            vDisable.SetDisable(strReason);
    }

    /// <param name="eType">Costume, or a kind of equipment.</param>
    public void ResetPopup(GT_EquipmentType eType, int iID, Action? vOnClose)
    {
        base.ResetPopup(vOnClose);
        // Comes before the rest because it creates m_vLevelup, used below without a null check,
        // and because its dashes are what stays on the labels when no table row is found.
        Initialize();
        m_eType = eType;
        m_iItemID = iID;
        m_vLevelup!.ResetUploadTime();
        m_vStopRarityOptionCtrl.ResetCtrl();
        m_vBalance.ResetCtrl(GT_CurrencyType.Kit_Potential);
        // Type and ID must be set by now: ReadPotential picks the costume or the mount record by
        // them.
        m_vBaseData = Row<G_PotentialData>(G_Calculator.GetPotentialID(eType, iID));
        ReadPotential();
        if (m_vBaseData is null)
            return;
        m_vLabel_stat_title.Text = G_Text.Get(G_Calculator.FindStatRow(m_vBaseData.a_eStatType)?.a_strNameKey);
        m_vLabel_min_value.Text = G_Calculator.GetStatInputValue(m_vBaseData.a_eStatType, m_vBaseData.GetPotentialMinValue());
        m_vLabel_max_value.Text = G_Calculator.GetStatInputValue(m_vBaseData.a_eStatType, m_vBaseData.GetPotentialMaxValue());
        UpdateUserData();
        SetCostInfo();
        UpdateGuideHelper();
    }

    /// <summary>
    /// The field goes in by ref, so the record may replace the object or leave null, which is why
    /// the readers test it first.
    /// </summary>
    void ReadPotential()
    {
        if (a_bCostume)
            Record.GetCostumePotentialData(m_iItemID, ref m_vCurrentPotentialData);
        else
            Record.GetMountPotentialData(m_iItemID, ref m_vCurrentPotentialData);
    }

    /// <summary>From 0; -1 for a value outside of all classes.</summary>
    int a_iClass => G_Calculator.GetClassFromPotentialValue(m_vBaseData!.a_iID, m_vCurrentPotentialData!.m_fValue);

    public void UpdateUserData()
    {
        if (m_vBaseData is null || m_vCurrentPotentialData is not { } vPotential)
            return;
        // A value of 0 counts as not rolled yet, and class -1 fits no class; both hide the rarity
        // label together with its parent.
        bool bClass = vPotential.m_fValue != 0 && a_iClass >= 0;
        m_vLabel_rarity.Object.Parent!.SetActive(bClass);
        if (bClass)
            m_vLabel_rarity.Text = G_Calculator.GetPotentialClassString(a_iClass);
        // A locked potential shows no value at all, an unrolled one a dash, and any other its
        // formatted number.
        m_vLabel_current_value.Text = vPotential.m_bIsLocked ? "" : vPotential.m_fValue == 0 ? " - " : G_Calculator.GetStatInputValue(m_vBaseData.a_eStatType, vPotential.m_fValue);
        m_vObject_value_lock.SetActive(vPotential.m_bIsLocked);
        m_vLabel_condition.Text = G_Calculator.GetPotentialCondition(m_vBaseData);
    }

    public void SetCostInfo()
    {
        // The pattern fails for null as well as for a locked potential. On this way out m_iCost
        // keeps its last value and a_vCost goes on giving it, but MayStep refuses a roll under the
        // same condition.
        if (m_vBaseData is null || m_vCurrentPotentialData is not { m_bIsLocked: false })
        {
            m_vLabel_cost_currency.Text = " - ";
            SetDisable(m_vBaseData is null ? "" : G_Calculator.Fill("text_key_potential_asleep", G_Calculator.GetPotentialCondition(m_vBaseData)));
            return;
        }
        m_iCost = m_vBaseData.a_iResetCostValue;
        m_vLabel_cost_currency.Text = G_Calculator.GetShortAmount(m_iCost, 10_000);
        // GetShortage compares the kits with m_iCost, so the cost has to be stored first.
        // UpdateCurrency comes back here whenever the kits change, to judge the button again.
        SetDisable(G_Calculator.GetShortage(GT_CurrencyType.Kit_Potential, m_iCost));
    }

    /// <summary>Kits go with every roll, and come from offers that open over this window.</summary>
    public override void UpdateCurrency(GT_CurrencyType eType)
    {
        base.UpdateCurrency(eType);
        if (eType != GT_CurrencyType.Kit_Potential)
            return;
        m_vBalance.UpdateCurrency();
        SetCostInfo();
    }

    (GT_CurrencyType Type, BigInteger Amount) ILevelup.a_vCost => (GT_CurrencyType.Kit_Potential, m_iCost);
    GT_UIContentsType ILevelup.a_eReleaseContents => GT_UIContentsType.Equipment;
    void ILevelup.ShowRefusal() => SetCostInfo();

    bool ILevelup.MayStep(bool bRepeats)
    {
        if (m_vBaseData is null || m_vCurrentPotentialData is not { m_bIsLocked: false })
            return false;
        m_iHighestPotentialRarity = m_vStopRarityOptionCtrl.GetStopRarity();
        // With a stop at 4, class 2 gives 3 < 4 and the roll goes on; class 3 gives 4 < 4, so the
        // player is asked before a value that good is replaced. A value outside of all classes
        // gives 0 and passes for any stop from 1 up.
        if (a_iClass + 1 < m_iHighestPotentialRarity)
            return true;
        G_GameMGR.a_vGameSceneCtrl?.CreateMessageBox(false, G_Text.Get("text_key_popup_title_notice"), G_Text.Get("text_key_exist_high_grade_potential"), () => m_vLevelup!.Buy(), null);
        // Ends the hold while the question is open. This step is refused either way; a roll after
        // the question starts from the Buy call in the message box.
        m_vLevelup!.EndHold();
        return false;
    }

    bool ILevelup.LevelUp()
    {
        // Cleared before each roll because ShowLevel reads it later: a best value from an earlier
        // roll must not be reported again.
        m_bBest = false;
        float fValue = G_Calculator.GetNewPotentialValue(m_vBaseData!.a_iID, ref m_bBest);
        // Zero or less counts as a failed roll, and the record keeps its old value.
        if (fValue <= 0)
            return false;
        // Null while no hero is on the field: the record is still written, and just the refresh of
        // his status is left out.
        var vStatus = G_GameFieldMGR.a_vCharStatus;
        if (a_bCostume)
        {
            Record.UpdateCostumePotentialValue(m_iItemID, fValue);
            vStatus?.m_vPotentialStatus.UpdateCostume();
        }
        else
        {
            Record.UpdateMountPotentialValue(m_iItemID, fValue);
            vStatus?.m_vPotentialStatus.UpdateMount();
        }
        return true;
    }

    void ILevelup.SaveLevel() => Player.SaveAndFlagEquipment();

    void ILevelup.ShowLevel(bool bSuccess)
    {
        if (!bSuccess)
            return;
        // LevelUp wrote to the record, so the popup's data has to be read again before
        // UpdateUserData draws it.
        ReadPotential();
        UpdateUserData();
        if (m_vFlash != null)
            m_vFlash.Play();
        UpdateQuest(m_bBest);
    }

    /// <summary>Nobody asks for the potentials of helmets, armor, rings and necklaces.</summary>
    public void UpdateQuest(bool bBest)
    {
        if (!a_bCostume && m_eType != GT_EquipmentType.Weapon)
            return;
        // The best value counts on top of the roll itself: a best costume roll reports
        // SetPotential_Costume and GetBestValue_Potential_Costume, 1 each.
        Player.a_vUserMissionData.Report(a_bCostume ? GT_MissionType.SetPotential_Costume : GT_MissionType.SetPotential_Weapon, 1);
        if (bBest)
            Player.a_vUserMissionData.Report(a_bCostume ? GT_MissionType.GetBestValue_Potential_Costume : GT_MissionType.GetBestValue_Potential_Weapon, 1);
    }

    void ILevelup.EndSteps(bool bHeld, bool bSuccess)
    {
        if (bHeld)
            m_vLevelup!.RequestUpload();
    }

    public void UpdateGuideHelper() => ShowGuideHelper(G_GuideQuest.a_vQuest?.a_eType == GT_MissionType.SetPotential_Costume);

    public void HideGuideHelper() => ShowGuideHelper(false);

    void ShowGuideHelper(bool bShow)
    {
        G_GuideQuest.ShowLine(m_vObject_guide_helper, m_vLabel_guide_helper, bShow);
        G_GuideQuest.Point(m_vButton_helper, bShow);
    }
}
