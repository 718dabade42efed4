namespace Lanternfall;

public partial class G_UIPopupSpawnReward : G_PopupBase
{
}
