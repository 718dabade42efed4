namespace Lanternfall;

public partial class G_UISupportUnitEquipEffectTableCtrl : G_UIBase
{
}
