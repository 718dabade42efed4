namespace Lanternfall;

public partial class G_UISpawnRewardItemCtrl : G_UIBase
{
}
