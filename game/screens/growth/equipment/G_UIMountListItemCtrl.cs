namespace Lanternfall;

public partial class G_UIMountListItemCtrl : G_UIBase
{
}
