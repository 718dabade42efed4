namespace Lanternfall;

public partial class G_Mirt_UIMountDetailView : G_UIBase
{
}
