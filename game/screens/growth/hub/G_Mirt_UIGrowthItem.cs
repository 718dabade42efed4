/*
 * Runs one row for a stat: it shows level, values and price, and carries out the level-ups that
 * G_LevelupCtrl asks for through ILevelup. ResetCtrl must come first, as it sets the stat and the
 * growth type, which selects the store of levels to read and write. UpdateUserData then works out
 * limit, step and cost, and the level-up uses these stored results. After a success the host popup
 * and the missions are told before the row is redrawn for its next step.
 */
namespace Lanternfall;

/// <summary>
/// A stat that grows with each level bought: for gold and sure for the hero's own stats, several levels at once, or
/// one at a time and with some luck for those of his wings.
/// </summary>
public class G_Mirt_UIGrowthItem : G_UIBase, ILevelup
{
    G_StatData? m_vBaseData;
    GT_GrowthType m_eGrowthType;
    /// <summary>
    /// Kept so that ShowLevel can redraw the row with the unit chosen last.
    /// </summary>
    GT_EnhanceUnitType m_eEnhanceUnitType = GT_EnhanceUnitType.Enhance_1;
    /// <summary>
    /// Price of the whole next step, not of a single level. At the highest level it is no longer
    /// worked out and keeps its last value.
    /// </summary>
    BigInteger m_iLevelupCost;
    int m_iMaxLevel;

    /// <summary>Levels that the next step adds.</summary>
    int m_iAddLevelValue = 1;

    /// <summary>Of wing stats, 0 to 1.</summary>
    float m_fCurrentRate;
    G_LevelupCtrl? m_vLevelup;
    /// <summary>
    /// UpdateAffordable repaints only when this flips. Starting with true means that the widgets
    /// have to begin in their affordable look.
    /// </summary>
    bool m_bAffordable = true;

    protected Sprite m_vSprite_icon;
    protected G_UIStatHintCtrl m_vStatHint;
    protected Label m_vLabel_title;
    protected Label m_vLabel_level;
    protected Label m_vLabel_increase_current_value;
    protected Label m_vLabel_increase_next_value;
    protected Sprite m_vSprite_currency_icon;
    protected Label m_vLabel_cost;
    protected G_UIHoldBtnCtrl m_vButton_enchant;
    protected SceneObject m_vButton_complete;
    protected G_PlayParticle? m_vLevelupVFX;
    protected G_PlayParticle? m_vFailedVFX;
    protected TweenPlayer? m_vLevelupFlash;
    protected Label? m_vLabel_success_rate;
    protected SceneObject? m_vObject_guide_helper;
    protected Label? m_vLabel_guide_helper;
    protected SceneObject? m_vObject_button_helper;

    /// <summary>Values, price and button: what isn't open yet offers nothing.</summary>
    protected SceneObject? m_vObject_offer;

    /// <summary>Covers the row.</summary>
    protected SceneObject? m_vObject_lock;
    protected Label? m_vLabel_open_condition;

    protected Color m_vColor_cost, m_vColor_lacking, m_vColor_tooDear;

    /// <summary>
    /// Read from the player's data at each use, so it is already the new level right after LevelUp.
    /// </summary>
    int Level => m_vBaseData is null ? 0 : GetUserStatValue(m_vBaseData.a_eType);

    public void ResetCtrl(G_StatData? vBaseData, GT_GrowthType eGrowthType, GT_EnhanceUnitType eUnit)
    {
        if (vBaseData is null)
        {
            EditorLog("G_Mirt_UIGrowthItem :: ResetCtrl :: no stat", 1);
            return;
        }
        m_vBaseData = vBaseData;
        m_eGrowthType = eGrowthType;
        m_vSprite_icon.Picture = vBaseData.a_strSpriteKey;
        m_vStatHint.ResetCtrl(vBaseData.a_eType);
        m_vSprite_currency_icon.Picture = G_Calculator.GetCurrencySpriteIcon(vBaseData.a_eCostType);
        (m_vLevelup ??= new G_LevelupCtrl(this)).Bind(m_vButton_enchant);
        m_vLevelup.ResetUploadTime();
        UpdateUserData(eUnit);
        UpdateLockState();
    }

    /// <summary>
    /// Looks only in the store of this row's growth type. UpdateLockState uses it for another stat
    /// too, which is therefore expected in the same store.
    /// </summary>
    public int GetUserStatValue(GT_BaseStatType eType)
    {
        var vLevels = Player.a_vUserStatData;
        return m_eGrowthType switch
        {
            GT_GrowthType.Status => vLevels.GetBaseStatValue(eType),
            GT_GrowthType.Property => vLevels.GetPropertyStatValue(eType),
            GT_GrowthType.Wing => vLevels.GetWingStatValue(eType),
            _ => 0,
        };
    }

    public BigInteger GetTotalLevelupCost(int iFrom, int iTo) => m_vBaseData is null ? 0 : G_Calculator.GetLevelupCost(m_vBaseData, iFrom, iTo);

    public void UpdateUserData(GT_EnhanceUnitType eUnit)
    {
        if (m_vBaseData is not { } vRow)
            return;
        m_eEnhanceUnitType = eUnit;
        // The limit has to be known first: it decides whether the row is complete and how large
        // the step may be.
        UpdateLimits(vRow);
        int iLevel = Level;
        bool bComplete = iLevel >= m_iMaxLevel;
        m_vLabel_title.Text = G_Text.Get(vRow.a_strNameKey);
        m_vLabel_level.Text = $"Lv.{iLevel}";
        m_vLabel_increase_current_value.Text = ValueAt(vRow, iLevel);
        if (bComplete)
        {
            m_vLabel_increase_next_value.Text = "MAX";
            // A button still held down would otherwise go on asking for levels.
            m_vLevelup?.EndHold();
        }
        else
        {
            // The step is cut at the limit: level 95 of 100 with Enhance_100 gives min(100, 5) =
            // 5. Price and next value are worked out for these 5 levels.
            m_iAddLevelValue = Math.Min(eUnit switch { GT_EnhanceUnitType.Enhance_10 => 10, GT_EnhanceUnitType.Enhance_100 => 100, _ => 1 }, m_iMaxLevel - iLevel);
            m_vLabel_increase_next_value.Text = ValueAt(vRow, iLevel + m_iAddLevelValue);
            m_iLevelupCost = GetTotalLevelupCost(iLevel, iLevel + m_iAddLevelValue);
            m_vLabel_cost.Text = G_Calculator.GetCurrencyValue(vRow.a_eCostType, m_iLevelupCost);
        }
        m_vButton_enchant.Object.SetActive(!bComplete);
        m_vButton_complete.SetActive(bComplete);
        // Must follow the new price, since it compares the player's money with m_iLevelupCost.
        UpdateAffordable();
        UpdateGuideHelper();
    }

    static string ValueAt(G_StatData vRow, int iLevel) => G_Calculator.GetStatValueToString(vRow.a_eType, iLevel, vRow.a_fStatValue, vRow.a_fStatGrowValue);

    /// <summary>Those of wing stats come with the wings that the player is after.</summary>
    void UpdateLimits(G_StatData vRow)
    {
        bool bWing = m_eGrowthType == GT_GrowthType.Wing;
        // If no row is found for the target wing, limit and rate keep their earlier values.
        if (!bWing)
            m_iMaxLevel = vRow.a_iMaxLevel;
        else if (Row<G_WingData>(G_Calculator.GetCurrentTargetWingID()) is { } vWing)
            (m_iMaxLevel, m_fCurrentRate) = (vWing.a_iWingStatMaxLevel, vWing.a_fGetWingStatSuccessProb);
        if (m_vLabel_success_rate == null)
            return;
        // The label shows for wing stats alone. A rate of 0.25 is written as 25, without decimals.
        m_vLabel_success_rate.Object.SetActive(bWing);
        if (bWing)
            ResetUILabelText(m_vLabel_success_rate, "text_key_success_rate", (m_fCurrentRate * 100).ToString("N0"));
    }

    /// <summary>What can be bought shines. Money comes in with every kill, so this changes only what has changed.</summary>
    public void UpdateAffordable()
    {
        if (m_vBaseData is null)
            return;
        bool bAffordable = Player.a_vUserCurrencyData.IsEnoughCurrency(m_vBaseData.a_eCostType, m_iLevelupCost);
        if (bAffordable == m_bAffordable)
            return;
        m_bAffordable = bAffordable;
        m_vLabel_cost.Color = bAffordable ? m_vColor_cost : m_vColor_lacking;
        // Only the look changes here; the button stays active when money is lacking.
        var vFace = m_vButton_enchant.GetComponent<Sprite>()!;
        (vFace.Look, vFace.Color) = bAffordable ? (Look.Plain, Color.White) : (Look.Grey, m_vColor_tooDear);
    }

    /// <summary>Some stats open with the level of another one.</summary>
    public void UpdateLockState()
    {
        if (m_vObject_lock == null)
            return;
        // A stat without a condition, or with one whose row can't be found, counts as open.
        var vLock = m_vBaseData is { a_iLockType: not GT_BaseStatType.None } ? G_Calculator.FindStatRow(m_vBaseData.a_iLockType) : null;
        // The required level itself is enough: with 50 required, 49 is locked and 50 is open.
        bool bLocked = vLock is not null && GetUserStatValue(vLock.a_eType) < m_vBaseData!.a_iLockValue;
        m_vObject_lock.SetActive(bLocked);
        Show(m_vObject_offer, !bLocked);
        if (bLocked)
            ResetUILabelText(m_vLabel_open_condition, "text_key_require_upper_value_for_unlock",
                $"{G_Text.Get(vLock!.a_strNameKey)} Lv.{G_Calculator.GetCommaNumberText(m_vBaseData!.a_iLockValue)}");
    }

    (GT_CurrencyType Type, BigInteger Amount) ILevelup.a_vCost => (m_vBaseData!.a_eCostType, m_iLevelupCost);
    bool ILevelup.a_bMaxLevel => Level >= m_iMaxLevel;
    GT_UIContentsType ILevelup.a_ePaymentContents => m_eGrowthType == GT_GrowthType.Wing ? GT_UIContentsType.Wing : GT_UIContentsType.Growth_Status;
    GT_UIContentsType ILevelup.a_eReleaseContents => m_eGrowthType == GT_GrowthType.Wing ? GT_UIContentsType.Wing : GT_UIContentsType.All;
    bool ILevelup.a_bPoorEndsHold => false;

    /// <summary>
    /// Adds the prepared step to the stored level and updates the hero's status if he is in the
    /// field. It neither takes the price nor saves. It returns false only when the draw for a wing
    /// stat fails, and then no level has changed.
    /// </summary>
    bool ILevelup.LevelUp()
    {
        var vRow = m_vBaseData!;
        var vLevels = Player.a_vUserStatData;
        var vStatus = G_GameFieldMGR.a_vCharStatus;
        // Can't pass the limit as long as UpdateUserData has run since the last change of level,
        // because the step was cut there.
        int iLevel = Level + m_iAddLevelValue;
        switch (m_eGrowthType)
        {
            // The draw is made in this guard. If it succeeds, the guard is false and control goes
            // on to the next Wing case, so there is one draw for each step.
            case GT_GrowthType.Wing when !G_Calculator.IsSuccessStatEnhanceByRate(m_fCurrentRate):
                return false;
            case GT_GrowthType.Wing:
                vLevels.SetWingStatValue(vRow.a_eType, iLevel);
                // UpdateStatus is given the row but not the level, so the new level is stored
                // first.
                vStatus?.m_vWingStatus.UpdateStatus(vRow);
                break;
            case GT_GrowthType.Property:
                vLevels.SetPropertyStatValue(vRow.a_eType, iLevel);
                vStatus?.m_vPropertyStatus.UpdateStatus(vRow);
                break;
            default:
                vLevels.SetBaseStatValue(vRow.a_eType, iLevel);
                vStatus?.m_vBaseStatus.UpdateStatus(vRow);
                break;
        }
        return true;
    }

    void ILevelup.SaveLevel() => Player.SaveAndFlagStats();

    void ILevelup.ShowLevel(bool bSuccess)
    {
        Play(bSuccess ? m_vLevelupVFX : m_vFailedVFX);
        if (bSuccess)
        {
            if (m_vLevelupFlash != null)
                m_vLevelupFlash.Play();
            UpdateHost();
            // Must run before UpdateUserData, which may shorten the step. Going from 980 to 990
            // with a limit of 995 has to be reported as 10 levels, but the redraw sets the next
            // step to 5.
            UpdateQuest(m_vBaseData!.a_eType, Level);
        }
        UpdateUserData(m_eEnhanceUnitType);
    }

    /// <summary>Other rows may open with this level.</summary>
    void UpdateHost()
    {
        if (m_eGrowthType != GT_GrowthType.Wing)
        {
            if (Hud?.a_vMirtPopupGrowth is { } vGrowth && vGrowth != null)
                vGrowth.UpdateLockState();
        }
        else if (Hud?.a_vMirtPopupWing is { } vWing && vWing != null)
        {
            vWing.UpdateChallegeInfo();
            vWing.UpdateLockState();
        }
    }

    /// <summary>
    /// Only steps made by holding the button ask for an upload here.
    /// </summary>
    void ILevelup.EndSteps(bool bHeld, bool bSuccess)
    {
        if (bHeld)
            m_vLevelup!.RequestUpload();
    }

    /// <summary>
    /// Two kinds of progress are reported: levels gained, and with bAdd false the level reached. A
    /// step of 10 from level 20 reports 10 for the first and 30 for the second.
    /// </summary>
    public void UpdateQuest(GT_BaseStatType eType, int iLevel)
    {
        var vMissions = Player.a_vUserMissionData;
        var (eSteps, eLevel) = m_eGrowthType switch
        {
            GT_GrowthType.Wing => (GT_MissionType.Levelup_WingStatus, GT_MissionType.Complete_Level_WingStatus),
            GT_GrowthType.Property => (GT_MissionType.Levelup_PropertyStatus, GT_MissionType.Complete_Level_PropertyStatus),
            _ => (GT_MissionType.Levelup_BaseStatus, GT_MissionType.Complete_Level_BaseStatus),
        };
        // Some stats have a mission of their own; for the others None comes back and this report
        // is left out.
        if (G_Calculator.GetStatLevelMission(eType) is var eStat and not GT_MissionType.None)
            vMissions.Report(eStat, iLevel, bAdd: false);
        vMissions.Report(eSteps, m_iAddLevelValue);
        vMissions.Report(eLevel, iLevel, bAdd: false);
    }

    public void UpdateGuideHelper()
    {
        // The quest means this row if its type is the level mission of the row's stat. Without a
        // quest or a stat the hints are hidden.
        bool bAsked = m_vBaseData is not null && G_GuideQuest.a_vQuest is { } vQuest && vQuest.a_eType == G_Calculator.GetStatLevelMission(m_vBaseData.a_eType);
        G_GuideQuest.ShowLine(m_vObject_guide_helper, m_vLabel_guide_helper, bAsked);
        Show(m_vObject_button_helper, bAsked);
    }
}
