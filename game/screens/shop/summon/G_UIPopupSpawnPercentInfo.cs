namespace Lanternfall;

public partial class G_UIPopupSpawnPercentInfo : G_PopupBase
{
}
