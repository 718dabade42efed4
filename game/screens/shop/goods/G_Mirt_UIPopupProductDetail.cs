namespace Lanternfall;

public partial class G_Mirt_UIPopupProductDetail : G_PopupBase
{
    public void ResetPopup(Action? vOnClose, G_ProductData vProduct, string strPrice, Action<int>? vOnBuy) => m_vOnClose = vOnClose ?? m_vOnClose;
}
