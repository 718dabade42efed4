namespace Lanternfall;

public partial class G_Mirt_UIShopListItemCtrl : G_UIBase
{
}
