namespace Lanternfall;

public partial class G_UIMountPotentialEffectTableCtrl : G_UIPotentialInfoTableCtrl
{
}
