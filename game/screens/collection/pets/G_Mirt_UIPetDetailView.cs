namespace Lanternfall;

public partial class G_Mirt_UIPetDetailView : G_UIBase
{
}
