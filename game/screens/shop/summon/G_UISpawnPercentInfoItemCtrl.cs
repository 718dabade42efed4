namespace Lanternfall;

public partial class G_UISpawnPercentInfoItemCtrl : G_UIBase
{
}
