/*
 * Three scenes around the options popup, each of which writes the player's platform before it
 * opens anything. Settings touches two toggles and checks that the player's option data has
 * followed. LinkAccount and LinkedAccount touch the same login button and differ in the platform:
 * a guest in one, a linked account in the other.
 */
namespace Lanternfall.Gallery;

/// <summary>Two lanterns are dark.</summary>
sealed class Settings : AmongOthers
{
    protected override void Play()
    {
        // The platform is kept as text, so nameof ties it to the enum member's name.
        Player.a_vUserBaseData.m_strPlatform = nameof(GT_PlatformCode.Guest);
        Step("leave the presents", ClosePresents);
        Step("open the settings", () => Hud.ShowOptionPopup());
        Pause(0.4f);
        Step("no shaking", () => Switch("m_vSetting_camera_shake"));
        Step("no messages", () => Switch("m_vSetting_push_notification"));
        // The switches were touched, not set to a value, so this holds only if both options were
        // on before.
        Check("both are off", () => Player.a_vUserOptionData is { m_bCameraShakeState: false, m_bEventPushNotiState: false });
    }

    /// <summary>
    /// Finds the toggle by its object name in the markup; a name that no toggle below the popup
    /// bears ends the step with an exception.
    /// </summary>
    static void Switch(string strName) =>
        Hud.a_vMirtPopupOption!.Object.GetComponentsBelow<G_UIToggleButtonCtrl>().Find(v => v.Name == strName)!.OnTouched();
}

sealed class LinkAccount : AmongOthers
{
    protected override void Play()
    {
        Player.a_vUserBaseData.m_strPlatform = nameof(GT_PlatformCode.Guest);
        Step("leave the presents", ClosePresents);
        Step("open the settings", () => Hud.ShowOptionPopup());
        Step("link the account", () => Hud.a_vMirtPopupOption!.OnTouchedPlatformLogin());
        Pause(0.4f);
    }
}

sealed class LinkedAccount : AmongOthers
{
    protected override void Play()
    {
        Player.a_vUserBaseData.m_strPlatform = nameof(GT_PlatformCode.Firebase_Google);
        Step("leave the presents", ClosePresents);
        Step("open the settings", () => Hud.ShowOptionPopup());
        Step("look at the link", () => Hud.a_vMirtPopupOption!.OnTouchedPlatformLogin());
        Pause(0.4f);
    }
}
