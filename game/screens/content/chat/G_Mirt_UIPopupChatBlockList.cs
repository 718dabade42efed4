namespace Lanternfall;

public partial class G_Mirt_UIPopupChatBlockList : G_PopupBase
{
}
