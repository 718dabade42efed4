/*
 * Offers to block a chat player or to report him for cheating or for his words. ResetPopup stores
 * the target, and the buttons work on it. Both reports go the same way: Rests checks the waiting
 * time, G_ChatBlock.Ask puts the question, and the confirmation sends the report and takes the
 * next end time from Thank.
 */
namespace Lanternfall;

/// <summary>What can be done about somebody in the chat: not to listen, or to tell those who run the server.</summary>
public class G_Mirt_UIPopupChatProfileMenu : G_PopupBase
{
    const float m_fToastTime = 1.5f;
    static readonly TimeSpan m_vReportCoolTime = TimeSpan.FromSeconds(G_Constant.m_fReportChatUserCoolTime);

    bool m_bIsSystemMessage;
    string m_strTargetNickname = "", m_strTargetUserId = "", m_strTargetChatMessage = "";

    // UTC, so that no change of the local time makes the player wait.
    DateTime m_vCoolEndTime_cheatuser, m_vCoolEndTime_chatuser;

    static string Region => $"{Player.a_eServerIndex}";
    static string Reporter => Player.a_vUserBaseData.m_strNickname;

    public void ResetPopup(Action? vOnClose, string strNickname, string strUserId, string strChatMessage, bool bIsSystemMessage)
    {
        base.ResetPopup(vOnClose);
        (m_strTargetNickname, m_strTargetUserId, m_strTargetChatMessage, m_bIsSystemMessage) = (strNickname, strUserId, strChatMessage, bIsSystemMessage);
    }

    public void OnTouchedBlockUser() => G_ChatBlock.Ask(m_strTargetNickname);

    public void OnTouchedReportCheatUser()
    {
        if (Rests(m_vCoolEndTime_cheatuser))
            return;
        G_ChatBlock.Ask("text_key_desc_report_cheat_user", m_strTargetNickname, () =>
        {
            // The fields are read when the player confirms. The waiting time starts here as well,
            // so a question left unconfirmed costs nothing.
            G_ServerLogger.InsertReportCheatUser(Region, Reporter, m_strTargetNickname, m_strTargetUserId);
            m_vCoolEndTime_cheatuser = Thank();
        });
    }

    public void OnTouchedReportChatUser()
    {
        // Comes before the waiting time, so that the player is told the real reason. Summon
        // announcements count as system messages here too, as the chat row passes them so.
        if (m_bIsSystemMessage)
        {
            Tell("text_key_cannot_chat_report_system_message");
            return;
        }
        if (Rests(m_vCoolEndTime_chatuser))
            return;
        G_ChatBlock.Ask("text_key_desc_report_chat_user", m_strTargetNickname, () =>
        {
            // Unlike the cheat report, this one also carries the message.
            G_ServerLogger.InsertReportChatUser(Region, Reporter, m_strTargetNickname, m_strTargetUserId, m_strTargetChatMessage);
            m_vCoolEndTime_chatuser = Thank();
        });
    }

    static bool Rests(DateTime vEndTime)
    {
        // Only a remaining time of exactly zero lets a report through; otherwise a toast tells the
        // player to wait.
        if (Time.Left(vEndTime, m_vReportCoolTime) == TimeSpan.Zero)
            return false;
        Tell("text_key_cooltime_report");
        return true;
    }

    /// <summary>Returns when the next report may come.</summary>
    static DateTime Thank()
    {
        Tell("text_key_complete_report");
        return Host.Current.UtcNow + m_vReportCoolTime;
    }

    static void Tell(string strKey) => ShowToast(strKey, m_fToastTime);

    public override void OnBtnClose()
    {
        base.OnBtnClose();
        // The base close runs first, while the object still exists.
        Object.Destroy();
    }
}
