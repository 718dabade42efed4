namespace Lanternfall;

public partial class G_UISupportUnitDetailInfoCtrl : G_UIDetailInfoCtrl
{
}
