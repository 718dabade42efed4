namespace Lanternfall;

public partial class G_UIStageMoveViewCtrl_1 : G_UIBase
{
}
