/*
 * Signs in with a typed guest id, then loads the account's base data, and only when both succeed
 * reports through the callback and destroys itself. Signing up takes the same id and passes the
 * login on as a callback.
 */
using ResultCode = Lanternfall.G_DuvoBackendMGR.GT_DuvoServerResultCode;

namespace Lanternfall;

/// <summary>Signs in as the guest of any device, by its id.</summary>
public class G_Mirt_UICustomLoginCtrl : G_PopupBase
{
    Action<bool>? m_vResult;
    protected TextInput m_vIDLabel;

    /// <param name="vOnClose">Gets whether the account is still without a name.</param>
    public void ResetPopup(Action<bool> vOnClose) => m_vResult = vOnClose;

    /// <summary>
    /// Failure code 1 brings up a message if the loading scene is the current one; other failure
    /// codes end here without one.
    /// </summary>
    public void OnToucheLogin() => Server.StartRoutine(Server.ProcessSignIn(GT_PlatformCode.Guest, m_vIDLabel.Value, (bSuccess, iCode) =>
    {
        if (bSuccess)
            Server.StartRoutine(Server.GetUserBaseData(OnAccount));
        else if (iCode == 1 && GetCurrentSceneCtrl<G_UILoadingSceneCtrl>() is var vScene && vScene != null)
            vScene.CreateMessageBox(true, G_Text.Get("text_key_notice"), G_Text.Get("text_key_error_invailed_token"), null, null);
    }));

    void OnAccount(ResultCode eCode)
    {
        if (eCode != ResultCode.Success)
        {
            // The popup stays open and m_vResult is not called, so the login can be tried again.
            EditorLog($"GetUserBaseData : {eCode}", 1);
            return;
        }
        m_vResult?.Invoke(Player.a_vUserBaseData.a_strNickname.Length == 0);
        DestroySelf();
    }

    public void OnToucheSignUp()
    {
        // OnToucheLogin reads the field anew when it is called, not the id that was sent here.
        if (m_vIDLabel.Value.Length > 0)
            Server.OnRequestSignUp(GT_PlatformCode.Guest, m_vIDLabel.Value, OnToucheLogin, static () => { });
    }
}
