namespace Lanternfall;

public partial class G_Mirt_UIPopupEventStageClear : G_PopupBase
{
}
