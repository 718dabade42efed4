namespace Lanternfall;

public partial class G_Mirt_UIPopupSkill : G_PopupBase
{
}
