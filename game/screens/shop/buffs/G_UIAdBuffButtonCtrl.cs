namespace Lanternfall;

public partial class G_UIAdBuffButtonCtrl : G_UIBase
{
}
