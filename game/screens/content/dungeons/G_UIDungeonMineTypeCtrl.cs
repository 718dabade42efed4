namespace Lanternfall;

public partial class G_UIDungeonMineTypeCtrl : G_UIBase
{
}
