namespace Lanternfall;

public partial class G_UIDungeonTempleTypeCtrl : G_UIBase
{
}
