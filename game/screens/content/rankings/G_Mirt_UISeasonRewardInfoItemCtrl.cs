namespace Lanternfall;

public partial class G_Mirt_UISeasonRewardInfoItemCtrl : G_UIBase
{
}
