/*
 * Shows the help popup with one looked-up text and its own DisableObject as callback.
 */
namespace Lanternfall.Gallery;

sealed class ScreenHelp : PlayerScene
{
    protected override void Fill()
    {
        var vHelp = Open<G_Mirt_UIPopupHelp>("ui_popup_help");
        vHelp.ResetPopup(vHelp.DisableObject, G_Text.Get("text_key_help_extra_gear"));
        Pause(0.5f);
    }
}
