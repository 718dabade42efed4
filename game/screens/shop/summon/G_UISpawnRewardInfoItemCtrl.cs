namespace Lanternfall;

public partial class G_UISpawnRewardInfoItemCtrl : G_UIBase
{
}
