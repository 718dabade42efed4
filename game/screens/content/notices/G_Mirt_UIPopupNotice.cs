namespace Lanternfall;

public partial class G_Mirt_UIPopupNotice : G_PopupBase
{
}
