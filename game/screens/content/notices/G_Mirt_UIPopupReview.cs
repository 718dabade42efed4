namespace Lanternfall;

public partial class G_Mirt_UIPopupReview : G_PopupBase
{
}
