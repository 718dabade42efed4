namespace Lanternfall;

public partial class G_Mirt_UIPopupChancePackage : G_PopupBase
{
    public void ResetPopup(Action? vOnClose, G_ProductData vProduct) => m_vOnClose = vOnClose ?? m_vOnClose;
}
