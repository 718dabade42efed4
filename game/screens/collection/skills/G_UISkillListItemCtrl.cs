namespace Lanternfall;

public partial class G_UISkillListItemCtrl : G_UIBase
{
}
