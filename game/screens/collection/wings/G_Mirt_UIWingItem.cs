namespace Lanternfall;

public partial class G_Mirt_UIWingItem : G_UIBase
{
}
