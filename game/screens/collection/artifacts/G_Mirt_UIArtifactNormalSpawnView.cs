namespace Lanternfall;

public partial class G_Mirt_UIArtifactNormalSpawnView : G_UIBase
{
}
