namespace Lanternfall;

public partial class G_UIWingHoldingEffectTableCtrl : G_UIBase
{
}
