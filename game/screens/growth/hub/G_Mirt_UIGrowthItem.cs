namespace Lanternfall;

public partial class G_Mirt_UIGrowthItem : G_UIBase
{
}
