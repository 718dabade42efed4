namespace Lanternfall;

public partial class G_UICostumeHoldingEffectTableCtrl : G_UIBase
{
}
