namespace Lanternfall;

public partial class G_Mirt_UIEquipPetSlot : G_UIBase
{
}
