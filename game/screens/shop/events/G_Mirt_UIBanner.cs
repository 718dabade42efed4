namespace Lanternfall;

public partial class G_Mirt_UIBanner : G_UIBase
{
}
