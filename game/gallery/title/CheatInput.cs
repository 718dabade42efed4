/*
 * Opens the cheat input popup, types a text into its field and checks that confirming passes it to
 * the callback.
 */
namespace Lanternfall.Gallery;

/// <summary>A line of text that developers type.</summary>
sealed class CheatInput : PlayerScene
{
    protected override void Fill()
    {
        // Filled by the callback, so it stays empty until the confirm step.
        string strTyped = "";
        var vView = Open<G_Mirt_UICheatInputView>("ui_popup_cheat_input");
        vView.ResetPopup("Stage", "Where to?", strText => strTyped = strText);
        Step("type", () => SceneObject.FindComponent<TextInput>()!.Value = "3-7");
        Step("confirm", vView.TouchedConfirm);
        Check("heard", () => strTyped == "3-7");
    }
}
