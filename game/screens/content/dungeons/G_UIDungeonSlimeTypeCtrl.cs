namespace Lanternfall;

public partial class G_UIDungeonSlimeTypeCtrl : G_UIBase
{
}
