namespace Lanternfall;

public partial class G_Mirt_UIPopupGrowth : G_PopupBase
{
}
