/*
 * Fetches mail and notices, and claims what mails and coupons hold. Each method is a routine that
 * the caller must run, and the result comes through its callback. Without a signed-in player the
 * mail routines end at once and never call back, as does UseCoupon on an empty code. Claims go
 * through AskForGift, and those for mail pass AnswerMail on their way to the caller.
 */
using System.Text.Json.Nodes;

namespace Lanternfall;

// Mail, notices and coupons.
public partial class G_DuvoBackendMGR
{
    /// <summary>Empties the mailbox first; the mail screen fills it from the answer.</summary>
    public IEnumerator GetMailList(Action<GT_DuvoServerResultCode, JsonNode?> vOnResult)
    {
        if (m_strUserID.Length == 0)
            yield break;
        // Cleared before the request goes out, so the mailbox stays empty if the fetch fails.
        Player.a_vUserMailBoxData.Clear();
        yield return Get($"/posts/{Escape(m_strUserID)}/fetch-all", (eCode, vData) => vOnResult(eCode, IfRead(eCode, vData)));
    }

    /// <summary>Whether any mail waits.</summary>
    public IEnumerator GetIsNewMail(Action<bool> vOnResult) => m_strUserID.Length == 0 ? Nothing()
        : Get($"/posts/{Escape(m_strUserID)}/fetch-all", (eCode, vData) => vOnResult(eCode == GT_DuvoServerResultCode.Success && vData is JsonArray { Count: > 0 }));

    public IEnumerator ReceiveMail(string strMailID, Action<GT_DuvoServerResultCode, JsonNode?> vOnResult) => m_strUserID.Length == 0 || strMailID.Length == 0 ? Nothing()
        : AskForGift($"/posts/{Escape(m_strUserID)}/{Escape(strMailID)}/consume-one", "{}", (eCode, vData) => AnswerMail(eCode, vData, vOnResult));

    /// <param name="strExceptKeys">Mails whose runes find no room. The server leaves them by its own count.</param>
    public IEnumerator ReceiveAllMail(string strExceptKeys, Action<GT_DuvoServerResultCode, JsonNode?> vOnResult)
    {
        if (m_strUserID.Length == 0)
            yield break;
        // The server counts the runes that it knows of.
        if (FLAG_UPDATE_USER_EQUIPMENT_DATA_DB)
        {
            bool bAnswered = false;
            // Only the answer is awaited, not its success: the claim goes out even if this update
            // failed.
            UpdateUserEquipmentData(_ => bAnswered = true);
            yield return Wait.Until(() => bAnswered);
        }
        yield return AskForGift($"/posts/{Escape(m_strUserID)}/consume-all", "{}", (eCode, vData) => AnswerMail(eCode, vData, vOnResult));
    }

    static void AnswerMail(GT_DuvoServerResultCode eCode, JsonNode? vData, Action<GT_DuvoServerResultCode, JsonNode?> vOnResult)
    {
        if (eCode != GT_DuvoServerResultCode.Success)
        {
            // Compared with the server's exact wording. Any other message shows no notice here,
            // and the caller learns of the failure from the code alone, because IfRead turns the
            // data into null.
            string? strKey = vData.Text("message") switch
            {
                "The post is dismissed." => "text_key_error_mail_dismissed",
                "The post does not exist." => "text_key_error_mail_not_exist",
                _ => null,
            };
            if (strKey is not null)
                ShowMessage("text_key_notice", G_Text.Get(strKey));
        }
        vOnResult(eCode, IfRead(eCode, vData));
    }

    /// <summary>
    /// Needs no signed-in player. The answer isn't passed through IfRead, so on a failure the
    /// caller may get the error's body as data.
    /// </summary>
    public IEnumerator GetNotices(Action<GT_DuvoServerResultCode, JsonNode?> vOnResult) => Get($"/notices/{GetCurrentISOCode()}/fetch-all", vOnResult);

    /// <param name="vOnResult">On a failure gets what the server says.</param>
    public IEnumerator UseCoupon(string strCouponCode, Action<GT_DuvoServerResultCode, JsonNode?> vOnResult) =>
        strCouponCode.Length == 0 ? Nothing() : AskForGift("/coupons/consume-one", Body(("couponCode", strCouponCode)), vOnResult);
}
