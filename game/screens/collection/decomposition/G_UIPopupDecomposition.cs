namespace Lanternfall;

public partial class G_UIPopupDecomposition : G_PopupBase
{
}
