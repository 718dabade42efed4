namespace Lanternfall;

public partial class G_Mirt_UIPopupHelp : G_PopupBase
{
}
