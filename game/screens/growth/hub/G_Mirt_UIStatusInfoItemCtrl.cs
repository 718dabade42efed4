namespace Lanternfall;

public partial class G_Mirt_UIStatusInfoItemCtrl : G_UIBase
{
}
