namespace Lanternfall;

public partial class G_Mirt_UIPopupSettingCount : G_PopupBase
{
}
