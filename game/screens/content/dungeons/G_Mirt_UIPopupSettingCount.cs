namespace Lanternfall;

public partial class G_Mirt_UIPopupSettingCount : G_PopupBase
{
    public void ResetPopup(GT_CountPopupType eType, Action<BigInteger>? vOnConfirm, Action? vOnClose) => m_vOnClose = vOnClose ?? m_vOnClose;
}
