namespace Lanternfall;

public partial class G_UISpecialDungeonView : G_UIBase
{
}
