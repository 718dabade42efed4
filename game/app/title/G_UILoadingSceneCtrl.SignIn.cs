/*
 * Signs the player in, silently with what the device has kept or through the guest, Google and
 * Apple buttons, and creates accounts that have no name yet. The buttons end in OnSignedIn or
 * OnSignInFailed. A nameless account goes through OnShowNicknamePopup, FetchAccount and
 * CreateAccount in that order. Server.a_bLoginState becomes true at the end of the button and
 * nickname paths, and OnBtnTouchToStart ignores touches until it is.
 */
using ResultCode = Lanternfall.G_DuvoBackendMGR.GT_DuvoServerResultCode;

namespace Lanternfall;

// Who plays: the account that this device knows, or a new one with terms and a name.
public partial class G_UILoadingSceneCtrl
{
    internal const string m_strAgreeOfTermsKey = "AgreeOfTerms";

    /// <summary>Signs in with what the device has kept; else the ways to sign in appear.</summary>
    IEnumerator TrySilenceLogin()
    {
        ResetWaitProcess("text_key_loading_try_login");
        // A request that ends without an answer has failed.
        var eResult = GT_GameLoginProcess.Failed;
        bool bAnswered = false;
        void Answer(GT_GameLoginProcess e) => (eResult, bAnswered) = (e, true);
        bool bGuest = Player.a_vUserBaseData.a_strPlatform == nameof(GT_PlatformCode.Guest);
        var vRoutine = Server.StartRoutine(bGuest ? Server.TryGuestSilenceLogin(Answer) : Server.ProcessSilenceLogin(Answer));
        yield return Wait.Until(() => bAnswered || vRoutine.Ended);
        // Other results change nothing on the screen: loading goes on when the RecordsAwaited news
        // calls StartLoadUserDataProcess.
        switch (eResult)
        {
            case GT_GameLoginProcess.Failed:
                SettingLoginScreen(true);
                break;
            case GT_GameLoginProcess.Create_nickname:
                OnShowNicknamePopup(Player.a_vUserBaseData.a_strPlatform);
                break;
            case GT_GameLoginProcess.Failed_invailed_token:
                // A plain failure keeps the credentials for another try; a refused token is
                // dropped before the buttons appear.
                G_DuvoBackendMGR.ForgetCredentials();
                SettingLoginScreen(true);
                break;
        }
        m_bWait = false;
    }

    public void OnBtnGuestLogin() => CreateMessageBox(false, G_Text.Get("text_key_notice"), G_Text.Get("text_key_guest_login_warning"),
        () => StartRoutine(ProcessGuestLogin()), null);

    IEnumerator ProcessGuestLogin()
    {
        OnShowNetworkWait(true);
        yield return null;
        // Exactly one player action starts this request; its two callbacks are what takes the
        // network wait off again.
        Server.GuestLogin(bNew => OnSignedIn(GT_PlatformCode.Guest, bNew), OnSignInFailed);
    }

    public void OnBtnGoogleLogin() => AskBeforeGuestIsReplaced(() =>
        Server.FirebaseLogin_Google(bNew => OnSignedIn(GT_PlatformCode.Firebase_Google, bNew), () =>
        {
            CreateMessageBox(true, G_Text.Get("text_key_popup_title_notice"), G_Text.Get("text_key_gpgs_login_fail"), null, null);
            OnSignInFailed();
        }));

    public void OnBtnAppleLogin() => AskBeforeGuestIsReplaced(() =>
        Server.FirebaseLogin_Apple(bNew => OnSignedIn(GT_PlatformCode.Firebase_Apple, bNew), () =>
        {
            CreateMessageBox(true, G_Text.Get("text_key_notice"), G_Text.Get("text_key_apple_login_error"), null, null);
            OnSignInFailed();
        }));

    /// <summary>
    /// A guest is asked first and stays as he is if he cancels; anyone else goes straight to
    /// SignIn.
    /// </summary>
    void AskBeforeGuestIsReplaced(Action vSignIn)
    {
        if (Player.a_vUserBaseData.a_strPlatform == nameof(GT_PlatformCode.Guest))
            CreateMessageBox(false, G_Text.Get("text_key_notice"), G_Text.Get("text_key_exist_guest_data_warning"), SignIn, null);
        else
            SignIn();

        void SignIn()
        {
            OnShowNetworkWait(true);
            vSignIn();
        }
    }

    void OnSignInFailed()
    {
        SettingLoginScreen(true);
        OnShowNetworkWait(false);
    }

    /// <param name="bNew">The account has no name yet.</param>
    void OnSignedIn(GT_PlatformCode ePlatform, bool bNew)
    {
        SettingLoginScreen(false);
        OnShowNetworkWait(false);
        // An empty name counts as new even if the server knows the account, as when a game ended
        // before the name was chosen.
        if (bNew || Player.a_vUserBaseData.a_strNickname.Length == 0)
        {
            // Keeps the start area from reacting until CreateAccount has finished.
            Server.a_bLoginState = false;
            OnShowNicknamePopup(ePlatform.ToString());
        }
        else if (ePlatform == GT_PlatformCode.Guest)
            StartRoutine(FetchAccount(() => Server.a_bLoginState = true, OnSignInFailed));
        else
            Server.a_bLoginState = true;
    }

    /// <summary>Reads the account again; exactly one of the actions follows.</summary>
    IEnumerator FetchAccount(Action vDone, Action vFailed)
    {
        // A request that ends without an answer has failed.
        var eResult = ResultCode.Failed;
        // Shown only for the request itself. It goes off before vDone runs, because CreateAccount
        // turns it on again for its own request.
        OnShowNetworkWait(true);
        yield return Server.StartRoutine(Server.GetUserBaseData(eCode => eResult = eCode));
        OnShowNetworkWait(false);
        if (eResult == ResultCode.Success)
        {
            vDone();
            yield break;
        }
        EditorLog($"GetUserBaseData : {eResult}", 1);
        vFailed();
    }

    /// <summary>Past the point of no return: only a new start of the game can help.</summary>
    void TellDataFailure() => CreateMessageBox(true, G_Text.Get("text_key_server_error_title"), G_Text.Get("text_key_server_error_data_load_fail"),
        Host.Current.Quit, null, bQuitByBack: false);

    public void OnShowNicknamePopup(string strPlatform)
    {
        OnShowNetworkWait(false);
        Player.a_vUserBaseData.a_strPlatform = strPlatform;
        // While a change of region is pending, the device must keep the old region's account,
        // which KeepOnDevice has stored, so nothing is saved here. The terms are asked only
        // outside such a change.
        if (m_eTargetServerIndex == GT_ServerIndex.None)
        {
            // Must come before TypeAfterTheTerms starts, which takes an inactive popup for terms
            // that are settled.
            CheckAgreeOfTerms();
            Player.SaveUserBaseData();
        }
        var vPopup = CreateUI<G_UINicknamePopup>(G_Constant.m_strMirtNicknamePopup, a_vScreen);
        if (vPopup == null)
            return;
        // The account is read again before it is created with the name; if that read fails,
        // CreateAccount isn't reached and the player can only quit.
        vPopup.m_vOnComplete = strNickname => StartRoutine(FetchAccount(() => CreateAccount(strNickname), TellDataFailure));
        StartRoutine(TypeAfterTheTerms(vPopup));
    }

    IEnumerator TypeAfterTheTerms(G_UINicknamePopup vPopup)
    {
        // Ends at once if the terms weren't shown, and otherwise when their confirm button
        // destroys the popup.
        while (m_vAgreeOfTermsPopup != null && m_vAgreeOfTermsPopup.Object.ActiveInHierarchy)
            yield return null;
        // The nickname popup may have been destroyed during the wait.
        if (vPopup != null)
            vPopup.StartTyping();
    }

    void CreateAccount(string strNickname)
    {
        OnShowNetworkWait(true);
        var vBase = Player.a_vUserBaseData;
        Server.StartRoutine(Server.CreateNewUserDB(strNickname, vBase.a_strPlatform, vBase.a_strDeviceToken, () =>
        {
            OnShowNetworkWait(false);
            // Set by the server's answer, not when the request is sent, so the game can't be
            // entered with a half-made account.
            Server.a_bLoginState = true;
        }));
    }

    public void CheckAgreeOfTerms()
    {
        // 0 means not yet accepted; the popup's confirm button stores 1.
        if (Host.Current.Store.GetNumber(m_strAgreeOfTermsKey) == 0 && m_vAgreeOfTermsPopup != null)
            m_vAgreeOfTermsPopup.Object.SetActive(true);
    }
}
