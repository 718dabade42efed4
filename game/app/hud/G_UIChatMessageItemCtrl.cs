namespace Lanternfall;

public partial class G_UIChatMessageItemCtrl : G_UIBase
{
}
