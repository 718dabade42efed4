namespace Lanternfall;

public partial class G_Mirt_UIPopupPetSetting : G_PopupBase
{
}
