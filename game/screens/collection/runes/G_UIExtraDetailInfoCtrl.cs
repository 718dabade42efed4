namespace Lanternfall;

public partial class G_UIExtraDetailInfoCtrl : G_UIBase
{
}
