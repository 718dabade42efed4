namespace Lanternfall;

public partial class G_Mirt_UIChatBlockItemCtrl : G_UIBase
{
}
