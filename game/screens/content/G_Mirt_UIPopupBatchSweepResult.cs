/*
 * Opens the base popup with the close callback it is given.
 */
namespace Lanternfall;

public class G_Mirt_UIPopupBatchSweepResult : G_PopupBase
{
    public void ResetPopup(Action? vOnClose, List<G_UILootInfoClass> vLootList) => ResetPopup(vOnClose);
}
