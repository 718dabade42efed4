/*
 * Links a guest to a platform account, logs out and deletes the account. The longer work runs as
 * routines of the game manager, with wait displays shown around the server calls. LinkAccount
 * saves first, signs in on the platform, then has the server change the guest, and FinishLink
 * records the new platform. Success in any of the three ways ends in a message whose confirmation
 * quits the game.
 */
using ResultCode = Lanternfall.G_DuvoBackendMGR.GT_DuvoServerResultCode;

namespace Lanternfall;

// A guest's way to an account that other devices know, and the ways out. All end with the game: the next start signs in.
public partial class G_Mirt_UIPopupOption
{
    protected SceneObject m_vPopup_federation;
    protected SceneObject m_vGroup_federation;
    protected SceneObject m_vGroup_complete;
    protected Sprite m_vSprite_icon_platform_logo;

    public void OnTouchedPlatformLogin()
    {
        m_vPopup_federation.SetActive(true);
        ResetFederationPopup();
    }

    public void HidePlatformLogin() => m_vPopup_federation.SetActive(false);

    public void ResetFederationPopup()
    {
        string strPlatform = Player.a_vUserBaseData.m_strPlatform;
        // The platform is stored as the name of its code, so it is compared with nameof;
        // FinishLink writes it in the same form.
        bool bGuest = strPlatform == nameof(GT_PlatformCode.Guest);
        m_vGroup_complete.SetActive(!bGuest);
        m_vGroup_federation.SetActive(bGuest);
        string strLogo = strPlatform switch
        {
            nameof(GT_PlatformCode.Firebase_Apple) => "appstore_logo",
            nameof(GT_PlatformCode.Firebase_Google) => "google_logo",
            _ => "",
        };
        // A platform without a logo, such as a guest, hides the sprite and leaves its picture
        // alone.
        m_vSprite_icon_platform_logo.Object.SetActive(strLogo.Length > 0);
        if (strLogo.Length > 0)
            m_vSprite_icon_platform_logo.Picture = strLogo;
    }

    public void OnTouchedGoogleLogin() => G_GameMGR.a_instance.StartRoutine(LinkAccount(GT_PlatformCode.Firebase_Google, Server.Federation_Google));

    public void OnTouchedAppleLogin() => G_GameMGR.a_instance.StartRoutine(LinkAccount(GT_PlatformCode.Firebase_Apple, Server.Federation_Apple));

    /// <summary>
    /// The sign-in gets two callbacks, the first with a token and the second for failure.
    /// </summary>
    static IEnumerator LinkAccount(GT_PlatformCode ePlatform, Action<Action<string>, Action> vSignIn)
    {
        Scene?.OnShowSaveWaiting(true);
        yield return Server.ForceSave(() => { });
        // Every save takes its own wait away when it ends, and the account isn't linked yet.
        Scene?.OnShowNetworkWait(true);
        string? strToken = null;
        bool bAnswered = false;
        vSignIn(str => (strToken, bAnswered) = (str, true), () => bAnswered = true);
        // Either callback lets the routine go on; a token that is still null then means that the
        // sign-in failed.
        yield return Wait.Until(() => bAnswered);
        // Three states: false is a failure to report, true a finished link. Null means that a
        // token was sent but the server call gave no result, and then no message appears here.
        bool? bLinked = strToken is null ? false : null;
        if (strToken is not null)
            yield return Server.ProcessChangeGuestToPlatform(ePlatform, strToken, (bSuccess, _) => bLinked = bSuccess);
        Scene?.OnShowNetworkWait(false);
        Scene?.OnShowSaveWaiting(false);
        if (bLinked == true)
            FinishLink(ePlatform);
        else if (bLinked == false)
            Tell("text_key_federation_fail");
    }

    static void FinishLink(GT_PlatformCode ePlatform)
    {
        // The box doesn't hold up this method: the new platform is stored and marked for saving
        // before the player confirms and the game quits.
        Tell("text_key_federation_complete", Host.Current.Quit);
        Player.a_vUserBaseData.m_strPlatform = ePlatform.ToString();
        Player.SaveUserBaseData();
        Server.FLAG_UPDATE_USER_BASE_DATA_DB = true;
        Server.a_bSaveFlag = true;
    }

    public void OnTouchedLogout() => Ask("text_key_really_want_logout", () =>
        Server.Logout(() => Tell("text_key_logout_complete_need_restart", Host.Current.Quit)));

    public void OnTouchedWithrow() => Ask("text_key_withrow_account_question", () => G_GameMGR.a_instance.StartRoutine(Withdraw()));

    static IEnumerator Withdraw()
    {
        Scene?.OnShowNetworkWait(true);
        // Stays false when no answer comes, which is then told as a failure.
        bool bDeleted = false;
        yield return Server.WithrowUserAccount(eCode => bDeleted = eCode == ResultCode.Success);
        Scene?.OnShowNetworkWait(false);
        if (!bDeleted)
        {
            Tell("text_key_withrow_account_fail");
            yield break;
        }
        // Local data goes only after the server has confirmed the deletion; a failure leaves it
        // untouched.
        Player.ClearAllDataLogout(true);
        Tell("text_key_wirthrow_account_complete", Host.Current.Quit);
    }
}
