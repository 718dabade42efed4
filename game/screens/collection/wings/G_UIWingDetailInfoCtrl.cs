namespace Lanternfall;

public partial class G_UIWingDetailInfoCtrl : G_UIDetailInfoCtrl
{
}
