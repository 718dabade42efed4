/*
 * Counts down from a clock that is set to the server's time on opening and then moves on a second
 * at each update, without asking the server again.
 */
namespace Lanternfall;

/// <summary>The older book, with a clock of its own.</summary>
public class G_UIPopupAttendance : G_UIAttendanceBook
{
    DateTime m_vCurrentTime;

    protected override string a_strCellTemplate => G_Constant.m_strUIAttendanceItemCtrl;

    public override void ResetPopup(Action? vOnClose, GT_AttendanceType eType)
    {
        m_vCurrentTime = Server.a_vServerTime;
        base.ResetPopup(vOnClose, eType);
    }

    public override void UpdateInitRemainTime()
    {
        // Not set before ResetPopup.
        if (m_vCurrentTime == default)
            return;
        m_vCurrentTime = m_vCurrentTime.AddSeconds(1);
        ShowRefreshTime(m_vCurrentTime);
    }
}
