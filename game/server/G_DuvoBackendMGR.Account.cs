namespace Lanternfall;

// Names, leaving for good, and logging out.
public partial class G_DuvoBackendMGR
{
    /// <param name="vOnResult">Gets true for a name that somebody has.</param>
    public IEnumerator CheckNicknameExist(string strNickname, Action<GT_DuvoServerResultCode, bool> vOnResult) => strNickname.Length == 0 ? Nothing()
        : Get($"/users/check-name-existence?name={Escape(strNickname)}", (eCode, vData) =>
            vOnResult(eCode, eCode == GT_DuvoServerResultCode.Success && vData.Text("existence") == "true"));

    /// <summary>Gives the account its name.</summary>
    public IEnumerator UpdateUserAccountInfo(string strNickname, Action<GT_DuvoServerResultCode> vOnResult)
    {
        if (m_strUserID.Length == 0 || strNickname.Length == 0)
            return Nothing();
        // On the disk before the server knows the name: from then on the account needs its documents, whatever happens to this run.
        if (Unfinished != m_strRestore)
            Unfinished = m_strCreate;
        Host.Current.Store.Flush(wait: true);
        string strBody = Body(("country", GetCountryISOCode()), ("language", GetCurrentISOCode()), ("name", strNickname));
        return Post($"/users/{Escape(m_strUserID)}/update-one", strBody, (eCode, _) =>
        {
            if (eCode == GT_DuvoServerResultCode.Success)
            {
                Player.a_vUserBaseData.m_strNickname = strNickname;
                Player.SaveUserBaseData();
            }
            vOnResult(eCode);
        });
    }

    /// <summary>Deletes the account on the server. What the device holds is the caller's to clear.</summary>
    public IEnumerator WithrowUserAccount(Action<GT_DuvoServerResultCode> vOnResult) => m_strUserID.Length == 0 ? Nothing()
        : SendWebRequest(GT_WebRequsetType.POST, $"/users/{Escape(m_strUserID)}/delete-one", "{}", (eCode, _) =>
        {
            // The game plays on under the farewell: it must not write the documents of an account that is gone.
            if (eCode == GT_DuvoServerResultCode.Success)
                (m_bSyncEnable, m_bLoginState, m_bSignedOut) = (false, false, true);
            vOnResult(eCode);
        }, strKey: m_strUserID); // Who leaves again, because he has heard nothing, has left.

    public IEnumerator GetUserIDByNickname(string strNickname, Action<GT_DuvoServerResultCode, string> vOnResult) => strNickname.Length == 0 ? Nothing()
        : Get($"/users/fetch-id-by-name?name={Escape(strNickname)}", (eCode, vData) => vOnResult(eCode, IfRead(eCode, vData).Text(G_Constant.m_strColumn_ID) ?? ""));

    /// <param name="vOnFinish">Not called when something could not be saved: then the player is still signed in and has lost nothing.</param>
    public void Logout(Action vOnFinish) => StartRoutine(StartLogout(vOnFinish));

    public IEnumerator StartLogout(Action vOnFinish)
    {
        News.LogoutAwaited(true);
        m_bSigningOut = true;
        bool bSaves = m_bSyncEnable;
        SaveEverything(bAtOnce: true);
        yield return Wait.Until(() => !a_bUnderWay);
        m_bSigningOut = false;
        // The device's copy is the only one of what the server hasn't got.
        if (bSaves && a_bUnsaved)
        {
            News.LogoutAwaited(false);
            if (m_vLastMessage == null)
                ShowMessage("text_key_notice", G_Text.Get("text_key_server_error_server_status_fail"));
            yield break;
        }
        a_bLoginState = false;
        (m_bSyncEnable, m_bSignedOut) = (false, true);
        PlatformLogout();
        Player.ClearAllDataLogout(true);
        News.LogoutAwaited(false);
        vOnFinish();
    }

    public void PlatformLogout()
    {
        if (Player.a_vUserBaseData.m_strPlatform == nameof(GT_PlatformCode.Firebase_Google))
            m_vFirebaseAuth?.SignOut();
    }
}
