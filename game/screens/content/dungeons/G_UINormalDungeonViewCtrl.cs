namespace Lanternfall;

public partial class G_UINormalDungeonViewCtrl : G_UIBase
{
}
