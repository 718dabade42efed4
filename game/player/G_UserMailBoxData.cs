/*
 * Turns the server's mail listing into objects and keeps them in memory. SetMailList passes each
 * row to G_UserMailData.Read, which checks the columns, renames old titles and then fills the
 * attachments. A bad row costs that one mail, a bad attachment only itself. Lists are handed out
 * as they are, not copied, so callers work on the mailbox's own data.
 */
using System.Text.Json.Nodes;

namespace Lanternfall;

/// <summary>The mails as the server last listed them. Never stored on the device.</summary>
public class G_UserMailBoxData
{
    public List<G_UserMailData> m_vMailList = [];

    public void Clear() => m_vMailList.Clear();

    /// <summary>Adds the mails of a listing; incomplete ones are left out.</summary>
    public void SetMailList(JsonNode? vMailsData)
    {
        foreach (var vRow in vMailsData as JsonArray ?? [])
            if (G_UserMailData.Read(vRow) is { } vMail)
                m_vMailList.Add(vMail);
    }

    public void GetMailList(ref List<G_UserMailData>? vRetData)
    {
        // With no mails the caller's reference stays untouched, so a null one stays null and an
        // earlier answer stays in place.
        if (m_vMailList.Count > 0)
            vRetData = m_vMailList;
    }

    public int GetMailListCount() => m_vMailList.Count;

    /// <summary>
    /// Without a match the caller keeps what it passed in, so pass null to tell a missing mail from
    /// a found one.
    /// </summary>
    public void GetMailData(string strMailKey, ref G_UserMailData? vRetData) =>
        vRetData = m_vMailList.Find(v => v.m_strInDate == strMailKey) ?? vRetData;
}

public class G_UserMailData
{
    // The treasure content was renamed; mails written before still carry the old name in front.
    static readonly (string Old, string New, int Cut)[] arrayRenamed =
        [("용의 동굴", "수호자의 보물창고", 6), ("Dragon cave", "Treasure Vault of the Guardian", 12)];

    public string m_strTitle = "";
    public string m_strContent = "";
    /// <summary>UTC.</summary>
    public DateTime m_vExpireDate;
    /// <summary>
    /// The server's id of the mail, by which GetMailData finds it.
    /// </summary>
    public string m_strInDate = "";
    public List<G_UserMailAttachmentData> m_vAttachmentDataList = [];

    public string a_strTitle { get => m_strTitle; set => m_strTitle = value; }
    public string a_strContent { get => m_strContent; set => m_strContent = value; }
    public DateTime a_vExpireDate { get => m_vExpireDate; set => m_vExpireDate = value; }
    public string a_strInDate { get => m_strInDate; set => m_strInDate = value; }

    public void Clear()
    {
        m_strTitle = m_strContent = m_strInDate = "";
        m_vExpireDate = DateTime.MinValue;
        m_vAttachmentDataList.Clear();
    }

    /// <summary>
    /// Gives null for a row that lacks its id, title, content, items or a numeric expiry. A null
    /// row ends there too, which is why the later use of vRow needs no check.
    /// </summary>
    internal static G_UserMailData? Read(JsonNode? vRow)
    {
        // The items need only be present here; SetAttachmentData judges them one by one, so a mail
        // may end up with none.
        if (vRow.Text(G_Constant.m_strColumn_ID) is not { } strID || vRow.Text(G_Constant.m_strColumn_Title) is not { } strTitle
            || vRow.Text(G_Constant.m_strColumn_Content) is not { } strContent
            || vRow.Text(G_Constant.m_strColumn_Items) is null || !G_ServerText.TryLong(vRow.Text(G_Constant.m_strColumn_ExpiredAt), out long iExpire))
            return null;
        var vMail = new G_UserMailData
        {
            m_strInDate = strID,
            m_strTitle = Rename(strTitle),
            m_strContent = strContent,
            m_vExpireDate = G_ServerText.ToTime(iExpire),
        };
        vMail.SetAttachmentData(vRow![G_Constant.m_strColumn_Items]);
        return vMail;
    }

    /// <summary>
    /// The first pair whose old name occurs decides. A title no longer than the cut becomes the new
    /// name alone: "Dragon cave" has 11 characters, and slicing it at 12 would throw.
    /// </summary>
    static string Rename(string strTitle)
    {
        foreach (var (strOld, strNew, iCut) in arrayRenamed)
            if (strTitle.Contains(strOld, StringComparison.Ordinal))
                return strNew + (strTitle.Length > iCut ? strTitle[iCut..] : "");
        return strTitle;
    }

    /// <summary>Adds the complete attachments; one with an amount that is no 32-bit number is left out.</summary>
    public void SetAttachmentData(JsonNode? vJsonData)
    {
        // Anything but an array counts as no attachments. New ones join those already in the list.
        foreach (var vRow in vJsonData as JsonArray ?? [])
            if (vRow.Text(G_Constant.m_strColumn_NAME) is { } strName && G_ServerText.TryInt(vRow.Text(G_Constant.m_strColumn_CHART_TYPE), out int iChart)
                && G_ServerText.TryInt(vRow.Text(G_Constant.m_strColumn_TYPE), out int iSubType)
                && G_ServerText.TryInt(vRow.Text(G_Constant.m_strColumn_VALUE), out int iValue)
                && G_ServerText.TryInt(vRow.Text(G_Constant.m_strColumn_Amount), out int iAmount))
                m_vAttachmentDataList.Add(new G_UserMailAttachmentData
                {
                    m_eChartType = (GT_MailChartType)iChart, m_iSubType = iSubType, m_iValue = iValue, m_strName = strName, m_iAmount = iAmount,
                });
    }

    /// <summary>
    /// Replaces the caller's reference even when the list is empty, unlike GetMailList.
    /// </summary>
    public void GetAttachmentData(ref List<G_UserMailAttachmentData>? vRetData) => vRetData = m_vAttachmentDataList;

    /// <summary>
    /// Empties the shared list, so one taken earlier through GetAttachmentData is emptied as well.
    /// </summary>
    public void RemoveAllAttachmentData() => m_vAttachmentDataList.Clear();
}

/// <summary>
/// One attached item of a mail; its kind decides how the sub type and value are to be read.
/// </summary>
public class G_UserMailAttachmentData
{
    /// <summary>
    /// Cast from the server's number without a check, so it may hold a value that the enum doesn't
    /// name.
    /// </summary>
    public GT_MailChartType m_eChartType;
    /// <summary>Currency type, equipment type or skill id, by kind.</summary>
    public int m_iSubType;
    /// <summary>Item or product id.</summary>
    public int m_iValue;
    public string m_strName = "";
    public int m_iAmount;

    public GT_MailChartType a_eChartType { get => m_eChartType; set => m_eChartType = value; }
    public int a_iSubType { get => m_iSubType; set => m_iSubType = value; }
    public int a_iValue { get => m_iValue; set => m_iValue = value; }
    public string a_strName { get => m_strName; set => m_strName = value; }
    public int a_iAmount { get => m_iAmount; set => m_iAmount = value; }

    /// <summary>
    /// Resets this object only; it stays in the list of its mail.
    /// </summary>
    public void Clear()
    {
        m_eChartType = GT_MailChartType.None;
        m_iSubType = m_iValue = m_iAmount = 0;
        m_strName = "";
    }
}
