namespace Lanternfall;

public partial class G_Mirt_UIPopupSelectLanguage : G_PopupBase
{
}
