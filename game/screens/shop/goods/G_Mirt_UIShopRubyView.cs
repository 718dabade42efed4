namespace Lanternfall;

public partial class G_Mirt_UIShopRubyView : G_UIBase
{
}
