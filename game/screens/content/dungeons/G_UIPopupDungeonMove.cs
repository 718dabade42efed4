namespace Lanternfall;

public partial class G_UIPopupDungeonMove : G_PopupBase
{
}
