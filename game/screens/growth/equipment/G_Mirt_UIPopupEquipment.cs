namespace Lanternfall;

public partial class G_Mirt_UIPopupEquipment : G_PopupBase
{
}
