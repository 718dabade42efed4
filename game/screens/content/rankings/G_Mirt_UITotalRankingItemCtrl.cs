namespace Lanternfall;

public partial class G_Mirt_UITotalRankingItemCtrl : G_UIBase
{
}
