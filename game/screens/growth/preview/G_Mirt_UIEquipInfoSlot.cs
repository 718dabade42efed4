namespace Lanternfall;

public partial class G_Mirt_UIEquipInfoSlot : G_UIBase
{
}
