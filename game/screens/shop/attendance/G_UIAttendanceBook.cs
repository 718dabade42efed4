/*
 * Draws one attendance track, chosen by m_eType, as a grid of day cells, and swaps the receive
 * button for the exit button once today is taken. ResetPopup fills it on opening, and
 * TouchedReceive asks the server for today's stamp, then draws cells and buttons again. SelfUpdate
 * looks once a second whether the server's date has moved on from m_vShownDay, and renews the
 * countdown. Progress is read from the user's record at each drawing, so nothing here has to be
 * kept in step with it.
 */
namespace Lanternfall;

/// <summary>One track of days, each with its reward, of which the next can be taken once a day.</summary>
public abstract class G_UIAttendanceBook : G_PopupBase
{
    protected GT_AttendanceType m_eType;
    float m_fUpdateTimer;

    /// <summary>The server's day that the stamps show.</summary>
    DateTime m_vShownDay;
    protected Panel? m_vPanel;
    protected Grid? m_vUIGrid;
    protected Label? m_vLabel_title;
    protected Label? m_vLabel_refresh_time;
    protected SceneObject m_vButton_receive;

    /// <summary>Takes the other's place once today is taken.</summary>
    protected SceneObject m_vButton_exit;
    protected Label? m_vLabel_exit;

    protected abstract string a_strCellTemplate { get; }

    public virtual void ResetPopup(Action? vOnClose, GT_AttendanceType eType)
    {
        m_eType = eType;
        // It ends later; the days below are those that are known now.
        G_GameMGR.a_instance.StartRoutine(Server.CheckInitializeRefreshContents());
        if (eType == GT_AttendanceType.Normal)
        {
            ResetUILabelText(m_vLabel_title, "text_key_title_day_attendance", Player.a_vUserBaseData.m_strNickname);
            Write(m_vLabel_refresh_time, "-");
        }
        SetItemList();
        SetReceiveButton();
        ResetPopup(vOnClose);
    }

    /// <summary>
    /// Null when the lookup leaves no record; SetItemList then counts the progress as 0, so day 1
    /// is the next.
    /// </summary>
    G_UserAttendanceDetail? a_vRecord
    {
        get
        {
            G_UserAttendanceDetail? vRecord = null;
            Player.a_vUserAttendanceData.GetAttendanceData(m_eType, ref vRecord);
            return vRecord;
        }
    }

    public void SetItemList()
    {
        if (m_vPanel == null || m_vUIGrid == null)
            return;
        m_vShownDay = Server.a_vServerTime.Date;
        DeleteAllChildInGrid(m_vUIGrid);
        // Comes before the taken flag and the progress are read, so that the cells show the state
        // it leaves behind.
        Server.CheckRefreshAttendance(m_eType);
        bool bTaken = Server.IsAttendance(m_eType);
        int iProgress = a_vRecord?.m_iProgress ?? 0;
        List<int>? vIDs = null;
        G_AttendanceData.GetAttendanceList(m_eType, ref vIDs);
        foreach (int iID in vIDs ?? [])
        {
            // A day without a row, without a reward or without a cell is passed over, and the
            // others still appear.
            if (Row<G_AttendanceData>(iID) is not { } vDay || G_Calculator.FindRewards(vDay.a_iRewardID) is not [var vFirst, ..]
                || CreateUI<G_UIAttendanceItemCtrl>(a_strCellTemplate, m_vUIGrid.Object) is not { } vCell)
                continue;
            vCell.ResetCtrl(m_eType, m_vPanel.Depth, vDay.a_iDay, vFirst);
            vCell.SetComplete(iProgress >= vDay.a_iDay);
            // With a progress of 3, days 1 to 3 are complete and day 4 has the focus; if today is
            // already taken, no cell has it.
            vCell.SetFocus(!bTaken && vDay.a_iDay == iProgress + 1);
        }
    }

    public void SetReceiveButton()
    {
        bool bTaken = Server.IsAttendance(m_eType);
        m_vButton_receive.SetActive(!bTaken);
        m_vButton_exit.SetActive(bTaken);
        if (m_eType == GT_AttendanceType.First && Server.a_bFirstWeekOver)
            Write(m_vLabel_exit, G_Text.Get("text_key_ok"));
    }

    public override void SelfUpdate()
    {
        if (!Due(ref m_fUpdateTimer, 1))
            return;
        // Any other date counts, so a server clock that is set back draws the book again too.
        if (m_vShownDay != Server.a_vServerTime.Date)
        {
            SetItemList();
            SetReceiveButton();
        }
        UpdateInitRemainTime();
    }

    /// <summary>Once a second.</summary>
    public virtual void UpdateInitRemainTime() => ShowRefreshTime(Server.a_vServerTime);

    protected void ShowRefreshTime(DateTime vNow)
    {
        // Hours and Minutes are parts of the span, not totals: 5 h 7 min 40 s left gives 5 and 7.
        var vLeft = Server.a_vDailyContentsInitTime - vNow;
        // Below nothing, the server still owes the new day, or the first one.
        Write(m_vLabel_refresh_time, vLeft < TimeSpan.Zero ? "-" : G_Calculator.Fill("text_key_refresh_time", vLeft.Hours, vLeft.Minutes));
    }

    public void TouchedReceive()
    {
        bool bTaken = Server.CheckAttendance(m_eType);
        SetItemList();
        SetReceiveButton();
        // The record is read after the check, so it carries the new stamp. The routine runs on the
        // game manager because OnBtnClose destroys this object, perhaps before the wait is over.
        if (bTaken && m_eType == GT_AttendanceType.Normal && a_vRecord is { } vRecord)
            G_GameMGR.a_instance.StartRoutine(CountStamp(vRecord.m_vLastAccessTime));
    }

    /// <summary>Right after midnight, the server may still owe the new day: the daily quests begin afresh with it.</summary>
    static IEnumerator CountStamp(DateTime vStamped)
    {
        // Holds the report back until the next daily reset lies after the stamp; reported earlier,
        // it would count for the quests that are about to begin afresh.
        yield return Wait.Until(() => vStamped < Server.a_vDailyContentsInitTime);
        Player.a_vUserMissionData.Report(GT_MissionType.Reward_Attend, 1);
    }

    public override void OnBtnClose()
    {
        base.OnBtnClose();
        Object.Destroy();
    }
}
