/*
 * Shows one blocked nickname and, once the player confirms its release, passes that name to the
 * callback of the list.
 */
namespace Lanternfall;

/// <summary>Somebody whose words are not shown, and the way back.</summary>
public class G_Mirt_UIChatBlockItemCtrl : G_UIBase
{
    Action<string>? m_vOnRelease;
    protected Label m_vLabel_nickname;

    public void ResetCtrl(string strNickname, Action<string> vOnRelease)
    {
        if (strNickname.Length == 0)
            return;
        m_vOnRelease = vOnRelease;
        m_vLabel_nickname.Text = strNickname;
    }

    public void OnTouchedRelease()
    {
        // The label is the only store of the name, so it must hold the bare nickname without
        // markup.
        string strNickname = m_vLabel_nickname.Text ?? "";
        G_ChatBlock.Ask("text_key_release_chat_block_user", strNickname, () => m_vOnRelease?.Invoke(strNickname));
    }
}
