namespace Lanternfall;

public partial class G_Mirt_UIPopupSeasonRewardInfo : G_PopupBase
{
}
