namespace Lanternfall;

public partial class G_Mirt_UIChatItemCtrl : G_UIBase
{
}
