namespace Lanternfall;

public partial class G_UIPopupSettingEnchant : G_PopupBase
{
    public void UpdateGuideHelper() { }
    public void HideGuideHelper() { }
}
