/*
 * Shows one collected thing and carries out its levelling and its overlevel steps. ResetCtrl
 * chooses the thing and UpdateDetailInfo draws it; SetCostInfo then picks the button and stores
 * step and price for later touches. Levelling runs through G_LevelupCtrl, which calls back through
 * ILevelup, while OnTouchedOverlevel does the whole overlevel step itself. After either deed
 * UpdateAfterDeed draws the view and its list cell again. Subclasses supply the row, the player's
 * record and the ways to change it.
 */
namespace Lanternfall;

/// <summary>
/// One collected thing and what can be done with it. One place and one price serve two buttons: below the highest
/// level of its step a thing is levelled; there it breaks through to the next step, which takes copies of it.
/// </summary>
public abstract class G_UICollectionDetailView : G_UIBase, ILevelup
{
    /// <summary>Why nothing can be done with it yet.</summary>
    protected const string m_strNotOwned = "text_key_not_owned_yet";

    Action? m_vOnClose;
    /// <summary>
    /// Made in the first ResetCtrl and null until then.
    /// </summary>
    G_LevelupCtrl? m_vLevelup;

    /// <summary>What the button that is shown takes.</summary>
    BigInteger m_iCost;
    /// <summary>
    /// The step as SetCostInfo last saw it. OnTouchedOverlevel checks and pays by this and m_iCost,
    /// so the two must be set together.
    /// </summary>
    G_OverLevelData? m_vOverlevelData;

    protected Label m_vLabel_name;
    protected Label m_vLabel_enhance_value;
    protected Label m_vLabel_overlevel_value;
    protected G_UIDetailInfoCtrl m_vDetailInfoCtrl;
    protected Sprite m_vSprite_currency_icon;
    protected Label m_vLabel_currency_value;
    protected G_UIButtonDisableCtrl m_vButton_enhance;
    protected G_UIButtonDisableCtrl m_vButton_overlevel;
    protected G_UIButtonDisableCtrl m_vButton_equip;

    /// <summary>Hands that point at the buttons.</summary>
    protected SceneObject? m_vObject_helper_enhance;
    protected SceneObject? m_vObject_helper_equip;

    protected readonly record struct Owned(int Level, int Overlevel, int Count)
    {
        /// <summary>
        /// One copy is the thing itself: of 3 copies 2 are material, and with 0 copies the result
        /// is 0, not -1.
        /// </summary>
        public int Material => Math.Max(Count - 1, 0);
    }

    protected abstract G_OwnedData? a_vRow { get; }

    /// <summary>The player's record; all 0 without one.</summary>
    protected abstract Owned a_vOwned { get; }

    protected abstract string a_strNameKey { get; }
    protected abstract G_UICollectionCellCtrl a_vPicture { get; }
    protected abstract G_UICollectionPopup a_vPopup { get; }

    protected abstract (GT_MissionType Levelup, GT_MissionType Level, GT_MissionType Overlevelup, GT_MissionType Equip) a_vMissions { get; }

    /// <summary>Chooses the thing that is shown.</summary>
    protected abstract void SetTarget(int iID);

    protected abstract void SetLevel(int iLevel);

    /// <summary>The next step, for that many copies.</summary>
    protected abstract void SetOverlevel(int iOverlevel, int iCopies);

    /// <summary>Sums up the steps of all things of the kind.</summary>
    protected abstract void UpdateOverlevelTotal(G_OverlevelEffectData vTotals);

    /// <param name="vOnClose">The first one stays.</param>
    public void ResetCtrl(int iID, Action? vOnClose)
    {
        m_vOnClose ??= vOnClose;
        // Made and bound only once, so that opening another thing doesn't bind the button again.
        if (m_vLevelup is null)
            (m_vLevelup = new G_LevelupCtrl(this)).Bind(m_vButton_enhance.GetComponent<G_UIHoldBtnCtrl>());
        // A hold begun on the last thing must not go on levelling the next one, so it ends before
        // the target changes.
        m_vLevelup.EndHold();
        SetTarget(iID);
        UpdateDetailInfo();
    }

    protected virtual void UpdateDetailInfo()
    {
        if (a_vRow is not { a_iID: var iID })
            return;
        var vOwned = a_vOwned;
        m_vLabel_name.Text = G_Text.Get(a_strNameKey);
        a_vPicture.ResetCtrl(iID, GT_UIListItemType.Representative, null);
        ResetUILabelText(m_vLabel_enhance_value, "text_key_title_level_info", vOwned.Level, GetStep(vOwned.Overlevel)?.a_iMaxLevel ?? 0);
        ResetUILabelText(m_vLabel_overlevel_value, "text_key_title_step_info", vOwned.Overlevel, GetStep(0)?.a_iMaxOverlevelStep ?? 0);
        m_vDetailInfoCtrl.ResetCtrl(iID);
        // Must come before SetCostInfo: for an owned thing it clears the reasons on the three
        // buttons, and SetCostInfo then puts the right one on the button that is shown.
        SetLock(vOwned.Count == 0);
        SetCostInfo();
        UpdateGuideHelper(G_GuideQuest.a_vQuest);
    }

    G_OverLevelData? GetStep(int iOverlevel) => G_Calculator.GetOverlevelStep(a_vRow?.a_iOverlevelGroupID ?? 0, iOverlevel);

    public void SetLock(bool bLocked)
    {
        foreach (var vButton in (G_UIButtonDisableCtrl[])[m_vButton_enhance, m_vButton_equip, m_vButton_overlevel])
            vButton.SetDisable(bLocked ? m_strNotOwned : null);
        a_vPicture.SetLockState(bLocked);
    }

    protected void EndHold() => m_vLevelup?.EndHold();

    public virtual void SetCostInfo()
    {
        if (a_vRow is not { } vRow)
            return;
        var vOwned = a_vOwned;
        m_vOverlevelData = GetStep(vOwned.Overlevel);
        // A thing not owned shows the level button. With a highest level of 100, an owned one at
        // 99 can still be levelled, and at 100 the overlevel button takes over. Without a step the
        // comparison is false, so an owned thing gets the overlevel button.
        bool bOwned = vOwned.Count > 0, bLevelup = !bOwned || vOwned.Level < m_vOverlevelData?.a_iMaxLevel;
        // A hold ends with the last level.
        if (!bLevelup)
            m_vLevelup?.EndHold();
        m_vButton_enhance.Object.SetActive(bLevelup);
        m_vButton_overlevel.Object.SetActive(!bLevelup);
        // The record of a thing not owned has level 0; its price is shown as for level 1.
        m_iCost = bLevelup ? G_Calculator.GetLevelupCost(vRow, m_vOverlevelData, Math.Max(vOwned.Level, 1)) : m_vOverlevelData?.a_iOverlevelCostValue ?? 0;
        m_vSprite_currency_icon.Picture = G_Calculator.GetCurrencySpriteIcon(bLevelup ? vRow.a_eLevelupCostType : GT_CurrencyType.Circuit_OverLevel);
        m_vLabel_currency_value.Text = bLevelup || vOwned.Overlevel < m_vOverlevelData?.a_iMaxOverlevelStep ? G_Calculator.GetLargeValue(m_iCost) : "MAX";
        if (bLevelup)
            UpdateEnhanceButton();
        else
            // After the last step, nobody needs to save for another.
            m_vButton_overlevel.SetDisable(m_vOverlevelData is { } vStep && vOwned.Overlevel < vStep.a_iMaxOverlevelStep
                ? G_Calculator.GetOverlevelRefusal(vStep, vOwned.Overlevel, vOwned.Material) : "text_key_already_max_overlevel_step");
    }

    /// <summary>
    /// Judges by the stored price, so SetCostInfo must have run for the level button first.
    /// </summary>
    public void UpdateEnhanceButton() =>
        m_vButton_enhance.SetDisable(a_vOwned.Count == 0 ? m_strNotOwned : G_Calculator.GetShortage(a_vRow!.a_eLevelupCostType, m_iCost));

    (GT_CurrencyType Type, BigInteger Amount) ILevelup.a_vCost => (a_vRow!.a_eLevelupCostType, m_iCost);
    /// <summary>
    /// Without a step the highest level counts as 0, so the thing is at its limit and can't be
    /// levelled.
    /// </summary>
    bool ILevelup.a_bMaxLevel => a_vOwned.Level >= (GetStep(a_vOwned.Overlevel)?.a_iMaxLevel ?? 0);
    public abstract GT_UIContentsType a_eReleaseContents { get; }
    public virtual GT_UIContentsType a_ePaymentContents => a_eReleaseContents;
    bool ILevelup.MayStep(bool bRepeats) => a_vOwned.Count > 0;

    /// <summary>
    /// Raises only the level in the record; it neither pays nor saves.
    /// </summary>
    bool ILevelup.LevelUp()
    {
        SetLevel(a_vOwned.Level + 1);
        return true;
    }

    public abstract void SaveLevel();

    /// <summary>
    /// Expects the record to hold the new level already. The first report counts one deed, the
    /// second gives the level reached: after a step from 9 to 10 they carry 1 and 10.
    /// </summary>
    void ILevelup.ShowLevel(bool bSuccess)
    {
        a_vPicture.PlayLevelupVFX();
        Player.a_vUserMissionData.Report(a_vMissions.Levelup, 1);
        Player.a_vUserMissionData.Report(a_vMissions.Level, a_vOwned.Level, bAdd: false);
        UpdateAfterDeed();
    }

    /// <summary>
    /// Draws price and button again, so that the reason for the refusal can be seen on the button.
    /// </summary>
    void ILevelup.ShowRefusal() => SetCostInfo();

    void ILevelup.EndSteps(bool bHeld, bool bSuccess) => ShowPowerChangeHere();

    /// <summary>The hero's battle power lies below this view.</summary>
    internal void ShowPowerChangeHere() => G_GameMGR.a_vGameSceneCtrl?.ShowBattlePowerChangeAbove(m_vLabel_enhance_value);

    protected void UpdateAfterDeed()
    {
        UpdateDetailInfo();
        a_vPopup.UpdateListItem(a_vRow!.a_iID);
    }

    public void OnTouchedOverlevel()
    {
        var vOwned = a_vOwned;
        // Asks the record again, as a touch is only valid for an owned thing at the highest level
        // of its step.
        if (vOwned.Count == 0 || m_vOverlevelData is not { } vStep || vOwned.Level < vStep.a_iMaxLevel)
            return;
        if (G_Calculator.GetOverlevelRefusal(vStep, vOwned.Overlevel, vOwned.Material) is { } strRefusal)
        {
            ShowToast(strRefusal);
            SetCostInfo();
            return;
        }
        // Paid before anything is drawn again, because UpdateAfterDeed replaces m_iCost with the
        // price of what comes next.
        Player.a_vUserCurrencyData.UpdateCurrency(GT_CurrencyType.Circuit_OverLevel, -m_iCost, a_eReleaseContents, null, true);
        // The record was read before the deed: from overlevel 2, with a step that takes 3 copies,
        // this asks for overlevel 3 and hands on 3 copies.
        SetOverlevel(vOwned.Overlevel + 1, vStep.a_iOverlevelCostObjectCount);
        SaveLevel();
        a_vPicture.PlayOverlevelupVFX();
        Player.a_vUserMissionData.Report(a_vMissions.Overlevelup, 1);
        UpdateAfterDeed();
        // The order matters: the totals are summed from the new overlevel, the status reads those
        // totals, and only then is the change in battle power announced.
        UpdateOverlevelTotal(G_GameMGR.a_instance.m_vOverlevelEffectData);
        G_GameFieldMGR.a_vCharStatus?.m_vOverlevelEffectStatus.UpdateStatus();
        News.BattlePowerChanged();
        a_vPopup.UpdateOverlevelEffect();
    }

    /// <summary>The screen on which presets are filled has closed.</summary>
    protected void UpdateAfterEquip()
    {
        UpdateDetailInfo();
        // Filling presets can change more than one cell, so the whole list is refreshed, not just
        // the cell of this thing.
        a_vPopup.UpdateList();
    }

    public void OnTouchedClose()
    {
        DisableObject();
        m_vOnClose?.Invoke();
    }

    public virtual void UpdateGuideHelper(G_MissionData? vQuest)
    {
        // No hand points at a button for a thing that isn't owned, as its buttons are disabled.
        bool bOwned = a_vOwned.Count > 0;
        G_GuideQuest.Point(m_vObject_helper_enhance, bOwned && vQuest?.a_eType == a_vMissions.Levelup);
        G_GuideQuest.Point(m_vObject_helper_equip, bOwned && vQuest?.a_eType == a_vMissions.Equip);
    }

    /// <summary>
    /// Without a quest neither comparison can hold, so both hands are taken away.
    /// </summary>
    public void HideGuideHelper() => UpdateGuideHelper(null);
}
