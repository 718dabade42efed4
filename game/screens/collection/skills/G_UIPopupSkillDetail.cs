namespace Lanternfall;

public partial class G_UIPopupSkillDetail : G_PopupBase
{
}
