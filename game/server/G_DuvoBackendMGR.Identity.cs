/*
 * Signs the player in with a Google or Apple account and turns a guest's account into such a one.
 * Federation_Google and Federation_Apple get a user from the identity service, GetToken gets his
 * token, and OnRequsetSignIn takes it from there. ProcessSilenceLogin does without the player: it
 * waits until IdTokenChanged has settled whether there is a token, then signs in with the stored
 * platform.
 */
namespace Lanternfall;

// Accounts of other services: an identity service vouches for them with a token.
public partial class G_DuvoBackendMGR
{
    /// <summary>Under which the game is known to the Google sign-in; a setting of the build.</summary>
    const string m_strWebClientID = "";

    /// <summary>
    /// Null where the host offers no such service, or before anything has asked for it.
    /// </summary>
    IIdentityService? m_vFirebaseAuth;
    string m_strFirebaseUserToken = "";
    /// <summary>
    /// Says that the question for a token is settled, not that there is one; the token may still be
    /// empty.
    /// </summary>
    bool m_bFirebaseTokenCheck;

    public void InitializeFirebaseAuth()
    {
        // Both are reset before the handler is added, or an answer that came at once would be
        // wiped out.
        m_bFirebaseTokenCheck = false;
        m_strFirebaseUserToken = "";
        m_vFirebaseAuth = Host.Current.Services.Identity;
        // No event will come without a service, so the wait in ProcessSilenceLogin must be ended
        // here.
        if (m_vFirebaseAuth is null)
            m_bFirebaseTokenCheck = true;
        else
            m_vFirebaseAuth.IdTokenChanged += IdTokenChanged;
    }

    public void IdTokenChanged(object? vSender, EventArgs vArgs)
    {
        if (vSender is null || vSender != m_vFirebaseAuth || m_vFirebaseAuth.CurrentUser is not { } vUser)
            m_bFirebaseTokenCheck = true;
        else
            vUser.GetIdToken(refresh: false, strToken =>
            {
                // A null answer leaves the earlier token in place. The flag comes after it,
                // because the waiting routine reads the token once the flag is set.
                m_strFirebaseUserToken = strToken ?? m_strFirebaseUserToken;
                m_bFirebaseTokenCheck = true;
            });
    }

    /// <summary>Signs in whom the identity service still knows.</summary>
    public IEnumerator ProcessSilenceLogin(Action<GT_GameLoginProcess> vOnResult)
    {
        InitializeFirebaseAuth();
        yield return Wait.Until(() => m_bFirebaseTokenCheck);
        var eProcess = GT_GameLoginProcess.None;
        // Without a stored platform or a token there is nothing to sign in with, and
        // OnRequsetSignIn isn't called.
        if (StoredPlatform == GT_PlatformCode.None || m_strFirebaseUserToken.Length == 0)
            eProcess = GT_GameLoginProcess.Failed_invailed_token;
        else
            OnRequsetSignIn(StoredPlatform, m_strFirebaseUserToken, bNew =>
            {
                // A new account still needs its name, so a_bLoginState isn't set for it here.
                eProcess = bNew ? GT_GameLoginProcess.Create_nickname : GT_GameLoginProcess.Complete;
                if (!bNew)
                    a_bLoginState = true;
            }, () => eProcess = GT_GameLoginProcess.Failed_invailed_token);
        // None stands for "no answer yet"; each callback above replaces it and so ends the wait.
        yield return Wait.Until(() => eProcess != GT_GameLoginProcess.None);
        vOnResult(eProcess);
    }

    /// <summary>
    /// vOnFail is given to both steps, but the second only begins when the first has succeeded.
    /// </summary>
    public void FirebaseLogin_Google(Action<bool> vOnSuccess, Action vOnFail) =>
        Federation_Google(strToken => OnRequsetSignIn(GT_PlatformCode.Firebase_Google, strToken, vOnSuccess, vOnFail), vOnFail);

    public void FirebaseLogin_Apple(Action<bool> vOnSuccess, Action vOnFail) =>
        Federation_Apple(strToken => OnRequsetSignIn(GT_PlatformCode.Firebase_Apple, strToken, vOnSuccess, vOnFail), vOnFail);

    /// <param name="vOnSuccess">Gets the token that proves the account.</param>
    public void Federation_Google(Action<string> vOnSuccess, Action vOnFail)
    {
        // Fetched here if needed, so this also works when InitializeFirebaseAuth hasn't run.
        if ((m_vFirebaseAuth ??= Host.Current.Services.Identity) is not { } vIdentity)
        {
            vOnFail();
            return;
        }
        var vGoogle = Host.Current.Services.Google;
        // Only fills a gap: an id that is already set stays.
        vGoogle.WebClientId ??= m_strWebClientID;
        vGoogle.SignIn(strGoogleToken =>
        {
            // Google's token only opens the identity service. The one vOnSuccess gets is that
            // service's own, from GetToken.
            if (string.IsNullOrEmpty(strGoogleToken))
                vOnFail();
            else
                vIdentity.SignInWithGoogle(strGoogleToken, vUser => GetToken(vUser, vOnSuccess, vOnFail));
        });
    }

    /// <inheritdoc cref="Federation_Google"/>
    public void Federation_Apple(Action<string> vOnSuccess, Action vOnFail)
    {
        if ((m_vFirebaseAuth ??= Host.Current.Services.Identity) is not { } vIdentity)
            vOnFail();
        else
            vIdentity.SignInWithProvider("apple.com", new Dictionary<string, string> { ["language"] = GetSignInWithAppleLanguageCode() },
                vUser => GetToken(vUser, vOnSuccess, vOnFail));
    }

    /// <summary>
    /// A missing user and an empty token both end in vOnFail, so vOnSuccess can rely on a token
    /// with content.
    /// </summary>
    static void GetToken(IIdentityUser? vUser, Action<string> vOnSuccess, Action vOnFail)
    {
        if (vUser is null)
            vOnFail();
        else
            vUser.GetIdToken(refresh: false, strToken =>
            {
                if (string.IsNullOrEmpty(strToken))
                    vOnFail();
                else
                    vOnSuccess(strToken);
            });
    }

    /// <summary>The guest's account becomes that of the identity; nothing else changes.</summary>
    /// <param name="vOnResult">Gets whether it worked, and else the number of the refusal.</param>
    public IEnumerator ProcessChangeGuestToPlatform(GT_PlatformCode eCode, string strToken, Action<bool, int> vOnResult)
    {
        // Refused without asking the server; -1 also stands for a failure that came without a
        // body.
        if (!m_bConnectionState || m_strUserID.Length == 0)
        {
            vOnResult(false, -1);
            return Nothing();
        }
        string strBody = Body(("guestToken", Host.Current.Device.UniqueId), ("platformToken", strToken), ("signinPlatform", (int)eCode));
        return Post("/users/change-guest-to-platform", strBody, (eResult, vData) =>
        {
            if (eResult == GT_DuvoServerResultCode.Success)
            {
                // The account keeps its old id if the answer names none.
                m_strUserID = vData.Text(G_Constant.m_strColumn_ID) ?? m_strUserID;
                m_eSignInPlatformCode = eCode;
                Host.Current.Store.Set(G_Constant.m_strSAVE_KEY_DuvoBackend_PlatformCode, (int)eCode);
                vOnResult(true, 0);
                return;
            }
            // The number only counts when the first value is false: "Already registered tokens."
            // gives (false, 2), an unknown message (false, 0), success (true, 0).
            vOnResult(false, vData is null ? -1 : vData.Text("message") switch
            {
                "Invalid guest token." => 1,
                "Already registered tokens." => 2,
                "The platform code is incorrect." => 3,
                "The signin token was not entered." => 4,
                "Failed to verify platform token." => 5,
                _ => 0,
            });
        });
    }
}
