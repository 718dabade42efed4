namespace Lanternfall;

public partial class G_Mirt_UITitleSkeletonView : G_UIBase
{
}
