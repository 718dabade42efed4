namespace Lanternfall;

public partial class G_UIPopupADBuff : G_PopupBase
{
}
