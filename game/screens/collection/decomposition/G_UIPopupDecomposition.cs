namespace Lanternfall;

public partial class G_UIPopupDecomposition : G_PopupBase
{
    public void ResetPopup(GT_UIType eCaller, int iTargetID, Action<string>? vOnClose) => m_vOnClose2 = vOnClose ?? m_vOnClose2;
}
