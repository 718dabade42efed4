namespace Lanternfall;

public partial class G_Mirt_UIFirstPurchaseBanner : G_UIBase
{
}
