namespace Lanternfall;

public partial class G_Mirt_UITitleRankingView : G_UIBase
{
}
