/*
 * Shows one letter with its title, content, expiry date and attachments. ResetCtrl keeps the
 * letter's key, and the receive button hands that key to the mailbox's callback, which does the
 * receiving.
 */
namespace Lanternfall;

/// <summary>A letter.</summary>
public class G_Mirt_UIMailItemCtrl : G_UIBase
{
    Action<string>? m_vOnReceive;
    string m_strMailkey = "";
    protected Label m_vLabel_title;
    protected Label m_vLabel_content;
    protected Label m_vLabel_expired_at;
    protected ScrollView m_vScrollView;
    protected Table m_vTable;

    public void ResetCtrl(int iDepth, G_UserMailData vMail, Action<string> vOnReceive)
    {
        (m_vOnReceive, m_strMailkey) = (vOnReceive, vMail.m_strInDate);
        // Set above the depth that the caller passes, so that the inner scroll view lies over the
        // surrounding list: 20 gives 25.
        m_vScrollView.Panel.Depth = iDepth + 5;
        m_vLabel_title.Text = vMail.m_strTitle;
        m_vLabel_content.Text = vMail.m_strContent;
        // The expiry is turned into the device's local time first, so the short date can differ by
        // a day from the stored one.
        m_vLabel_expired_at.Text = vMail.m_vExpireDate.ToLocalTime().ToString("d", Host.DeviceCulture);
        ResetRewardList(vMail.m_vAttachmentDataList);
    }

    /// <summary>
    /// Adds cells without emptying the table, so a row is meant to be filled once.
    /// </summary>
    void ResetRewardList(List<G_UserMailAttachmentData> vAttachments)
    {
        foreach (var vAttachment in vAttachments)
        {
            var vCell = CreateUI<G_Mirt_UIMailRewardItemCtrl>(G_Constant.m_strMirtRewardMailItemCtrl, m_vTable.Object);
            if (vCell != null)
                vCell.ResetCtrl(vAttachment);
        }
        G_GameMGR.a_instance.StartRoutine(ResetScroll(m_vScrollView, vTable: m_vTable));
    }

    public void OnTouchedReceive() => m_vOnReceive?.Invoke(m_strMailkey);
}
