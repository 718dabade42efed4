namespace Lanternfall;

public partial class G_Mirt_UIEquipItemSlot : G_UIBase
{
}
