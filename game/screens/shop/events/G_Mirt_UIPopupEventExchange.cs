namespace Lanternfall;

public partial class G_Mirt_UIPopupEventExchange : G_PopupBase
{
}
