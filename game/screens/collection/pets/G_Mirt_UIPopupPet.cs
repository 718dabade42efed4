namespace Lanternfall;

public partial class G_Mirt_UIPopupPet : G_PopupBase
{
}
