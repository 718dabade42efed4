namespace Lanternfall;

public partial class G_UIPopupAttendance : G_PopupBase
{
}
