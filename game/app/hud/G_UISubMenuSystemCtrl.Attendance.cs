namespace Lanternfall;

// Presents for who comes back: every day, and in the first week.
public partial class G_UISubMenuSystemCtrl
{
    protected SceneObject? m_vAttendanceNotice;
    protected SceneObject? m_vFirstAttendanceNotice;

    /// <summary>The way to the first week's presents; they stay to be seen in the menu.</summary>
    protected SceneObject? m_vFirstAttendanceEntry;

    // Null while closed.
    G_Mirt_UIPopupAttendance? m_vAttendancePopup, m_vFirstAttendancePopup;

    /// <summary>What waits today opens by itself, one after the other. Who isn't signed in has no calendar.</summary>
    void OfferAttendance()
    {
        // The title hears the time once a minute. If midnight has passed since, the first second brings the new day.
        m_vToday = Server.a_vServerTime.Date;
        CheckAttendanceBtnNotice();
        if (!Server.a_bLoginState)
            return;
        if (!Server.IsAttendance(GT_AttendanceType.Normal))
            ShowAttendancePopup(OfferFirst);
        else
            OfferFirst();

        void OfferFirst()
        {
            if (!Server.IsAttendance(GT_AttendanceType.First))
                ShowFirstAttendancePopup(null);
        }
    }

    public void OnBtnAttendance() => ShowAttendancePopup(null);
    public void OnBtnFirstAttendance() => ShowFirstAttendancePopup(null);

    public void ShowAttendancePopup(Action? vOnClose)
    {
        if (m_vAttendancePopup == null)
            m_vAttendancePopup = OpenAttendance(G_Constant.m_strMirtAttendancePopup, GT_AttendanceType.Normal, () => m_vAttendancePopup = null, vOnClose);
    }

    public void ShowFirstAttendancePopup(Action? vOnClose)
    {
        if (m_vFirstAttendancePopup == null)
            m_vFirstAttendancePopup = OpenAttendance(G_Constant.m_strMirtFirstAttendancePopup, GT_AttendanceType.First, () => m_vFirstAttendancePopup = null, vOnClose);
    }

    G_Mirt_UIPopupAttendance? OpenAttendance(string strTemplate, GT_AttendanceType eType, Action vForget, Action? vOnClose)
    {
        var vPopup = CreateUI<G_Mirt_UIPopupAttendance>(strTemplate, Object);
        if (vPopup == null)
            return null;
        vPopup.ResetPopup(() =>
        {
            vForget();
            CheckAttendanceBtnNotice();
            Hud?.UpdateMenuNotice();
            vOnClose?.Invoke();
        }, eType);
        return vPopup;
    }

    public void CheckAttendanceBtnNotice()
    {
        Show(m_vAttendanceNotice, !Server.IsAttendance(GT_AttendanceType.Normal));
        Show(m_vFirstAttendanceNotice, !Server.IsAttendance(GT_AttendanceType.First));
        Show(m_vFirstAttendanceEntry, !Server.a_bFirstWeekOver);
    }
}
