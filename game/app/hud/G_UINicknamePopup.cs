namespace Lanternfall;

public partial class G_UINicknamePopup : G_UIBase
{
}
