namespace Lanternfall;

public partial class G_Mirt_UIPopupSkillSetting : G_PopupBase
{
}
