namespace Lanternfall;

public partial class G_Mirt_UIArtifactAdvancedSpawnView : G_UIBase
{
}
