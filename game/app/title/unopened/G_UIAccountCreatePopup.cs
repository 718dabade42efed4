/*
 * Asks for an id and a password and shows a message when sign-up is pressed while either is empty.
 */
namespace Lanternfall;

/// <summary>Accounts with a password, as an older title had them.</summary>
public class G_UIAccountCreatePopup : G_UIBase
{
    Action<bool>? m_vResult;
    protected TextInput m_vIDLabel;
    protected TextInput m_vPWLabel;

    public void ResetPopup(Action<bool> vResult) => m_vResult = vResult;

    public void OnBtnLogin() { }

    public void OnBtnSingUp()
    {
        // One empty field is enough: an id with no password still goes on to the message, provided
        // there is a current scene to show it.
        if (m_vIDLabel.Value.Length > 0 && m_vPWLabel.Value.Length > 0)
            return;
        var vScene = GetCurrentSceneCtrl<G_UISceneBase>();
        if (vScene != null)
            vScene.CreateMessageBox(true, G_Text.Get("text_key_popup_title_notice"), "아이디 또는 비밀번호를 입력해주세요.", null, null);
    }
}
