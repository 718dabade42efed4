namespace Lanternfall;

public partial class G_UIDecomposeSlotCtrl : G_UIBase
{
}
