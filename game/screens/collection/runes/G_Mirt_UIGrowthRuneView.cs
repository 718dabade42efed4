namespace Lanternfall;

public partial class G_Mirt_UIGrowthRuneView : G_UIBase
{
}
