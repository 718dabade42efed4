namespace Lanternfall;

public partial class G_Mirt_UIMyRankingCtrl : G_UIBase
{
}
