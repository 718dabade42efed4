namespace Lanternfall;

public partial class G_UIPopupSpawn : G_PopupBase
{
}
