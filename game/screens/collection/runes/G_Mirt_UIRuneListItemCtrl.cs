namespace Lanternfall;

public partial class G_Mirt_UIRuneListItemCtrl : G_UIBase
{
}
