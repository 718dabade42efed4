/*
 * Shows a notice's title, date and new mark, and hands the notice's key to the callback when
 * touched; the board uses that key to find the text and calls SetFocus to mark the chosen line.
 */
namespace Lanternfall;

/// <summary>One line of the list of notices.</summary>
public class G_Mirt_UINoticeTitleItemCtrl : G_UIBase
{
    string m_strNoticeKey = "";
    Action<string>? m_vTouchedCallback;

    protected Label m_vLabel_title;
    protected Label m_vLabel_date;
    protected SceneObject m_vIcon_new;
    protected SceneObject m_vObject_focus;

    public void ResetCtrl(G_IngameNoticeClass? vData, Action<string>? vTouchedCallback)
    {
        if (vData is null)
            return;
        m_vTouchedCallback ??= vTouchedCallback;
        m_strNoticeKey = vData.a_strInDate;
        m_vLabel_title.Text = vData.a_strTitle;
        // The published time is turned into the device's local time first, so the day shown may
        // differ from the stored one.
        m_vLabel_date.Text = vData.a_vPublishedTime.ToLocalTime().ToString("d", Host.DeviceCulture);
        m_vIcon_new.SetActive(vData.a_bIsNew);
    }

    public void OnTouched() => m_vTouchedCallback?.Invoke(m_strNoticeKey);

    public void SetFocus(bool bFocus) => m_vObject_focus.SetActive(bFocus);
}
