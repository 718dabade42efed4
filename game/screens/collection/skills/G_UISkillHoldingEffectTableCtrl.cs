namespace Lanternfall;

public partial class G_UISkillHoldingEffectTableCtrl : G_UIEffectInfoTableCtrl
{
}
