namespace Lanternfall;

public partial class G_Mirt_UICustomLoginCtrl : G_PopupBase
{
}
