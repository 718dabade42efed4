namespace Lanternfall;

public partial class G_Mirt_UISkillSlot : G_UIBase
{
}
