/*
 * Shows the hot-time popup with a fixed remaining time, written in after ResetPopup.
 */
namespace Lanternfall.Gallery;

sealed class ScreenHotTime : PlayerScene
{
    protected override void Fill()
    {
        var vInfo = Open<G_Mirt_UIPopupHottimeInfo>("ui_popup_hottime_info_gb");
        vInfo.ResetPopup(vInfo.DisableObject);
        vInfo.UpdateHottimeRemain("02:14:36");
    }
}
