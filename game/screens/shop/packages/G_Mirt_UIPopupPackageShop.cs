namespace Lanternfall;

public partial class G_Mirt_UIPopupPackageShop : G_PopupBase
{
}
