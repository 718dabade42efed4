namespace Lanternfall;

public partial class G_Mirt_UIPackageRecommendView : G_UIBase
{
}
