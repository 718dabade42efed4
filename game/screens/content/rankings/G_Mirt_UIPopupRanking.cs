namespace Lanternfall;

public partial class G_Mirt_UIPopupRanking : G_PopupBase
{
}
