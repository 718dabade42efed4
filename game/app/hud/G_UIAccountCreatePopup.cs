namespace Lanternfall;

public partial class G_UIAccountCreatePopup : G_UIBase
{
}
