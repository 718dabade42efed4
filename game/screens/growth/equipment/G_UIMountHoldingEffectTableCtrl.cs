namespace Lanternfall;

public partial class G_UIMountHoldingEffectTableCtrl : G_UIBase
{
}
