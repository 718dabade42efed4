/*
 * Opens the settings popup and holds what its other sections share. ResetPopup shows the user ID,
 * empties the coupon box, sets the switches and calls UpdateState, which can also refresh the
 * labels and the portrait by itself. Tell and Ask are the message boxes for account and coupons,
 * and they go through Scene.
 */
namespace Lanternfall;

/// <summary>The settings of this device, and the way to the player's account, coupons, language and pages.</summary>
public partial class G_Mirt_UIPopupOption : G_PopupBase
{
    protected Label m_vLabel_UUID;
    protected Label m_vLabel_button_community;
    protected Label m_vLabel_version;
    protected Sprite? m_vSprite_character;

    static G_UIGameSceneCtrl? Scene => G_GameMGR.a_vGameSceneCtrl;

    public override void ResetPopup(Action? vOnClose)
    {
        base.ResetPopup(vOnClose);
        m_vLabel_UUID.Text = Player.a_vUserBaseData.m_strUserID;
        // The box is optional, so it is tested before use, as the coupon code does too.
        if (m_vInputFieldCoupon != null)
            m_vInputFieldCoupon.Value = "";
        ResetSwitches();
        UpdateState();
    }

    public void UpdateState()
    {
        m_vObject_coupon.SetActive(true);
        UpdateCommunityButtonText();
        // Turns the stored code into a short name for the version label; an unknown or empty
        // platform reads "None".
        string strPlatform = Player.a_vUserBaseData.m_strPlatform switch
        {
            nameof(GT_PlatformCode.Firebase_Google) => "Google",
            nameof(GT_PlatformCode.Firebase_Apple) => "Apple",
            nameof(GT_PlatformCode.Guest) => "Guest",
            _ => "None",
        };
        m_vLabel_version.Text = $"v{Host.Current.Device.Version}({strPlatform}/{GetCurrentISOCode()})";
        // Without a sprite or a row for the worn costume, the portrait stays as it is.
        if (m_vSprite_character != null && Row<G_CostumeData>(Player.a_vUserGrowthData.GetSEID(GT_EquipmentType.Costume)) is { } vCostume)
            m_vSprite_character.Picture = vCostume.GetFaceIconName();
    }

    /// <summary>
    /// The server decides, not the language, and it picks both the label and the page of the
    /// community button.
    /// </summary>
    static bool a_bKorea => Player.a_eServerIndex == GT_ServerIndex.KR;

    /// <summary>The Korean one has a name of its own, whatever the language.</summary>
    public void UpdateCommunityButtonText() => m_vLabel_button_community.Text = a_bKorea ? "공식카페" : G_Text.Get("text_key_discord");

    public void OnTouchedCommunity() => G_PluginMGR.OpenWebPage(a_bKorea ? GameSettings.CommunityPageKR : GameSettings.CommunityPage);

    public void OnTouchedViewTerms()
    {
        // Without a page for the terms, their text is shown inside the game.
        if (GameSettings.TermsPage.Length > 0)
            Host.Current.Device.OpenWebPage(GameSettings.TermsPage);
        else
            Hud?.ShowHelpPopup(G_Text.Get("text_key_terms_text"));
    }

    public void OnTouchedLanguage() => Hud?.ShowSelectLanguagePopup();

    public void OnTouchedCopy()
    {
        Host.Current.Device.Clipboard = Player.a_vUserBaseData.m_strUserID;
        ShowToast("text_key_copy_complete", 1);
    }

    /// <summary>
    /// Without a scene no box appears, and vConfirm isn't run. Messages that carry an action, such
    /// as quitting after a logout, pass false for bQuitByBack; plain notices pass true.
    /// </summary>
    static void Tell(string strKey, Action? vConfirm = null) =>
        Scene?.CreateMessageBox(true, G_Text.Get("text_key_notice"), G_Text.Get(strKey), vConfirm, null, bQuitByBack: vConfirm is null);

    static void Ask(string strKey, Action vConfirm) =>
        Scene?.CreateMessageBox(false, G_Text.Get("text_key_notice"), G_Text.Get(strKey), vConfirm, null);
}
