namespace Lanternfall;

public partial class G_UIPopupSpawnRewardInfo : G_PopupBase
{
}
