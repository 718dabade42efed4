namespace Lanternfall;

public partial class G_Mirt_UIServerListItemCtrl : G_UIBase
{
}
