namespace Lanternfall;

public partial class G_Mirt_UIPopupArtifact : G_PopupBase
{
}
