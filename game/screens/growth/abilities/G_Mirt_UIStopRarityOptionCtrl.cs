namespace Lanternfall;

public partial class G_Mirt_UIStopRarityOptionCtrl : G_UIBase
{
}
