namespace Lanternfall;

public partial class G_Mirt_UIPopupSummon : G_PopupBase
{
    public void ResetPopup(GT_UIShortcutType eShortcut, Action? vOnClose) => m_vOnClose = vOnClose ?? m_vOnClose;
    public void UpdateContentsLock() { }
    public void UpdateGuideHelper() { }
    public void HideGuideHelper() { }
}
