using System.Text.Json.Nodes;

namespace Lanternfall;

// Who plays: sign-in, sign-up, and the account behind them.
public partial class G_DuvoBackendMGR
{
    GT_PlatformCode m_eSignInPlatformCode;
    string m_strSignInAuthToken = "";

    /// <summary>From a sign-in's first request until its records are loaded nothing is saved: device and server may hold different players.</summary>
    bool m_bSigningIn;

    /// <summary>
    /// Who has left may play on until the game is closed, with a new player's records: they must not replace the account's, nor its mail
    /// fall into their hands.
    /// </summary>
    bool m_bSignedOut;

    /// <summary>The last save before a logout is under way.</summary>
    bool m_bSigningOut;

    /// <summary>What comes in now would go with the records: server and shop keep it until the player is back.</summary>
    public bool a_bSigningOut => m_bSigningOut || m_bSignedOut;

    public bool m_bLoginState;

    /// <summary>
    /// The player is signed in with an account that has a name. Setting it loads the player's records first, and only
    /// then it reads true.
    /// </summary>
    public bool a_bLoginState { get => m_bLoginState; set => SetLoginState(value); }

    public void SetLoginState(bool bState)
    {
        if (bState)
            StartRoutine(ProcessLoginedLoadUserInfo());
        else
            m_bLoginState = false;
    }

    public IEnumerator ProcessLoginedLoadUserInfo()
    {
        News.ServerAwaited(true);
        yield return Wait.EndOfFrame;
        LoadUserBaseData(true);
        yield return Wait.Until(() => m_bFirstUserDataLoadState);
        m_bLoginState = true;
        News.ServerAwaited(false);
    }

    /// <summary>Signs in, and up before that when the server doesn't know the token.</summary>
    /// <param name="vOnSuccess">Gets true for an account that has no name yet.</param>
    public void OnRequsetSignIn(GT_PlatformCode eCode, string strToken, Action<bool> vOnSuccess, Action vOnFail) =>
        StartRoutine(SignInOrUp(eCode, strToken, vOnSuccess, vOnFail, bMaySignUp: true));

    IEnumerator SignInOrUp(GT_PlatformCode eCode, string strToken, Action<bool> vOnSuccess, Action vOnFail, bool bMaySignUp) =>
        ProcessSignIn(eCode, strToken, (bSignedIn, iError) =>
        {
            if (bSignedIn)
                StartRoutine(GetUserBaseData(eResult =>
                {
                    bool bNew = Player.a_vUserBaseData.m_strNickname.Length == 0;
                    if (eResult != GT_DuvoServerResultCode.Success)
                        Fail();
                    else
                    {
                        m_bLoginState |= !bNew;
                        vOnSuccess(bNew);
                    }
                }));
            else if (iError == 1 && bMaySignUp)
            {
                m_bLoginState = false;
                bool bOwnRecords = eCode == GT_PlatformCode.Guest && HoldsGuest;
                OnRequestSignUp(eCode, strToken, () =>
                {
                    if (bOwnRecords)
                        Unfinished = m_strRestore;
                    StartRoutine(SignInOrUp(eCode, strToken, vOnSuccess, vOnFail, bMaySignUp: false));
                }, vOnFail);
            }
            else
                Fail();

            void Fail()
            {
                m_bLoginState = false;
                vOnFail();
            }
        });

    /// <summary>
    /// Whether the device holds all that its guest has reached. A server that doesn't know him has lost him, or is another
    /// one: neither may cost him his progress.
    /// </summary>
    static bool HoldsGuest => Unfinished.Length == 0 && !Player.a_vUserLocalData.m_bFirstStart && HasPlayed
        && Player.a_vUserBaseData is { m_strNickname.Length: > 0, m_strPlatform: nameof(GT_PlatformCode.Guest) } vBase && vBase.m_strDeviceToken == Host.Current.Device.UniqueId;

    static bool HasPlayed => Player.a_vUserAccountData is var vAccount && (vAccount.m_iLevel > 1 || vAccount.GetExp() > 1);

    /// <param name="vOnResult">Gets whether it worked, and else the number of the refusal.</param>
    public IEnumerator ProcessSignIn(GT_PlatformCode eCode, string strToken, Action<bool, int> vOnResult)
    {
        if (eCode == GT_PlatformCode.None || strToken.Length == 0)
            yield break;
        (m_bSigningIn, m_bSignedOut) = (true, false);
        // A new device is refused once, before it signs up.
        yield return SendWebRequest(GT_WebRequsetType.POST, "/users/signin", Credentials(eCode, strToken), (eResult, vData) =>
        {
            if (eResult == GT_DuvoServerResultCode.Success)
            {
                (m_strUserID, m_strAuthToken) = (vData.Text("userId") ?? "", vData.Text("authToken") ?? "");
                (m_eSignInPlatformCode, m_strSignInAuthToken) = (eCode, strToken);
                vOnResult(true, 0);
                return;
            }
            int iError = vData is null ? -1 : vData.Text("message") switch
            {
                "An invalid token." => 1,
                "The user has been deleted." => 2,
                "The user is kicked." => 3,
                "The user is blocked." => 4,
                "Failed to verify platform token." => 5,
                _ => 0,
            };
            string? strText = iError switch
            {
                2 => G_Text.Get("text_key_error_user_already_deleted"),
                3 => "Your account is currently unavailable",
                4 => "The user is blocked.",
                _ => null,
            };
            if (strText is not null)
                ShowMessage("text_key_notice", strText);
            vOnResult(false, iError);
        }, [400]);
    }

    static string Credentials(GT_PlatformCode eCode, string strToken) => Body(("signinPlatform", (int)eCode), ("signinToken", strToken));

    public void OnRequestSignUp(GT_PlatformCode eCode, string strToken, Action vOnSuccess, Action vOnFail) =>
        StartRoutine(ProcessSignUp(eCode, strToken, (bSignedUp, iError) =>
        {
            if (bSignedUp)
            {
                vOnSuccess();
                return;
            }
            string? strKey = iError switch
            {
                1 => "text_key_error_already_registred_tokens",
                2 => "text_key_error_platform_code_id_incorrect",
                3 => "text_key_error_signin_token_was_not_entered",
                _ => null,
            };
            if (strKey is not null)
                ShowMessage("text_key_notice", G_Text.Get(strKey));
            vOnFail();
        }));

    public IEnumerator ProcessSignUp(GT_PlatformCode eCode, string strToken, Action<bool, int> vOnResult) => eCode == GT_PlatformCode.None ? Nothing()
        : Post("/users/signup", Credentials(eCode, strToken), (eResult, vData) =>
        {
            if (eResult == GT_DuvoServerResultCode.Success)
            {
                string strID = vData.Text(G_Constant.m_strColumn_ID) ?? "";
                if (strID.Length > 0)
                    m_strUserID = strID;
                vOnResult(strID.Length > 0, 0);
                return;
            }
            vOnResult(false, vData.Text("message") switch
            {
                "Already registered tokens." => 1,
                "The platform code is incorrect." => 2,
                "The signin token was not entered." => 3,
                _ => 0,
            });
        });

    /// <summary>A guest comes back: signs in with what the last sign-in has left on the device.</summary>
    public IEnumerator TryGuestSilenceLogin(Action<GT_GameLoginProcess> vOnResult)
    {
        var vStore = Host.Current.Store;
        var eProcess = GT_GameLoginProcess.Failed;
        if (Player.a_vUserBaseData.m_strNickname.Length == 0)
            vOnResult(eProcess);
        else if (!vStore.Has(G_Constant.m_strSAVE_KEY_DuvoBackend_PlatformCode) || !vStore.Has(G_Constant.m_strSAVE_KEY_DuvoBackend_PlatformAuthToken))
        {
            ForgetCredentials();
            vOnResult(eProcess);
        }
        else
        {
            bool bSignedIn = false;
            yield return ProcessSignIn(StoredPlatform, StoredToken, (bState, iError) =>
            {
                bSignedIn = bState;
                if (iError is 1 or 5)
                    eProcess = GT_GameLoginProcess.Failed_invailed_token;
            });
            if (bSignedIn)
                yield return GetUserBaseData(eResult =>
                {
                    if (eResult == GT_DuvoServerResultCode.Success)
                        eProcess = Player.a_vUserBaseData.m_strNickname.Length == 0 ? GT_GameLoginProcess.Create_nickname : GT_GameLoginProcess.Complete;
                });
            if (eProcess == GT_GameLoginProcess.Complete)
                a_bLoginState = true;
            vOnResult(eProcess);
        }
    }

    /// <summary>Signs in with the user id alone, as accounts of the first servers did.</summary>
    public IEnumerator GetUserToken(Action<GT_DuvoServerResultCode> vOnResult)
    {
        if (CheckCommonRequestCondition())
        {
            vOnResult(GT_DuvoServerResultCode.Success);
            return Nothing();
        }
        return Post("/users/exchange-legacy-token", Body(("legacyToken", Player.a_vUserBaseData.m_strUserID)), (eCode, vData) =>
        {
            if (eCode == GT_DuvoServerResultCode.Success)
                (m_strUserID, m_strAuthToken) = (vData.Text("userId") ?? "", vData.Text("authToken") ?? "");
            else
                OnCommonErrorProcess(eCode);
            vOnResult(eCode);
        });
    }

    static GT_PlatformCode StoredPlatform => (GT_PlatformCode)Host.Current.Store.GetNumber(G_Constant.m_strSAVE_KEY_DuvoBackend_PlatformCode);
    static string StoredToken => Host.Current.Store.GetText(G_Constant.m_strSAVE_KEY_DuvoBackend_PlatformAuthToken);

    /// <summary>A guest signs in with the id of his device: this brings a lost one back, and him with it.</summary>
    public static string? FindGuestToken(Store vStore) => vStore.GetNumber(G_Constant.m_strSAVE_KEY_DuvoBackend_PlatformCode) == (int)GT_PlatformCode.Guest
        ? vStore.GetText(G_Constant.m_strSAVE_KEY_DuvoBackend_PlatformAuthToken)
        : null;

    /// <summary>The next start asks how to sign in.</summary>
    public static void ForgetCredentials()
    {
        Host.Current.Store.Delete(G_Constant.m_strSAVE_KEY_DuvoBackend_PlatformCode);
        Host.Current.Store.Delete(G_Constant.m_strSAVE_KEY_DuvoBackend_PlatformAuthToken);
    }

    /// <summary>This device's own guest.</summary>
    public void GuestLogin(Action<bool> vOnSuccess, Action vOnFail)
    {
        if (m_bInitComplete)
            OnRequsetSignIn(GT_PlatformCode.Guest, Host.Current.Device.UniqueId, vOnSuccess, vOnFail);
    }

    /// <summary>The same player on another region.</summary>
    public void ServerChangeLogin(Action<bool> vOnSuccess, Action vOnFail) => OnRequsetSignIn(StoredPlatform, StoredToken, vOnSuccess, vOnFail);

    /// <summary>Brings the account into the base record and keeps the credentials for the next start.</summary>
    public IEnumerator GetUserBaseData(Action<GT_DuvoServerResultCode>? vOnResult)
    {
        if (m_strUserID.Length == 0)
        {
            EndGame("text_key_notice", G_Text.Get("text_key_error_user_id_is_null_or_empty"));
            return Nothing();
        }
        return Get($"/users/{Escape(m_strUserID)}/fetch-one", (eCode, vData) =>
        {
            if (eCode == GT_DuvoServerResultCode.Success && vData.Text(G_Constant.m_strColumn_ID) is { Length: > 0 } strID)
                TakeAccount(strID, vData);
            vOnResult?.Invoke(eCode);
        });
    }

    void TakeAccount(string strID, JsonNode? vData)
    {
        var vStore = Host.Current.Store;
        if (G_UserDataMGR.m_vUserBaseData is { } vBase)
        {
            // What the device holds is somebody else's. Noted with the new id, so that neither reaches the disk without the other.
            if (vBase.m_strUserID.Length > 0 && vBase.m_strUserID != strID && Unfinished is not (m_strCreate or m_strRestore))
                Unfinished = m_strOther;
            int iPlatform = 0;
            vData.Read("signinPlatform", ref iPlatform);
            vBase.m_strUserID = strID;
            vBase.m_strNickname = vData.Text("name") ?? "";
            vBase.m_strPlatform = $"{(GT_PlatformCode)iPlatform}";
            vBase.m_strDeviceToken = Host.Current.Device.UniqueId;
            Player.SaveUserBaseData();
        }
        vStore.Set(G_Constant.m_strSAVE_KEY_DuvoBackend_PlatformCode, (int)m_eSignInPlatformCode);
        vStore.Set(G_Constant.m_strSAVE_KEY_DuvoBackend_PlatformAuthToken, m_strSignInAuthToken);
        vStore.Flush();
    }
}
