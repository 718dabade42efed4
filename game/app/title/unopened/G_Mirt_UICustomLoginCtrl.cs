using ResultCode = Lanternfall.G_DuvoBackendMGR.GT_DuvoServerResultCode;

namespace Lanternfall;

/// <summary>Signs in as the guest of any device, by its id.</summary>
public class G_Mirt_UICustomLoginCtrl : G_PopupBase
{
    Action<bool>? m_vResult;
    protected TextInput m_vIDLabel;

    /// <param name="vOnClose">Gets whether the account is still without a name.</param>
    public void ResetPopup(Action<bool> vOnClose) => m_vResult = vOnClose;

    public void OnToucheLogin() => Server.StartRoutine(Server.ProcessSignIn(GT_PlatformCode.Guest, m_vIDLabel.Value, (bSuccess, iCode) =>
    {
        if (bSuccess)
            Server.StartRoutine(Server.GetUserBaseData(OnAccount));
        else if (iCode == 1)
            Tell("text_key_error_invailed_token");
    }));

    void OnAccount(ResultCode eCode)
    {
        if (eCode != ResultCode.Success)
        {
            EditorLog($"GetUserBaseData : {eCode}", 1);
            return;
        }
        m_vResult?.Invoke(Player.a_vUserBaseData.a_strNickname.Length == 0);
        DestroySelf();
    }

    public void OnToucheSignUp()
    {
        if (m_vIDLabel.Value.Length == 0)
            return;
        Server.StartRoutine(Server.ProcessSignUp(GT_PlatformCode.Guest, m_vIDLabel.Value, (bSuccess, iCode) =>
        {
            if (bSuccess)
                OnToucheLogin();
            else if (iCode is >= 1 and <= 3)
                Tell(iCode switch
                {
                    1 => "text_key_error_already_registred_tokens",
                    2 => "text_key_error_platform_code_id_incorrect",
                    _ => "text_key_error_signin_token_was_not_entered",
                });
        }));
    }

    static void Tell(string strKey)
    {
        var vScene = GetCurrentSceneCtrl<G_UILoadingSceneCtrl>();
        if (vScene != null)
            vScene.CreateMessageBox(true, G_Text.Get("text_key_notice"), G_Text.Get(strKey), null, null);
    }
}
