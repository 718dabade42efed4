/*
 * Shows one pair of wings in detail and carries out what can be done with it: levelling, wearing,
 * choosing its look, enchanting, waking and entering its trial. SetTarget stores only the ID;
 * m_vBaseData and m_vUserData look it up again at each read, so they follow changes in the
 * player's data. Levelling goes through overridden members such as SetLevel and SetCostInfo.
 * Wearing, choosing a look and waking first change the player's data, and only then tell the
 * running fight, the parent popup and the labels.
 */
namespace Lanternfall;

/// <summary>The touched pair of wings. Its last level wakes it up; a pair that isn't won yet offers only its trial.</summary>
public class G_Mirt_UIWingDetailView : G_UICollectionDetailView
{
    int m_iWingID;

    protected G_Mirt_UIPopupWing m_vParent;
    protected G_Mirt_UIWingItem m_vWingCtrl;
    protected Label m_vLabel_wakeup_value;
    protected Label m_vLabel_button_wakeup;
    protected G_UIButtonDisableCtrl m_vButton_wakeup;
    protected G_UIButtonDisableCtrl m_vButton_setting_enchant;
    protected G_UIButtonDisableCtrl m_vButton_challenge_test;
    protected SceneObject m_vObject_button_open_group;
    protected SceneObject m_vObject_button_close_group;

    /// <summary>One for each line that the best wings may have.</summary>
    protected Label[] m_arrayEnchantRaritys = [];
    protected G_UIToggleButtonCtrl m_vButton_apply_skin;
    protected SceneObject? m_vObject_helper_enchant;

    static G_UserEquipmentData Items => Player.a_vUserEquipmentData;

    G_WingData? m_vBaseData => Row<G_WingData>(m_iWingID);
    G_EquipmentWing? m_vUserData => Items.m_dicWings.GetValueOrDefault(m_iWingID);

    protected override G_OwnedData? a_vRow => m_vBaseData;
    protected override string a_strNameKey => m_vBaseData?.a_strNameTextKey ?? "";
    /// <summary>
    /// A pair without a record gives the default value, whose count of 0 marks it as not owned in
    /// the methods below.
    /// </summary>
    protected override Owned a_vOwned => m_vUserData is { } v ? new(v.m_iLevel, v.m_iOverLevel, v.m_iCount) : default;
    protected override G_UICollectionCellCtrl a_vPicture => m_vWingCtrl;
    protected override G_UICollectionPopup a_vPopup => m_vParent;
    protected override (GT_MissionType, GT_MissionType, GT_MissionType, GT_MissionType) a_vMissions =>
        (GT_MissionType.Levelup_Wing, GT_MissionType.Complete_Level_wing, GT_MissionType.Overlevelup_Wing, GT_MissionType.Equipped_Wing);
    public override GT_UIContentsType a_ePaymentContents => GT_UIContentsType.All;
    public override GT_UIContentsType a_eReleaseContents => GT_UIContentsType.Wing;

    protected override void SetTarget(int iID) => m_iWingID = iID;

    public void UpdateWingDetailInfo() => UpdateDetailInfo();

    protected override void UpdateDetailInfo()
    {
        if (m_vBaseData is not { } vRow)
            return;
        base.UpdateDetailInfo();
        ResetUILabelText(m_vLabel_wakeup_value, "text_key_title_level_info", a_vOwned.Level, vRow.a_iWakeupConditionLevel);
        UpdateEnchantInfo();
        bool bOwned = a_vOwned.Count > 0;
        m_vButton_apply_skin.Object.SetActive(bOwned);
        m_vObject_button_open_group.SetActive(bOwned);
        m_vObject_button_close_group.SetActive(!bOwned);
        m_vButton_setting_enchant.SetDisable(!bOwned);
        // A pair that isn't owned needs only the state of its trial button; the skin toggle and
        // the equip button are set up for owned pairs alone.
        if (!bOwned)
        {
            UpdateChallengeButton();
            return;
        }
        m_vButton_apply_skin.ResetCtrl(OnTouchedApplySkin);
        m_vButton_apply_skin.UpdateState(Player.a_vUserOptionData.m_iWingSkinID == m_iWingID);
        UpdateEquippedState();
    }

    /// <summary>From its last level on a pair of wings only wakes up, once.</summary>
    public override void SetCostInfo()
    {
        if (m_vBaseData is not { } vRow)
            return;
        bool bAwake = m_vUserData is { m_bIsWakeup: true };
        // Awake, they have no price any more.
        m_vLabel_currency_value.Object.Parent!.SetActive(!bAwake);
        // Decides between the two prices. If a pair wakes at level 100, an owned one at level 99
        // still gets the base class's cost and buttons, while at 100 the wakeup button and the
        // wakeup price take over.
        bool bAtEnd = a_vOwned.Count > 0 && a_vOwned.Level >= vRow.a_iWakeupConditionLevel;
        m_vButton_wakeup.Object.SetActive(bAtEnd);
        if (!bAtEnd)
        {
            base.SetCostInfo();
            return;
        }
        // The hold is ended before the enhance and overlevel buttons are hidden, so that it
        // doesn't go on without them.
        EndHold();
        m_vButton_enhance.Object.SetActive(false);
        m_vButton_overlevel.Object.SetActive(false);
        m_vButton_wakeup.SetDisable(bAwake ? "text_key_wings_already_awake" : null);
        m_vLabel_button_wakeup.Text = bAwake ? "MAX" : G_Text.Get("text_key_button_wakeup");
        m_vSprite_currency_icon.Picture = G_Calculator.GetCurrencySpriteIcon(vRow.a_eWakeupCurrencyType);
        m_vLabel_currency_value.Text = bAwake ? "MAX" : G_Calculator.GetLargeValue(vRow.a_iWakeupCost);
    }

    /// <summary>
    /// Stores the level and then brings the running fight up to date. The holding effects are
    /// renewed whether or not the pair is worn, the equip effects only if it is. Without a
    /// character status only the stored level changes.
    /// </summary>
    protected override void SetLevel(int iLevel)
    {
        Items.UpdateWingLevel(m_iWingID, iLevel);
        if (G_GameFieldMGR.a_vCharStatus is not { } vStatus)
            return;
        vStatus.m_vHoldingEffectStatus.UpdateWing();
        if (IsWorn)
            vStatus.m_vEquipEffectStatus.UpdateWing();
    }

    /// <summary>There is only ever one copy of a pair of wings, so none is used up.</summary>
    protected override void SetOverlevel(int iOverlevel, int iCopies) => Items.UpdateWingOverlevel(m_iWingID, iOverlevel);

    public override void SaveLevel() => Player.SaveAndFlagEquipment();

    protected override void UpdateOverlevelTotal(G_OverlevelEffectData vTotals) => vTotals.UpdateWingInfo();

    // Wearing

    bool IsWorn => Player.a_vUserGrowthData.GetSEID(GT_EquipmentType.Wing) == m_iWingID;

    public void UpdateEquippedState() => m_vButton_equip.SetDisable(IsWorn ? "text_key_already_worn" : null);

    public void OnTouchedEquip()
    {
        // Ends silently for a pair that isn't owned or is worn already, so the mission below isn't
        // reported for it.
        if (a_vOwned.Count == 0 || IsWorn)
            return;
        // The ID worn so far must be read before SetSEID overwrites it, because the cell that
        // loses its equipped mark is redrawn along with the one that gains it.
        int iBefore = Player.a_vUserGrowthData.GetSEID(GT_EquipmentType.Wing);
        Player.a_vUserGrowthData.SetSEID(GT_EquipmentType.Wing, m_iWingID);
        Player.SaveAndFlagGrowth();
        m_vParent.UpdateListItem(iBefore);
        m_vParent.UpdateListItem(m_iWingID);
        Player.a_vUserMissionData.Report(GT_MissionType.Equipped_Wing, 1);
        G_GameFieldMGR.a_vCharStatus?.m_vEquipEffectStatus.UpdateWing();
        News.BattlePowerChanged();
        ShowWings();
        UpdateEquippedState();
    }

    /// <summary>The hero of the running fight and the one on this screen change at once.</summary>
    void ShowWings()
    {
        G_GameFieldMGR.a_vCharUnit?.UpdateWingShape();
        m_vParent.UpdateCharacterPreview();
    }

    /// <summary>Shows this pair whatever is worn; a second touch ends it.</summary>
    public void OnTouchedApplySkin()
    {
        var vOption = Player.a_vUserOptionData;
        // An ID of 0 stands for no chosen look. With 7 stored, touching wing 7 stores 0, and
        // touching wing 4 stores 4.
        vOption.m_iWingSkinID = vOption.m_iWingSkinID == m_iWingID ? 0 : m_iWingID;
        Player.SaveUserOptionData();
        // The whole list is refreshed because the skin mark may move from one cell to another.
        m_vParent.UpdateList();
        ShowWings();
    }

    // Enchantments

    public void UpdateEnchantInfo()
    {
        List<G_ConfirmedEnchantData>? vLines = null;
        Items.GetWingEnchantDataList(m_iWingID, ref vLines);
        for (int i = 0; i < m_arrayEnchantRaritys.Length; i++)
        {
            // The label's plate comes and goes with it.
            m_arrayEnchantRaritys[i].Object.Parent!.SetActive(i < m_vBaseData?.a_iEnchantSlotCount);
            // A comparison with a null count is false, so without a list each line reads "?". So
            // does a line past the end of the list or one without a rarity text: with 2
            // enchantments and 3 lines, the third reads "?".
            m_arrayEnchantRaritys[i].Text = i < vLines?.Count && G_Calculator.GetEnchantRarityText(vLines[i].m_iBaseID) is { Length: > 0 } strClass ? strClass : "?";
        }
    }

    public void OnTouchedEnchant()
    {
        if (m_vBaseData is not null)
            Hud?.ShowSettingEnchantPopup(GT_EquipmentType.Wing, m_iWingID, UpdateEnchantInfo);
    }

    // Waking up

    public void OnTouchedWakeup()
    {
        // A pair without a record or already awake opens no popup. The player's answer comes back
        // through Wakeup.
        if (m_vUserData is { m_bIsWakeup: false })
            Hud?.ShowWingWakeupPopup(m_iWingID, Wakeup);
    }

    /// <param name="strResult">How the player has left the question.</param>
    void Wakeup(string strResult)
    {
        // The row and the record are tested again, since this runs only after the popup has been
        // open for a while. Nothing is spent until these tests and the one for the price have
        // passed.
        if (strResult != G_Constant.POPUP_RETURN_CONFIRM || m_vBaseData is not { } vRow || m_vUserData is not { m_bIsWakeup: false })
            return;
        if (!G_Calculator.IsPossibleWakeup(vRow))
        {
            ShowToast("text_key_cannot_wakeup_by_condition");
            return;
        }
        Player.a_vUserCurrencyData.UpdateCurrency(vRow.a_eWakeupCurrencyType, -vRow.a_iWakeupCost, GT_UIContentsType.Wing, null, true);
        foreach (var vMaterial in vRow.a_vWakeupResources)
            UseUp(vMaterial);
        // The flag is set before anything is redrawn, because the wing cell chooses its name and
        // sprite by it and SetCostInfo its "MAX" texts.
        Items.UpdateWingWakeupState(m_iWingID, true);
        G_GameFieldMGR.a_vCharStatus?.m_vWakeupEffectStatus.UpdateStatus();
        News.BattlePowerChanged();
        ShowWings();
        m_vWingCtrl.PlayOverlevelupVFX();
        UpdateAfterDeed();
        Player.SaveAndFlagEquipment();
        // The equipment save comes with each wakeup, the skill save only if a skill was among the
        // materials.
        if (vRow.a_vWakeupResources.Exists(v => v.a_eResourceType == GT_WingWakeupResourceType.Skill))
            Player.SaveAndFlagSkills();
        Server.a_bSaveFlag = true;
    }

    /// <summary>
    /// Takes a material away by adding a negative count, so a need of 3 is passed on as -3. A type
    /// other than Skill and SupportUnit is taken from the mounts.
    /// </summary>
    static void UseUp(G_WingWakeupResourceData vMaterial)
    {
        switch (vMaterial.a_eResourceType)
        {
            case GT_WingWakeupResourceType.Skill:
                Player.a_vUserSkillOwnedData.AddSkillCount(vMaterial.a_iResourceID, -vMaterial.a_iResourceCount);
                break;
            case GT_WingWakeupResourceType.SupportUnit:
                Items.AddSupportUnitCount(vMaterial.a_iResourceID, -vMaterial.a_iResourceCount);
                break;
            default:
                Items.AddMountCount(vMaterial.a_iResourceID, -vMaterial.a_iResourceCount);
                break;
        }
    }

    // The trial

    public void UpdateChallengeButton() => m_vButton_challenge_test.SetDisable(
        m_iWingID != G_Calculator.GetTestTargetWingID() ? "text_key_win_earlier_wings_first"
        : !G_Calculator.GetIsPossibleTestOfWing() ? G_Calculator.Fill("text_key_raise_wing_stats_first", G_Calculator.GetWingStatShortfall(m_vBaseData!))
        : null);

    public void OnTouchedChallenge()
    {
        m_vParent.ChallengeTestWing(m_iWingID);
        // The details close whether the trial starts or ChallengeTestWing only shows its toast.
        OnTouchedClose();
    }

    public override void UpdateGuideHelper(G_MissionData? vQuest)
    {
        base.UpdateGuideHelper(vQuest);
        G_GuideQuest.Point(m_vObject_helper_enchant, vQuest?.a_eType == GT_MissionType.Enchant_Wing);
    }
}
