namespace Lanternfall;

public partial class G_UIPopupStage : G_PopupBase
{
}
