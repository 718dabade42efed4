namespace Lanternfall;

public partial class G_UIPopupPass : G_PopupBase
{
}
