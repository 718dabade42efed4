/*
 * Passes the close callback on to the base popup's own ResetPopup.
 */
namespace Lanternfall;

public class G_Mirt_UIPopupPlayPoints : G_PopupBase
{
    public void ResetPopup(Action? vOnClose, int iOrder, string strName, List<G_UIRewardInfoClass>? vRewardList) => ResetPopup(vOnClose);
}
