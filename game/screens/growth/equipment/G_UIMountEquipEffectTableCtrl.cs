namespace Lanternfall;

public partial class G_UIMountEquipEffectTableCtrl : G_UIBase
{
}
