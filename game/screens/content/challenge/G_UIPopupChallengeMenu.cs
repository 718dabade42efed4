namespace Lanternfall;

public partial class G_UIPopupChallengeMenu : G_PopupBase
{
}
