/*
 * Shows the ability presets and rolls new abilities for the selected one. ResetCtrl creates the
 * slots once and then touches the stored preset's tab, which loads that preset's lines into the
 * slots. Rolling runs through G_LevelupCtrl, which calls back by ILevelup: MayStep permits or
 * stops a roll, LevelUp draws, ShowLevel redraws. One index serves throughout for the slot, its
 * line in the record and its key in the open conditions, so their order must agree.
 */
using static Lanternfall.G_UIAbilityItemCtrl;

namespace Lanternfall;

/// <summary>
/// The abilities of a preset, which players know as talents. One roll draws all anew that the player hasn't locked;
/// held, it goes on until something good turns up.
/// </summary>
public class G_Mirt_UIGrowthAbilityView : G_IncludeScrollMainCtrl, ILevelup
{
    int m_iSelectedPreset = 1;
    /// <summary>
    /// Set by UpdateCost, so that the label, the check in MayStep and the price given to ILevelup
    /// share one figure.
    /// </summary>
    BigInteger m_iCost;
    int m_iHighestAbilityRarity;

    /// <summary>The player has seen the good line of this preset: the next roll takes it away.</summary>
    bool m_bHigherCheckSkip;
    /// <summary>
    /// Null until CreateItems has run, which NotifyLevelup allows for.
    /// </summary>
    G_LevelupCtrl? m_vLevelup;
    readonly List<G_UIAbilityItemCtrl> m_vAbilityItemCtrls = [];

    /// <summary>The record's own lines; null before the first roll.</summary>
    List<G_ConfirmedAbilityData>? m_vCurrentAbilityList;

    protected G_UITabGroupCtrl m_vPresetButtonGroupCtrl;
    protected Sprite m_vSprite_currency;
    protected Label m_vLabel_cost_value;
    protected G_UIHoldBtnCtrl m_vButton_setting;
    protected G_Mirt_UIStopRarityOptionCtrl m_vStopRarityOptionCtrl;
    protected SceneObject? m_vObject_guide_helper;
    protected Label? m_vLabel_guide_helper;
    protected SceneObject? m_vObject_helper_resetting;

    static G_UserAbilityData Record => Player.a_vUserAbilityData;

    /// <summary>Places that the account's level opens. An update may have closed others: their talents stay as they are.</summary>
    int a_iOpen => m_vAbilityItemCtrls.Count(v => v.GetState() != GT_UIAbilityItemState.Locked);

    public override void ResetCtrl()
    {
        m_vStopRarityOptionCtrl.ResetCtrl();
        m_iHighestAbilityRarity = m_vStopRarityOptionCtrl.GetStopRarity();
        // Has to come before the use of m_vLevelup below, which CreateItems makes.
        if (m_vAbilityItemCtrls.Count == 0)
            CreateItems();
        m_vLevelup!.ResetUploadTime();
        m_vSprite_currency.Picture = G_Calculator.GetCurrencySpriteIcon(GT_CurrencyType.Circuit_Ability);
        // Leads to OnTouchedPresetButton, which loads lines and cost, so no call of
        // UpdateAbilityData is needed here.
        m_vPresetButtonGroupCtrl.OnButtonTouched(Record.m_iSeletedPreset);
        UpdateGuideHelper();
        ShowOneByOne(m_vTable);
        base.ResetCtrl();
    }

    void CreateItems()
    {
        (m_vLevelup = new G_LevelupCtrl(this)).Bind(m_vButton_setting);
        m_vPresetButtonGroupCtrl.ResetCtrl(OnTouchedPresetButton);
        int iSlots = (int)Variable(GT_GlobalVariable.ABILITY_SLOT_COUNT);
        for (int i = 0; i < iSlots; i++)
            if (CreateUI<G_UIAbilityItemCtrl>(G_Constant.m_strMirtUIAbilityItemCtrl, m_vTable!.Object) is { } vItem)
            {
                vItem.ResetCtrl(i, null, OnTouchedLocked);
                m_vAbilityItemCtrls.Add(vItem);
            }
    }

    public void OnTouchedPresetButton(int iPreset)
    {
        // Numbers below 1 become preset 1, for instance a stored 0.
        m_iSelectedPreset = Math.Max(iPreset, 1);
        Record.m_iSeletedPreset = m_iSelectedPreset;
        // What the player has seen belongs to the former preset; good lines of this one have to
        // stop a roll again.
        m_bHigherCheckSkip = false;
        Player.SaveAndFlagAbilities();
        UpdateAbilityData();
        if (G_GameFieldMGR.a_vCharStatus is not { } vStatus)
            return;
        // Choosing a preset also puts it to use, so the status is worked out again before the
        // change of battle power is announced.
        vStatus.m_vAbilityStatus.UpdateStatus();
        News.BattlePowerChanged();
    }

    public void OnTouchedLocked() => UpdateCost();

    public void UpdateCost()
    {
        m_iCost = G_Calculator.GetAbilitySettingCost();
        m_vLabel_cost_value.Text = G_Calculator.GetShortAmount(m_iCost, 100_000);
    }

    public void UpdateAbilityData()
    {
        m_vCurrentAbilityList = Record.GetAbilityDataList(m_iSelectedPreset);
        // Slots past the end of the list get null. If the list itself is null, the comparison with
        // its count is false, so that holds for all slots.
        for (int i = 0; i < m_vAbilityItemCtrls.Count; i++)
            m_vAbilityItemCtrls[i].ResetCtrl(i, i < m_vCurrentAbilityList?.Count ? m_vCurrentAbilityList[i] : null, null);
        UpdateCost();
    }

    (GT_CurrencyType Type, BigInteger Amount) ILevelup.a_vCost => (GT_CurrencyType.Circuit_Ability, m_iCost);
    GT_UIContentsType ILevelup.a_ePaymentContents => GT_UIContentsType.Growth_Status;
    GT_UIContentsType ILevelup.a_eReleaseContents => GT_UIContentsType.Growth_Status;

    /// <summary>
    /// Says no in two cases: there is nothing to roll, or an unlocked line is good enough and the
    /// player hasn't been stopped for it yet. If the currency doesn't suffice it says yes without
    /// stopping for a good line, as there is no paid roll that could take the line away.
    /// </summary>
    bool ILevelup.MayStep(bool bRepeats)
    {
        // Read anew at each step, so a changed option counts even while the button is held.
        m_iHighestAbilityRarity = m_vStopRarityOptionCtrl.GetStopRarity();
        var vFree = (m_vCurrentAbilityList ?? []).Take(a_iOpen).Where(v => !v.m_bIsLocked).ToList();
        // Before the first roll there are no lines at all, yet an empty slot is reason enough to
        // go on.
        if (vFree.Count == 0 && !m_vAbilityItemCtrls.Exists(v => v.GetState() == GT_UIAbilityItemState.Empty))
        {
            m_vLevelup!.Refuse("text_key_not_support_all_lock", bRepeats, false);
            return false;
        }
        // With a stop rarity of 4, free lines of rarity 2, 4 and 5 give two good ones. After the
        // player has been stopped once, the list is left empty and the roll goes through.
        var vGood = m_bHigherCheckSkip ? [] : vFree.FindAll(v => (int)G_Calculator.GetAbilityRarity(v.m_iBaseID) >= m_iHighestAbilityRarity);
        if (vGood.Count == 0 || !Player.a_vUserCurrencyData.IsEnoughCurrency(GT_CurrencyType.Circuit_Ability, m_iCost))
            return true;
        m_vLevelup!.EndHold();
        // This step ends without a roll. The mark lets the next one pass, and LevelUp takes it
        // back once new lines are drawn.
        m_bHigherCheckSkip = true;
        // The place of a line in the list is also the place of its slot.
        foreach (var vLine in vGood)
            m_vAbilityItemCtrls[m_vCurrentAbilityList!.IndexOf(vLine)].Flash();
        return false;
    }

    bool ILevelup.LevelUp()
    {
        m_bHigherCheckSkip = false;
        for (int i = 0; i < a_iOpen; i++)
        {
            G_ConfirmedAbilityData? vLine = null;
            Record.GetAbilityData(m_iSelectedPreset, i, ref vLine);
            // Passes over slots without a line as well as locked ones.
            if (vLine is not { m_bIsLocked: false })
                continue;
            // A result of 1 counts as success, and then the highest value is renewed. Another
            // result is logged, and the remaining slots still get their draw.
            if (G_Calculator.GetNewAbilityValue(vLine) == 1)
                Record.RefreshHighestValue(m_iSelectedPreset, i);
            else
                EditorLog("G_Mirt_UIGrowthAbilityView :: SetSettingButton :: vOnInvoke :: create new ability failed");
        }
        // Once after the loop, when all slots have their new values.
        G_GameFieldMGR.a_vCharStatus?.m_vAbilityStatus.UpdateStatus();
        return true;
    }

    void ILevelup.SaveLevel() => Player.SaveAndFlagAbilities();

    void ILevelup.ShowLevel(bool bSuccess)
    {
        UpdateAbilityData();
        // Counts one for the whole roll, not one for each slot.
        Player.a_vUserMissionData.Report(GT_MissionType.Reset_Ability, 1);
    }

    void ILevelup.EndSteps(bool bHeld, bool bSuccess)
    {
        if (bHeld)
            m_vLevelup!.RequestUpload();
    }

    /// <summary>The account has gained a level, which may open places.</summary>
    public void NotifyLevelup()
    {
        OrderedDictionary<int, int>? dicOpenConditions = null;
        if (!G_GlobalVariableData.GetOpenConditionData(GT_OpenConditionLevelContents.AbilitySlot, ref dicOpenConditions))
        {
            EditorLog("G_Mirt_UIGrowthAbilityView :: NotifyLevelup :: dicOpenConditions is null", 2);
            return;
        }
        // Keys are slot indexes and values the levels they need. With key 5 and value 30, a player
        // of level 30 whose slot 5 still shows Locked has just opened it. The key is checked
        // against the number of slots first, as it is used as an index. Several slots opened at
        // once give one report and one toast.
        if (dicOpenConditions!.Any(v => v.Key < m_vAbilityItemCtrls.Count && v.Value <= Player.a_vUserAccountData.m_iLevel && m_vAbilityItemCtrls[v.Key].GetState() == GT_UIAbilityItemState.Locked))
        {
            m_vLevelup?.EndHold();
            // Talents that an update had closed are back.
            UpdateAbilityData();
            Player.a_vUserMissionData.Report(GT_MissionType.Open_AbilitySlot, 1);
            ShowToast("text_key_popup_content_open_new_ability_slot");
        }
        // Runs on each gain of a level, even if no slot has opened.
        UpdateCost();
    }

    /// <summary>
    /// Without a guide quest the comparison is false, so the helper is hidden.
    /// </summary>
    public void UpdateGuideHelper() => ShowGuideHelper(G_GuideQuest.a_vQuest?.a_eType == GT_MissionType.Reset_Ability);

    public void HideGuideHelper() => ShowGuideHelper(false);

    void ShowGuideHelper(bool bShow)
    {
        G_GuideQuest.ShowLine(m_vObject_guide_helper, m_vLabel_guide_helper, bShow);
        G_GuideQuest.Point(m_vObject_helper_resetting, bShow);
    }
}
