namespace Lanternfall;

public partial class G_UIStageMoveViewCtrl : G_UIBase
{
}
