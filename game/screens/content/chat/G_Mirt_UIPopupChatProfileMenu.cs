namespace Lanternfall;

public partial class G_Mirt_UIPopupChatProfileMenu : G_PopupBase
{
}
