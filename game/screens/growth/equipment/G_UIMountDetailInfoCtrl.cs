namespace Lanternfall;

public partial class G_UIMountDetailInfoCtrl : G_UIDetailInfoCtrl
{
}
