namespace Lanternfall;

public partial class G_UISupportUnitHoldingEffectTableCtrl : G_UIBase
{
}
