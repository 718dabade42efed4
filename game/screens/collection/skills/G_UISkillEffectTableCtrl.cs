namespace Lanternfall;

public partial class G_UISkillEffectTableCtrl : G_UIBase
{
}
