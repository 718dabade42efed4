namespace Lanternfall;

public partial class G_Mirt_UIPopupPackageSpecial : G_PopupBase
{
}
