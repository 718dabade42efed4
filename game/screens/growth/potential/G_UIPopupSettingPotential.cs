namespace Lanternfall;

public partial class G_UIPopupSettingPotential : G_PopupBase
{
}
