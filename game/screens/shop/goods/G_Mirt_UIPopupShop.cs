namespace Lanternfall;

public partial class G_Mirt_UIPopupShop : G_PopupBase
{
}
