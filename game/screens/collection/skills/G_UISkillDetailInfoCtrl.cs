namespace Lanternfall;

public partial class G_UISkillDetailInfoCtrl : G_UIDetailInfoCtrl
{
}
