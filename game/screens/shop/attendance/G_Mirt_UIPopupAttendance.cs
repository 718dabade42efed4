namespace Lanternfall;

public partial class G_Mirt_UIPopupAttendance : G_PopupBase
{
    public void ResetPopup(Action? vOnClose, GT_AttendanceType eType) => m_vOnClose = vOnClose ?? m_vOnClose;
}
