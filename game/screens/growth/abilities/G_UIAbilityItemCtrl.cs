namespace Lanternfall;

public partial class G_UIAbilityItemCtrl : G_UIBase
{
}
