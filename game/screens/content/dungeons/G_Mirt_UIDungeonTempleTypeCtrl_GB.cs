namespace Lanternfall;

public partial class G_Mirt_UIDungeonTempleTypeCtrl_GB : G_UIBase
{
}
