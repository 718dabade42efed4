namespace Lanternfall;

public partial class G_UISpecialBaseDungeonViewCtrl : G_UIBase
{
}
