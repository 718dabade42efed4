namespace Lanternfall;

public partial class G_UIAttendanceItemCtrl : G_UIAddTooltipOption
{
}
