namespace Lanternfall;

public partial class G_Mirt_UISkillDetail : G_UIBase
{
}
