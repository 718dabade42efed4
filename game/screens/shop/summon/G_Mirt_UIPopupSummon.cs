namespace Lanternfall;

public partial class G_Mirt_UIPopupSummon : G_PopupBase
{
}
