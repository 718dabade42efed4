namespace Lanternfall;

public partial class G_UIConquestViewCtrl : G_UIBase
{
}
