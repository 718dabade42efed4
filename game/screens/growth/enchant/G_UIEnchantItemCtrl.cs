namespace Lanternfall;

public partial class G_UIEnchantItemCtrl : G_UIBase
{
}
