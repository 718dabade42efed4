namespace Lanternfall;

public partial class G_Mirt_UIPopupAttendance : G_PopupBase
{
}
