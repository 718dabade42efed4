namespace Lanternfall;

public partial class G_UIDungeonKindItemCtrl : G_UIBase
{
}
