namespace Lanternfall;

public partial class G_Mirt_UIPopupHelp : G_PopupBase
{
    public void ResetPopup(Action? vOnClose, string strText) => m_vOnClose = vOnClose ?? m_vOnClose;
}
