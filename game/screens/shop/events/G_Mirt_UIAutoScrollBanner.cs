namespace Lanternfall;

public partial class G_Mirt_UIAutoScrollBanner : G_UIBase
{
}
