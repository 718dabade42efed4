namespace Lanternfall;

public partial class G_UIDungeonListViewCtrl : G_IncludeScrollMainCtrl
{
}
