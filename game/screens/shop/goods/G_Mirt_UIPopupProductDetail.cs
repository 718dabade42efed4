namespace Lanternfall;

public partial class G_Mirt_UIPopupProductDetail : G_PopupBase
{
}
