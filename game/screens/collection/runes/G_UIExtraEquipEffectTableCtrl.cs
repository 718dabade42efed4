namespace Lanternfall;

public partial class G_UIExtraEquipEffectTableCtrl : G_UIBase
{
}
