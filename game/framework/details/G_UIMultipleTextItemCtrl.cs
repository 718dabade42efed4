namespace Lanternfall;

public class G_UIMultipleTextItemCtrl : G_UIBase
{
    protected Label? m_vLabel_title;
    protected Label? m_vLabel_content;

    public void ResetCtrl(string strTitle, string strContent)
    {
        if (m_vLabel_title != null)
            m_vLabel_title.Text = strTitle;
        if (m_vLabel_content != null)
            m_vLabel_content.Text = strContent;
    }
}
