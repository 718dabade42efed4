namespace Lanternfall;

public partial class G_UICostumePotentialTableCtrl : G_UIBase
{
}
