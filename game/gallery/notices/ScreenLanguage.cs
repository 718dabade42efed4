/*
 * Opens the language picker, touches the Japanese tab and checks that the player's language has
 * followed.
 */
namespace Lanternfall.Gallery;

sealed class ScreenLanguage : PlayerScene
{
    protected override void Fill()
    {
        var vPicker = Open<G_Mirt_UIPopupSelectLanguage>("ui_popup_select_language");
        vPicker.ResetPopup(vPicker.DisableObject);
        Step("speak Japanese", () => vPicker.OnTouchedTabButton((int)G_Mirt_UIPopupSelectLanguage.GT_Mirt_UIPopupTab.Japanese));
        Check("the game does", () => Player.a_eSystemLanguage == SystemLanguage.Japanese);
        // Comes last, so that the scene does not end with Japanese chosen.
        Step("speak English", () => vPicker.OnTouchedTabButton((int)G_Mirt_UIPopupSelectLanguage.GT_Mirt_UIPopupTab.English));
    }
}
