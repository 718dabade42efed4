namespace Lanternfall;

public partial class G_Mirt_UIPopupChancePackage : G_PopupBase
{
}
