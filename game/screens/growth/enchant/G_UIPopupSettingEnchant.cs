namespace Lanternfall;

public partial class G_UIPopupSettingEnchant : G_PopupBase
{
}
