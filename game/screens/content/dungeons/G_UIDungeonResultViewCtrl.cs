namespace Lanternfall;

public partial class G_UIDungeonResultViewCtrl : G_UIBase
{
}
