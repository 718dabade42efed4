namespace Lanternfall;

public partial class G_Mirt_UICheatInputView : G_PopupBase
{
}
