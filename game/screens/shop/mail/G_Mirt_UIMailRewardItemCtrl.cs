namespace Lanternfall;

public partial class G_Mirt_UIMailRewardItemCtrl : G_UIAddTooltipOption
{
}
