namespace Lanternfall;

public partial class G_Mirt_UIGrowthCostumeListView : G_UIBase
{
}
