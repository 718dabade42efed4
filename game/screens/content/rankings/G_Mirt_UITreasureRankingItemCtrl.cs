namespace Lanternfall;

public partial class G_Mirt_UITreasureRankingItemCtrl : G_UIBase
{
}
