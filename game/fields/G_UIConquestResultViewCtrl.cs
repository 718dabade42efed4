namespace Lanternfall;

public partial class G_UIConquestResultViewCtrl : G_UIBase
{
}
