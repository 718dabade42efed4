/*
 * Drives the repeat, daily and weekly quest tables, of which only the open tab's is visible.
 * InitCtrl fills all three, and ResetCtrl wires the tabs and opens Repeat. A tab change rebuilds
 * the open table, its countdown and the claim-all mark. While Daily or Weekly is open, SelfUpdate
 * renews the countdown and notices when the server's reset time moves on. TouchedRewardAll claims
 * only from the open table.
 */
namespace Lanternfall;

/// <summary>The quests in the panel at the side.</summary>
public class G_UIQuestViewCtrl : G_UIBase
{
    public enum GT_UIQuestViewTab { None, Repeat, Daily, Weekly }

    /// <summary>Seconds.</summary>
    const float m_fCountdownInterval = 1;

    List<G_UIRewardInfoClass>? m_vAllRewardInfoList = [];
    GT_UIQuestViewTab m_eQuestViewTab;
    /// <summary>
    /// The reset time last shown. A difference from a_vNextReset is how the start of a new period
    /// is noticed.
    /// </summary>
    DateTime m_vNextContentsInitTime;
    float m_fUpdateTimer;

    protected G_UITabGroupCtrl m_vTabGroupCtrl;
    protected ScrollView m_vMainScrollView;
    protected G_UIQuestTableCtrl m_vRepeatTable;
    protected G_UIQuestTableCtrl m_vDailyTable;
    protected G_UIQuestTableCtrl m_vWeeklyTable;
    protected SceneObject m_vObject_remain_time;
    protected Label m_vLabel_remain_time;
    protected G_UIButtonDisableCtrl m_vButton_receive_all;
    protected SceneObject m_vRepeatNotice;
    protected SceneObject m_vDailyNotice;
    protected SceneObject m_vWeeklyNotice;
    protected SceneObject m_vAllRewardNotice;

    /// <summary>
    /// Null for None, so callers must cope with no table being open.
    /// </summary>
    G_UIQuestTableCtrl? a_vOpenTable => m_eQuestViewTab switch
    {
        GT_UIQuestViewTab.Repeat => m_vRepeatTable,
        GT_UIQuestViewTab.Daily => m_vDailyTable,
        GT_UIQuestViewTab.Weekly => m_vWeeklyTable,
        _ => null,
    };

    /// <summary>
    /// Any tab but Daily gets the weekly time, Repeat included; SelfUpdate and
    /// SetQuestInitRemainTime therefore leave Repeat out beforehand.
    /// </summary>
    DateTime a_vNextReset => m_eQuestViewTab == GT_UIQuestViewTab.Daily ? Server.a_vDailyContentsInitTime : Server.a_vWeeklyContentsInitTime;

    public void InitCtrl()
    {
        m_vRepeatTable.ResetCtrl();
        m_vDailyTable.ResetCtrl();
        m_vWeeklyTable.ResetCtrl();
    }

    /// <summary>
    /// The notices need rows in all three tables, not just the open one, so InitCtrl should have
    /// run before.
    /// </summary>
    public void ResetCtrl()
    {
        m_vTabGroupCtrl.ResetCtrl(OnTouchedTabButton);
        m_vTabGroupCtrl.OnButtonTouched((int)GT_UIQuestViewTab.Repeat);
        UpdateNotice();
    }

    public void OnTouchedTabButton(int iTab)
    {
        // Also ends the call when ResetCtrl presses Repeat while that tab is still open, so its
        // rows and scroll position stay as they are.
        if (m_eQuestViewTab == (GT_UIQuestViewTab)iTab)
            return;
        m_eQuestViewTab = (GT_UIQuestViewTab)iTab;
        foreach (var vTable in new[] { m_vRepeatTable, m_vDailyTable, m_vWeeklyTable })
            vTable.Object.SetActive(vTable == a_vOpenTable);
        if (a_vOpenTable is { } vOpen)
        {
            vOpen.ResetCtrl();
            // On the manager: the panel may close before it is done.
            G_GameMGR.a_instance.StartRoutine(ResetScroll(m_vMainScrollView, vTable: vOpen.a_vTable));
        }
        SetQuestInitRemainTime();
        UpdateAllRewardButtonState();
    }

    // The panel around passes its own steps on.
    protected override void OnFixedStep() { }

    public override void SelfUpdate()
    {
        if (m_eQuestViewTab != GT_UIQuestViewTab.Repeat && Due(ref m_fUpdateTimer, m_fCountdownInterval))
            UpdateInitRemainTime();
    }

    /// <summary>
    /// Takes over the new tab's reset time before the first update. Otherwise switching from Daily
    /// to Weekly would look like a new day, because the two times differ.
    /// </summary>
    public void SetQuestInitRemainTime()
    {
        m_fUpdateTimer = 0;
        m_vObject_remain_time.SetActive(false);
        if (m_eQuestViewTab == GT_UIQuestViewTab.Repeat)
            return;
        m_vNextContentsInitTime = a_vNextReset;
        UpdateInitRemainTime();
    }

    public void UpdateInitRemainTime()
    {
        if (m_vNextContentsInitTime != a_vNextReset)
        {
            // A new day has begun with the panel open.
            m_vNextContentsInitTime = a_vNextReset;
            // Only the open table is redrawn here; the others are redrawn by their ResetCtrl when
            // their tab is opened.
            a_vOpenTable?.UpdateAll();
            UpdateNotice();
            UpdateAllRewardButtonState();
        }
        // Hidden until the server has told of the day.
        m_vObject_remain_time.SetActive(m_vNextContentsInitTime != default);
        // Days are shown only from one full day on: 2 days 5:30 gives 2, 5 and 30, while 23:59
        // gives 23 and 59. A reset time already past counts as zero, so no negative numbers
        // appear.
        var vLeft = m_vNextContentsInitTime - Server.a_vServerTime;
        if (vLeft < TimeSpan.Zero)
            vLeft = TimeSpan.Zero;
        if (vLeft.Days > 0)
            ResetUILabelText(m_vLabel_remain_time, "text_key_contents_remain_time_with_day", vLeft.Days, vLeft.Hours, vLeft.Minutes);
        else
            ResetUILabelText(m_vLabel_remain_time, "text_key_contents_remain_time", vLeft.Hours, vLeft.Minutes);
    }

    public void UpdateNotice()
    {
        m_vRepeatNotice.SetActive(m_vRepeatTable.PossibleAllReward());
        m_vDailyNotice.SetActive(m_vDailyTable.PossibleAllReward());
        m_vWeeklyNotice.SetActive(m_vWeeklyTable.PossibleAllReward());
    }

    public void UpdateAllRewardButtonState() => m_vAllRewardNotice.SetActive(a_vOpenTable?.PossibleAllReward() == true);

    /// <summary>
    /// The caller needn't know the table: one without this mission ignores the call.
    /// </summary>
    public void UpdateQuestElement(int iMissionID)
    {
        m_vRepeatTable.UpdateQuestElement(iMissionID);
        m_vDailyTable.UpdateQuestElement(iMissionID);
        m_vWeeklyTable.UpdateQuestElement(iMissionID);
    }

    /// <summary>
    /// A partial success is possible: AllReward goes on after a failed row and returns the first
    /// fault. The rewards that did come are then shown and saved, and the fault is reported as
    /// well.
    /// </summary>
    public void TouchedRewardAll()
    {
        if (a_vOpenTable is not { } vTable)
            return;
        var eCode = vTable.AllReward(ref m_vAllRewardInfoList);
        vTable.UpdateAll();
        var vScene = G_GameMGR.a_vGameSceneCtrl;
        // Never null here, since AllReward creates the list when there is none.
        if (m_vAllRewardInfoList!.Count > 0)
        {
            vScene?.ShowPublicRewardPopup(null, m_vAllRewardInfoList, "");
            Player.SaveAndFlagMissions();
            // As after a single claim.
            Host.Current.Store.Flush();
        }
        // Success with an empty list means that no row had anything to claim, which only calls for
        // a toast.
        if (eCode != GT_GlobalResultCode.SUCCESS)
            vScene?.OnShowGlobalResultMessage(eCode);
        else if (m_vAllRewardInfoList.Count == 0)
            ShowToast("text_key_no_reward_available");
        UpdateAllRewardButtonState();
        UpdateNotice();
        vScene?.m_vNormalModeUI.UpdateQuestNotice();
    }
}
