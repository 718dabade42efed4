namespace Lanternfall;

public partial class G_Mirt_UIPopupWingWakeup : G_PopupBase
{
}
