namespace Lanternfall;

public partial class G_UINoticeCellItemCtrl : G_UIBase
{
}
