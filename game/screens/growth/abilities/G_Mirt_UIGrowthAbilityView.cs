namespace Lanternfall;

public partial class G_Mirt_UIGrowthAbilityView : G_IncludeScrollMainCtrl
{
}
