/*
 * Ties one row to an ad buff and shows its level, experience and remaining time, all read from the
 * user's record through Progress. UpdateTime drives it: it compares the remaining time with
 * m_bActive and, where they differ, calls BuffOn or BuffOff, which change the hero's stats and
 * then the look. BuffOnState and BuffOffState change the look alone. TouchedActive just writes the
 * time, and the next UpdateTime starts the buff. Once ads are removed, the row stays lit and time
 * no longer matters.
 */
namespace Lanternfall;

/// <summary>
/// One of the buffs that ads lend: how strong it is, how long it runs, and the way to light and to level it. A running buff
/// gains a point a second, and a full one can be levelled.
/// </summary>
public class G_Mirt_UIAdBuffItemCtrl : G_UIBase
{
    /// <summary>Null until the row is filled.</summary>
    G_AdBuffData? m_vBaseData;
    bool m_bAdRemoved;

    /// <summary>Shown as running.</summary>
    bool m_bActive;

    protected Sprite m_vSprite_icon;
    protected Label m_vLabel_title;
    protected Label m_vLabel_level;
    protected Label m_vLabel_value;
    protected ProgressBar m_vExpGauge;
    protected Label m_vLabel_exp_value;
    protected Label m_vLabel_remain_time;

    /// <summary>Takes the place of the time once the ads are gone.</summary>
    protected SceneObject? m_vLabel_remove_ad;
    protected SceneObject? m_vObj_active_focus;
    protected SceneObject? m_vObject_inactive;
    protected SceneObject? m_vEffect_active_frame;
    protected SceneObject? m_vEffect_active_obj;
    protected G_UIButtonDisableCtrl m_vButton_active;
    protected Label? m_vLabel_active;
    protected G_UIButtonDisableCtrl m_vButton_levelup;
    protected Label m_vLabel_levelup_button;
    protected SceneObject? m_vObject_levelup_notice;
    protected G_PlayParticle? m_vEffect_levelup;

    public bool a_bActive => m_bActive;
    public bool GetBuffActiveState() => m_bActive;
    public int GetBuffID() => m_vBaseData?.a_iID ?? 0;

    static G_AdBuffStatus? a_vStatus => G_GameFieldMGR.a_vCharStatus?.m_vAdBuffStatus;
    /// <summary>
    /// Looked up at each use, and null unless both the account screen and its bar are alive, so
    /// callers skip the bar when it is not there.
    /// </summary>
    static G_UIMainAdBuffCtrl? a_vBar => G_GameMGR.a_vGameSceneCtrl is { m_vAccountSystemUI: { Alive: true, m_vMainAdBuffCtrl: { Alive: true } vBar } } ? vBar : null;

    /// <summary>
    /// Looks the record up at each read. It is a shared object, so setting m_fRemainTime through
    /// this property changes the record itself.
    /// </summary>
    G_AdBuffDetailData Progress
    {
        get
        {
            Player.a_vUserADData.GetAdBuffData(GetBuffID(), out var vProgress);
            return vProgress;
        }
    }

    public virtual void ResetCtrl(bool bAdRemoved, int iBuffID)
    {
        m_vBaseData = Row<G_AdBuffData>(iBuffID);
        if (m_vBaseData is not { } vData)
        {
            EditorLog($"G_UIAdBuffButtonCtrl :: ResetCtrl :: Not found AdBuff base data ... id : {iBuffID}");
            return;
        }
        // Must be set before BuffOffState below, which does nothing once ads are removed.
        m_bActive = m_bAdRemoved = bAdRemoved;
        if (G_Calculator.FindStatRow(vData.a_eType) is not { } vStat)
        {
            EditorLog($"G_UIAdBuffButtonCtrl :: ResetCtrl :: Not found status base data ... id : {iBuffID}");
            return;
        }
        m_vSprite_icon.Picture = vStat.a_strSpriteKey;
        m_vLabel_title.Text = G_Text.Get(vData.a_strNameKey);
        // Seconds become whole minutes: 1800 gives 30, and 90 gives 1.
        ResetUILabelText(m_vLabel_active, "text_key_button_light_it", vData.a_iTime / 60);
        m_vButton_active.SetDisable(G_RewardedAd.a_strObstacle);
        UpdateUserData();
        // Draws the row dark first, then lit if time is left. This sets m_bActive but adds no
        // stats, and UpdateTime, finding the flag set, will not add them either.
        BuffOffState();
        if (bAdRemoved || Progress.m_fRemainTime > 0)
            BuffOnState();
        ShowTime();
    }

    public void UpdateUserData()
    {
        if (m_vBaseData is not { } vData)
            return;
        m_vLabel_level.Text = $"Lv. {Progress.m_iLevel}";
        float fBoost = G_Calculator.GetEffectStatValue(Progress.m_iLevel, vData.a_fValue, vData.a_fLevelupGrowValue);
        m_vLabel_value.Text = $"+{G_Calculator.GetStatValueToString(vData.a_eType, fBoost)}%";
        // Written before UpdateExp, which replaces it with MAX at the highest level.
        m_vLabel_levelup_button.Text = G_Text.Get("text_key_button_level_up");
        UpdateExp();
        UpdateLevelupState();
        if (a_vBar is { } vBar)
            vBar.UpdateBuffLevel(vData.a_iID);
    }

    public void UpdateExp()
    {
        if (m_vBaseData is null)
            return;
        var vProgress = Progress;
        if (vProgress.GetIsMaxLevel())
        {
            m_vLabel_exp_value.Text = "MAX";
            SetMaxLevel();
            return;
        }
        // Dividing as double keeps the fraction: 50 of 200 fills a quarter of the bar.
        m_vExpGauge.Value = (float)((double)vProgress.m_iCurrentExp / (double)vProgress.m_iMaxExp);
        m_vLabel_exp_value.Text = $"{G_Calculator.GetCommaNumberText(vProgress.m_iCurrentExp)} / {G_Calculator.GetCommaNumberText(vProgress.m_iMaxExp)}";
        // False from GetUpdateState means that the bar is full, so the level button and the notice
        // are renewed at that moment.
        if (!vProgress.GetUpdateState())
            UpdateLevelupState();
    }

    public void UpdateLevelupState()
    {
        if (m_vBaseData is null)
            return;
        var vProgress = Progress;
        bool bReady = !vProgress.GetUpdateState() && !vProgress.GetIsMaxLevel();
        // Null enables the button; otherwise it gets the reason. The highest level is named first,
        // whatever the bar says.
        m_vButton_levelup.SetDisable(bReady ? null : vProgress.GetIsMaxLevel() ? "text_key_max_level_reached" : "text_key_bar_not_full");
        Show(m_vObject_levelup_notice, bReady);
        if (a_vBar is { } vBar)
            vBar.UpdateLevelupState(m_vBaseData.a_iID);
    }

    public void SetMaxLevel()
    {
        m_vExpGauge.Value = 1;
        m_vLabel_levelup_button.Text = "MAX";
    }

    /// <summary>Once a second.</summary>
    public void UpdateTime()
    {
        if (m_vBaseData is null || m_bAdRemoved)
            return;
        // Acts on the change alone: the first call without time switches a running buff off, and
        // later ones return without taking its stats away again.
        if (Progress.m_fRemainTime <= 0)
        {
            if (m_bActive)
                BuffOff();
            return;
        }
        if (!m_bActive)
            BuffOn();
        ShowTime();
    }

    void ShowTime()
    {
        int iSeconds = (int)Progress.m_fRemainTime;
        // The fraction is cut off: 125.9 shows 02:05. Minutes run past an hour, so 3700 shows
        // 61:40.
        m_vLabel_remain_time.Text = $"{iSeconds / 60:00}:{iSeconds % 60:00}";
    }

    public void BuffOn()
    {
        a_vStatus?.AddBuffStatus(m_vBaseData);
        BuffOnState();
    }

    public void BuffOff()
    {
        // With ads removed the buff has no end, so neither the stats nor the look may be taken
        // back.
        if (m_bAdRemoved)
            return;
        a_vStatus?.SubBuffStatus(m_vBaseData);
        BuffOffState();
    }

    public void BuffOnState() => SetLook(true);

    public void BuffOffState()
    {
        if (!m_bAdRemoved)
            SetLook(false);
    }

    void SetLook(bool bOn)
    {
        if (m_vBaseData is null)
            return;
        m_bActive = bOn;
        m_vButton_active.Object.SetActive(!bOn);
        // Time and the ad-free sign exclude each other, and a dark row shows neither.
        m_vLabel_remain_time.Object.SetActive(bOn && !m_bAdRemoved);
        Show(m_vLabel_remove_ad, bOn && m_bAdRemoved);
        Show(m_vObj_active_focus, bOn);
        Show(m_vEffect_active_frame, bOn);
        Show(m_vEffect_active_obj, bOn);
        Show(m_vObject_inactive, !bOn);
    }

    /// <summary>Watching an ad starts the buff, which counts from the next second on. Until then the button stands there still.</summary>
    public void TouchedActive()
    {
        // A buff that still has time cannot be started again, so its time is neither lengthened
        // nor reset.
        if (m_vBaseData is not { } vData || m_bAdRemoved || Progress.m_fRemainTime > 0)
            return;
        G_RewardedAd.Watch(() =>
        {
            // Saved here, but the stats wait for UpdateTime, which sees the time and calls BuffOn.
            Progress.m_fRemainTime = vData.a_iTime;
            Player.SaveUserADData();
            Server.UpdateUserAdData(null);
            Player.a_vUserMissionData.Report(GT_MissionType.WatchAd, 1);
        });
    }

    public void TouchedLevelup()
    {
        // Returns while the bar is not full.
        if (m_vBaseData is not { } vData || Progress.GetUpdateState())
            return;
        if (!Progress.ApplyLevelUp())
        {
            EditorLog("G_UIAdBuffButtonCtrl :: TouchedCtrl :: Buff Levelup Failed !!!", 2);
            return;
        }
        // Only running buffs save the record by themselves.
        Player.SaveUserADData();
        Server.FLAG_UPDATE_USER_AD_DATA_DB = true;
        // The level has already risen, so the stats of the level before must come off before the
        // new ones go on. If nothing was taken off, nothing is added, which keeps the buff from
        // counting twice.
        if ((m_bAdRemoved || m_bActive) && a_vStatus is { } vStatus && vStatus.SubBeforeBuffStatus(vData))
            vStatus.AddBuffStatus(vData);
        UpdateUserData();
        Play(m_vEffect_levelup);
        G_ServerLogger.InsertAdBuffLog();
    }
}
