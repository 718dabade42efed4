namespace Lanternfall;

public partial class G_Mirt_UIWingDetailView : G_UIBase
{
}
