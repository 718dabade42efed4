namespace Lanternfall;

public partial class G_UIMainBuffCtrl : G_UIBase
{
}
