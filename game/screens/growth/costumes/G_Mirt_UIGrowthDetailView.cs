namespace Lanternfall;

public partial class G_Mirt_UIGrowthDetailView : G_UIBase
{
}
