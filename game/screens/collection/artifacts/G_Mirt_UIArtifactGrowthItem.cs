namespace Lanternfall;

public partial class G_Mirt_UIArtifactGrowthItem : G_UIBase
{
}
