namespace Lanternfall;

public partial class G_Mirt_UIEquipSkillSlot : G_UIBase
{
}
