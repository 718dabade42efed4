namespace Lanternfall;

public partial class G_UIWingWakeupEffectTableCtrl : G_UIBase
{
}
