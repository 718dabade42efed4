namespace Lanternfall;

public partial class G_UIPopupStageMove : G_PopupBase
{
}
