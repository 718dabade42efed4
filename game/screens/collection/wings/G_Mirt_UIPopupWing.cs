namespace Lanternfall;

public partial class G_Mirt_UIPopupWing : G_PopupBase
{
}
