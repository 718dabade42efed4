namespace Lanternfall;

public partial class G_UINoticePopup : G_UIBase
{
}
