namespace Lanternfall;

public partial class G_UIPassItemCtrl : G_UIBase
{
}
