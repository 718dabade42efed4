/*
 * Counts idle time, switches the battery save mode on and off, and keeps its screen fresh. OnFrame
 * runs the idle count while the mode is off, and the once-a-second Refresh and the figure's
 * motions while it is on. Both ways of switching go through ChangeBatterySaveModeState, which
 * calls Enter or Leave. Enter remembers the camera's state and lowers the frame rate; Leave
 * restores the rate at once and leaves screen, camera and menu to the routine SleepOff.
 */
namespace Lanternfall;

/// <summary>
/// The dark screen under which the game plays on and saves power. It comes by itself when the normal stage is
/// left alone, or by its button, and goes when it is touched.
/// </summary>
public partial class G_UIBatterySaveSystemCtrl : G_UIBase
{
    const float m_fTickTime = 1;
    const int m_iTicksByGC = 30;
    const int m_iSlowFrameRate = 15, m_iFrameRate = 60;
    const string m_strSkeleton = "Skeleton/Monster/MOB_DOG_03/MOB_DOG_03_SkeletonData";

    /// <summary>
    /// Taken in Enter, used in SleepOff: a camera that was off before the mode stays off after it.
    /// </summary>
    bool m_bPrevCameraActiveState;
    bool m_bDefenseStage;
    float m_fBatterySaveTimer;
    DateTime m_vBatterySaveStartTime; // UTC; the minimum while off
    float m_fTickTimer;
    int m_iGCCounter;
    /// <summary>
    /// The tick is the length of the present motion in seconds. It stays 0 until SetAnimation has
    /// found a ready figure, and OnFrame changes no motion until then.
    /// </summary>
    float m_fSkeletonTimer, m_fSkeletonMotionChangeTick;

    protected SceneObject m_vSaveUI;
    protected Label m_vTimeLabel;
    protected Label m_vLabel_Days;
    protected Label m_vBatteryLabel;

    /// <summary>Since a lost fight the road stands still, and nobody has seen it.</summary>
    protected Label m_vLabel_boss_waits;
    protected Label m_vLabel_battery_save_mode_time;
    protected SceneObject m_vBurnInDefObj;
    protected G_UISkeletonViewCtrl m_vSkeletonView;

    public bool a_bBatterySaveModeState { get; private set; }

    static G_CharacterUnit? a_vCharacter => G_GameFieldMGR.a_vCharUnit;
    static SceneObject? a_vMainMenu => G_GameMGR.a_vGameSceneCtrl?.m_vMainMenuPanel;

    public void initCtrl()
    {
        // Brings frame rate and screen to their normal state. On the first call
        // m_bPrevCameraActiveState is still false, so the camera isn't touched.
        ChangeBatterySaveModeState(false);
        if (m_vSkeletonView.a_vSkeletonObj is not { Data: "" } vFigure)
            return;
        vFigure.Data = LoadSkeletonResource(m_strSkeleton) ?? "";
        vFigure.Flipped = true;
        vFigure.Initialize();
    }

    protected override void OnFrame()
    {
        UpdateBatterySaveControl();
        if (!a_bBatterySaveModeState)
            return;
        m_fTickTimer += Time.Delta;
        if (m_fTickTimer >= m_fTickTime)
        {
            // The overshoot is dropped, which does no harm: the times shown come from the clock,
            // not from counted ticks.
            m_fTickTimer = 0;
            Refresh();
        }
        if (m_fSkeletonMotionChangeTick <= 0)
            return;
        m_fSkeletonTimer += Time.Delta;
        if (m_fSkeletonTimer < m_fSkeletonMotionChangeTick)
            return;
        m_fSkeletonTimer = 0;
        ChangeAnimation();
    }

    /// <summary>What holds the count up leaves it where it is.</summary>
    void UpdateBatterySaveControl()
    {
        if (a_bBatterySaveModeState)
            return;
        // A button may be held for minutes, and who chats or reads a list needs no button.
        if (Host.Current.Input is { Pressed: true } or { Wheel: not 0 } or { Typed.Length: > 0 })
            m_fBatterySaveTimer = 0;
        // Time counts only in the normal stage, with auto summon off and the option on; missing
        // local data stops it too. After 40 idle seconds a trip elsewhere without any input goes
        // on from 40, unless a mode switch clears the timer.
        if (Player.a_vUserLocalData is not { a_bAutoSummonState: false } || G_GameFieldMGR.a_instance.a_eSubType != GT_FieldSubType.Stage_Normal
            || !Player.a_vUserOptionData.a_bAutoBatterySaveState)
            return;
        m_fBatterySaveTimer += Time.Delta;
        if (m_fBatterySaveTimer >= G_Constant.m_fBatterySaveTime)
            ChangeBatterySaveModeState(true);
    }

    void Refresh()
    {
        var vNow = Time.LocalNow;
        m_vTimeLabel.Text = vNow.ToString("t", Host.DeviceCulture);
        m_vLabel_Days.Text = vNow.ToString("d", Host.DeviceCulture);
        ShowBattery(m_vBatteryLabel);
        // Shown when the hero could challenge the boss but no boss fight is running in the normal
        // field.
        Show(m_vLabel_boss_waits, a_vCharacter?.PossibleBossChallenge() == true && G_GameFieldMGR.a_instance.m_vFieldNormalCtrl is { m_bBossFight: false });
        // A clock that was set back since then.
        if (Time.UtcNow < m_vBatterySaveStartTime)
            m_vBatterySaveStartTime = Time.UtcNow;
        // Hours are what is left beyond whole days: 26 hours show as 1 day and 2 hours, which is
        // why the longer text is needed from the first day on.
        var vSpan = Time.UtcNow - m_vBatterySaveStartTime;
        if (vSpan.Days <= 0)
            ResetUILabelText(m_vLabel_battery_save_mode_time, "text_key_time_info", vSpan.Hours, vSpan.Minutes, vSpan.Seconds);
        else
            ResetUILabelText(m_vLabel_battery_save_mode_time, "text_key_time_info_with_day", vSpan.Days, vSpan.Hours, vSpan.Minutes, vSpan.Seconds);
        // One collection per 30 refreshes, so about every half minute.
        if (++m_iGCCounter < m_iTicksByGC)
            return;
        m_iGCCounter = 0;
        ReclaimMemory();
        EditorLog("Clear GC");
    }

    /// <summary>Machines without a battery show nothing.</summary>
    internal static void ShowBattery(Label? vLabel)
    {
        if (vLabel == null)
            return;
        float fCharge = Host.Current.Device.Battery;
        // A negative charge means there is none to show. The number is cut, so 0.876 reads 87%.
        vLabel.Object.SetActive(fCharge >= 0);
        vLabel.Text = $"{(int)(fCharge * 100):d}%";
    }

    static void ReclaimMemory() => GC.Collect(GC.MaxGeneration, GCCollectionMode.Optimized, blocking: false);

    /// <summary>
    /// Loot and idle timer are cleared before the decision, so even a refused switch starts the
    /// idle count from zero. Switching off works in any field; switching on needs the normal stage.
    /// </summary>
    public void ChangeBatterySaveModeState(bool bState)
    {
        ClearDropInfo();
        m_fBatterySaveTimer = 0;
        if (!bState)
            Leave();
        else if (G_GameFieldMGR.a_instance.a_eSubType == GT_FieldSubType.Stage_Normal)
            Enter();
        else
            ShowToast("text_key_cannot_now");
    }

    void Enter()
    {
        // A popup that covers the field has switched the camera off, and will switch it on.
        if (!a_bBatterySaveModeState)
            m_bPrevCameraActiveState = a_vCharacter is { a_bCameraState: true, a_vMainCameraAnchor.ActiveInHierarchy: true };
        a_bBatterySaveModeState = true;
        // The labels are written in the first frame.
        (m_fTickTimer, m_iGCCounter) = (m_fTickTime, 0);
        Host.Current.Device.FrameRate = m_iSlowFrameRate;
        m_vBatterySaveStartTime = Time.UtcNow;
        m_vSaveUI.SetActive(true);
        a_vCharacter?.UpdateCameraState(false);
        a_vMainMenu?.SetActive(false);
        SetAnimation(0, true);
        ShowBurnInDefense(false);
        ReclaimMemory();
    }

    void Leave()
    {
        a_bBatterySaveModeState = false;
        (m_fTickTimer, m_iGCCounter) = (0, 0);
        Host.Current.Device.FrameRate = m_iFrameRate;
        ShowBurnInDefense(false);
        m_vBatterySaveStartTime = DateTime.MinValue;
        ReclaimMemory();
        // The flag is already false here, so OnFrame stops refreshing, while the dark screen stays
        // until the routine gets past its yield.
        StartRoutine(SleepOff());
    }

    public IEnumerator SleepOff()
    {
        yield return null;
        m_vSaveUI.SetActive(false);
        if (m_bPrevCameraActiveState)
            a_vCharacter?.UpdateCameraState(true);
        a_vMainMenu?.SetActive(true);
    }

    /// <param name="iMotion">0 rests, 1 runs.</param>
    public void SetAnimation(int iMotion, bool bLoop)
    {
        // A figure that isn't ready keeps its motion, and the length of the motion isn't changed
        // either.
        if (m_vSkeletonView.a_vSkeletonObj is not { Ready: true } vFigure)
            return;
        vFigure.ToSetupPose();
        vFigure.ClearTracks();
        vFigure.Play(0, iMotion == 0 ? "idle" : "run", bLoop);
        // Seconds until OnFrame draws again: a rest lasts 3, a run 10.
        m_fSkeletonMotionChangeTick = iMotion == 0 ? 3 : 10;
    }

    /// <summary>
    /// Next(2) yields 0 or 1, so the same motion may come twice in a row.
    /// </summary>
    public void ChangeAnimation() => SetAnimation(Host.Current.LookRandom.Next(2), true);

    public void OnBtnTouchSmith() => ChangeBatterySaveModeState(false);

    public void OnBtnBurnInDefense() => ShowBurnInDefense(!m_bDefenseStage);

    void ShowBurnInDefense(bool bState)
    {
        // Kept in step with the object, because the button toggles by this flag. Enter and Leave
        // both set it to false.
        m_bDefenseStage = bState;
        m_vBurnInDefObj.SetActive(bState);
    }
}
