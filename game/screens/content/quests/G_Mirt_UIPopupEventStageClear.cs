namespace Lanternfall;

public partial class G_Mirt_UIPopupEventStageClear : G_PopupBase
{
    public void ResetPopup(string strTitle, string strDesc, Action? vOnClose) => m_vOnClose = vOnClose ?? m_vOnClose;
}
