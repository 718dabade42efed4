namespace Lanternfall;

public partial class G_UIStageListItemCtrl : G_UIBase
{
}
