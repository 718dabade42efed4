namespace Lanternfall;

public partial class G_Mirt_UIPopupOption : G_PopupBase
{
    public void UpdateCommunityButtonText() { }
}
