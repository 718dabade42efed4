namespace Lanternfall;

public partial class G_UIWingTrialResultViewCtrl : G_UIBase
{
}
