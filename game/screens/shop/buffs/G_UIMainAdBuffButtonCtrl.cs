namespace Lanternfall;

public partial class G_UIMainAdBuffButtonCtrl : G_UIBase
{
}
