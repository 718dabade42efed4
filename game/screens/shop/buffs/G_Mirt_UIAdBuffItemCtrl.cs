namespace Lanternfall;

public partial class G_Mirt_UIAdBuffItemCtrl : G_UIBase
{
}
