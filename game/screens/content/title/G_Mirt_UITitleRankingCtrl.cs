namespace Lanternfall;

public partial class G_Mirt_UITitleRankingCtrl : G_UIBase
{
}
