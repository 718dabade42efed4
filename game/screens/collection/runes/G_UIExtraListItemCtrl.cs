namespace Lanternfall;

public partial class G_UIExtraListItemCtrl : G_UIBase
{
}
