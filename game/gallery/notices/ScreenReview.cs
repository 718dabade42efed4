/*
 * Opens the store review popup with its own DisableObject as callback.
 */
namespace Lanternfall.Gallery;

sealed class ScreenReview : PlayerScene
{
    protected override void Fill()
    {
        var vReview = Open<G_Mirt_UIPopupReview>("ui_popup_store_rate_review");
        vReview.ResetPopup(vReview.DisableObject);
        Pause(0.3f);
    }
}
