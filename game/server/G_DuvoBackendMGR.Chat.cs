/*
 * Fetches the chat lines after a known one and sends the player's own. Both requests name the
 * newest line the caller has, and both hand the answer on through IfRead; a refused line is also
 * explained to the player by TellWhyNotSent.
 */
using System.Text.Json.Nodes;

namespace Lanternfall;

public partial class G_DuvoBackendMGR
{
    /// <param name="strLastChatID">The newest line that is known; empty for none.</param>
    /// <param name="vOnResult">Gets the lines after it, the newest first.</param>
    public IEnumerator GetChatMessages(string strLastChatID, Action<GT_DuvoServerResultCode, JsonNode?> vOnResult) =>
        Get($"/chats/fetch-list?channel={G_Constant.m_strChatChannel}&lastId={Escape(strLastChatID)}", (eCode, vData) => vOnResult(eCode, IfRead(eCode, vData)));

    /// <summary>
    /// For an empty line nothing is sent, and vOnResult isn't called.
    /// </summary>
    public IEnumerator SendChat(string strContent, string strLastChatID, Action<GT_DuvoServerResultCode, JsonNode?> vOnResult) => strContent.Length == 0 ? Nothing()
        : Post("/chats/insert-one", Body(("channel", G_Constant.m_strChatChannel), ("content", strContent), ("lastId", strLastChatID)), (eCode, vData) =>
        {
            // A refusal without a body gives no reason to tell, so only vOnResult hears of it.
            if (eCode != GT_DuvoServerResultCode.Success && vData is not null)
                TellWhyNotSent(eCode, vData);
            vOnResult(eCode, IfRead(eCode, vData));
        });

    void TellWhyNotSent(GT_DuvoServerResultCode eCode, JsonNode vData)
    {
        // Compared to the letter: a sentence worded otherwise gives null, and so the common error.
        string? strKey = vData.Text("message") switch
        {
            "An invalid channel." => "text_key_error_invalid_channel",
            "The server is initializing the chat system." => "text_key_error_failed_send_chat_message",
            "This user is blocked chatting." => vData.Text("reason") == "Excessive chatting in a short amount of time"
                ? "text_key_too_many_chat"
                : "text_key_error_banned_chat_user",
            _ => null,
        };
        if (strKey is not null)
            News.Told(strKey);
        else
            OnCommonErrorProcess(eCode);
    }
}
