namespace Lanternfall;

public partial class G_Mirt_UIOverlevelEffectCtrl : G_UIBase
{
}
