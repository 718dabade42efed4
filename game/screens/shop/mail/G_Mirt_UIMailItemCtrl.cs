namespace Lanternfall;

public partial class G_Mirt_UIMailItemCtrl : G_UIBase
{
}
