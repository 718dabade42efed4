namespace Lanternfall;

public partial class G_UIPopupWingDetail : G_PopupBase
{
}
